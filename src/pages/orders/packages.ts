import { translate } from '@/i18n/intl';
import type { FulfillmentPackage } from '@/services/types/trade/orders';

/** Returns the name of a parcel, such as "包裹1". */
export const packageName = (number: number) => translate('order.logistics.package', '包裹') + number;

/** Returns the items of a parcel with their quantities. */
export const linesOf = ({ packageLineList = [] }: FulfillmentPackage) =>
  packageLineList.flatMap(({ tradeOrderLine, actualExecuteQty }) =>
    tradeOrderLine ? { ...tradeOrderLine, tradeQty: actualExecuteQty } : [],
  );
