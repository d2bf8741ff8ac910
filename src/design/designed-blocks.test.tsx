/*
 * Tests designed pages the way a user meets them: a test puts blocks on a page at /try-out, opens
 * it in the running app, and then reads, presses and goes back. The list of pages and the design
 * data are replaced by answers built from a `page` object. They read it at the time of each
 * request, so a test changes `page.serviceData` or `page.paths` first and causes a new request
 * afterwards. Other requests are failed, held back or recorded with `world.mood.failing`,
 * `holdBack` and `watch`.
 */
import { STORIES } from '@backend/seed/content/stories';
import { SHOWCASE } from '@backend/seed/mall/showcase';
import { advanceMinutes } from '@test/backend';
import { expectScreen, logInAs, press, returnToApp, wait } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { holdBack, watch } from '@test/watch';
import { act, screen, waitFor } from '@testing-library/react-native';
import { Dimensions, Linking, RefreshControl, StyleSheet } from 'react-native';
import { NavigationService } from '@/platform/navigation';
import { announceLogout } from '@/utils/logout';

/** Adds a page with these blocks to the designed pages. */
async function openPage(blocks: { id: string; path: string; config: object }[]) {
  const world = await renderApp();
  // The home page keeps its own blocks.
  await screen.findByText('热门目的地');
  // Starts without data for the blocks, which isn't a failure in itself: blocks that need just
  // their settings still render.
  const page = { paths: ['/try-out'], serviceData: {} as object };
  const reply = (data: unknown) => Response.json({ success: true, data });
  // Lists the blocks as its children, in their order on the page. This makes it the one node that
  // isn't a child of another, which is how the parser finds the root. The ids must be unique,
  // because nodes are stored by id.
  const root = { id: 'root', type: 'container', config: {}, childIds: blocks.map(({ id }) => id) };
  const nodes = blocks.map(block => ({ ...block, type: 'component' }));
  watch('page/list', { change: () => reply(page.paths.map(path => ({ path }))) });
  watch('design-data', {
    change: () =>
      reply({ designData: { body: JSON.stringify([root, ...nodes]) }, serviceData: page.serviceData }),
  });
  // Opening is a separate step, so that a test can first set the data or make a request fail.
  return { world, page, open: () => open({ path: '/try-out' }) };
}

/**
 * `content` is unknown, so that a test can also pass an object, which React can't render as a
 * text.
 */
const text = (id: string, content: unknown) => ({ id, path: 'design/text', config: { content } });
/**
 * A block that requests its items itself, instead of getting them with the design data.
 */
const goods = { id: 'goods', path: 'design/goods', config: { type: 'INTELLIGENT', number: 4 } };
/**
 * Screens below the current one may stay mounted with a RefreshControl of their own, so the last
 * one is taken. Its handler is called directly in place of the gesture.
 */
const pull = () => act(async () => screen.UNSAFE_getAllByType(RefreshControl).at(-1)?.props.onRefresh());

// `void` keeps the hook from returning the spy, since a Jest hook should return nothing or a
// promise.
beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

test('a block without data offers a retry, and an unknown or broken one is left out', async () => {
  // React logs the error of the broken block.
  jest.spyOn(console, 'error').mockImplementation();
  const { page, open } = await openPage([
    text('first', '开头'),
    { id: 'unknown', path: 'design/hologram', config: {} },
    text('broken', { no: 'text' }),
    text('failed', '本周特价'),
    text('last', '结尾'),
  ]);
  // The key is the id of a block, so the error concerns this block alone.
  page.serviceData = { failed: { __ERROR__: { message: 'timeout' } } };
  await open();
  // The unknown, broken and failed blocks stand between these two, so finding both shows that the
  // rest of the page still renders.
  for (const part of ['开头', '结尾']) await screen.findByText(part);
  expect(screen.queryByText('本周特价')).toBeNull();
  // Cleared before the press, so that the retry gets an answer without the error.
  page.serviceData = {};
  await press(/重试/);
  await screen.findByText('本周特价');
});

