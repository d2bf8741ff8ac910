/** Promotion codes of fares that include a hotel. */
export const HOTEL_FARE_CODE: readonly string[] = [
  'UHT',
  'UNHT',
  'DQHT',
  'DQNHT',
  'DQHTA',
  'DQHTB',
  'DQHTC',
  'DQHTD',
  'DQHTE',
  'DQHTF',
  'DQHTG',
  'DQNHTA',
  'DQNHTB',
  'DQNHTC',
  'DQNHTD',
  'DQNHTE',
  'DQNHTF',
  'DQNHTG',
];

/** Promotion codes of fares for PLUS members, in upper case. PL01 belongs to the monthly membership. */
export const PLUS_PROMO_CODES_PL01: readonly string[] = ['PL01', 'PLN01'];
export const PLUS_PROMO_CODES_PL12: readonly string[] = ['PL12', 'PLN12'];
export const PLUS_PROMO_CODES_PL13: readonly string[] = ['PL13', 'PLN13'];
export const PLUS_PROMO_CODES: readonly string[] = [
  ...PLUS_PROMO_CODES_PL01,
  ...PLUS_PROMO_CODES_PL12,
  ...PLUS_PROMO_CODES_PL13,
];
