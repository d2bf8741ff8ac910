import { SEARCH_SERVE_ITEM_LIST } from '@/utils/constants/items';
import { useSearch } from './search-context';

/** Returns the service filters that are available for the current search. */
export function useServices() {
  const { args, setArgs, options } = useSearch();
  return SEARCH_SERVE_ITEM_LIST.filter(
    service =>
      service.fieldName === 'inStock' || options[service.showNumber]?.some(({ key }) => key === service.key),
  ).map(({ fieldName, key, title }) => {
    const isChosen = !!args[fieldName];
    // False instead of undefined, because undefined means "in stock" by default.
    const none = fieldName === 'inStock' ? false : undefined;
    return {
      fieldName,
      title: title(),
      isChosen,
      toggle: () => setArgs({ [fieldName]: isChosen ? none : key }),
    };
  });
}
