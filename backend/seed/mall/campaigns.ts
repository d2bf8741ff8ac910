/*
 * Builds the table of promotions that cover several items together, and finds one by its id. Each
 * row passes through campaign, which derives playType from the key and adds the English texts,
 * while yuan and pieces build its steps. The rows are created once, when the module loads. The
 * cart compares campaigns by object identity, so lookups must hand out the table's own objects,
 * not copies.
 */
import type { PromotionType } from '@/services/types/codes';
import { bilingual } from '../../bilingual';

/**
 * A threshold in yuan or pieces, and its benefit: yuan off, a rate such as 9 for 10 % off, a price, or a number of
 * pieces.
 */
export interface Step {
  /**
   * A step in the table sets a fee, a quantity or neither. Neither means no threshold, as in
   * member, whose only step is { gives: 9.5 }.
   */
  fee?: number;
  quantity?: number;
  /**
   * Its unit depends on the campaign's key: 50 in yearEnd is yuan off, 9 in home is a rate, 25 in
   * cities is the price of each piece, 149 in toys is the price of three together, and 1 in
   * keepsake is a number of gifts.
   */
  gives: number;
}

/** A discount or gift for several items together. */
export interface Campaign {
  /**
   * Must be unique, because findCampaign returns the first match. The cart also derives ids from
   * it: 7103 gives the benefit id 8103 and, for gift item 30902, the line id 710330902.
   */
  id: number;
  groupType: 'SHOP' | 'PLATFORM';
  key:
    | 'deduction'
    | 'percent.discount'
    | 'emit.free.gift'
    | 'emit.exchange'
    | 'compose.fixed.price'
    | 'full.rebate'
    | 'fixed.price';
  playType: PromotionType;
  playTags: string;
  playDescription: string;
  /**
   * Rows with two steps list the lower threshold first. toMatched reports a position in this
   * array, so reordering the steps changes lastMatchedStep and validContentId.
   */
  steps: Step[];
  /** Applies again each time the threshold is reached. */
  isCycle?: boolean;
  /** Gifts or discounted add-ons. */
  goods?: { itemId: number; price: number }[];
  /** Adds all gifts automatically instead of offering a choice. */
  givesAll?: boolean;
}

/**
 * The Record type makes a new key fail to compile until it has a play type here.
 */
const PLAY_TYPES: Record<Campaign['key'], PromotionType> = {
  deduction: 'FULL_DEDUCTION',
  'percent.discount': 'FULL_OFF',
  'emit.free.gift': 'FULL_GIFT',
  'emit.exchange': 'PROMOTION_EXCHANGE',
  'compose.fixed.price': 'COMPOSE_FIXED_PRICE',
  'full.rebate': 'FULL_REBATE',
  'fixed.price': 'FIXED_PRICE',
};

/**
 * The fields in more are spread last and would replace earlier ones. The table passes just goods,
 * isCycle and givesAll this way.
 */
const campaign = (
  id: number,
  groupType: Campaign['groupType'],
  key: Campaign['key'],
  [playTags, englishTag]: [string, string],
  [playDescription, english]: [string, string],
  steps: Step[],
  more: Partial<Campaign> = {},
): Campaign =>
  bilingual(
    { id, groupType, key, playType: PLAY_TYPES[key], playTags, playDescription, steps, ...more },
    { playTags: englishTag, playDescription: english },
  );

/**
 * yuan(500, 50) reads as 50 off from ¥500 on, and pieces(2, 9) as rate 9 from two pieces on.
 */
const yuan = (fee: number, gives: number): Step => ({ fee, gives });
const pieces = (quantity: number, gives: number): Step => ({ quantity, gives });

