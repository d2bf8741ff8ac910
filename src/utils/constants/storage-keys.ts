/** The delivery region that the user chose last. */
export const ADDRESS_STORAGE_KEY = 'addressObj';
/** The dialling area that the user chose last for mobile numbers. */
export const AREA_STORAGE_KEY = 'countryCode';
/** "en-US" once the user has chosen the English web site in place of the app. */
export const ENGLISH_SITE_KEY = 'lang';
