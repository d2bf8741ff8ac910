import type { ItemAggregations } from '@/services/types/item';

type Lists = Required<Pick<ItemAggregations, 'attributes' | 'brands' | 'frontCategories'>>;

/** What can be chosen. Where the back end lists nothing more, what is chosen stays, so that it can be taken back. */
export function optionsOf({ chosen = [], ...lists }: ItemAggregations): Lists {
  const of = (type: string) => chosen.filter(entry => entry.type === type);
  const groups = [...new Set(of('ATTRIBUTE').map(({ key }) => key))];
  const listed = <Option>(list: Option[] | undefined, instead: Option[]) => (list?.length ? list : instead);
  return {
    brands: listed(lists.brands, of('BRAND')),
    frontCategories: listed(lists.frontCategories, of('FRONT_CATEGORY')),
    attributes: listed(
      lists.attributes,
      groups.map(group => ({ group, nameAndCounts: of('ATTRIBUTE').filter(({ key }) => key === group) })),
    ),
  };
}

/** With the value, or without it when it was there. */
export const toggled = (values: string[], value: string) =>
  values.includes(value) ? values.filter(each => each !== value) : [...values, value];
