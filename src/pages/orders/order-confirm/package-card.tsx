/*
 * Draws one parcel as a section: a numbered head with the status, the service code, the item lines
 * and the actions. The parcel is recast as a small order object, which the lines and the actions
 * both receive, so components made for orders also work for a parcel. The card keeps no state;
 * what the user does reaches the page through the callbacks it was given.
 */
import { Text } from 'react-native';
import { PelsaClipboard } from '@/components/clipboard/pelsa-clipboard';
import { Icon } from '@/components/icon/icon';
import { markOrderLines } from '@/components/order/mark-order-lines';
import { OrderActions } from '@/components/order/order-actions';
import { OrderHead } from '@/components/order/order-head';
import { OrderLineItem } from '@/components/order/order-line-item';
import { PKG_STATUS_MAP } from '@/components/order/order-states';
import { Section } from '@/components/page/section';
import { StateText } from '@/components/page/state';
import type { FulfillmentPackage } from '@/services/types/trade/orders';
import { createStyle } from '@/utils/theme';
import { linesOf, packageName } from '../packages';

interface PackageCardProps {
  item: FulfillmentPackage;
  /** Starts at 1. */
  number: number;
  orderId: string;
  /** Hides the actions while the status is being loaded. */
  isRefetching: boolean;
  /**
   * Reaches `OrderActions` together with `onConfirm` through the rest props. A prop added to this
   * interface is passed on as well, unless the card destructures it by name.
   */
  refreshData: () => void;
  onConfirm: () => void;
}

/** Shows a parcel with its items. */
export function PackageCard({ item, number, orderId, isRefetching, ...actions }: PackageCardProps) {
  const { shop, packageStatus, serviceProvider, serviceCode, operationList } = item;
  // The operations are those of the parcel, not of the whole order. During a refetch the list is
  // emptied, so that operations belonging to the old status aren't handed on. The id arrives as
  // text and is converted here: '12' becomes 12.
  const order = { id: Number(orderId), shop, operationList: isRefetching ? [] : operationList };
  return (
    <Section isFull>
      <OrderHead title={packageName(number)}>
        <StateText state={packageStatus && PKG_STATUS_MAP[packageStatus]} />
      </OrderHead>
      {serviceCode ? (
        <PelsaClipboard text={serviceCode} style={styles.number}>
          <Text style={styles.numberText}>
            {[serviceProvider?.name, serviceCode].filter(Boolean).join(': ')}
          </Text>
          <Icon type="fuzhi" size={14} color="#999999" />
        </PelsaClipboard>
      ) : null}
      {markOrderLines(linesOf(item)).map(line => (
        <OrderLineItem key={line.id} line={line} order={order} source="package" />
      ))}
      <OrderActions order={order} source="confirmation" {...actions} />
    </Section>
  );
}

const styles = createStyle({
  number: { flexDirection: 'row', alignItems: 'center', gap: 6, paddingTop: 10, paddingHorizontal: 12 },
  numberText: { text: 'note' },
});
