import { servingOrigin } from '@/platform/environment-registry';

/** The airline's image CDN. */
const cdn = process.env.EXPO_PUBLIC_CDN_URL || servingOrigin();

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
  return { uri: `${cdn}/_themes/tabbar/${theme}/${file}${isSelected ? '-fill' : ''}.png` };
}
