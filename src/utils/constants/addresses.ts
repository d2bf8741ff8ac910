/** An "o2o" address has a point on the map and three levels of regions, a "bbc" address four levels. */
export const ADDRESS_TYPE_OPTIONS = { O2O: 'o2o', BBC: 'bbc' } as const;

/** The delivery region of a user who has none yet. */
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

/** The dialling area of mobile numbers until the user picks another. */
export const DEFAULT_AREA_CODE_MOBILE = { key: 'CN', value: 86, countryName: '中国' } as const;
