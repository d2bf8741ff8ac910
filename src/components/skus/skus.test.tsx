/*
 * Taps through the attribute values of small SKU lists and compares the ids reported after each
 * tap. `variants` builds the SKUs from short names, and `choose` renders them in a page that
 * stores the selected one, as a real caller would. An id is the SKU's position in the list,
 * counted from 1, and undefined stands for an incomplete selection.
 */
import { press } from '@test/person';
import { renderInShell } from '@test/render-in-shell';
import { screen } from '@testing-library/react-native';
import { useState } from 'react';
import type { ShopSku, SkuAttributeGroup } from '@/services/types/item-detail';
import { Skus } from './skus';

/**
 * The position of a letter decides its attribute: "红S宽" has the colour 红, the size S and the cut
 * 宽. The name "×" alone gives an SKU without attributes.
 */
const KEYS = ['颜色', '尺码', '版型'];

/** Creates SKUs from the first letters of their values, such as "红M". "×" marks one that isn't for sale. */
const variants = (...names: string[]): ShopSku[] =>
  names.map((name, index) => ({
    id: index + 1,
    skuStatusDict: name.endsWith('×') ? 'DISABLED' : 'ENABLED',
    attributes: [...name.replace('×', '')].map((attrVal, place) => ({ attrKey: KEYS[place] ?? '', attrVal })),
  }));

/** Renders the component in a page. Returns the ids passed to `onChangeSku`. */
async function choose(skuList: ShopSku[], start = 0, others: SkuAttributeGroup[] = []) {
  const reported: (number | undefined)[] = [];
  // The groups come from the attributes of the first SKU, so an attribute that only later ones
  // have is not displayed. The set removes repeated values.
  const skuAttributes = (skuList[0]?.attributes ?? []).map(({ attrKey }, place) => ({
    attrKey,
    attributes: [...new Set(skuList.flatMap(({ attributes }) => attributes?.[place]?.attrVal ?? []))].map(
      attrVal => ({ attrKey, attrVal }),
    ),
  }));
  function Page() {
    const [sku, setSku] = useState(skuList[start]);
    const change = (next?: ShopSku) => {
      reported.push(next?.id);
      // Keeps the previous SKU when undefined is reported. The component must then show its own
      // incomplete selection instead of `selectedSku`.
      if (next) setSku(next);
    };
    const groups = [...skuAttributes, ...others];
    return <Skus skuAttributes={groups} skuList={skuList} selectedSku={sku} onChangeSku={change} />;
  }
  await renderInShell(<Page />);
  return reported;
}

const chosen = () => screen.getAllByRole('radio', { checked: true }).length;
const disabled = (name: string) => screen.getByRole('radio', { name }).props.accessibilityState?.disabled;

// Starts with 红S. The first tap on M reports nothing, as 红M isn't for sale. 蓝 then gives 蓝S (2), M
// gives 蓝M (3), the second tap on M leaves only 蓝, and S leads back to 2.
test('disables unavailable combinations, and reports an SKU once the selection is complete', async () => {
  const reported = await choose(variants('红S', '蓝S', '蓝M', '红M×'));
  expect(disabled('M')).toBe(true);
  await press('M');
  await press('蓝');
  expect(disabled('M')).toBeFalsy();
  await press('M');
  expect(disabled('红')).toBe(true);
  // A second tap deselects a value.
  await press('M');
  expect(chosen()).toBe(1);
  await press('S');
  expect(reported).toEqual([2, 3, undefined, 2]);
});

// From 红S宽, 长 is enabled because 红M长 and 蓝S长 each contain it with one of the chosen values. 红S长
// itself doesn't exist, so all three chips are checked without an SKU, until M completes 红M长.
test('three values that are only available in pairs are no SKU', async () => {
  const reported = await choose(variants('红S宽', '红M长', '蓝S长', '蓝M宽'));
  await press('长');
  expect(reported).toEqual([undefined]);
  expect(chosen()).toBe(3);
  await press('M');
  expect(reported).toEqual([undefined, 2]);
});

// After S is deselected, only 蓝 is left. The SKU without attributes contradicts nothing and would
// match if the number of attributes weren't compared too.
test('never selects an SKU that is older than the attributes of its item', async () => {
  const reported = await choose(variants('红S', '×', '红×', '蓝S', '蓝M'));
  await press('蓝');
  await press('S');
  await press('M');
  expect(reported).toEqual([4, undefined, 5]);
});

test('ignores an attribute that no SKU has', async () => {
  const pattern = { attrKey: '图案', attributes: [{ attrKey: '图案', attrVal: '条纹' }] };
  const reported = await choose(variants('红S', '蓝S'), 0, [pattern]);
  await press('蓝');
  expect(reported).toEqual([2]);
});

// Neither 红 nor S is for sale in any SKU, so the selection starts out empty and two taps are
// needed.
test('a chosen SKU that is no longer for sale doesn’t keep the others from being chosen', async () => {
  const reported = await choose(variants('红S×', '蓝M', '蓝L'));
  await press('蓝');
  await press('M');
  expect(reported).toEqual([undefined, 2]);
});

// 宽 has no chip here, so the user couldn't deselect it. It is dropped from the initial selection,
// which leaves 红S, and a tap on 蓝 finds 蓝S.
test('a chosen SKU with an attribute that no other has anymore can be changed', async () => {
  const reported = await choose(variants('红S', '蓝S', '蓝M', '红S宽×'), 3);
  await press('蓝');
  expect(reported).toEqual([2]);
});
