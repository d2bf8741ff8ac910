import { translate } from '@/i18n/intl';
import type { FulfillmentPackage } from '@/services/types/trade/orders';

/** "包裹1". */
export const packageName = (number: number) => translate('order.logistics.package', '包裹') + number;

/** What is in a parcel, and how many of it. */
export const linesOf = ({ packageLineList = [] }: FulfillmentPackage) =>
  packageLineList.flatMap(({ tradeOrderLine, actualExecuteQty }) =>
    tradeOrderLine ? { ...tradeOrderLine, tradeQty: actualExecuteQty } : [],
  );
