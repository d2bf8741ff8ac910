import { useState } from 'react';

/**
 * Which rows of a growing list are selected: those of these keys or, after "all", every row but those. So rows
 * that load later are selected too, and one that was taken out stays out.
 */
export function useSelection<Row>(rows: Row[], keyOf: (row: Row) => number) {
  const [{ all, keys }, setSelection] = useState({ all: false, keys: [] as number[] });
  const isSelected = (key: number) => keys.includes(key) !== all;
  return {
    isSelected,
    /** Keys. */
    selected: rows.map(keyOf).filter(isSelected),
    selectAll: (isAll: boolean) => setSelection({ all: isAll, keys: [] }),
    select: (selected: number[]) => setSelection({ all: false, keys: selected }),
    toggle: (key: number) =>
      setSelection({ all, keys: keys.includes(key) ? keys.filter(each => each !== key) : [...keys, key] }),
  };
}
