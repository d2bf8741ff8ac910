import { HOST, startBackend } from '@test/backend';
import type { ItemPage } from '@/services/types/item';
import type { MallItem } from '../../seed/mall/items';
import type { World } from '../../world';

let world: World;
beforeEach(() => {
  world = startBackend();
});

async function search(fields: object, language = 'zh-CN'): Promise<Required<ItemPage>> {
  const answer = await fetch(`${HOST}/api/item/search/front-item`, {
    method: 'POST',
    headers: { 'accept-language': language },
    body: JSON.stringify(fields),
  });
  return (await answer.json()).data;
}

const isSold = (item: MallItem) => !item.isHidden && !item.isItemDelete;

test.each<[string, object, (item: MallItem) => boolean]>([
  ['a category with all below it', { frontCategoryId: '6100' }, item => item.frontCategoryId < 6200],
  ['one of the lowest', { frontCategoryId: 6812 }, item => item.businessType === 'FLY_FREELY'],
  ['kinds of goods', { backCategoryIds: ['203', 207] }, item => [203, 207].includes(item.backCategoryId)],
  ['what is in stock', { inStock: true }, item => !!item.inStock && item.promotion?.pieces !== 0],
  ['words in either language', { keyword: '飞机 PLANE' }, ({ id }) => [30203, 30607].includes(id)],
  [
    'one of two colours',
    { attributes: ['颜色:松石绿', '颜色:橄榄绿'] },
    ({ id }) => [30005, 30109, 30102, 30105, 30204].includes(id),
  ],
  ['a colour in a size', { attributes: ['颜色:橄榄绿', '尺码:XL'] }, ({ id }) => id === 30204],
  [
    'a campaign',
    { campaignId: 7101 },
    // Items in a flash sale or pre-sale don't take part.
    ({ id, offers }) => offers.includes('pantry') && ![30003, 30311].includes(id),
  ],
  ['goods from abroad', { commerceType: 'CROSS_BORDER_COMMERCE_BONDED' }, item => item.shop === 'overseas'],
  ['the same day', { shopType: 'O2O' }, item => ['flowers', 'orchard'].includes(item.shop)],
])('the search for %s finds only matching items, each once', async (_, filter, isMeant) => {
  const found: number[] = [];
  let total = 1;
  for (let pageNo = 1; found.length < total; pageNo++) {
    const page = await search({ ...filter, pageNo, pageSize: 90 });
    expect(page.data).not.toEqual([]);
    found.push(...page.data.map(({ id }) => id));
    total = page.total;
  }
  expect(found).toEqual(world.items.filter(item => isSold(item) && isMeant(item)).map(({ id }) => id));
});

test('sorts and filters by price, and returns further filters', async () => {
  const query = { keyword: '箱', sortType: 'PRICE_DESC', lowPrc: 100, highPrc: 700, fetchAggregation: true };
  const { data, attributes, brands } = await search({ ...query, pageSize: 100 });
  const prices = data.map(({ lowPrc }) => lowPrc);
  expect(prices).toEqual([...prices].sort((one, other) => Number(other) - Number(one)));
  expect(prices[0]).toBe(699);
  expect(attributes.map(({ group }) => group)).toEqual(expect.arrayContaining(['颜色', '尺寸']));
  const [brand] = brands;
  const narrowed = await search({ ...query, brandIds: [brand?.key] });
  expect(narrowed.total).toBeLessThan(data.length);
});

test('requested ids keep their order, in the app’s language', async () => {
  const { data, total } = await search({ ids: ['30202', '30005', '1'], pageSize: 3 }, 'en-US');
  expect(data.map(({ itemName }) => itemName)).toEqual([
    'Brick airliner, 526 pieces',
    '20-inch carry-on, front pocket, silent wheels',
  ]);
  expect(total).toBe(2);
  expect(JSON.stringify(data)).not.toMatch(/[一-鿿]/);
});
