/*
 * Builds one gallery page per design block, showing the block in one or more settings. VARIANTS
 * maps each block path to a `pieces` function, and its Record type makes the compiler reject a
 * block without an entry. The last statement turns the entries into pages, which `toAnswer` later
 * converts like other pages. Variants share sample banners, icons, header settings and items, so
 * changing one of these affects several pages. Some settings follow from the index: in
 * `design/goods`, `slice(index && 1)` keeps all four items for the first layout and drops the
 * first item for the other five.
 */
import type { DesignConfigs } from '@/design/configs';
import { isPublished } from '../content/posts';
import { cardsOf } from '../mall/cards';
import { banner, block, CARD, clip, type DesignedPage, items, type Say, SIDES } from './design';

/**
 * A function from world to cards, not a list, so one constant can serve several blocks while each
 * answer reads the current items. Ids that the world lacks are skipped, which makes the shelf
 * shorter.
 */
const SHELF = items(30005, 30101, 30102, 30107, 30106, 30109, 30801);
/**
 * Addresses without a language suffix, unlike banners, so a constant is enough and `say` isn't
 * needed.
 */
const POSTERS = ['window-sunset', 'hot-air-balloons'].map(name => ({ src: `/pictures/posts/${name}.webp` }));
/**
 * Spread before a block's own settings, so a property written after it wins. Even where it is
 * passed on its own, `block` copies it into a new object, and adding styles there leaves this
 * constant unchanged.
 */
const HEADER = { showTitle: true, titleText: 'Title', moreLink: '/search' };

/**
 * Takes `say` because the address depends on the language: `member-day` becomes
 * `/pictures/banners/member-day.webp` or `/pictures/banners/member-day-en.webp`. The titles are
 * the bare names in both languages.
 */
const banners = (say: Say) =>
  ['member-day', 'island-season', 'snow-mountain'].map(name => ({ src: banner(say, name), title: name }));
/**
 * Each pair is an icon's file name and its title. There are seven on purpose to keep in mind: the
 * lead variant sets row 4 and col 1, and the small image variant one row of four columns, so both
 * get more icons than 4 × 1 places. `design/my-tools` renames `title` to `name`.
 */
const icons = (say: Say) =>
  [
    ['flight', say('订机票', 'Book')],
    ['seat', say('选座', 'Seats')],
    ['baggage', say('行李', 'Baggage')],
    ['lounge', say('贵宾室', 'Lounges')],
    ['points', say('积分', 'Points')],
    ['birthday', say('生日', 'Birthday')],
    ['offer', say('优惠', 'Offers')],
  ].map(([icon, title]) => ({ src: `/pictures/icons/${icon}.svg`, title }));

