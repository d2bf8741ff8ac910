/*
 * Checks which baggage product is offered to a member, when a chosen one gives way to a cheaper
 * one, and how sale by weight is recognised.
 */
import { findBaggage, isSoldByWeight, withBestPrice } from './baggage-offer';

const ordinary = { productCode: 'ordinary', salePrice: 100 };
const cheap = { productCode: 'cheap', salePrice: 80 };
/**
 * Costs the same as `cheap` to show that the earlier product wins a tie.
 */
const asCheap = { productCode: 'as cheap', salePrice: 80 };
/**
 * The lowest price of the four, so picking it without the matching identity would show up at once.
 */
const forGold = { productCode: 'gold', salePrice: 30, userIdentities: ['GOLD'] };

test.each([
  ['the cheapest', [ordinary, cheap, asCheap], [], 'cheap'],
  ['no product for other members', [ordinary, forGold], ['SILVER'], 'ordinary'],
  ['a product for members like this one', [ordinary, forGold], ['GOLD'], 'gold'],
  ['nothing', [forGold], [], undefined],
])('offers %s', (_, products, rights, expected) => {
  expect(findBaggage(products, rights)?.productCode).toBe(expected);
});

const kilos = { productCode: 'kilos', salePrice: 8, productSpecification: '{"bagUnit":"KG"}' };

// At 8, `kilos` is cheaper than the piece at 100 but mustn't replace it. For 20 kilograms, a
// `saleQuantity` of 20 suffices and 10 doesn't; the choice then stays without a `productCode`.
test.each([
  ['a piece', { productCode: 'ordinary', salePrice: 100, count: 1 }, [ordinary, cheap], 'cheap'],
  ['a piece', { productCode: 'ordinary', salePrice: 100, count: 1 }, [ordinary, kilos], 'ordinary'],
  ['kilograms', { salePrice: 9, count: 20, isWeight: true }, [{ ...kilos, saleQuantity: 20 }], 'kilos'],
  ['kilograms', { salePrice: 9, count: 20, isWeight: true }, [{ ...kilos, saleQuantity: 10 }], undefined],
])('replaces %s by a cheaper product of the same amount', (_, chosen, products, expected) => {
  expect(withBestPrice(chosen, products, []).productCode).toBe(expected);
});

// The specification may be JSON text or an object. `'null'` is valid JSON without an object and
// `'20 kg'` isn't JSON; both must give false instead of throwing.
test.each([
  ['{"bagUnit":"KG"}', true],
  [{ bagUnit: 'KG' }, true],
  ['{"bagUnit":"PC"}', false],
  ['null', false],
  ['20 kg', false],
  [undefined, false],
])('baggage with the size and weight %j is sold by weight: %s', (productSpecification, expected) => {
  expect(isSoldByWeight({ productSpecification })).toBe(expected);
});
