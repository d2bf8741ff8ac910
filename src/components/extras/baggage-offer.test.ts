import { findBaggage, isSoldByWeight } from './baggage-offer';

const ordinary = { productCode: 'ordinary', salePrice: 100 };
const cheap = { productCode: 'cheap', salePrice: 80 };
const asCheap = { productCode: 'as cheap', salePrice: 80 };
const forGold = { productCode: 'gold', salePrice: 30, userIdentities: ['GOLD'] };

test.each([
  ['the cheapest', [ordinary, cheap, asCheap], [], 'cheap'],
  ['nothing of what others have a right to', [ordinary, forGold], ['SILVER'], 'ordinary'],
  ['what the member has a right to', [ordinary, forGold], ['GOLD'], 'gold'],
  ['nothing', [forGold], [], undefined],
])('offers %s', (_, products, rights, expected) => {
  expect(findBaggage(products, rights)?.productCode).toBe(expected);
});

test.each([
  ['{"bagUnit":"KG"}', true],
  [{ bagUnit: 'KG' }, true],
  ['{"bagUnit":"PC"}', false],
  ['null', false],
  ['20 kg', false],
  [undefined, false],
])('baggage with the measures %j is sold by weight: %s', (productSpecification, expected) => {
  expect(isSoldByWeight({ productSpecification })).toBe(expected);
});
