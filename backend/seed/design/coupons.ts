/*
 * Describes two pages as data: a hub of links to coupons, cards and passes, and a comparison of
 * special flight products. Loading the module only joins the query string PLAY and stores the page
 * objects; their blocks come into being when `toAnswer` calls `pieces` with a function that picks
 * the language. Two links of the first page contain PLAY, so a changed entry in RECRUITMENT
 * reaches both.
 */
import { AIRLINES_CODE, RECRUITMENT } from '../coupons/recruitment';
import { icon, leads, picture, text } from './blocks';
import { banner, block, type DesignedPage, items, SIDES } from './design';

/** Parameters of the campaign for inviting friends. */
const PLAY = Object.entries(RECRUITMENT)
  .map(([name, value]) => `${name}=${value}`)
  .join('&');

/** Links to coupons and gift cards, with codes to try. */
export const offers: DesignedPage = {
  path: '/offers',
  title: ['优惠与礼品', 'Offers and gifts'],
  styles: { paddingTop: '12px' },
  // The twelve links at four per row make `leads` set col to Math.ceil(12 / 4) = 3; a thirteenth
  // would raise it to 4. The link for cabin critics appends inviteCode after PLAY, so PLAY must
  // stay a plain `name=value&…` string without a question mark or a trailing ampersand.
  pieces: say => [
    picture(
      banner(say, 'mall-festival'),
      '/coupons/activity?promotionId=8101',
      say('领券活动', 'Get coupons'),
    ),
    picture(
      banner(say, 'invite'),
      `/mactivity/sign-up-recruit/sign-up-recruit?${PLAY}`,
      say('邀请好友', 'Invite your friends'),
    ),
    leads(4, [
      { title: say('卡券中心', 'Coupon centre'), href: '/coupons/center', src: icon('offer') },
      {
        title: say('认证会员专享', 'For verified members'),
        href: '/coupons/activity?promotionId=8102',
        src: icon('member'),
      },
      { title: say('领取优惠券', 'Benefits'), href: '/apply/coupons?campaignId=8201', src: icon('withdraw') },
      { title: say('我的礼品卡', 'Gift cards'), href: '/buyer/cards', src: icon('account') },
      { title: say('海报分享', 'Posters'), href: '/posters', src: icon('recommend') },
      { title: say('兑换优惠券', 'Redeem'), href: '/coupons/exchange', src: icon('receipt') },
      { title: say('抖音券码', 'Douyin codes'), href: '/coupons/exchange-douyin', src: icon('boarding') },
      { title: say('次卡券码', 'Pass codes'), href: '/coupons/exchange-flyfreely', src: icon('flight') },
      {
        title: say('区域航线优惠', 'Regional fares'),
        href: '/regional-airline/activity?campaignId=4201&playInstanceId=5201&executeType=REGION_SIGN_IN',
        src: icon('map'),
      },
      {
        title: say('区域折扣机票', 'Half-price flights'),
        href: '/regional-airline/buy',
        src: icon('delivery'),
      },
      {
        title: say('报名体验官', 'Cabin critics'),
        href: `/mactivity/sign-up-recruit/share?${PLAY}&inviteCode=${AIRLINES_CODE}`,
        src: icon('community'),
      },
      { title: say('特色产品', 'Special flights'), href: '/fly/home', src: icon('rank') },
    ]),
    text(
      say(
        '本月福利码\n优惠券：TRIP2026\n抖音：DY2026SANYA001、DY2026SANYA002\n次卡：KVPASS20260001\n礼品卡：KORVANA2026',
        'This month’s codes\nCoupon: TRIP2026\nDouyin: DY2026SANYA001, DY2026SANYA002\nPass: KVPASS20260001\nGift card: KORVANA2026',
      ),
    ),
  ],
};

/** Compares the special flight products. */
export const flightProducts: DesignedPage = {
  path: '/fly/products',
  title: ['特色产品对比', 'Special flights compared'],
  styles: { paddingTop: '12px' },
  // Only the last block has data. `toAnswer` numbers the nodes from the root container, so the
  // picture is `/fly/products#2`, the text `#3` and this block `#4`, which is also its key in
  // serviceData. Its cards keep the order 30815, 30801, 30805, 30803, and an id without an item in
  // the world is left out.
  pieces: say => [
    picture(banner(say, 'blind-box'), '/random-items/5001/30801', say('盲盒飞行家', 'Mystery flight')),
    text(
      say(
        '说走就走：开盒见六城，任选其一，兑换前可退，收取10%手续费。\n盲盒飞行家：自己选航线，系统抽取往返日期。\n福袋：一次往返，开袋后选择航线与日期。\n随心飞：全年不限次，航班起飞前3天兑换。\n价格均不含民航基金与燃油附加费，兑换机票时支付。',
        'Pack and go: open the box, see six cities and pick one, or get a refund for a 10% fee.\nMystery flight: you choose the route, we draw the dates.\nLucky bag: one round trip. Choose route and dates once it’s open.\nFly Freely: fly as often as you like for a year. Redeem flights at least 3 days before departure.\nThe airport fee and the fuel surcharge come on top when you redeem a flight.',
      ),
    ),
    block(
      'design/water-sections',
      { showTitle: true, titleText: say('特色产品', 'Special flights') },
      SIDES,
      items(30815, 30801, 30805, 30803),
    ),
  ],
};
