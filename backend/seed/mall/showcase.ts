/** Which item shows what a page of the mall can look like. Most others are plain goods. */
export const SHOWCASE = {
  /** Colours and sizes, of which some are sold out and some aren't made; a price cut; a notes page; many comments. */
  variants: 30005,
  /** One kind only, and more than two coupons. */
  plain: 30108,
  /** A price for the paid membership. */
  memberPrice: 30101,
  /** Below the price of its promotion. */
  memberBeatsPromotion: 30107,
  /** With a film, and a sister in its series. */
  series: 30004,
  weighed: 30313,
  points: 30207,
  pointsAndCash: 30210,
  gift: 30901,
  /** Without a description. */
  bareGift: 30902,
  /** With an import tax for the buyer, or included. */
  foreign: 30704,
  taxIncluded: 30702,
  /** Of a shop with pick-up. */
  sameDay: 30404,
  /** Doesn't travel to the far west. */
  fresh: 30311,

  seckill: 30003,
  seckillSoldOut: 30104,
  /** Starts soon. Until then nobody can buy it, or at the ordinary price. */
  seckillSoon: 30507,
  seckillSoonOnSale: 30608,
  priceCut: 30107,
  priceCutSoon: 30301,
  /** With three groups that strangers opened, of which one is full. */
  group: 30202,
  /** Only friends join. */
  groupOfFriends: 30605,
  groupSoon: 30306,
  presaleWithDeposit: 30201,
  presaleInFull: 30311,
  presaleSoon: 30203,

  /** At least three, at most two. */
  atLeast: 30208,
  atMost: 30206,
  soldOut: 30010,
  offShelf: 30012,
  frozen: 30903,

  /** Good for some days, or between two dates, which may be over. */
  service: 30808,
  serviceForCoupons: 30810,
  serviceExpired: 30812,
  giftCard: 30405,

  /** Random flights, by route and by origin. */
  randomRoute: 30801,
  randomOrigin: 30813,
  newRandom: 30802,
  flyFreely: 30803,
  luckyBag: 30805,
};
