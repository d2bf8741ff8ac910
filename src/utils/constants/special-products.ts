import type { CodeTable } from './code-table';

/** Types of PLUS membership notices. */
export const SHOW_PLUS_TYPE = {
  productManual: 'PRODUCT_MANUAL',
  privacyPolicy: 'PRIVACY_POLICY',
  purchaseAgreement: 'PURCHASE_AGREEMENT',
} as const;

/** Types of notices for products with a random destination. */
export const SHOW_RANDOM_TYPE = {
  productInstruction: 'PRODUCT_INSTRUCTION',
  stochasticFlightInstruction: 'STOCHASTIC_FLIGHT_INSTRUCTION',
  productInstructionRxBl: 'PRODUCT_INSTRUCTION_RX_BL',
  productInstructionEs: 'PRODUCT_INSTRUCTION_ES',
  productInstructionLs: 'PRODUCT_INSTRUCTION_LS',
  productInstructionSs: 'PRODUCT_INSTRUCTION_SS',
  transportationConditions: 'TRANSPORTATION_CONDITIONS',
  productLuckyBag: 'PRODUCT_LUCKY_BAG',
} as const;

/** Notice type by the product's business sub-type. */
export const businessSubTypeMap: CodeTable = {
  '00': SHOW_RANDOM_TYPE.stochasticFlightInstruction,
  BLIND_BOX_FLYER: SHOW_RANDOM_TYPE.productInstruction,
  RX: SHOW_RANDOM_TYPE.productInstructionRxBl,
  BL: SHOW_RANDOM_TYPE.productInstructionRxBl,
  ES: SHOW_RANDOM_TYPE.productInstructionEs,
  LS: SHOW_RANDOM_TYPE.productInstructionLs,
  SS: SHOW_RANDOM_TYPE.productInstructionSs,
  LUCKY_BAG: SHOW_RANDOM_TYPE.productLuckyBag,
};

/** What the buyer chooses: the departure city or the route. */
export const RANDOM_PRODUCT_TYPE = { origin: 'ORIGINATING_PLACES', airline: 'AIR_ROUTE' } as const;
