import { imageCdn } from '@/utils/image-cdn';

const FILES: Record<string, string> = {
  Home: 'home',
  Trip: 'trip',
  Market: 'market',
  MemberCenter: 'member',
  UserCenter: 'account',
};

/** Returns the seasonal picture of a main tab, or undefined for the other tabs. */
export function themeTabPicture(routeName: string, theme: string, isSelected: boolean) {
  const file = FILES[routeName];
  if (!file) return undefined;
  return { uri: `${imageCdn}/_themes/tabbar/${theme}/${file}${isSelected ? '-fill' : ''}.png` };
}
