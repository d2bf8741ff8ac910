import type { ItemSummary } from '@/services/types/item';

/** Returns the name of an item. Services send it in different fields. */
export const itemNameOf = ({ name, itemName }: Pick<ItemSummary, 'name' | 'itemName'>) =>
  name || (typeof itemName === 'object' ? itemName?.default : itemName) || '';
