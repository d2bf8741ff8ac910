import type { DistributorInfo } from '@/services/types/account';
import type { DistributionConfig } from '@/services/types/distribution';

export interface DistributorAccount {
  distributor: DistributorInfo;
  /** The items in the distributor's own shop. */
  recommended: number[];
}

export const CONFIG: DistributionConfig = {
  recruitStatus: 'ENABLED',
  rewardMode: 'SHARE_LINK',
  withdrawThreshold: 10,
  withdrawLimit: 5000,
};

export const distribution = {
  newcomer: (): DistributorAccount => ({ distributor: {}, recommended: [] }),

  zhou: (): DistributorAccount => ({
    distributor: {
      id: 66_003,
      status: 'ENABLED',
      realName: '周以安',
      distributorType: { id: 2, name: '资深推荐官' },
      levelId: 2,
    },
    recommended: [30005, 30001, 30107],
  }),
};
