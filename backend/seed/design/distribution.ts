/*
 * Describes the two entry pages of the affiliate programme, one for people who want to join and
 * one for those who have. Their paths come from the recruitment module, so they follow any change
 * made there. Both are turned into nodes by `toAnswer`, but only the home page asks for item data.
 */
import { INDEX_PAGE, RECRUIT_PAGE } from '../distribution/recruitment';
import { heading, icon, leads, picture, text } from './blocks';
import { banner, block, CARD, type DesignedPage, items, SIDES } from './design';

/** Introduces the affiliate programme, above the application form. */
export const recruiting: DesignedPage = {
  path: RECRUIT_PAGE,
  title: ['成为分销员', 'Become an affiliate'],
  styles: { paddingTop: '12px' },
  // The banner calls `block` directly because `picture` would require a link and a title, and this
  // one leads nowhere. No piece has data, so the answer's serviceData is an empty object.
  pieces: say => [
    block('design/big-image', { image: { src: banner(say, 'recommend'), _rate: 2.34 } }, CARD),
    heading(say('三步开始赚奖励', 'Three steps to your first reward')),
    text(
      say(
        '1. 提交申请，审核通过即成为分销员\n2. 挑选商品放进自己的店铺，分享给好友\n3. 好友下单并收货后，奖励自动结算，可随时提现',
        '1. Apply. Once approved, you are an affiliate\n2. Put items into your own shop and share them\n3. Once friends have received what they bought, the reward is yours to withdraw',
      ),
    ),
  ],
};

/** Home page for distributors. */
export const distributorsHome: DesignedPage = {
  path: INDEX_PAGE,
  title: ['分销首页', 'Affiliate home'],
  styles: { paddingTop: '12px' },
  // Twelve links at four per row give three rows, since `leads` rounds 12 / 4 up. The rewarded
  // items are looked up in the world anew for each answer and keep the order of the ids, so put
  // the item to show first at the front.
  pieces: say => [
    picture(banner(say, 'recommend'), '/distribution/profile', say('分销员中心', 'Affiliate centre')),
    leads(4, [
      { title: say('推广卖货', 'Promote'), href: '/distribution/search', src: icon('recommend') },
      { title: say('我的店铺', 'My shop'), href: '/distribution/shop/index', src: icon('shop') },
      { title: say('添加商品', 'Add items'), href: '/distribution/add-product', src: icon('add-items') },
      { title: say('店铺资料', 'Shop details'), href: '/distribution/shop-edit', src: icon('edit-shop') },
      { title: say('推荐订单', 'Orders'), href: '/distribution/orders', src: icon('orders') },
      { title: say('收益明细', 'Earnings'), href: '/distribution/income', src: icon('income') },
      { title: say('提现', 'Withdraw'), href: '/distribution/withdraw', src: icon('withdraw') },
      {
        title: say('提现明细', 'Withdrawals'),
        href: '/distribution/withdraw-detail',
        src: icon('statement'),
      },
      { title: say('我的客户', 'Customers'), href: '/distribution/customer', src: icon('customers') },
      { title: say('我的下级', 'Referrals'), href: '/distribution/my-subordinate', src: icon('team') },
      { title: say('排行榜', 'Rankings'), href: '/distribution/rank-list', src: icon('rank') },
      { title: say('提现方式', 'Accounts'), href: '/distribution/withdraw-setting', src: icon('account') },
    ]),
    block(
      'design/water-sections',
      { showTitle: true, titleText: say('本周高奖励', 'High rewards this week') },
      SIDES,
      items(30107, 30005, 30102, 30501),
    ),
  ],
};
