import type { ItemSummary } from '@/services/types/item';

/** The name of an item, in whichever form a service sends it. */
export const itemNameOf = ({ name, itemName }: Pick<ItemSummary, 'name' | 'itemName'>) =>
  name || (typeof itemName === 'object' ? itemName?.default : itemName) || '';
