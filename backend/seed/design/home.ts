/*
 * Describes the app's home page from top to bottom: service links, notices, banners, destinations,
 * items, a meal banner and a feed of posts. The page is a plain object whose `pieces` function
 * runs inside `toAnswer`, which supplies the language, the origin and the theme's icons. Blocks
 * get their content in two ways. Most carry it in their settings, while the notices and the feed
 * hold ids only, and the item block adds a function that reads the world for each answer.
 */
import { picture } from './blocks';
import { baggageRules, banner, block, CARD, type DesignedPage, items, SIDES } from './design';

/** Ids of posts about food, planes and luggage, and of those about places. */
const POPULAR = [
  70001, 70003, 70004, 70005, 70007, 70008, 70011, 70012, 70014, 70017, 70019, 70021, 70023, 70025, 70027,
  70029, 70031, 70033, 70035, 70037, 70039, 70042, 70043, 70047, 70049, 70054, 70056, 70057,
];
/**
 * Together with POPULAR this covers 70001 to 70057 with no gap and no id in both lists: 28 there
 * and 29 here. Put a new post into exactly one of them to keep it that way. The order matters as
 * well, because the ids are joined into a string as they stand.
 */
const PLACES = [
  70002, 70006, 70009, 70010, 70013, 70015, 70016, 70018, 70020, 70022, 70024, 70026, 70028, 70030, 70032,
  70034, 70036, 70038, 70040, 70041, 70044, 70045, 70046, 70048, 70050, 70051, 70052, 70053, 70055,
];

/**
 * The path is also the prefix of the node ids: the outer container is `/index#1` and its blocks
 * follow from `#2`. Adding or moving a block renumbers those after it, but serviceData stays in
 * step because `toAnswer` uses the same id for both.
 */
export const home: DesignedPage = {
  path: '/index',
  title: ['首页', 'Home'],
  styles: { paddingTop: '12px' },
  // The service links call `block` rather than `leads`, which would add row and col and has no
  // parameter for the margin. Their icons come from `themed`, so `flight-search` becomes
  // `_themes/main/`, the world's current theme and `flight-search.png` behind the origin; a theme
  // needs a picture for each name used here. The baggage link is built by `baggageRules` because
  // some themes recognise its exact Chinese form. `join()` without an argument separates by
  // commas, giving `70001,70003,…`, the same form as the literal ids in the gallery. The item
  // block is the fifth one, so its cards are stored under `/index#6`.
  pieces: (say, { origin, themed }) => [
    block(
      'design/lead',
      {
        bgSelBtn: 'bgColor',
        bgColor: '#fff',
        margin: 4,
        leads: [
          { title: say('机票预订', 'Book'), href: '/flight-search', src: themed('flight-search') },
          { title: say('值机选座', 'Check in'), href: '/check-seat-selection', src: themed('check-seat') },
          { title: say('航班动态', 'Status'), href: '/flight-status-search', src: themed('flight-status') },
          {
            title: say('机票退改', 'Change trip'),
            href: '/ticket-refunds-home',
            src: themed('ticket-refund'),
          },
          {
            title: say('航变自助', 'Delays'),
            href: `login:${origin}/h5/selfService/irregularflight/toGetTicketPage.html`,
            src: themed('buzhengchang'),
          },
          { title: say('机上餐食', 'Meals'), href: '/canshi/canshigoumaixin', src: themed('canshi') },
          {
            title: say('行李购买', 'Baggage'),
            href: baggageRules(say),
            src: themed('xingli'),
          },
          { title: say('付费升舱', 'Upgrade'), href: '/shengcang', src: themed('shengcang') },
          { title: say('军警专区', 'Military'), href: '/junjingzhuanqu', src: themed('junjingcan') },
          { title: say('全部服务', 'Services'), href: '/service-center', src: themed('service-center') },
        ],
      },
      CARD,
    ),
    block(
      'design/announcement',
      {
        isLaunchSchedule: '1',
        launchScheduleId: 9021,
        fontSize: 14,
        lineHeight: 1.4,
        moreLink: '/notice-list',
      },
      CARD,
    ),
    block(
      'design/carousel',
      {
        height: 150,
        time: 4,
        borderType: '1',
        carousel: {
          carouselItems: [
            {
              src: banner(say, 'member-day'),
              link: '/article?articleId=83001',
              title: say('28日会员日', 'Member day'),
            },
            {
              src: banner(say, 'island-season'),
              link: '/flight-search?dst=SYX',
              title: say('去海边，晒太阳', 'To the sea'),
            },
            {
              src: banner(say, 'snow-mountain'),
              link: '/flight-search?dst=LJG',
              title: say('去看日照金山', 'Golden peaks'),
            },
            {
              src: banner(say, 'new-route'),
              link: '/flight-search?dst=CNX',
              title: say('昆明直飞清迈', 'Kunming to Chiang Mai'),
            },
            {
              src: banner(say, 'student-pass'),
              link: '/items/5001/30804',
              title: say('学生次卡', 'Student pass'),
            },
          ],
        },
      },
      { marginBottom: '12px' },
    ),
    block(
      'design/layout',
      {
        showTitle: true,
        titleText: say('热门目的地', 'Popular destinations'),
        moreWords: say('查看更多', 'More'),
        moreLink: '/flight-search',
        height: 160,
        structure: 'x',
        margin: 8,
        data: {
          proportion: '1:1',
          children: [
            {
              proportion: '1:1:1',
              images: [
                {
                  src: banner(say, 'sanya'),
                  link: '/flight-search?dst=SYX',
                  title: say('三亚', 'Sanya'),
                },
                {
                  src: banner(say, 'lijiang'),
                  link: '/flight-search?dst=LJG',
                  title: say('丽江', 'Lijiang'),
                },
                {
                  src: banner(say, 'kunming'),
                  link: '/flight-search?dst=KMG',
                  title: say('昆明', 'Kunming'),
                },
              ],
            },
            {
              proportion: '1:1:1',
              images: [
                {
                  src: banner(say, 'chengdu'),
                  link: '/flight-search?dst=CTU',
                  title: say('成都', 'Chengdu'),
                },
                {
                  src: banner(say, 'beijing'),
                  link: '/flight-search?dst=BJS',
                  title: say('北京', 'Beijing'),
                },
                {
                  src: banner(say, 'shanghai'),
                  link: '/flight-search?dst=SHA',
                  title: say('上海', 'Shanghai'),
                },
              ],
            },
          ],
        },
      },
      { marginLeft: '12px', marginRight: '12px', marginBottom: '12px' },
    ),
    block(
      'design/product',
      {
        showTitle: true,
        titleText: say('说走就走的装备', 'Ready to go'),
        moreWords: say('更多', 'More'),
        moreLink: '/search?frontCategoryId=6100',
        showName: true,
        showPrice: true,
        showSmallPrice: true,
        backgroundType: 'bgColor',
        bgColor: 'transparent',
      },
      { marginBottom: '12px' },
      items(30005, 30101, 30102, 30107, 30106, 30109, 30006, 30104),
    ),
    picture(banner(say, 'meals'), '/canshi/canshigoumaixin', say('云端也有好味道', 'Meals on board')),
    block(
      'design/new-water-flow',
      {
        titleText: say('旅行灵感', 'Travel ideas'),
        hotArticleIdsStr: POPULAR.join(),
        travelArticleIdsStr: PLACES.join(),
      },
      SIDES,
    ),
  ],
};
