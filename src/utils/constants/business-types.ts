/** Maps a business type to its design site. The mall has one site for "bbc" and one for "o2o". */
export const B2C_BUSINESS_TYPE = { BUSINESS_BBC: 'bbc', BUSINESS_O2O: 'o2o', BUSINESS_MIXED: 'bbc' } as const;

/** Only BUSINESS_MIXED puts the site's name in front of a page's path. */
export const CURRENT_BUSINESS_TYPE: keyof typeof B2C_BUSINESS_TYPE = 'BUSINESS_BBC';

/** Default site when the route has no site parameter. */
export const INITIAL_BUSINESS_TYPE = B2C_BUSINESS_TYPE.BUSINESS_BBC;

export const RANKING_DESIGN_PAGE_PREFIX = '/ranking/';
