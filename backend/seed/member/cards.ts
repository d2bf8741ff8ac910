/*
 * Defines the membership and bank cards of the seed and extends memberships when their items are
 * bought. KINDS is the source for PLUS: it supplies the cards on offer, the days that a purchase
 * adds and the order of a member's records. extendMembership takes the id of a bought item,
 * changes the member in place and ignores items that aren't memberships. Expired records stay in
 * the member's list; runningCards filters them out when it is read. The paid yearly membership is
 * separate and lives in its own fields of the member.
 */
import type {
  BenefitDesc,
  JointMemberRecord,
  PlusMemberCard,
  PlusMemberRecord,
  SoldierIdentityRecord,
} from '@/services/types/member-cards';
import { DAY } from '@/utils/constants/durations';
import { bilingual } from '../../bilingual';
import { chinaTime } from '../china-time';
import type { MemberAccount } from './records';

/**
 * Each pair holds a title and a text, first in Chinese, then in English. The icon's name also
 * gives the code: "lounge" becomes "LOUNGE".
 */
const right = (icon: string, [title, introduce]: string[], [englishTitle, english]: string[]) =>
  bilingual<BenefitDesc>(
    { title, introduce, icon: `/pictures/icons/${icon}.svg`, benefitCode: icon.toUpperCase() },
    { title: englishTitle, introduce: english },
  );

// biome-ignore-start format: a table reads best with a line for each right
const FARES = right(
  'points',
  ['专享机票价', '以 PLUS 价为本人购买国内机票。'],
  ['Fares', 'Domestic flights for yourself at the PLUS price.'],
);
/**
 * Has the same icon as FARES and therefore the same benefitCode, so the code alone doesn't tell
 * the two apart.
 */
const MONTHLY_FARES = right(
  'points',
  ['专享机票价', '以月卡会员价为本人购买国内机票。'],
  ['Fares', 'Domestic flights for yourself at the monthly card’s price.'],
);
const LOUNGE = right(
  'lounge',
  ['贵宾休息室', '每月一次免费使用机场贵宾休息室。'],
  ['Lounge', 'One visit to an airport lounge each month.'],
);
const BAGGAGE = right(
  'baggage',
  ['额外行李', '国内航班额外免费托运一件 10 公斤行李。'],
  ['Baggage', 'One extra 10 kg bag on domestic flights.'],
);
const SEAT = right(
  'seat',
  ['优选座位', '免费选择前排与安全出口座位。'],
  ['Seats', 'Choose front and exit rows for free.'],
);
const BOARDING = right(
  'boarding',
  ['优先登机', '专属值机柜台与登机通道。'],
  ['Priority', 'Priority check-in and boarding.'],
);
const BIRTHDAY = right(
  'birthday',
  ['生日礼遇', '生日当月双倍积分。'],
  ['Birthday', 'Double points in your birthday month.'],
);
// biome-ignore-end format: a table reads best with a line for each right

interface Kind {
  /**
   * Length of one period. A purchase of several adds a multiple of it.
   */
  days: number;
  card: PlusMemberCard;
}

/**
 * Builds a card together with its length, so that the days promised in the text are those that
 * extendMembership adds. The SKU is the item's first variant, numbered as in the mall: item 30814
 * has SKU 3081401.
 */
const kind = (
  [id, cardType, shopItemId, days]: [number, string, number, number],
  [salePrice, originPrice]: [number, number],
  [cardDisplayName, english]: [string, string],
  benefitDescList: BenefitDesc[],
): Kind => ({
  days,
  card: bilingual<PlusMemberCard>(
    {
      id,
      cardType,
      cardDisplayName,
      benefitDescList,
      shopItemId,
      shopId: 5001,
      shopSkuId: shopItemId * 100 + 1,
      channelSaleRule: { salePrice, originPrice },
      cardImage: `/pictures/cards/plus-${cardType.toLowerCase()}.svg`,
      detail: `<p>自支付成功起 ${days} 天内有效，权益仅限会员本人使用。</p><p>有效期内再次购买，到期日顺延。</p>`,
    },
    {
      cardDisplayName: english,
      detail: `<p>Valid for ${days} days from the payment, for you alone.</p><p>If you buy again before it ends, the new period is added.</p>`,
    },
  ),
});