/** Campaigns of the mall and its shops. Items refer to them by name. */
// biome-ignore format: a table reads best with a line for each campaign
export const CAMPAIGNS = {
  twoPieces: campaign(7001, 'PLATFORM', 'percent.discount', ['2件9折', '10% off two'], ['满2件享9折，满4件享8.5折', '10% off two pieces, 15% off four'], [pieces(2, 9), pieces(4, 8.5)]),
  member: campaign(7002, 'PLATFORM', 'percent.discount', ['会员日95折', 'Member day 5% off'], ['会员日全员95折，无门槛', '5% off for every member today'], [{ gives: 9.5 }]),
  yearEnd: campaign(7003, 'PLATFORM', 'deduction', ['满500减50', '¥50 off ¥500'], ['年终出行季，满500减50，满1000减120', '¥50 off ¥500, ¥120 off ¥1,000'], [yuan(500, 50), yuan(1000, 120)]),
  home: campaign(7004, 'PLATFORM', 'percent.discount', ['满200享9折', '10% off ¥200'], ['家居好物满200享9折', '10% off home goods from ¥200'], [yuan(200, 9)]),
  electronics: campaign(7005, 'PLATFORM', 'full.rebate', ['满300返券', 'Coupon back'], ['数码好物满300返2张优惠券', 'Two coupons back from ¥300 on'], [yuan(300, 2)]),
  cities: campaign(7006, 'PLATFORM', 'fixed.price', ['2件一口价', 'Two at ¥25'], ['城市系列任选2件，每件25元', 'Any two of the City series at ¥25 each'], [pieces(2, 25)]),
  snacks: campaign(7007, 'PLATFORM', 'deduction', ['每2件减10', '¥10 off every two'], ['零食每满2件减10元，上不封顶', '¥10 off every two snacks, without a limit'], [pieces(2, 10)], { isCycle: true }),

  pantry: campaign(7101, 'SHOP', 'deduction', ['满199减30', '¥30 off ¥199'], ['全店满199减30，满399减80', '¥30 off ¥199, ¥80 off ¥399 in this shop'], [yuan(199, 30), yuan(399, 80)]),
  keepsake: campaign(7102, 'SHOP', 'emit.free.gift', ['满300送好礼', 'Free gift'], ['满300元任选1件赠品，满600元任选2件', 'Choose a gift from ¥300 on, two from ¥600 on'], [yuan(300, 1), yuan(600, 2)], { goods: [{ itemId: 30901, price: 0 }, { itemId: 30905, price: 0 }] }),
  captain: campaign(7103, 'SHOP', 'emit.free.gift', ['买即赠', 'With a gift'], ['购机模即赠航徽行李牌1个', 'A luggage tag comes with every model'], [pieces(1, 1)], { goods: [{ itemId: 30902, price: 0 }], givesAll: true }),
  luggage: campaign(7104, 'SHOP', 'emit.exchange', ['满499换购', 'Add-ons from ¥9.9'], ['箱包满499元，可加价换购1件', 'Luggage from ¥499 on: add one piece from ¥9.9'], [yuan(499, 1)], { goods: [{ itemId: 30108, price: 19.9 }, { itemId: 30105, price: 9.9 }, { itemId: 30110, price: 39 }] }),
  toys: campaign(7105, 'SHOP', 'compose.fixed.price', ['3件149元', 'Three for ¥149'], ['玩具任选3件149元', 'Any three toys for ¥149'], [pieces(3, 149)]),
  beauty: campaign(7106, 'SHOP', 'emit.exchange', ['2件换购', 'Add-on with two'], ['美妆满2件，可加价换购1件', 'Two beauty items: add one at a special price'], [pieces(2, 1)], { goods: [{ itemId: 30706, price: 29 }] }),
  health: campaign(7107, 'SHOP', 'full.rebate', ['2件返券', 'Coupon back with two'], ['食品保健满2件返1张优惠券', 'A coupon back with two pieces of food or supplements'], [pieces(2, 1)]),
  fresh: campaign(7108, 'SHOP', 'deduction', ['每满50减5', '¥5 off every ¥50'], ['鲜花每满50元减5元', '¥5 off every ¥50 of flowers'], [yuan(50, 5)], { isCycle: true }),
  fruit: campaign(7110, 'SHOP', 'deduction', ['每满50减5', '¥5 off every ¥50'], ['鲜果每满50元减5元', '¥5 off every ¥50 of fruit'], [yuan(50, 5)], { isCycle: true }),
  tasting: campaign(7109, 'SHOP', 'emit.free.gift', ['送试吃', 'With a taster'], ['买鲜切水果，送时令水果试吃杯', 'A cup of the season’s fruit comes with every fruit box'], [pieces(1, 1)], { goods: [{ itemId: 30904, price: 0 }], givesAll: true }),
};

export type CampaignName = keyof typeof CAMPAIGNS;

/**
 * Accepts ids from requests as text, so '7103' finds captain. Undefined becomes NaN and null
 * becomes 0, which match no row, so the result is undefined.
 */
export const findCampaign = (id?: number | string | null) =>
  Object.values(CAMPAIGNS).find(each => each.id === Number(id));
