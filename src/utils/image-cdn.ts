import { hostOf } from '@/app/env/environments';

/** The airline's image CDN. */
export const imageCdn = hostOf(process.env.EXPO_PUBLIC_CDN_URL) || hostOf(process.env.EXPO_PUBLIC_PROD_URL);
