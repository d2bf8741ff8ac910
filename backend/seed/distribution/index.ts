import type { DistributorInfo } from '@/services/types/account';
import type { DistributionConfig, InvitationRecord } from '@/services/types/distribution';

export interface DistributorAccount {
  distributor: DistributorInfo;
  /** The items in the distributor's own shop. */
  recommended: number[];
  /** The friends that came by the member's invitation. */
  invitations: InvitationRecord[];
}

export const CONFIG: DistributionConfig = {
  recruitStatus: 'ENABLED',
  rewardMode: 'SHARE_LINK',
  withdrawThreshold: 10,
  withdrawLimit: 5000,
};

const invited = (participatorName: string, daysAgo: number, points?: number): InvitationRecord => ({
  participatorName,
  inviteDate: Date.now() - daysAgo * 24 * 3600_000,
  prizeList: [points ? { prizeType: 'POINT', prizeContent: points } : { prizeType: 'COUPON' }],
});

export const distribution = {
  newcomer: (): DistributorAccount => ({ distributor: {}, recommended: [], invitations: [] }),

  zhou: (): DistributorAccount => ({
    distributor: {
      id: 66_003,
      status: 'ENABLED',
      realName: '周以安',
      distributorType: { id: 2, name: '资深推荐官' },
      levelId: 2,
    },
    recommended: [30005, 30001, 30107],
    invitations: [invited('许诺', 6, 500), invited('江晚', 19, 500), invited('Oliver', 40)],
  }),
};
