import { refJson } from './ref-json';

test('names become the very object that they stand for, before and after it', () => {
  const order = refJson.parse<Record<string, unknown>>(
    '{"lines":["@id:1",{"shop":"@id:1"}],"shop":{"name":"Dali","self":"@id:1","@id":"@id:1"}}',
  );
  const { shop } = order;
  expect(order.lines).toEqual([shop, { shop }]);
  expect(Object.keys(shop as object)).toEqual(['name', 'self']);
  expect((shop as { self: object }).self).toBe(shop);
});

test('what is written comes back with its shared objects', () => {
  const shop = { name: 'Dali' };
  const [first, second] = refJson.parse<object[]>(refJson.stringify([shop, shop, { ...shop }]));
  expect(first).toEqual(shop);
  expect(second).toBe(first);
});

test('a name without an object is a mistake, but not under another prefix', () => {
  const text = '{"shop":"@id:9"}';
  expect(() => refJson.parse(text)).toThrow('Can not find object for refId: @id:9');
  expect(refJson.getInstance('#').parse(text)).toEqual({ shop: '@id:9' });
  expect(refJson.parse('"@id:9"')).toBe('@id:9');
});