test('shows placeholders for missing texts', async () => {
  const { open } = await openPage([
    text('empty', ''),
    { id: 'news', path: 'design/announcement', config: { message: [{ content: '暴雨预警' }, {}] } },
    { id: 'none', path: 'design/announcement', config: { message: [{}] } },
    { id: 'categories', path: 'design/product-category', config: {} },
  ]);
  await open();
  await screen.findByText('暴雨预警');
  // Hidden elements are included, so that a placeholder counts even where it is hidden from
  // accessibility.
  expect(screen.getAllByText('请输入一段文字', { includeHiddenElements: true })).not.toHaveLength(0);
  await screen.findByText('请配置类目个数及类目名称');
  expect(screen.getAllByText('更多')).toHaveLength(1);
});

test('an empty margin counts as none', async () => {
  // An empty string isn't a CSS length. The block has to treat it as "0px" and take the full width
  // of the window.
  const config = { image: { src: '/island.png', title: '海岛' }, __styles: { marginLeft: '' } };
  const { open } = await openPage([{ id: 'island', path: 'design/big-image', config }]);
  await open();
  expect(await screen.findByLabelText('海岛')).toHaveStyle({ width: Dimensions.get('window').width });
});

test('an empty font size counts as none, since Android crashes on a text of size 0', async () => {
  const { open } = await openPage([
    { id: 'slogan', path: 'design/text', config: { content: '飞向云南', fontSize: '' } },
    { id: 'news', path: 'design/announcement', config: { message: [{ content: '暴雨预警' }], fontSize: '' } },
    {
      id: 'islands',
      path: 'design/layout',
      config: {
        showTitle: true,
        titleText: '海岛',
        titleFontSize: 0,
        moreLink: '/search',
        moreWords: '全部',
        moreFontSize: 0,
      },
    },
  ]);
  await open();
  // The styles are flattened because a text may have an array of them. Any usual default is above
  // 10, while a size of 0 fails.
  for (const text of ['飞向云南', '暴雨预警', '海岛', '全部'])
    expect(StyleSheet.flatten((await screen.findByText(text)).props.style).fontSize).toBeGreaterThan(10);
});

test('an empty number counts as none, since the block would disappear', async () => {
  const carousel = { carouselItems: [{ src: '/island.png', title: '海岛' }] };
  const imageItems = [{ src: '/mountain.png', title: '雪山' }];
  const { page, open } = await openPage([
    { id: 'banner', path: 'design/carousel', config: { height: '', carousel } },
    {
      id: 'pictures',
      path: 'design/image-group',
      config: { listHeight: '', imageType: 'single', imageItems },
    },
    { id: 'icons', path: 'design/lead', config: { row: '', col: '', leads: [{ title: '选座' }] } },
    { id: 'feed', path: 'design/water-flow', config: { itemSize: '' } },
  ]);
  // One item is enough: with an empty page size taken literally, there would be no page to show it
  // on.
  page.serviceData = { feed: { _DATA_: { itemData: [{ itemId: 7, itemName: '咖啡豆' }] } } };
  await open();
  for (const name of ['选座', '咖啡豆']) await screen.findByText(name);
  // The label belongs to the outer element, while the height is set on its first child.
  const pictureOf = (name: string) => screen.getByLabelText(name).children[0];
  // This and the next number are the heights that the blocks take when their setting is empty.
  expect(pictureOf('海岛')).toHaveProperty('props.style.height', 176);
  expect(pictureOf('雪山')).toHaveProperty('props.style.height', 296);
});

test('opens a picture without a URL scheme in full size', async () => {
  // An address that starts with "//" takes its scheme from the surrounding web page. An app has no
  // such page, so the viewer has to add "https:" itself.
  const images = [
    { src: '//cdn.korvana.test/mountain.png', title: '雪山' },
    { src: '//cdn.korvana.test/island.png', title: '海岛' },
  ];
  const config = { height: 200, showPreview: true, data: { proportion: '1', children: [{ images }] } };
  const { open } = await openPage([{ id: 'pictures', path: 'design/layout', config }]);
  await open();
  await press('海岛');
  await waitFor(() => screen.UNSAFE_getAllByProps({ url: 'https://cdn.korvana.test/island.png' }));
  // The second picture was pressed, so the viewer has to start at position 2 and not at the first
  // picture.
  await screen.findByRole('adjustable', { value: { text: '2 / 2' } });
});

