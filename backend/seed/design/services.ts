/*
 * Describes the service pages and the banners that belong to existing app screens, both in the
 * shape of `DesignedPage`. The service pages are built from the shared helpers for pictures,
 * headings, text and leads, and each adds its own top padding. The screen entries come from the
 * local helpers `blocks` and `below` and carry no page styles. Both kinds end up in the list in
 * `pages.ts`, which names the service pages one by one but spreads `screenBlocks`.
 */
import { heading, icon, leads, picture, text } from './blocks';
import { baggageRules, banner, block, type DesignedPage, items, SIDES } from './design';

/** Offers for soldiers and police officers, with the required documents. */
export const uniformed: DesignedPage = {
  path: '/junjingzhuanqu',
  title: ['军警专区', 'Armed forces and police'],
  styles: { paddingTop: '12px' },
  // The two languages state discounts from opposite ends. The Chinese figure is the share that is
  // paid, so 5折 is half the fare, while 4折 means paying 40%, which the English gives as 60% off.
  // Keep that conversion in mind when changing a number. Both fare leads open the flight search
  // and differ only in `ticketType`.
  pieces: say => [
    picture(banner(say, 'snow-mountain'), '/flight-search?dst=LJG', say('去看日照金山', 'Golden peaks')),
    heading(say('向您致敬，一路优待', 'Thank you for your service')),
    text(
      say(
        '伤残军人和伤残人民警察凭有效证件购票，国内航班享全价5折。持优待证的退役军人和三属完成认证后享4折，并可优先值机、优先登机，多托运10公斤行李。',
        'Disabled soldiers and police officers fly at half the full fare within China. Veterans and the families of fallen soldiers get 60% off once their card is verified, with priority at check-in and boarding, and 10 kg more baggage.',
      ),
    ),
    leads(4, [
      {
        title: say('军警残购票', 'Military fares'),
        href: '/flight-search?ticketType=POLICE',
        src: icon('medal'),
      },
      {
        title: say('优待证购票', 'Veterans’ fares'),
        href: '/flight-search?ticketType=UPGRADE',
        src: icon('flight'),
      },
      { title: say('优待证认证', 'Verify'), href: '/servicemen-certification', src: icon('member') },
      { title: say('贵宾室', 'Lounges'), href: '/items/5001/30807', src: icon('lounge') },
    ]),
  ],
};

/**
 * The meals banner of the '/ticket-info' entry in `screenBlocks` links to this path as a literal
 * string, so the two have to change together.
 */
export const meals: DesignedPage = {
  path: '/canshi/canshigoumaixin',
  title: ['机上餐食', 'Meals on board'],
  styles: { paddingTop: '12px' },
  // The voucher block is the only one here that uses the fourth argument of `block`, which carries
  // the item with id 30811 beside the block's settings and styles. The 6-hour limit is only text
  // and enforces nothing.
  pieces: say => [
    picture(banner(say, 'meals'), '/buy-other-product-home?type=CS', say('预订餐食', 'Order a meal')),
    heading(say('最晚可在起飞前6小时预订', 'Order until 6 hours before departure')),
    text(
      say(
        '热餐由始发地厨房当天制作。已购票旅客可在“我的行程”里添加餐食，也可以凭订单号单独购买。',
        'Hot meals are freshly cooked at your departure airport. Add one to your trip, or order it with your order number.',
      ),
    ),
    block(
      'design/water-sections',
      { showTitle: true, titleText: say('餐食券', 'Meal vouchers') },
      SIDES,
      items(30811),
    ),
  ],
};

/**
 * Both upgrade leads open '/paid-upgrade', and the `type` parameter tells the two products apart.
 */
