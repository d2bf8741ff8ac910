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

/** The seasonal pictures of a main tab, plain and selected. The other tabs have none. */
export function themeTabPictures(routeName: string, theme: string) {
  const file = FILES[routeName];
  if (!file) return undefined;
  return ['', '-fill'].map(suffix => ({ uri: `${cdn}/_themes/tabbar/${theme}/${file}${suffix}.png` })) as [
    { uri: string },
    { uri: string },
  ];
}