test('a video stops when another screen opens', async () => {
  const { open: openFilm } = await openPage([
    { id: 'film', path: 'design/video', config: { video: '/wing.mp4' } },
  ]);
  await openFilm();
  await press('播放');
  // Kept in a variable, so that the same player is checked before and after another screen covers
  // the page.
  const { player } = screen.getByTestId('video').props;
  expect(player.playing).toBe(true);
  await open('UserSetting');
  expect(player.playing).toBe(false);
});

test('reloads failed blocks on a return, and everything on a pull to refresh', async () => {
  const { world, open: openPageAgain } = await openPage([goods]);
  // Set before the page opens, so that the first request of the block already fails.
  world.mood.failing = 'recommend-intelligent';
  await openPageAgain();
  await screen.findByText('重试');
  await open('About');
  // The request works again while another screen is on top. Nobody presses the retry button, so it
  // can disappear just because of the return.
  world.mood.failing = '';
  await act(async () => NavigationService.pop());
  await waitFor(() => expect(screen.queryByText('重试')).toBeNull());
  await screen.findAllByText(/¥/);

  // Recording starts here, so that the requests from opening the page and from the return don't
  // count.
  const [goodsAsked, pagesAsked] = [watch('recommend-intelligent'), watch('design-data')];
  await pull();
  await waitFor(() => expect(goodsAsked).not.toEqual([]));
  await waitFor(() => expect(pagesAsked).not.toEqual([]));
});

test('shows new prices when the user returns after a while, and keeps blocks that fail to reload', async () => {
  const product = (id: string) => ({ id, path: 'design/product', config: { showPrice: true } });
  const { page, open } = await openPage([product('tea'), product('cup')]);
  // The block's data is a list with a single item, whose price tells the old answer from the new
  // one.
  const offer = (salePrc: number) => ({ _DATA_: [{ id: 1, salePrc }] });
  page.serviceData = { tea: offer(298), cup: offer(83) };
  await open();
  await screen.findByText(/298/);
  // One answer with both cases: a new price for the first block and an error for the second.
  page.serviceData = { tea: offer(268), cup: { __ERROR__: { message: 'timeout' } } };
  // The clock has to move on before the app returns, so that the prices count as old.
  advanceMinutes(15);
  await returnToApp();
  await screen.findByText(/268/);
  // Still the old price, as the error must not replace data that was shown before. `getByText`
  // throws if it is missing.
  screen.getByText(/83/);
});

test('the article list keeps its articles after a failure and offers a retry below', async () => {
  const { world, open } = await openPage([
    { id: 'news', path: 'design/article-center', config: { ids: '8103' } },
  ]);
  await open();
  // The end of the list shows that the first load is complete, so the failure below concerns the
  // reload.
  await screen.findByText('没有更多啦');
  world.mood.failing = 'article/page';
  await pull();
  await screen.findByText(/重试/);
  world.mood.failing = '';
  await press(/重试/);
  await screen.findByText('没有更多啦');
});

test('shows items from a list and from a record', async () => {
  const { open } = await openPage([goods]);
  // A record that wraps the items, in place of a plain list.
  const data = { frontItemTOList: [{ id: 1, itemName: '小粒咖啡' }] };
  watch('recommend-intelligent', { change: () => Response.json({ success: true, data }) });
  await open();
  await screen.findByText('小粒咖啡');
});

