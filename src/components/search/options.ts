import type { ItemAggregations } from '@/services/types/item';
import type { Id } from '@/services/types/query';

type Groups = NonNullable<ItemAggregations['attributes']>;
type Lists = Required<Pick<ItemAggregations, 'attributes' | 'brands' | 'frontCategories'>>;

/** Returns the filter options. If the back end lists none, returns the selected ones to allow deselecting them. */
export function optionsOf({ chosen = [], ...lists }: ItemAggregations): Lists {
  const of = (type: string) => chosen.filter(entry => entry.type === type);
  const listed = <Option>(list: Option[] | undefined, instead: Option[]) => (list?.length ? list : instead);
  return {
    brands: listed(lists.brands, of('BRAND')),
    frontCategories: listed(lists.frontCategories, of('FRONT_CATEGORY')),
    attributes: merge(
      listed(
        lists.attributes,
        of('ATTRIBUTE').map(({ key, name }) => ({ group: key, nameAndCounts: [{ name }] })),
      ),
    ),
  };
}

/** Merges groups with the same name, because the request identifies them by name. This happens in English. */
function merge(groups: Groups) {
  const merged = new Map<string, Map<string, Groups[number]['nameAndCounts'][number]>>();
  for (const { group, nameAndCounts = [] } of groups) {
    const values = merged.get(group) ?? new Map();
    merged.set(group, values);
    for (const value of nameAndCounts) values.set(value.name, value);
  }
  return [...merged].map(([group, values]) => ({ group, nameAndCounts: [...values.values()] }));
}

/** Compares ids as strings, because some are numbers. */
export const includes = (values: Id[], value: Id) => values.some(each => String(each) === String(value));

/** Adds the value, or removes it if it is there. */
export const toggled = <Value extends Id>(values: Value[], value: Value) =>
  includes(values, value) ? values.filter(each => String(each) !== String(value)) : [...values, value];
