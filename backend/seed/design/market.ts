/*
 * Describes the mall's front page and its category page. Both are objects whose `pieces` function
 * `toAnswer` calls for the language at hand. The front page mixes fixed banners, shelves of items
 * that are looked up in the world, and links derived from SHOPS. The category page is a single
 * block that holds its whole tree of settings and needs no data from the world.
 */
import { SHOPS } from '../mall/shops';
import { leads, text } from './blocks';
import { banner, block, CARD, type DesignedPage, items } from './design';

/**
 * It has no styles, so its outer container gets an empty object and the first block brings its own
 * margins.
 */
export const market: DesignedPage = {
  path: '/market',
  title: ['好物', 'Mall'],
  // The shop links are derived from SHOPS without those of type O2O, so a new shop appears by
  // itself; six of them at five per row would give col Math.ceil(6 / 5) = 2. In Chinese names the
  // first space becomes a backslash followed by the letter n, two characters and not a real line
  // break, while English names stay as they are. In the category block, idsStr0 to idsStr3 are
  // numbered like the positions in categoryList, so reordering the names means renumbering the
  // strings. The last block names no ids, only a type and a number of 20.
  pieces: say => [
    block(
      'design/text',
      {
        content: say('搜索登机箱、咖啡、盲盒机票', 'Search carry-ons, coffee, mystery flights'),
        link: '/search/pop',
        fontSize: 14,
        lineHeight: 2,
        color: '#999',
      },
      {
        marginLeft: '12px',
        marginRight: '12px',
        marginBottom: '12px',
        // As much space as a text block has below its line.
        paddingTop: '7px',
        paddingLeft: '16px',
        borderRadius: '20px',
        backgroundColor: '#fff',
      },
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
              src: banner(say, 'mall-festival'),
              link: '/search?frontCategoryId=6100',
              title: say('云上好物节', 'Mall festival'),
            },
            {
              src: banner(say, 'blind-box'),
              link: '/random-items/5001/30801',
              title: say('盲盒飞行家', 'Mystery flights'),
            },
            {
              src: banner(say, 'flowers'),
              link: '/search?frontCategoryId=6421',
              title: say('落地就有花', 'Flowers on arrival'),
            },
          ],
        },
      },
      { marginBottom: '12px' },
    ),
    block(
      'design/image-group',
      {
        imageType: 'smallImageScroll',
        isLaunchSchedule: '1',
        launchScheduleId: 9011,
        rowCount: 2,
        columnCount: 5,
        chamfer: 'circle',
      },
      CARD,
    ),
    block(
      'design/list-carousel',
      {
        showTitle: true,
        titleText: say('把飞行带回家', 'Flight souvenirs'),
        moreWords: say('更多', 'More'),
        moreLink: '/search?frontCategoryId=6200',
        bgColor: '#fff',
        autoPlay: true,
      },
      // Compensates for the block's own margin.
      { marginTop: '-12px' },
      items(30004, 30201, 30202, 30204, 30211, 30207),
    ),
    block(
      'design/product',
      {
        showTitle: true,
        titleText: say('附近好物', 'Nearby'),
        moreWords: say('附近店铺', 'Shops nearby'),
        moreLink: '/search?sortType=shop&shopType=O2O',
        showName: true,
        showPrice: true,
        showSmallPrice: true,
        backgroundType: 'bgColor',
        bgColor: 'transparent',
      },
      { marginBottom: '12px' },
      items(30508, 30404, 30313, 30314),
    ),
    block(
      'design/product',
      {
        showTitle: true,
        titleText: say('飞行产品', 'Flight products'),
        moreWords: say('更多', 'More'),
        moreLink: '/search?frontCategoryId=6800',
        showName: true,
        showPrice: true,
        showSmallPrice: true,
        backgroundType: 'bgColor',
        bgColor: 'transparent',
      },
      { marginBottom: '12px' },
      items(30801, 30803, 30805, 30807, 30808, 30809, 30810, 30811),
    ),
    text(say('品牌好店', 'Our shops'), { fontWeight: 600, color: '#222' }),
    leads(
      5,
      Object.values(SHOPS)
        .filter(({ shopType }) => shopType !== 'O2O')
        .map(({ id, name, english, logo }) => ({
          title: say(name.replace(' ', '\\n'), english.name),
          href: `/shops/${id}/index`,
          src: logo,
        })),
    ),
    block(
      'design/product-category',
      {
        itemInLine: '2',
        categoryCurrentColor: '#0F2063',
        categoryList: [
          { name: say('航线风味', 'Tastes') },
          { name: say('心意好礼', 'Gifts') },
          { name: say('居家生活', 'Home') },
          { name: say('亲子时光', 'Children') },
        ],
        idsStr0: '30001,30003,30302,30002,30301,30303',
        idsStr1: '30401,30404,30402,30403,30405,30406',
        idsStr2: '30501,30504,30505,30507,30503,30506',
        idsStr3: '30011,30601,30605,30602,30607,30603',
      },
      { marginBottom: '12px' },
    ),
    block(
      'design/text',
      {
        content: say('猜你喜欢', 'Chosen for you'),
        fontSize: 16,
        fontWeight: 700,
        lineHeight: 1.5,
        color: '#222',
      },
      { marginLeft: '12px', marginBottom: '8px' },
    ),
    block(
      'design/goods',
      { type: 'INTELLIGENT', number: 20, itemListType: 'twoInLine', borderType: '1' },
      { marginBottom: '24px' },
    ),
  ],
};

/**
 * One block under the outer container, so the answer has two nodes, `/category#1` and
 * `/category#2`, and an empty serviceData.
 */
export const category: DesignedPage = {
  path: '/category',
  title: ['分类', 'Categories'],
  // The ids run from 6100 to 6800 in steps of 100, and `order` counts from 1 to 8 beside them, so
  // a category inserted in the middle means renumbering those after it. Four of the eight have a
  // carousel with a single banner; the others leave the property out instead of passing an empty
  // list. Three of the banners lead to a search within their own range of ids, such as 6421 for
  // 6400, and the one for 6300 goes to the meals page.
  pieces: say => [
    block('design/category', {
      flat: '0',
      height: 114,
      speed: 4,
      category: [
        {
          id: 6100,
          order: 1,
          carousel: {
            carouselItems: [{ src: banner(say, 'baggage'), link: '/search?frontCategoryId=6110' }],
          },
        },
        { id: 6200, order: 2 },
        {
          id: 6300,
          order: 3,
          carousel: { carouselItems: [{ src: banner(say, 'meals'), link: '/canshi/canshigoumaixin' }] },
        },
        {
          id: 6400,
          order: 4,
          carousel: {
            carouselItems: [{ src: banner(say, 'flowers'), link: '/search?frontCategoryId=6421' }],
          },
        },
        { id: 6500, order: 5 },
        { id: 6600, order: 6 },
        { id: 6700, order: 7 },
        {
          id: 6800,
          order: 8,
          carousel: {
            carouselItems: [{ src: banner(say, 'blind-box'), link: '/search?frontCategoryId=6811' }],
          },
        },
      ],
    }),
  ],
};
