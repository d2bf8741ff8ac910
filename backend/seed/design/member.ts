/*
 * Describes the member pages as plain data: each exported object pairs a route path and a title in
 * Chinese and English with a `pieces` function that returns the page's blocks in order. Nothing is
 * put into a language when the module loads, because `say` and `themed` arrive only when `pieces`
 * is called. `say` takes the Chinese text first and the English second, the same order as in
 * `title`. The pages refer to each other by path strings alone, so a changed path has to be
 * followed by hand in the links. `pages.ts` gathers these pages into its list.
 */
import { banner, block, CARD, type DesignedPage } from './design';

/**
 * The eight leads match `row: 4` times `col: 2`, so adding or removing one means revisiting those
 * numbers. Earned and spent points share one route and differ only in `type=UP` and `type=DOWN`.
 * The Account lead has to carry the same string as the `path` of `accountTools`.
 */
export const memberCenter: DesignedPage = {
  path: '/member-center',
  title: ['会员中心', 'Membership'],
  // `say` wraps the visible words, while `themed` gets a fixed picture key that is the same in
  // both languages. Those keys are lookups, not text: rewording a title doesn't require a new key,
  // but editing a key requests another picture. The member-day banner and its article link appear
  // again in `inviterRules`, so change both places together.
  pieces: (say, { themed }) => [
    block(
      'design/lead',
      {
        row: 4,
        col: 2,
        bgSelBtn: 'bgColor',
        bgColor: '#3f4454',
        textColor: '#fff',
        leads: [
          { title: say('会员等级', 'Levels'), href: '/member-center/mine-rights', src: themed('levels') },
          {
            title: say('积分明细', 'Points'),
            href: '/member-center/points-record',
            src: themed('point-recard'),
          },
          {
            title: say('获取记录', 'Earned'),
            href: '/member-center/points-running-account?type=UP',
            src: themed('points-earned'),
          },
          {
            title: say('消耗记录', 'Spent'),
            href: '/member-center/points-running-account?type=DOWN',
            src: themed('points-spent'),
          },
          {
            title: say('付费会员', 'Paid membership'),
            href: '/member-center/paying-member-center',
            src: themed('paid-member'),
          },
          {
            title: say('积分补登', 'Claim points'),
            href: '/member-center/point-retro',
            src: themed('point-retro'),
          },
          { title: say('账号管理', 'Account'), href: '/mine/copy-3', src: themed('zhanghaoguanli') },
          {
            title: say('服务中心', 'Services'),
            href: '/service-center',
            src: themed('service-center-member'),
          },
        ],
      },
      CARD,
    ),
    block(
      'design/carousel',
      {
        height: 150,
        borderType: '1',
        carousel: {
          carouselItems: [
            {
              src: banner(say, 'member-day'),
              link: '/article?articleId=83001',
              title: say('28日会员日', 'Member day'),
            },
            {
              src: banner(say, 'plus-member'),
              link: '/member-center/plus-member-center',
              title: say('PLUS会员', 'PLUS'),
            },
          ],
        },
      },
      { marginBottom: '12px' },
    ),
    block(
      'design/article-center',
      {
        ids: '8103',
        titleWords: say('会员专享', 'For members'),
        moreNavigateUrl: '/article-center',
        moreWords: say('更多', 'More'),
        isShowContentTime: '1',
      },
      {
        marginLeft: '12px',
        marginRight: '12px',
        borderRadius: '12px',
        backgroundColor: '#fff',
        overflow: 'hidden',
      },
    ),
  ],
};

/** The tools on the user's own tab. */
export const mine: DesignedPage = {
  path: '/mine',
  title: ['我的', 'My account'],
  // The entries sit in `carousel.carouselItems` as in the carousel of the member centre, but their
  // label is `name` here, not `title`. The handbook's whole link goes through `say`, because its
  // `title` parameter is itself text for the reader. The last two entries pass 'distribution' as a
  // second argument to `themed`, which the other tools leave out.
  pieces: (say, { themed }) => [
    block(
      'design/my-tools',
      {
        borderType: '0',
        carousel: {
          carouselItems: [
            {
              name: say('我的证件', 'My documents'),
              link: '/my-certificates',
              src: themed('my-certificates'),
            },
            { name: say('常用乘机人', 'Passengers'), link: '/passenger', src: themed('passenger') },
            { name: say('常用联系人', 'Contacts'), link: '/top-contacts', src: themed('top-contacts') },
            {
              name: say('会员认证', 'Identity check'),
              link: '/user/certification',
              src: themed('certification'),
            },
            {
              name: say('军人优待', 'Veterans'),
              link: '/servicemen-certification',
              src: themed('servicemen-certification'),
            },
            {
              name: say('会员手册', 'Handbook'),
              link: say('/handbook?id=2&title=会员手册', '/handbook?id=2&title=Handbook'),
              src: themed('handbook'),
            },
            { name: say('会员卡包', 'Cards'), link: '/member-center/card', src: themed('card-bag') },
            {
              name: say('联名卡', 'Partner cards'),
              link: '/joint-member/card-list',
              src: themed('joint-member'),
            },
            {
              name: say('地址管理', 'Addresses'),
              link: '/address/manage',
              src: themed('address'),
            },
            {
              name: say('发票管理', 'Invoices'),
              link: '/invoice/manage',
              src: themed('invoice'),
            },
            {
              name: say('我的收藏', 'Favourites'),
              link: '/buyer/collection',
              src: themed('favourite'),
            },
            { name: say('浏览记录', 'History'), link: '/buyer/history', src: themed('history') },
            { name: say('评价中心', 'Reviews'), link: '/buyer/comments', src: themed('reviews') },
            { name: say('优惠与礼品', 'Offers'), link: '/offers', src: themed('order-market') },
            { name: say('扫一扫', 'Scan'), link: '/scan-page', src: themed('scan') },
            {
              name: say('推广中心', 'Affiliate centre'),
              link: '/distribution/profile',
              src: themed('recommend'),
            },
            {
              name: say('分销服务', 'Affiliates'),
              link: '/distribution/audit',
              src: themed('distribution-order', 'distribution'),
            },
            {
              name: say('商家入驻', 'Sell with us'),
              link: '/merchant/audit',
              src: themed('my-shop', 'distribution'),
            },
          ],
        },
      },
      { marginLeft: '12px', marginRight: '12px' },
    ),
  ],
};

