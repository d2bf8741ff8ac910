import type {
  PreOrderRender,
  Reference,
  RenderedContract,
  RenderedLine,
} from '@/services/types/trade/checkout';
import { CAMPAIGN_SUB_TYPE, PRESALE_TYPE } from '@/utils/constants/promotions';
import { ORDER_DELIVERY_METHOD } from '@/utils/constants/trade';

export const contractOf = ({ renderTradeContractRspVO }: PreOrderRender): Partial<RenderedContract> =>
  renderTradeContractRspVO ?? {};

/** The first line, which decides the type of the purchase. */
export const firstLineOf = (render: PreOrderRender) =>
  contractOf(render).renderTradeOrderTOList?.[0]?.renderTradeOrderLineRspVOList?.[0];

/** The price in points, for goods sold for points. */
export const pointsOf = (render: PreOrderRender) =>
  firstLineOf(render)?.shopSku?.priceType === 'POINT' ? contractOf(render).actualNeedPayPoints : undefined;

/** Whether a deposit is due now and the balance later. */
export const isDepositLine = ({ campaignSubType, preSaleInfoTO }: Partial<RenderedLine> = {}) =>
  campaignSubType === CAMPAIGN_SUB_TYPE.presale && preSaleInfoTO?.preSaleEventType === PRESALE_TYPE.deposit;

export const isDepositPresale = (render: PreOrderRender) => isDepositLine(firstLineOf(render));

const WITH_RULES: readonly string[] = [
  CAMPAIGN_SUB_TYPE.straightDown,
  CAMPAIGN_SUB_TYPE.presale,
  CAMPAIGN_SUB_TYPE.seckill,
  CAMPAIGN_SUB_TYPE.groupPurchasing,
];

/** The campaigns whose rules must be accepted, in order of appearance. */
export function rulesOf({ orderList = [] }: PreOrderRender) {
  const lines = orderList
    .flatMap(({ activityOrderList = [] }) => activityOrderList)
    .flatMap(({ orderLineGroups = [] }) => orderLineGroups)
    .flatMap(({ orderLineList = [] }) => orderLineList);
  const types = lines.map(({ campaignSubType = '' }) => campaignSubType);
  return [...new Set(types)].filter(type => WITH_RULES.includes(type));
}

const METHODS: readonly string[] = Object.values(ORDER_DELIVERY_METHOD);

/** The delivery methods that the order allows. */
export const methodsOf = (render: PreOrderRender) =>
  (contractOf(render).bizArea ?? []).filter(method => METHODS.includes(method));

const isReference = (value: unknown): value is Reference =>
  typeof (value as Reference | undefined)?.$ref === 'string';

/**
 * Returns a value, or resolves its reference into the same answer, such as `{ $ref: '$root.orders[0].price'
 * }`.
 */
export function getLiteralFieldValue<Value>(
  render: PreOrderRender,
  value: Value | Reference | undefined,
): Value | undefined {
  if (!isReference(value)) return value;
  const path = value.$ref.slice('$root.'.length).match(/[^.[\]]+/g) ?? [];
  const found = path.reduce<unknown>(
    (place, name) => (place as Record<string, unknown> | undefined)?.[name],
    render,
  );
  return found as Value | undefined;
}
