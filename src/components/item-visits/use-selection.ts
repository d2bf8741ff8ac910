import { useState } from 'react';

/**
 * Holds the selected rows of a paginated list. After "select all" it stores the keys of the deselected rows instead, so
 * that rows which load later are selected, too.
 */
export function useSelection<Row>(rows: Row[], keyOf: (row: Row) => number) {
  const [{ all, keys }, setSelection] = useState({ all: false, keys: [] as number[] });
  const isSelected = (key: number) => keys.includes(key) !== all;
  return {
    isSelected,
    /** Keys of the selected rows. */
    selected: rows.map(keyOf).filter(isSelected),
    selectAll: (isAll: boolean) => setSelection({ all: isAll, keys: [] }),
    select: (selected: number[]) => setSelection({ all: false, keys: selected }),
    toggle: (key: number) =>
      setSelection({ all, keys: keys.includes(key) ? keys.filter(each => each !== key) : [...keys, key] }),
  };
}
