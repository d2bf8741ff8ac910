import { kitIcons } from './paths';

/** Icons by name, each an array of paths. `viewBox` is only needed if it isn't 1024 by 1024. */
export type IconSet = {
  viewBox?: Record<string, string>;
  [name: string]: IconPath[] | Record<string, string> | undefined;
};
type IconPath = { d: string; fill?: string };

const sets = new Map<string, IconSet>([['svg', kitIcons]]);

export const getIcons = (kind: string) => sets.get(kind);

/** Adds icons and replaces those with the same name. */
export function loadIcons(kind: string, icons: IconSet) {
  const existing = sets.get(kind);
  sets.set(kind, { ...existing, ...icons, viewBox: { ...existing?.viewBox, ...icons.viewBox } });
}
