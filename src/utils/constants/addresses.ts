/** An "o2o" address has coordinates and three levels of regions, a "bbc" address has four levels. */
export const ADDRESS_TYPE_OPTIONS = { O2O: 'o2o', BBC: 'bbc' } as const;

/** Delivery region when the user has neither chosen one nor saved a default address. */
export const DEFAULT_ADDRESS = {
  provinceId: 110000,
  cityId: 110100,
  regionId: 110105,
  streetId: 11010500100,
  provinceCode: '110000',
  cityCode: '110100',
  regionCode: '110105',
  streetCode: '110105001',
  province: '北京市',
  city: '北京市',
  region: '朝阳区',
  street: '建外街道',
} as const;

/** Default country code of phone numbers. */
export const DEFAULT_AREA_CODE_MOBILE = { key: 'CN', value: 86, countryName: '中国' } as const;
