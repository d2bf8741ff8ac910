/*
 * Assembles the starting data of the affiliate programme: one shared world, and separate account
 * data for individual users. The members of `distribution` are functions, so dates are worked out
 * when they are called and the lists start out fresh. The accounts combine distributor, purse and
 * merchant data in one object.
 */
import { subYears } from 'date-fns/subYears';
import type {
  DistributionConfig,
  DistributionRecruitment,
  InvitationRecord,
} from '@/services/types/distribution';
import { bilingual } from '../../bilingual';
import { identityNumber } from '../flights/travellers';
import type { OwnedCoupon } from '../mall/coupons';
import { createItems } from '../mall/items';
import { type Distributor, refused, TYPES } from './distributors';
import { type Merchant, REFUSED_MERCHANT } from './merchants';
import { recruitment } from './recruitment';
import { createColleagues, createSales, type PastSale, type Seller } from './sales';
import { createPurse, type DistributorPurse } from './withdrawals';

export interface DistributionWorld {
  recruitment: DistributionRecruitment;
  /** Other distributors, without an account here. */
  colleagues: Seller[];
  pastSales: PastSale[];
  /** Coupons earned by sales, by order line. */
  rewardedSales: Map<number, OwnedCoupon>;
}

export interface DistributorAccount extends Distributor, DistributorPurse, Merchant {
  /** Ids of the items in the distributor's shop. */
  recommended: number[];
  /** Friends invited by the member. */
  invitations: InvitationRecord[];
}

export const CONFIG: DistributionConfig = {
  recruitStatus: 'ENABLED',
  rewardMode: 'SHARE_LINK',
  withdrawThreshold: 10,
  withdrawLimit: 5000,
};

/**
 * Without points the prize is a coupon: `invited('Oliver', 40)` gives a coupon 40 days ago, and
 * adding 500 would give points. Zero counts as no points too.
 */
const invited = (participatorName: string, daysAgo: number, points?: number): InvitationRecord => ({
  participatorName,
  inviteDate: Date.now() - daysAgo * 24 * 3600_000,
  prizeList: [points ? { prizeType: 'POINT', prizeContent: points } : { prizeType: 'COUPON' }],
});

export const distribution = {
  world: (): DistributionWorld => {
    // Created once and used twice, so the past sales are built from the very colleagues that the
    // world lists.
    const colleagues = createColleagues();
    return {
      recruitment: recruitment(createItems()),
      colleagues,
      pastSales: createSales(colleagues),
      rewardedSales: new Map(),
    };
  },

  // The minimum for a valid account. `chen` spreads it first and then replaces `distributor`; the
  // other way round, the empty one would win.
  newUser: (): DistributorAccount => ({
    distributor: {},
    recommended: [],
    invitations: [],
    withdrawals: [],
    receivers: [],
  }),

  lin: (): Merchant => ({ merchant: REFUSED_MERCHANT }),

  // The shop's `distributorId` has to equal the distributor's `id`, the same link that
  // `makeDistributor` sets up.
  zhou: (): DistributorAccount => ({
    ...createPurse(),
    distributor: {
      id: 66_003,
      status: 'ENABLED',
      realName: '周以安',
      distributorType: TYPES.senior,
    },
    ownShop: bilingual(
      {
        id: 66_103,
        name: '以安的旅行好物',
        desc: '飞过的地方，用过的好东西',
        logo: '/pictures/shops/zhou.svg',
        distributorId: 66_003,
        status: 'ENABLED',
      },
      { name: 'Yian’s kit', desc: 'Good for the road' },
    ),
    recommended: [30005, 30001, 30107, 30501, 30404, 30102],
    invitations: [
      invited('许诺', 6, 500),
      invited('江晚', 19, 500),
      invited('Oliver', 40),
      invited('林晓航', 720),
    ],
  }),

  /** Was rejected because of a mistyped year of birth. */
  chen: (): DistributorAccount => ({
    ...distribution.newUser(),
    distributor: refused({
      realName: '陈嘉树',
      gender: 'MALE',
      idNumber: identityNumber(subYears(new Date(), 14), 3),
    }),
  }),
};