test('a list shows the stock of its items and leaves out those that are sold out', async () => {
  // One item is sold out and the other is in stock.
  const itemList = [SHOWCASE.seckillSoldOut, SHOWCASE.plain].map(id => ({ id }));
  const contentShow = ['showName', 'showInventory', 'hideSoldOut'];
  const { open } = await openPage([{ ...goods, config: { type: 'ITEMS', itemList, contentShow } }]);
  await open();
  await screen.findByText('仅剩200件');
  // One label for two items. The pattern is anchored, so it counts just texts that begin with the
  // stock.
  expect(screen.getAllByText(/^仅剩/)).toHaveLength(1);
});

test('opens a page that was designed after the app started', async () => {
  const { page, open: openPageAgain } = await openPage([text('first', '开头')]);
  // The app has already loaded its list of pages, and now the path is gone from the back end's
  // answers.
  page.paths = [];
  await openPageAgain();
  await screen.findByText('抱歉，您访问的页面不存在');
  // The path comes back while the app keeps running, so the page opens only if the list is
  // requested again.
  page.paths = ['/try-out'];
  await act(async () => NavigationService.pop());
  await openPageAgain();
  await screen.findByText('开头');
});

test('a link that opens too late doesn’t cover the next screen', async () => {
  const images = [{ src: '/plus.png', title: 'PLUS会员', link: '/member-center/plus-member-center' }];
  const config = { height: 200, data: { proportion: '1', children: [{ images }] } };
  const { open: openPageAgain } = await openPage([{ id: 'plus', path: 'design/layout', config }]);
  await openPageAgain();
  // Holding back the profile keeps the link waiting, which leaves time to go back and open another
  // screen before it continues.
  const answer = holdBack('profile/get');
  await press('PLUS会员');
  await act(async () => NavigationService.pop());
  await open('FlightSearch');
  await answer();
  // Gives a late navigation time to happen. Without the pause, the check below could pass before
  // it.
  await wait(100);
  await expectScreen('FlightSearch');
});

test.each(['design/product', 'design/list-carousel', 'design/sections-popular', 'design/water-flow'])(
  '%s removes duplicates of an item',
  async path => {
    const { page, open } = await openPage([{ id: 'items', path, config: { showName: true } }]);
    const show = (...names: string[]) => {
      // The name also serves as both ids, so entries with equal names are the same item.
      const itemData = names.map(itemName => ({ id: itemName, itemId: itemName, itemName }));
      // The water flow expects its products in a field beside the posts, while the other blocks
      // take a plain list.
      page.serviceData = { items: { _DATA_: path === 'design/water-flow' ? { itemData } : itemData } };
    };
    // Three entries share one id. If they reached React with equal keys, it could lose track of
    // them and leave some on the screen after the reload.
    show('咖啡', '咖啡', '咖啡', '茶');
    await open();
    await screen.findAllByText('咖啡');
    show('茶');
    await pull();
    // Checks the rendered output, because queries miss elements that React has lost track of.
    await waitFor(() => expect(JSON.stringify(screen.toJSON())).not.toContain('咖啡'));
  },
);

test('requests a page again if it arrived after a logout', async () => {
  const { open: openPageAgain } = await openPage([text('first', '开头')]);
  // The logout has to fall between the request and its answer, so the answer is held until after
  // it.
  const answer = holdBack('design-data');
  await openPageAgain();
  await act(async () => announceLogout());
  await answer();
  await act(async () => NavigationService.pop());
  // Recording starts after the first request, so an entry can come just from opening the page a
  // second time.
  const asked = watch('design-data');
  await openPageAgain();
  await screen.findByText('开头');
  // Stays empty if the page from before the logout is reused.
  expect(asked).not.toEqual([]);
});

/** Two entries with a link each, with the field names of all blocks. */
const pair = (name: string) =>
  [1, 2].map(number => {
    const title = `${name}${number}`;
    // The title in the link reveals which entry was opened: `pair('news')` leads to "news1" and
    // "news2".
    const link = `/web-page?title=${title}`;
    return { title, name: title, content: title, src: '/island.png', link, href: link, linkUrl: link };
  });
/**
 * One row with two columns, so that both pictures have a place in the grid.
 */
