import { servingOrigin } from '@/platform/environment-registry';

/** The airline's image CDN. */
export const imageCdn =
  process.env.EXPO_PUBLIC_CDN_URL || servingOrigin() || process.env.EXPO_PUBLIC_PROD_URL;