export const upgrades: DesignedPage = {
  path: '/shengcang',
  title: ['升舱服务', 'Upgrades'],
  styles: { paddingTop: '12px' },
  // The two sales periods overlap. At 24 hours before departure both upgrades are on sale, at 10
  // days only standby, and at 2 hours only the one at the gate. The `\n` separates the two
  // explanations within a single text block.
  pieces: say => [
    picture(banner(say, 'check-in'), '/check-seat-selection', say('在家选好座', 'Check in at home')),
    leads(2, [
      { title: say('机会升舱', 'Standby'), href: '/paid-upgrade?type=JHSC', src: icon('offer') },
      { title: say('登机口升舱', 'At the gate'), href: '/paid-upgrade?type=DJKSC', src: icon('boarding') },
    ]),
    heading(say('哪一种适合您？', 'Which one suits you?')),
    text(
      say(
        '机会升舱：起飞前30天至4小时可购买，有余位即成功，否则全额退款。\n登机口升舱：起飞前48小时至45分钟可购买，选好座位，支付后立即生效。',
        'Standby: on sale from 30 days to 4 hours before departure. If there’s a seat left, it’s yours. If not, you get a full refund.\nAt the gate: on sale from 48 hours to 45 minutes before departure. Choose your seat, and it’s yours as soon as you pay.',
      ),
    ),
  ],
};

/** Explains what happens on overbooked flights. */
export const overbooking: DesignedPage = {
  path: '/fuwudating/csfw',
  title: ['航班超售服务方案', 'Overbooked flights'],
  styles: { paddingTop: '12px' },
  // The 30% comes on top of either choice: with a fare of 1000, a passenger who takes the refund
  // gets 1000 plus 300. These amounts are wording only, so update both languages together.
  pieces: say => [
    heading(say('为什么会超售？', 'Why are flights overbooked?')),
    text(
      say(
        '有些旅客订了座却没有登机。为了不让座位空着，部分航班会多售少量客票。绝大多数情况下，每位旅客都能成行。',
        'Some passengers book and don’t show up. To fill their seats, we sell a few more tickets on some flights. Nearly always, everyone can fly.',
      ),
    ),
    heading(say('先找自愿者', 'Volunteers first')),
    text(
      say(
        '如果座位确实不够，我们会先征询愿意改乘的旅客，并当场商定补偿。',
        'If there aren’t enough seats, we first ask who would take a later flight, and agree on compensation on the spot.',
      ),
    ),
    heading(say('未能登机怎么办？', 'If you can’t board')),
    text(
      say(
        '您可以选择全额退票，或免费改乘最早的后续航班。我们另付票价30%的补偿，并安排等候期间的食宿。\n老人、孕妇、带婴儿的旅客和无成人陪伴儿童优先登机。',
        'You choose between a full refund and our next flight at no extra cost. On top, you get 30% of the fare, and meals and a hotel while you wait.\nElderly passengers, pregnant women, families with babies and children flying alone board first.',
      ),
    ),
  ],
};

/** Blocks that are part of a screen. */
const blocks = (
  path: string,
  title: DesignedPage['title'],
  pieces: DesignedPage['pieces'],
): DesignedPage => ({ path, title, pieces });
/** A banner below the panel of a screen, with the same width. */
const below = (src: string, link: string, title: string) =>
  block(
    'design/image',
    { image: { src, link, title, _rate: 2.34 } },
    { marginTop: '12px', borderRadius: '8px', overflow: 'hidden' },
  );

/**
 * Each path is that of a screen without query parameters, although links elsewhere may add some,
 * such as '/flight-search?dst=LJG'. The baggage banner passes `say` to `baggageRules`, so its link
 * can depend on the language.
 */
export const screenBlocks = [
  blocks('/flight-search', ['机票预订', 'Book'], say => [
    below(banner(say, 'island-season'), '/article?articleId=82003', say('去海边，晒太阳', 'To the sea')),
    below(banner(say, 'student-pass'), '/items/5001/30804', say('学生次卡', 'Student pass')),
  ]),
  blocks('/flight-status-search', ['航班动态', 'Flight status'], say => [
    below(banner(say, 'check-in'), '/check-seat-selection', say('在家选好座', 'Check in at home')),
  ]),
  blocks('/check-seat-selection', ['值机选座', 'Check in'], say => [
    below(banner(say, 'baggage'), baggageRules(say), say('多带10公斤', '10 kg more')),
  ]),
  blocks('/ticket-info', ['行程信息', 'Trip'], say => [
    below(banner(say, 'meals'), '/canshi/canshigoumaixin', say('云端也有好味道', 'Meals on board')),
  ]),
  blocks('/certification-create', ['会员认证', 'Identity check'], say => [
    below(banner(say, 'plus-member'), '/member-center/plus-member-buy', say('PLUS会员', 'PLUS')),
  ]),
];
