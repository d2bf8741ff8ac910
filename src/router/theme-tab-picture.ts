import { imageCdn } from '@/utils/image-cdn';

const FILES: Record<string, string> = {
  Home: 'home',
  Trip: 'trip',
  Market: 'market',
  MemberCenter: 'member',
  UserCenter: 'account',
};

/** The seasonal picture of a main tab. The other tabs have none. */
export function themeTabPicture(routeName: string, theme: string, isSelected: boolean) {
  const file = FILES[routeName];
  if (!file) return undefined;
  return { uri: `${imageCdn}/_themes/tabbar/${theme}/${file}${isSelected ? '-fill' : ''}.png` };
}