/**
 * Reached from the Account lead of `memberCenter`, which holds this path as a literal string.
 * Renaming the path here without changing that lead would break the link.
 */
export const accountTools: DesignedPage = {
  path: '/mine/copy-3',
  title: ['账号管理', 'Account'],
  // Uses the same block type and entry shape as `mine`, plus a top margin. Addresses and Invoices
  // are written out in both pages with the same link and picture key, so a new route has to be
  // entered twice.
  pieces: (say, { themed }) => [
    block(
      'design/my-tools',
      {
        borderType: '0',
        carousel: {
          carouselItems: [
            { name: say('个人资料', 'Profile'), link: '/buyer/profile', src: themed('profile') },
            {
              name: say('修改密码', 'Password'),
              link: '/account/update-password',
              src: themed('password'),
            },
            {
              name: say('更换手机', 'Mobile number'),
              link: '/account/update-phone',
              src: themed('phone'),
            },
            {
              name: say('地址管理', 'Addresses'),
              link: '/address/manage',
              src: themed('address'),
            },
            {
              name: say('发票管理', 'Invoices'),
              link: '/invoice/manage',
              src: themed('invoice'),
            },
            {
              name: say('账号设置', 'Settings'),
              link: '/account/setting',
              src: themed('settings'),
            },
          ],
        },
      },
      { marginTop: '12px', marginLeft: '12px', marginRight: '12px' },
    ),
  ],
};

/**
 * Expects finished text, so callers run `say` first and pass on the result. The content may hold
 * line breaks, as the three steps do with `\n`. Its bottom margin of 12px is wider than the
 * heading's 4px, which keeps each heading closer to the paragraph it introduces than to the one
 * before it.
 */
const paragraph = (content: string) =>
  block('design/text', { content, fontSize: 14, lineHeight: 1.7, color: '#444' }, { marginBottom: '12px' });
/**
 * Produces the same 'design/text' block type as `paragraph`; only size, weight, line height,
 * colour and margin make it a heading. Code that looks at the block type can't tell the two apart.
 */
const heading = (content: string) =>
  block(
    'design/text',
    { content, fontSize: 16, fontWeight: 700, lineHeight: 1.6, color: '#0F2063' },
    { marginBottom: '4px' },
  );

/** Rules of the programme for inviting friends. */
export const inviterRules: DesignedPage = {
  path: '/FXYLXGZY',
  title: ['Korvana邀请人', 'Invite friends'],
  styles: { padding: '12px' },
  // The page's own 12px padding keeps the content off the edges, so these blocks set no side
  // margins, unlike those of `memberCenter`. The final image has no bottom margin because nothing
  // follows it. The 500 points are only words here: they agree with the amounts in the seeded
  // invitations, but neither is derived from the other, so a new reward has to be changed in both
  // places and in both languages.
  pieces: say => [
    block(
      'design/image',
      {
        image: {
          src: banner(say, 'invite'),
          link: '/distribution/profile',
          title: say('邀请好友', 'Invite'),
          _rate: 2.34,
        },
      },
      { marginBottom: '16px', borderRadius: '12px', overflow: 'hidden' },
    ),
    heading(say('邀请好友，双方有礼', 'Invite a friend, and you both get points')),
    paragraph(
      say(
        '每位Korvana认证会员都可以成为分销员，邀请好友加入。好友通过您的邀请码注册并完成会员认证，您和好友各得500积分。',
        'Every verified member can become an affiliate and invite friends. When a friend registers with your code and verifies their identity, you both get 500 points.',
      ),
    ),
    heading(say('三步完成', 'Three steps')),
    paragraph(
      say(
        '1. 点“去邀请”，在分销员中心打开“邀请扫码”\n2. 好友扫码注册，完成会员认证\n3. 认证通过，积分随即到账',
        '1. Tap “Invite”, then open your code in the affiliate centre\n2. Your friend scans it, registers and verifies their identity\n3. You both get your points right away',
      ),
    ),
    heading(say('温馨提示', 'Good to know')),
    paragraph(
      say(
        '同一手机号、证件号只计一次。积分有效期为24个月。',
        'Each mobile number and document counts once. Points are valid for 24 months.',
      ),
    ),
    block(
      'design/image',
      {
        image: {
          src: banner(say, 'member-day'),
          link: '/article?articleId=83001',
          title: say('28日会员日', 'Member day'),
          _rate: 2.34,
        },
      },
      { borderRadius: '12px', overflow: 'hidden' },
    ),
  ],
};