const imageGroup = (imageType: string) => ({
  id: imageType,
  path: 'design/image-group',
  config: { imageType, imageItems: pair(imageType), rowCount: 1, columnCount: 2 },
});
/**
 * Goes back without a press, inside `act` so that the updates are applied before the next step.
 */
const back = () => act(async () => NavigationService.pop());

test.each([
  [
    'pictures',
    [
      imageGroup('single'),
      imageGroup('carousel'),
      imageGroup('bigImageScroll'),
      imageGroup('smallImageScroll'),
      { id: 'slides', path: 'design/carousel', config: { carousel: { carouselItems: pair('slide') } } },
      {
        id: 'layout',
        path: 'design/layout',
        config: { showPreview: true, data: { proportion: '1', children: [{ images: pair('part') }] } },
      },
    ],
    ['single2', 'carousel2', 'bigImageScroll2', 'smallImageScroll2', 'slide2', 'part2'],
  ],
  [
    'texts and icons',
    [
      {
        id: 'news',
        path: 'design/announcement',
        config: { message: pair('news'), moreLink: '/web-page?title=更多' },
      },
      // One icon on each page.
      { id: 'icons', path: 'design/lead', config: { row: 1, col: 1, leads: pair('icon') } },
      { id: 'services', path: 'design/member-service', config: { leads: pair('service') } },
      { id: 'tools', path: 'design/my-tools', config: { carousel: { carouselItems: pair('tool') } } },
      { id: 'map', path: 'design/map', config: { areas: pair('area') } },
      { id: 'text', path: 'design/text', config: pair('text')[1] ?? {} },
      { id: 'advertisement', path: 'design/pop-modal', config: { items: pair('advertisement') } },
    ],
    // The advertisement covers the others until it is closed.
    ['advertisement2', 'news2', '更多', 'icon2', 'service2', 'tool2', 'area2', 'text2'],
  ],
])('the second of two %s opens its own link, and Back returns to the page', async (_, blocks, names) => {
  // The blocks of a case share one page, so their names must differ for a press to find the right
  // one.
  const { open } = await openPage(blocks);
  await open();
  for (const title of names) {
    // Presses the second entry, because a block that gives its first link to all entries would
    // pass with the first one.
    await press(title);
    await expectScreen('WebPage', { title });
    await back();
    await expectScreen('Activity');
    // The advertisement must be gone before the next press, as it covers the other blocks. On the
    // page with the pictures this passes at once.
    await waitFor(() => expect(screen.queryByLabelText('advertisement1')).toBeNull());
  }
});

test('the second item of each block opens with its shop, and so does the second post', async () => {
  // Each name is the id of a block and the end of its path, and its position here gives the ids of
  // the block's items.
  const paths = ['product', 'list-carousel', 'sections-popular', 'water-sections', 'water-flow'];
  const { page, open } = await openPage([
    ...paths.map(id => ({ id, path: `design/${id}`, config: { showName: true } })),
    { ...goods, config: { type: 'PLAN', launchScheduleId: 9031, contentShow: ['showName'] } },
  ]);
  const itemsOf = (block: number) =>
    [1, 2].map(number => {
      // The numbers are kept apart, so that a mixed-up field shows. The second item of block 1 has
      // id 12, itemId 112 and shopId 212.
      const id = block * 10 + number;
      return { id, itemId: id + 100, itemName: `${paths[block]} ${number}`, shopId: id + 200 };
    });
  // The feed recognizes a post by `articleType`; without it, these entries would not be rendered.
  const articleData = [1, 2].map(id => ({ id, articleType: 'UGC', title: `湖边日出${id}` }));
  page.serviceData = Object.fromEntries(
    paths.map((id, block) => [
      id,
      { _DATA_: id === 'water-flow' ? { itemData: itemsOf(block), articleData } : itemsOf(block) },
    ]),
  );
  await open();
  for (const [block, path] of paths.entries()) {
    await press(new RegExp(`${path} 2`));
    // The screen expects `id` as its `shopItemId`, not `itemId`, together with the shop of the
    // same item.
    await expectScreen('ItemDetail', { shopItemId: block * 10 + 2, shopId: block * 10 + 202 });
    await back();
  }
  await press('湖边日出2');
  await expectScreen('ArticleProduct', { articleId: 2 });
  await back();
  // This item comes from the launch plan of the goods block, not from the data of the page.
  await press(/^28英寸铝框托运箱/);
  await expectScreen('ItemDetail', { shopItemId: 30101, shopId: 5001 });
});

