interface Drag {
  from: number;
  count: number;
  columns: number;
  /** Of a cell. */
  width: number;
  height: number;
  /** How far the finger went. */
  dx: number;
  dy: number;
}

const between = (least: number, value: number, most: number) => Math.min(Math.max(value, least), most);
/** A half goes away from zero. */
const nearest = (value: number) => Math.sign(value) * Math.round(Math.abs(value));

/** Where a dragged cell is drawn, seen from its own place, and which place it would take. It stays in the grid. */
export function dragWithin({ from, count, columns, width, height, dx, dy }: Drag) {
  const column = from % columns;
  const row = Math.floor(from / columns);
  const lastRow = Math.ceil(count / columns) - 1;
  const x = between(-column * width, dx, (columns - 1 - column) * width);
  const y = between(-row * height, dy, (lastRow - row) * height);
  const steps = nearest(x / (width || 1)) + nearest(y / (height || 1)) * columns;
  return { x, y, to: between(0, from + steps, count - 1) };
}

/** The place of another cell while one is dragged. */
export function placeWhile(index: number, from: number, to: number) {
  if (from < index && index <= to) return index - 1;
  return to <= index && index < from ? index + 1 : index;
}

export const moveItem = <Item>(items: Item[], from: number, to: number) => {
  const others = items.filter((_, index) => index !== from);
  return [...others.slice(0, to), items[from] as Item, ...others.slice(to)];
};