/** PLUS memberships. Each is an item of the mall. */
const KINDS = [
  kind(
    [131, 'YEAR', 30814, 365],
    [299, 399],
    ['PLUS年卡', 'PLUS, a year'],
    [FARES, LOUNGE, BAGGAGE, SEAT, BOARDING, BIRTHDAY],
  ),
  kind(
    [132, 'MONTH', 30816, 31],
    [29.9, 39.9],
    ['PLUS月卡', 'PLUS, a month'],
    [MONTHLY_FARES, SEAT, BOARDING],
  ),
];

/**
 * Keeps the order of KINDS. These are the same objects that members' records refer to, so changing
 * one would change it for all holders.
 */
export const PLUS_CARDS = KINDS.map(({ card }) => card);

/**
 * Has no entry in KINDS: extendMembership recognises it by this item id and passes it to
 * extendPaid.
 */
export const PAID_MEMBERSHIP = { item: { id: 30817 }, shop: { id: 5001 } };

/**
 * The state of a member without a paid membership. extendPaid also uses it as the base of an
 * active record, which keeps this description.
 */
export const NEVER_PAID = bilingual(
  {
    paidServiceRecordStatusDict: 'DISABLED',
    desc: '<p>付费会员在商城购物享会员价，运费全免。机票会员价属于 PLUS 会员。</p>',
  },
  { desc: '<p>Member prices and free delivery in the mall. For member fares on flights, choose PLUS.</p>' },
);

/** Returns the end of a membership after extending it. */
const endOf = (end: number, days: number, times: number) => Math.max(Date.now(), end) + times * days * DAY;

/** Extends the paid yearly membership. */
function extendPaid(member: MemberAccount['member'], times: number) {
  // Counts from the present end, or from now if that has passed or there was none. With 10 days
  // left, buying two years gives 740 days.
  const expiredAt = endOf(member.paidServiceRecord?.expiredAt ?? 0, 365, times);
  member.isPaid = true;
  // Spreading into a new object leaves the shared NEVER_PAID disabled for everybody else. The
  // status has to come after the spread to override it.
  member.paidServiceRecord = { ...NEVER_PAID, paidServiceRecordStatusDict: 'ENABLED', expiredAt };
}

/** Returns the valid PLUS memberships. */
export const runningCards = ({ plusMemberRecordList = [] }: MemberAccount['member']) =>
  plusMemberRecordList.filter(({ expireDate = Number.POSITIVE_INFINITY }) => Number(expireDate) > Date.now());

/** Extends the membership that the item contains, if any. */
export function extendMembership(
  { member }: Pick<MemberAccount, 'member'>,
  shopItemId: number,
  times: number,
  nextId: () => number,
) {
  if (shopItemId === PAID_MEMBERSHIP.item.id) extendPaid(member, times);
  const bought = KINDS.find(({ card }) => card.shopItemId === shopItemId);
  // Ordinary goods end here, and so does the paid membership, which is already extended by now. No
  // id has been used up.
  if (!bought) return;
  const { card, days } = bought;
  const { id: plusMemberCardId, cardType = '' } = card;
  const records = member.plusMemberRecordList ?? [];
  // May also find an expired record of this kind. It is then renewed from today under its old id,
  // because endOf never counts from a time in the past.
  const running = records.find(record => record.plusMemberCardId === plusMemberCardId);
  const expireDate = endOf(Number(running?.expireDate ?? 0), days, times);
  // Compares by identity, so just the record being replaced is left out. If there was none, all
  // records remain.
  const others = records.filter(each => each !== running);
  // Takes a new id only for a kind that the member hasn't had yet. The card code is derived from
  // it and so survives an extension.
  const id = running?.id ?? nextId();
  // Replaces the old record instead of changing it. The list below is put together by going
  // through KINDS, so a record of a card that isn't in KINDS would be dropped.
  const record: PlusMemberRecord = {
    id,
    plusMemberCardId,
    cardType,
    plusMemberCardWebVO: card,
    expireDate,
    cardCode: `PLUS${id}`,
  };
  // The app shows the first card, so the one with the most benefits comes first.
  member.plusMemberRecordList = KINDS.flatMap(({ card: each }) =>
    [record, ...others].filter(held => held.plusMemberCardId === each.id),
  );
}