test('planned pictures and news, articles and the posts of both tabs open their own targets', async () => {
  // The string "1" switches a block to its launch plan; the number 1 would not.
  const plan = (launchScheduleId: number) => ({ isLaunchSchedule: '1', launchScheduleId });
  // Two ids for each tab, so that the second post of a tab can be opened too.
  const feed = { hotArticleIdsStr: '70001,70002', travelArticleIdsStr: '70003,70004' };
  const { world, open } = await openPage([
    { id: 'shelves', path: 'design/image-group', config: { ...imageGroup('single').config, ...plan(9011) } },
    { id: 'news', path: 'design/announcement', config: plan(9021) },
    {
      id: 'articles',
      path: 'design/article-center',
      config: { ids: '8103', moreWords: '更多会员动态', moreNavigateUrl: '/article?articleId=4009' },
    },
    { id: 'posts', path: 'design/new-water-flow', config: feed },
    { id: 'picture', path: 'design/image', config: { image: pair('picture')[1] } },
    { id: 'no-articles', path: 'design/article-center', config: { titleWords: '攻略' } },
  ]);
  // Looks the title up in the test data, so that the test doesn't depend on its wording.
  const titleOf = (id: number) => world.posts.find(post => post.id === id)?.title ?? '';
  await open();
  // Each row has the text to press, the screen that must open and its parameters. Some ids are
  // strings because they come from a link, while others are numbers from the data.
  for (const [name, target, params] of [
    ['航空文创', 'Search', { frontCategoryId: '6200' }],
    ['充电宝须有3C标识', 'Article', { articleId: '81002' }],
    [STORIES.find(({ id }) => id === 83002)?.title ?? '', 'Article', { articleId: 83002 }],
    ['更多会员动态', 'Article', { articleId: '4009' }],
    ['picture2', 'WebPage', { title: 'picture2' }],
    ['随便逛逛', 'Search', {}],
    [titleOf(70002), 'ArticleProduct', { articleId: 70002 }],
  ] as const) {
    await press(name);
    await expectScreen(target, params);
    await back();
  }
  await press('出行');
  await press(titleOf(70004));
  await expectScreen('ArticleProduct', { articleId: 70004 });
  await back();
  // The feed shows the second tab again after the return, so a post of the first one must not be
  // there.
  expect(screen.queryByText(titleOf(70002))).toBeNull();
  // This tab and the next one open screens of their own instead of switching the feed.
  await press('服务');
  await expectScreen('ServiceCenter');
  await back();
  await press('好物');
  await expectScreen('Market');
});

test('the second category shows its own items', async () => {
  const categoryList = [{ name: '箱包' }, { name: '好礼' }];
  // The number at the end of a field is the position of the category, so `idsStr1` belongs to the
  // second one.
  const config = { categoryList, idsStr0: '30005,30101', idsStr1: '30102,30107' };
  const plan = { type: 'PLAN', launchScheduleId: 9034 };
  const { open } = await openPage([
    { id: 'categories', path: 'design/product-category', config },
    { ...goods, config: plan },
  ]);
  // Has to start before the page opens, because the items are requested while it loads.
  const searches = watch('search/front-item');
  await open();
  await screen.findByText(/^28英寸铝框托运箱/);
  // The launch plan contains a category.
  await waitFor(() => expect(searches).toContainEqual(expect.objectContaining({ backCategoryIds: [207] })));
  await press('好礼');
  await press(/^头戴式主动降噪耳机/);
  await expectScreen('ItemDetail', { shopItemId: 30107, shopId: 5001 });
  await back();
  // Going back must not reset the selection to the first category, which contains this item.
  expect(screen.queryByText(/^28英寸铝框托运箱/)).toBeNull();
});

