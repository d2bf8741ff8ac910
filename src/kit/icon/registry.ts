import { kitIcons } from './paths';

/** Icons by name, each a list of paths; `viewBox` holds those that are not drawn in 1024 by 1024. */
export type IconSet = {
  viewBox?: Record<string, string>;
  [name: string]: IconPath[] | Record<string, string> | undefined;
};
type IconPath = { d: string; fill?: string };

const sets = new Map<string, IconSet>([['svg', kitIcons]]);

export const getIcons = (kind: string) => sets.get(kind);

/** Adds icons for the rest of the run; one of a known name replaces it. */
export function loadIcons(kind: string, icons: IconSet) {
  const known = sets.get(kind);
  sets.set(kind, { ...known, ...icons, viewBox: { ...known?.viewBox, ...icons.viewBox } });
}
