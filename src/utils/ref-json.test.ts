import { refJson } from './ref-json';

test('replaces each reference with the same object', () => {
  const order = refJson.parse<Record<string, unknown>>(
    '{"lines":["@id:1",{"shop":"@id:1"}],"shop":{"name":"Dali","self":"@id:1","@id":"@id:1"}}',
  );
  const { shop } = order;
  expect(order.lines).toEqual([shop, { shop }]);
  expect(Object.keys(shop as object)).toEqual(['name', 'self']);
  expect((shop as { self: object }).self).toBe(shop);
});

test('keeps shared objects when written and read again', () => {
  const shop = { name: 'Dali' };
  const [first, second] = refJson.parse<object[]>(refJson.stringify([shop, shop, { ...shop }]));
  expect(first).toEqual(shop);
  expect(second).toBe(first);
});

test('throws for a reference without an object, unless the prefix differs', () => {
  const text = '{"shop":"@id:9"}';
  expect(() => refJson.parse(text)).toThrow('Can not find object for refId: @id:9');
  expect(refJson.getInstance('#').parse(text)).toEqual({ shop: '@id:9' });
  expect(refJson.parse('"@id:9"')).toBe('@id:9');
});
