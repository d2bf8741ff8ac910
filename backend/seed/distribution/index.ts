import type { DistributorInfo } from '@/services/types/account';
import type { DistributionConfig } from '@/services/types/distribution';

export interface DistributorAccount {
  distributor: DistributorInfo;
}

export const CONFIG: DistributionConfig = {
  recruitStatus: 'ENABLED',
  rewardMode: 'SHARE_LINK',
  withdrawThreshold: 10,
  withdrawLimit: 5000,
};

export const distribution = {
  newcomer: (): DistributorAccount => ({ distributor: {} }),
};
