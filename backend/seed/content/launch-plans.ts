/*
 * Defines scheduled content as plans looked up by number. Four small helpers build the entries, so
 * a plan reads as a list of pictures, texts and targets. The helpers keep the Chinese fields at
 * the top and put only what differs in English under `english`; links are therefore written once.
 */
import type { LaunchPlanInfo } from '@/services/types/design';

/**
 * The English entry has its own picture, so each banner needs two files: “meals” stands for
 * meals.webp and meals-en.webp.
 */
const banner = (name: string, title: string, english: string, linkUrl: string) => ({
  imageUrl: `/pictures/banners/${name}.webp`,
  title,
  linkUrl,
  english: { imageUrl: `/pictures/banners/${name}-en.webp`, title: english },
});

/**
 * One drawing serves both languages, so only the title is translated. The category ends up in the
 * link: 6200 gives /search?frontCategoryId=6200.
 */
const shelf = (picture: string, title: string, english: string, category: number) => ({
  imageUrl: `/pictures/items/${picture}.svg`,
  title,
  linkUrl: `/search?frontCategoryId=${category}`,
  english: { title: english },
});

/**
 * Here the text is called `content` and the picture `iconUrl`, unlike in the image entries,
 * because these go into `newsList`.
 */
const news = (icon: string, content: string, english: string, linkUrl: string) => ({
  iconUrl: `/pictures/icons/${icon}.svg`,
  content,
  linkUrl,
  english: { content: english },
});

/**
 * Keeps the ids in the order given: items(30801, 30802) yields a list with objectId 30801, then
 * 30802. Plans that name a category or leave the choice to an algorithm are written out below,
 * because this helper fixes the mode to ITEM.
 */
const items = (...ids: number[]): LaunchPlanInfo => ({
  dataMode: 'ITEM',
  itemList: ids.map(objectId => ({ objectId })),
});

/** Content that the operators schedule. Blocks of designed pages refer to a plan by its id. */
export const LAUNCH_PLANS: Record<number, LaunchPlanInfo> = {
  // Banners of the home page, the mall and the member centre
  9001: {
    imageList: [
      banner('member-day', '28日会员日', 'Member day', '/member-center/home'),
      banner('new-route', '昆明直飞清迈', 'Kunming to Chiang Mai', '/flight-search?org=KMG&dst=CNX'),
      banner('island-season', '去海边，晒太阳', 'Off to the islands', '/flight-search?dst=SYX'),
      banner('snow-mountain', '去看日照金山', 'Golden peaks', '/flight-search?dst=LJG'),
      banner('student-pass', '学生次卡', 'Student pass', '/items/5001/30804'),
    ],
  },
  9002: {
    imageList: [
      banner('mall-festival', '云上好物节', 'Mall festival', '/search?frontCategoryId=6100'),
      banner('blind-box', '盲盒飞行家', 'Mystery flights', '/search?frontCategoryId=6811'),
      banner('flowers', '落地就有花', 'Fresh flowers', '/search?frontCategoryId=6421'),
    ],
  },
  9003: {
    imageList: [
      banner('plus-member', 'PLUS 会员', 'PLUS membership', '/member-center/plus-member-center'),
      banner('member-day', '28日会员日', 'Member day', '/coupons/center'),
    ],
  },
  9004: {
    imageList: [
      banner('check-in', '在家选好座', 'Pick your seat', '/check-seat-selection'),
      banner('baggage', '多带10公斤', '10 kg more', '/buy-other-product-home'),
      banner('meals', '云端也有好味道', 'Meals on board', '/canshi/canshigoumaixin'),
    ],
  },
  // Icons of the mall
  9011: {
    imageList: [
      shelf('suitcase', '旅行装备', 'Travel', 6100),
      shelf('plane', '航空文创', 'Aviation', 6200),
      shelf('coffee', '航线风味', 'Tastes', 6300),
      shelf('roses', '心意好礼', 'Gifts', 6400),
      shelf('cushion', '居家生活', 'Home', 6500),
      shelf('bear', '亲子时光', 'Children', 6600),
      shelf('perfume', '海外直购', 'Overseas', 6700),
      shelf('blind-box', '盲盒机票', 'Mystery', 6811),
      shelf('fly-pass', '随心飞', 'Passes', 6812),
      shelf('lucky-bag', '福袋', 'Lucky bag', 6830),
    ],
  },
  // Announcements
  9021: {
    newsList: [
      news('flight', '昆明每天直飞清迈', 'Kunming to Chiang Mai, every day', '/article?articleId=81003'),
      news('baggage', '充电宝须有3C标识', 'Power banks need the 3C mark', '/article?articleId=81002'),
      news('offer', '会员日商城95折', 'Member day: 5% off in the mall', '/article?articleId=83001'),
      news('seat', '值机提前48小时开放', 'Check in from 48 hours before', '/article?articleId=81004'),
    ],
  },
  // Items
  9031: items(30005, 30101, 30107, 30006, 30109, 30104, 30112, 30102, 30106),
  9032: items(30801, 30802, 30803, 30805, 30804, 30806),
  9033: items(30001, 30003, 30302, 30303, 30304, 30002, 30307, 30309),
  9034: { dataMode: 'CATEGORY', itemList: [{ objectId: '207' }] },
  9035: { dataMode: 'CATEGORY', itemList: [{ objectId: '202' }] },
  9036: { dataMode: 'ALGORITHM', itemList: [] },
};
