/** Example items for all variants of the item page. Most other items are plain. */
export const SHOWCASE = {
  /** Colours and sizes, some sold out or not made; a price cut; notes; many reviews. */
  variants: 30005,
  /** One variant, with more than two coupons. */
  plain: 30108,
  /** With a member price. */
  memberPrice: 30101,
  /** Member price below the promotion price. */
  memberBeatsPromotion: 30107,
  /** With a video and a link to another item of its series. */
  series: 30004,
  weighed: 30313,
  points: 30207,
  pointsAndCash: 30210,
  gift: 30901,
  /** Without a description. */
  bareGift: 30902,
  /** The buyer pays the import tax. In `taxIncluded`, the shop does. */
  foreign: 30704,
  taxIncluded: 30702,
  /** From a shop with pick-up. */
  sameDay: 30404,
  /** Can't be delivered to the far west. */
  fresh: 30311,

  seckill: 30003,
  seckillSoldOut: 30104,
  /** Starts soon. Can't be bought before. `seckillSoonOnSale` has its normal price until then. */
  seckillSoon: 30507,
  seckillSoonOnSale: 30608,
  priceCut: 30107,
  priceCutSoon: 30301,
  /** With three groups of other users, one of them full. */
  group: 30202,
  /** Only for friends. */
  groupOfFriends: 30605,
  groupSoon: 30306,
  presaleWithDeposit: 30201,
  presaleInFull: 30311,
  presaleSoon: 30203,

  /** Minimum of three per purchase. `atMost` has a maximum of two per buyer. */
  atLeast: 30208,
  atMost: 30206,
  soldOut: 30010,
  offShelf: 30012,
  frozen: 30903,

  /** Services that are valid for some days or between two dates, one of them expired. */
  service: 30808,
  serviceForCoupons: 30810,
  serviceExpired: 30812,
  giftCard: 30405,

  /** Random flights by route or by place of departure. */
  randomRoute: 30801,
  randomOrigin: 30813,
  newRandom: 30802,
  flyFreely: 30803,
  luckyBag: 30805,
};
