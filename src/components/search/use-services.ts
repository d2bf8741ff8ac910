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
    // What is out of stock shows only to who has asked for it, also in the search that follows this one.
    const none = fieldName === 'inStock' ? false : undefined;
    return {
      fieldName,
      title: title(),
      isChosen,
      toggle: () => setArgs({ [fieldName]: isChosen ? none : key }),
    };
  });
}
