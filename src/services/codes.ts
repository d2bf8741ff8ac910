/** Comparison operators of filters. */
export const QueryOperator = {
  EQ: 'EQ',
  NEQ: 'NEQ',
  IN: 'IN',
  NOT_IN: 'NOT_IN',
  LT: 'LT',
  LTE: 'LTE',
  GT: 'GT',
  GTE: 'GTE',
  CONTAINS: 'CONTAINS',
  NOT_CONTAINS: 'NOT_CONTAINS',
  START_WITH: 'START_WITH',
  NOT_START_WITH: 'NOT_START_WITH',
  END_WITH: 'END_WITH',
  NOT_END_WITH: 'NOT_END_WITH',
  JSON_EQ: 'JSON_EQ',
  JSON_CONTAINS: 'JSON_CONTAINS',
  JSON_OVERLAPS: 'JSON_OVERLAPS',
  NULL: 'NULL',
  NOT_NULL: 'NOT_NULL',
} as const;

/** Whether a filter has one value, a list or a range. */
export const QueryValueType = { One: 'One', Collection: 'Collection', Range: 'Range' } as const;

export const ConditionConditionType = { LOGIC: 'LOGIC', VALUE: 'VALUE' } as const;

/** Comparison operators of promotion conditions. Some names differ from those of filters. */
export const ConditionOperator = {
  AND: 'AND',
  OR: 'OR',
  GT: 'GT',
  GTE: 'GTE',
  LT: 'LT',
  LTE: 'LTE',
  IN: 'IN',
  NIN: 'NIN',
  EQ: 'EQ',
  NEQ: 'NEQ',
  CONTAINS: 'CONTAINS',
  NOT_CONTAIN: 'NOT_CONTAIN',
  ALL_EQ: 'ALL_EQ',
  NOT_ALL_EQ: 'NOT_ALL_EQ',
  BE_IN: 'BE_IN',
  BE_NOT_IN: 'BE_NOT_IN',
  BE_CONTAIN: 'BE_CONTAIN',
  BE_NOT_CONTAIN: 'BE_NOT_CONTAIN',
  HAVE_INTERSECTION: 'HAVE_INTERSECTION',
  NOT_HAVE_INTERSECTION: 'NOT_HAVE_INTERSECTION',
  DEFAULT: 'DEFAULT',
  GTE_LTE: 'GTE_LTE',
  GTE_LT: 'GTE_LT',
  GT_LTE: 'GT_LTE',
  GT_LT: 'GT_LT',
  LEVEL_EQ: 'LEVEL_EQ',
  LEVEL_GT: 'LEVEL_GT',
  LEVEL_GTE: 'LEVEL_GTE',
  LEVEL_LT: 'LEVEL_LT',
  LEVEL_LTE: 'LEVEL_LTE',
  SKU_AMOUNT_GT: 'SKU_AMOUNT_GT',
  SKU_AMOUNT_GTE: 'SKU_AMOUNT_GTE',
  SKU_AMOUNT_EQ: 'SKU_AMOUNT_EQ',
  SKU_AMOUNT_LT: 'SKU_AMOUNT_LT',
  SKU_AMOUNT_LTE: 'SKU_AMOUNT_LTE',
  SKU_AMOUNT_GT_LT: 'SKU_AMOUNT_GT_LT',
  SKU_AMOUNT_GT_LTE: 'SKU_AMOUNT_GT_LTE',
  SKU_AMOUNT_GTE_LT: 'SKU_AMOUNT_GTE_LT',
  SKU_AMOUNT_GTE_LTE: 'SKU_AMOUNT_GTE_LTE',
  DATA: 'DATA',
} as const;

export const DataAuthorizationDetailInfoValueType = {
  ENUM: 'ENUM',
  NUMBER: 'NUMBER',
  ORG: 'ORG',
  STRING: 'STRING',
} as const;

export const FeaturePermissionTreeInfoType = {
  app: 'app',
  group: 'group',
  permission: 'permission',
} as const;

export const GrantAuthorizationRequestGrantType = {
  ROLE: 'ROLE',
  POSITION: 'POSITION',
  ORG: 'ORG',
  USER: 'USER',
  OBJECT: 'OBJECT',
} as const;

export const RoleRealmParamRealmType = {
  ORG: 'ORG',
  POSITION: 'POSITION',
  ORG_DIMENSION: 'ORG_DIMENSION',
  ORG_TYPE: 'ORG_TYPE',
} as const;

export const SendNoticeRequestNoticeType = { SMS: 'SMS', EMAIL: 'EMAIL' } as const;

export const TokenParamTokenType = { JWT: 'JWT' } as const;