const partnerCard = (cardName: string, english: string) =>
  bilingual(
    {
      cardName,
      icon: '/pictures/icons/member.svg',
      appJumpUrl: '/pages/creditcard',
      h5JumpUrl: '/pages/creditcard',
    },
    { cardName: english },
  );

/** Bank cards that users can apply for. */
export const PARTNER_CARDS = [
  partnerCard('星汇银行联名卡', 'Starway Bank card'),
  partnerCard('云川银行旅行卡', 'Yunchuan travel card'),
];

/** Some cards name their benefits in other fields. */
const POINTS = bilingual<BenefitDesc>(
  {
    benefitName: '刷卡积分',
    benefitIcon: '/pictures/icons/points.svg',
    introduce: '刷卡购票双倍积分，次月到账。',
  },
  { benefitName: 'Points', introduce: 'Double points when you pay flights with this card.' },
);

/**
 * Each further argument is a row, and each of its strings a cell. There is no heading row; the
 * title stands above the table.
 */
const toTable = (title: string, ...rows: string[][]) =>
  `<p>${title}</p><table>${rows.map(row => `<tr>${row.map(cell => `<td>${cell}</td>`).join('')}</tr>`).join('')}</table>`;

/** A member's bank card. */
export const jointCard = (id: number, memberId: number): JointMemberRecord => ({
  id,
  memberId,
  status: 'ENABLED',
  expireDate: chinaTime(Date.now() + 400 * DAY),
  jointMemberCardProductWebVO: bilingual(
    {
      jointProductName: '星汇银行 Korvana 联名白金信用卡',
      icon: '/pictures/cards/joint-badge.svg',
      background: '/pictures/cards/joint.svg',
      benefitDescList: [BAGGAGE, LOUNGE, POINTS],
      detail: toTable(
        '每消费 1 元累积积分',
        ['Korvana 机票', '2 分'],
        ['境外消费', '1.5 分'],
        ['其他消费', '1 分'],
      ),
    },
    {
      jointProductName: 'Starway Bank Platinum credit card',
      detail: toTable(
        'Points for each ¥1 spent',
        ['Korvana flights', '2'],
        ['Abroad', '1.5'],
        ['Elsewhere', '1'],
      ),
    },
  ),
});

/**
 * Gives a card only after the identity was confirmed. The end is worked out at each call, so it
 * stays 700 days ahead instead of drawing nearer.
 */
export const veteranCard = ({ member }: Pick<MemberAccount, 'member'>): SoldierIdentityRecord | undefined =>
  member.memberSoldierIdentityDO?.identityStatus === 'SUCCESS'
    ? {
        endTime: Date.now() + 700 * DAY,
        soldierIdentityConfig: bilingual(
          {
            name: '退役军人优待证',
            cardImage: '/pictures/cards/veteran.svg',
            benefitDescList: [BOARDING, BAGGAGE],
            content: '<p>持证人本人乘坐国内航班可享优待票价。</p>',
          },
          { name: 'Veteran card', content: '<p>Special fares on domestic flights for the holder.</p>' },
        ),
      }
    : undefined;
