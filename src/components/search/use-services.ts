import { SEARCH_SERVE_ITEM_LIST } from '@/utils/constants/items';
import { useSearch } from './search-context';

/** The services by which this search can be narrowed. */
export function useServices() {
  const { args, setArgs, options } = useSearch();
  return SEARCH_SERVE_ITEM_LIST.filter(
    service =>
      service.fieldName === 'inStock' || options[service.showNumber]?.some(({ key }) => key === service.key),
  ).map(({ fieldName, key, title }) => {
    const isChosen = !!args[fieldName];
    // Goods that are out of stock show only to people who have asked for them, also in the next search.
    const none = fieldName === 'inStock' ? false : undefined;
    return {
      fieldName,
      title: title(),
      isChosen,
      toggle: () => setArgs({ [fieldName]: isChosen ? none : key }),
    };
  });
}