/** Variants of each block for the app's gallery. */
const VARIANTS: Record<keyof DesignConfigs, DesignedPage['pieces']> = {
  'design/announcement': () => [
    block('design/announcement', { message: [{ content: 'One' }, { content: 'Two' }] }, CARD),
    block('design/announcement', { isLaunchSchedule: '1', launchScheduleId: 9021, fontSize: 14 }, CARD),
  ],
  'design/article-center': () => [
    block('design/article-center', { ids: '8103', isShowContentTime: '1', moreNavigateUrl: '/search' }),
    block('design/article-center', {}),
  ],
  'design/big-image': say => [
    block('design/big-image', { image: { src: banner(say, 'meals'), _rate: 2.34 } }),
  ],
  'design/carousel': say => [
    block('design/carousel', { height: 150, borderType: '1', carousel: { carouselItems: banners(say) } }),
  ],
  'design/category': () => [
    block('design/category', { category: [6100, 6200, 6300].map((id, order) => ({ id, order })) }),
  ],
  'design/goods': () =>
    (['oneInLine', 'twoInLine', 'threeInLine', 'itemDetail', 'horizontalScroll', 'hybridLine'] as const).map(
      (itemListType, index) =>
        block(
          'design/goods',
          {
            type: 'ITEMS',
            itemList: [30005, 30101, 30102, 30107].map(id => ({ id })).slice(index && 1),
            itemListType,
            borderType: '1',
            cornerMark: index % 2 ? 'HOT' : 'NEW',
            contentShow: ['showName', 'showInventory', 'showLowPrice', 'showHighPrice'],
          },
          { marginBottom: '24px' },
        ),
    ),
  'design/image': say => [
    block('design/image', { image: { src: banner(say, 'meals'), link: '/search', _rate: 2.34 } }),
  ],
  'design/image-group': say => [
    ...(['single', 'carousel', 'bigImageScroll'] as const).map(imageType =>
      block('design/image-group', { imageType, imageItems: banners(say), chamfer: 'circle' }, CARD),
    ),
    block(
      'design/image-group',
      {
        imageType: 'smallImageScroll',
        imageItems: icons(say),
        rowCount: 1,
        columnCount: 4,
        chamfer: 'circle',
      },
      CARD,
    ),
  ],
  'design/layout': say => {
    // Made once for the language of this answer, then used in both children of the tree below.
    const images = banners(say);
    // A nested tree: the outer proportion splits two children, and the second child has a
    // proportion of its own. Both layout blocks refer to this same object, which works because
    // `block` copies only the top level and `toAnswer` writes the nodes out as JSON, giving each
    // block its own copy there.
    const data = { proportion: '1:2', children: [{ images }, { proportion: '2:1', images }] };
    return [
      block('design/layout', { ...HEADER, height: 200, margin: 8, showPreview: true, data }, CARD),
      block('design/layout', { height: 300, structure: 'y', margin: 8, data }, CARD),
    ];
  },
  'design/lead': say => [
    block('design/lead', { leads: icons(say), row: 4, col: 1, bgSelBtn: 'bgColor', bgColor: '#fff' }, CARD),
  ],
  'design/list-carousel': () => [
    block('design/list-carousel', { ...HEADER, bgColor: '#fff', buttonColor: '#EC008C' }, {}, SHELF),
  ],
  'design/map': say => [
    block('design/map', {
      image: { src: banner(say, 'mall-festival'), _rate: 2.34 },
      areas: [{ left: 20, top: 90, width: 90, height: 40, link: '/search', title: 'Browse' }],
    }),
  ],
  'design/member-card': () => [block('design/member-card', {}, CARD)],
  'design/member-service': say => [
    block(
      'design/member-service',
      {
        headerText: say('会员服务', 'Services'),
        leads: icons(say),
        bgImg: {},
        bgSelBtn: 'bgColor',
        bgColor: '#fff',
      },
      CARD,
    ),
  ],
  'design/my-tools': say => [
    block(
      'design/my-tools',
      {
        borderType: '0',
        carousel: { carouselItems: icons(say).map(({ src, title }) => ({ src, name: title })) },
      },
      CARD,
    ),
  ],
  'design/new-water-flow': say => [
    block('design/new-water-flow', {
      titleText: say('大家在看', 'Popular'),
      hotArticleIdsStr: '70001,70002,70003,70004,70005,70006,70007,70008',
      isEqualHigh: true,
    }),
  ],
  'design/new1-water-flow': () => [block('design/new1-water-flow', { headerType: 'none' })],
  'design/pop-modal': () => [block('design/pop-modal', { items: POSTERS })],
  'design/product': () => [
    block('design/product', { ...HEADER, showName: true, showPrice: true }, {}, SHELF),
    block(
      'design/product',
      {
        showName: true,
        showPrice: true,
        showSmallPrice: true,
        backgroundType: 'bgColor',
        bgColor: '#dbe4fb',
      },
      { paddingTop: '12px' },
      SHELF,
    ),
  ],
  'design/product-category': say => [
    block('design/product-category', {
      categoryList: [{ name: say('箱包', 'Bags') }, { name: say('没有商品', 'Nothing') }],
      idsStr0: '30005,30101,30102',
    }),
  ],
  'design/sections-popular': () => [
    block('design/sections-popular', { ...HEADER, itemInLine: '2' }, { marginBottom: '12px' }, SHELF),
    block('design/sections-popular', { ...HEADER, itemInLine: '3' }, {}, SHELF),
  ],
  'design/text': say => [
    block('design/text', { content: say('一段文字', 'A text') }),
    block('design/text', {
      content: say('居中的链接', 'A link in the middle'),
      link: '/search',
      textAlign: 'center',
      color: '#fff',
      backgroundColor: '#0F2063',
      lineHeight: 2,
    }),
  ],
  'design/video': (_, { origin }) => {
    // The title is empty because only the two addresses are used. Both derive from `wing-morning`,
    // so the film and its first frame need files of the same name. Only the film's address starts
    // with `origin`.
    const { src, videoFrame } = clip(origin, 'wing-morning', '');
    // This block takes the film and its poster as separate settings, with the poster wrapped in an
    // object, whereas `design/water-flow` takes the result of `clip` whole.
    return [block('design/video', { video: src, poster: { src: videoFrame }, _rate: 1 })];
  },
  'design/water-flow': (say, { origin }) => [
    block(
      'design/water-flow',
      {
        titleText: say('旅行灵感', 'Travel ideas'),
        itemSize: 10,
        videoList: [clip(origin, 'lake-dawn', say('湖边等日出', 'Waiting for the sun'))],
      },
      SIDES,
      world => ({
        itemData: cardsOf(world).slice(0, 20),
        articleData: world.posts.filter(isPublished).slice(0, 6),
      }),
    ),
  ],
  'design/water-sections': () => [block('design/water-sections', HEADER, SIDES, SHELF)],
};

/**
 * The key `design/text` becomes the page `/gallery/design/text`, with the path as title in both
 * languages. The `pieces` functions are passed on uncalled, so language, origin and world are
 * still open here. Pages follow the order of VARIANTS and have no styles, for which `toAnswer`
 * fills in an empty object.
 */
export const galleryPages = Object.entries(VARIANTS).map(
  ([path, pieces]): DesignedPage => ({ path: `/gallery/${path}`, title: [path, path], pieces }),
);
