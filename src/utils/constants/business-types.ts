/** The design site that serves a kind of business. The mall has one for "bbc" and one for "o2o". */
export const B2C_BUSINESS_TYPE = { BUSINESS_BBC: 'bbc', BUSINESS_O2O: 'o2o', BUSINESS_MIXED: 'bbc' } as const;

/** Only a mixed business puts the site's name in front of a page's path. */
export const CURRENT_BUSINESS_TYPE: keyof typeof B2C_BUSINESS_TYPE = 'BUSINESS_BBC';

/** The site of a design page whose route names none. */
export const INITIAL_BUSINESS_TYPE = B2C_BUSINESS_TYPE.BUSINESS_BBC;

export const RANKING_DESIGN_PAGE_PREFIX = '/ranking/';
