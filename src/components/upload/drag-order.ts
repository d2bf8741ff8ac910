interface Drag {
  from: number;
  count: number;
  columns: number;
  /** Width of a cell. */
  width: number;
  height: number;
  /** Distance of the drag. */
  dx: number;
  dy: number;
}

const clamp = (min: number, value: number, max: number) => Math.min(Math.max(value, min), max);
/** Rounds half away from zero. */
const roundHalfAway = (value: number) => Math.sign(value) * Math.round(Math.abs(value));

/** Returns the offset of a dragged cell and its new index. Limits both to the grid. */
export function dragWithin({ from, count, columns, width, height, dx, dy }: Drag) {
  const column = from % columns;
  const row = Math.floor(from / columns);
  const lastRow = Math.ceil(count / columns) - 1;
  const x = clamp(-column * width, dx, (columns - 1 - column) * width);
  const y = clamp(-row * height, dy, (lastRow - row) * height);
  const steps = roundHalfAway(x / (width || 1)) + roundHalfAway(y / (height || 1)) * columns;
  return { x, y, to: clamp(0, from + steps, count - 1) };
}

/** Returns the temporary index of another cell during a drag. */
export function shiftedIndex(index: number, from: number, to: number) {
  if (from < index && index <= to) return index - 1;
  return to <= index && index < from ? index + 1 : index;
}

export const moveItem = <Item>(items: Item[], from: number, to: number) => {
  const others = items.filter((_, index) => index !== from);
  return [...others.slice(0, to), items[from] as Item, ...others.slice(to)];
};
