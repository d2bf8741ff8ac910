import { HOST, startBackend } from '@test/backend';
import type { MallItem } from '../../seed/mall/items';

beforeEach(startBackend);

async function search(fields: object, language = 'zh-CN') {
  const answer = await fetch(`${HOST}/api/item/search/front-item`, {
    method: 'POST',
    headers: { 'accept-language': language },
    body: JSON.stringify(fields),
  });
  return (await answer.json()).data as { data: MallItem[]; total: number };
}

test.each<[string, object, (item: MallItem) => boolean]>([
  ['a category with all below it', { frontCategoryId: '6100' }, item => item.frontCategoryId < 6200],
  ['one of the lowest', { frontCategoryId: 6812 }, item => item.businessTypeDict === 'FLY_FREELY'],
  ['kinds of goods', { backCategoryIds: ['203', 207] }, item => [203, 207].includes(item.backCategoryId)],
  ['what is in stock', { inStock: true }, item => !!item.inStock],
  ['words in either language', { keyword: '飞机 PLANE' }, item => /飞机/.test(item.itemName)],
])('the search for %s finds that alone, each item on one page', async (_, filter, isMeant) => {
  const all = (await search({ pageSize: 500 })).data;
  const found: MallItem[] = [];
  let total = 1;
  for (let pageNo = 1; found.length < total; pageNo++) {
    const page = await search({ ...filter, pageNo, pageSize: 4 });
    expect(page.data).not.toEqual([]);
    found.push(...page.data);
    total = page.total;
  }
  expect(found.every(isMeant)).toBe(true);
  expect(found.length).toBeLessThan(all.length);
  expect(new Set(found.map(({ id }) => id)).size).toBe(total);
});

test('named items come in the order of their names, in the language of the reader', async () => {
  const { data, total } = await search({ ids: ['30202', '30005', '1'], pageSize: 3 }, 'en-US');
  expect(data.map(({ itemName }) => itemName)).toEqual([
    'Brick airliner, 526 pieces',
    '20-inch carry-on, front pocket, silent wheels',
  ]);
  expect(total).toBe(2);
  expect(JSON.stringify(data)).not.toMatch(/[一-鿿]/);
});