/**
 * "0" shows the subcategories of a category, and "1" lists its items directly. The entries are
 * deliberately not sorted: 6100 comes last but has order 1, so it is the first category on the
 * screen and 6800 the second.
 */
const categories = (flat: string) => ({
  id: 'categories',
  path: 'design/category',
  config: {
    flat,
    category: [
      { id: 6800, order: 2, carousel: { carouselItems: pair('banner') } },
      { id: 6100, order: 1 },
    ],
  },
});

test('a subcategory, a group without any and the banner of the second category open their own targets', async () => {
  const { open } = await openPage([categories('0')]);
  await open();
  // This subcategory belongs to the first category, so it shows that the block has loaded before
  // the second one is selected.
  await screen.findByText('登机箱');
  await press('飞行产品');
  for (const [name, target, params] of [
    ['随心飞', 'Search', { frontCategoryId: 6812 }],
    ['福袋', 'Search', { frontCategoryId: 6830 }],
    ['banner2', 'WebPage', { title: 'banner2' }],
  ] as const) {
    await press(name);
    await expectScreen(target, params);
    await back();
    // The category is still selected.
    expect(screen.queryByText('登机箱')).toBeNull();
  }
});

test('the second category lists its items, if there are no subcategories to choose', async () => {
  const { open } = await openPage([categories('1')]);
  await open();
  await screen.findByText(/登机箱/);
  // Recording starts after the first category has loaded, so that the first entry is the request
  // of the second one.
  const asked = watch<{ frontCategoryId: number }>('search/front-item');
  await press('飞行产品');
  await press(/^随心飞 2.0/);
  await expectScreen('RandomItemDetail', { shopItemId: 30803, shopId: 5001 });
  expect(asked[0]?.frontCategoryId).toBe(6800);
});

test('a visitor logs in from the member card or a link that needs it, which then opens with the login', async () => {
  // The prefix "login:" marks a link that needs an account. The address after it is the actual
  // target.
  const link = 'login:https://app.korvana.test/pages/feedback';
  const message = [{ content: '暴雨预警', linkUrl: 'https://weather.test/a' }];
  const { world, open } = await openPage([
    { id: 'card', path: 'design/member-card', config: {} },
    { id: 'link', path: 'design/text', config: { content: '航变自助', link } },
    { id: 'news', path: 'design/announcement', config: { message } },
  ]);
  await open();
  await press('航变自助');
  // A visitor gets the login screen in place of the target. The same link is pressed again after
  // the login.
  await expectScreen('Login');
  await back();
  await press(/立即登录/);
  await expectScreen('Login');
  // Changed before the login, so that the member card has an unverified member and offers the
  // certification.
  Object.assign(world.accounts[0]?.member ?? {}, { verifyStatus: 'INIT' });
  await logInAs(world);
  // After the login the app returns to the page from which it was started.
  await expectScreen('Activity');
  for (const [name, target] of [
    [/^积分/, 'PointsRecordPage'],
    [/^优惠券/, 'MyCoupon'],
    ['前往认证', 'CreateCertification'],
    ['航变自助', 'WebPage'],
  ] as const) {
    await press(name);
    await expectScreen(target);
    // The web page stays open, because its parameters are read below.
    if (target !== 'WebPage') await back();
  }
  const address = new URL(String(NavigationService.getParams().url));
  // The target isn't opened directly: the address that opens carries it in its `url` parameter.
  expect(address.searchParams.get('url')).toBe('https://app.korvana.test/pages/feedback');
  await back();
  // Other sites open in the phone's browser.
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  // This link has no "login:" prefix and leads to another site.
  await press('暴雨预警');
  // Comparing the whole list of calls also shows that the address was opened just once.
  await waitFor(() => expect(openURL.mock.calls).toEqual([['https://weather.test/a']]));
});
