/*
 * Renders the section of an after-sales order with the seller's contact, phone and address and,
 * where goods may be on their way, how they are sent back. The order is handed down unchanged from
 * ReturnAddress to ShippingWay to Parcel. ShippingWay is mounted only if the order's type and
 * status allow for a shipment, so the package search belongs to those orders alone. Parcel serves
 * both outcomes of that search: with the first package found, or with no package at all.
 */
import { RecordView } from '@/app/shell/record-view';
import { Fact, Section } from '@/components/page/section';
import { translate, useIntl } from '@/i18n/intl';
import { NavigationService } from '@/platform/navigation';
import { postApiTradeFulfillmentPackagesAllSearch } from '@/services/trade';
import type { ReverseOrder, ReverseStatus } from '@/services/types/trade/after-sales';
import type { FulfillmentPackage } from '@/services/types/trade/orders';
import type { CodeTable } from '@/utils/constants/code-table';
import { useRecord } from '@/utils/hooks/use-record';
import { fullAddress } from '../pickup-addresses';

/** Shows the seller's return address, and the shipment to it. */
export function ReturnAddress({ order }: { order: ReverseOrder }) {
  const { formatMessage } = useIntl();
  const { personName, phone, district, address } = order.baseDataInfo?.returnAddress ?? {};
  // The contact name decides for the whole section: without it nothing is shown, even if a phone
  // or an address exists. A missing baseDataInfo or returnAddress ends here too, because the empty
  // fallback object leaves the name undefined.
  if (!personName) return null;
  return (
    <Section
      title={
        order.reverseTradeOrderType === 'SALE_EXCHANGE'
          ? formatMessage({ id: 'trade.afterSales.reverseInfo', defaultMessage: '换货信息' })
          : formatMessage({ id: 'trade.aftersale.detail.sendBackItemInfo', defaultMessage: '退货信息' })
      }
    >
      <Fact label={formatMessage({ id: 'trade.common.contact', defaultMessage: '商家联系人' })}>
        {personName}
      </Fact>
      <Fact label={formatMessage({ id: 'trade.common.contactNumber', defaultMessage: '商家电话' })}>
        {phone}
      </Fact>
      <Fact label={formatMessage({ id: 'trade.common.returnAddress', defaultMessage: '商家地址' })}>
        {fullAddress({ districtList: district, detailAddress: address })}
      </Fact>
      {isBeingReturned(order) ? <ShippingWay order={order} /> : null}
    </Section>
  );
}

/**
 * Statuses in which no shipment is shown. The element type admits undefined only so that
 * includes() accepts an order without a status; such an order is not in the list and counts as
 * being returned.
 */
const NOTHING_SENT: (ReverseStatus | undefined)[] = [
  'WAITING_FOR_AUDIT_BY_SELLER',
  'WAITING_FOR_BUYER_RETURN',
  'WAITING_FOR_SELLER_SHIP',
  'REVERSE_CANCELED',
];
/**
 * A SALE_REFUND never has a shipment, whatever its status. For other types the status decides:
 * SALE_EXCHANGE with WAITING_FOR_BUYER_RETURN gives false, and a status that is missing from the
 * list gives true, so a new status shows the shipment until it is added there.
 */
const isBeingReturned = ({ reverseTradeOrderType, reverseTradeOrderStatus }: ReverseOrder) =>
  reverseTradeOrderType !== 'SALE_REFUND' && !NOTHING_SENT.includes(reverseTradeOrderStatus);

/**
 * The values are functions so that the text is looked up at each render and not once when the
 * module loads. A mode without an entry renders an empty value, since the call is optional.
 */
const RETURN_MODES: CodeTable<(() => string) | undefined> = {
  SELF_DELIVERY: () => translate('trade.afterSales.selfPickup', '自主寄件'),
  SF_PICK_UP: () => translate('trade.afterSales.sfPickup', '上门取件'),
};

const PICKUP_STATES: CodeTable<(() => string) | undefined> = {
  WAITING_FOR_PICKUP: () => translate('trade.afterSales.waitingForPickup', '待上门'),
  FAILED_CONTACT_CUSTOMER: () => translate('trade.afterSales.failedContractCustomer', '客户联系失败'),
  CHANGED_PICKUP_TIME: () => translate('trade.afterSales.changedPickupTime', '取件时间已改'),
  DELAYED_PICKUP: () => translate('trade.afterSales.delayedPickup', '取件延误'),
  FAILED_PICKUP: () => translate('trade.afterSales.failedPickup', '取件失败'),
  CANCELED_PICKUP: () => translate('trade.afterSales.canceledPickup', '取消取件'),
  COMPLETED_PICKUP: () => translate('trade.afterSales.completedPickup', '取件完成'),
};

/** Shows how the goods are sent back. */
function ShippingWay({ order }: { order: ReverseOrder }) {
  const { formatMessage } = useIntl();
  const { id = '', returnMode } = order;
  // Looks for packages by the id of the after-sales order, not of the original order. Only the
  // first one of the answer is passed on to Parcel.
  const packages = useRecord(
    postApiTradeFulfillmentPackagesAllSearch,
    { reverseTradeOrderId: id },
    { isOnShow: true },
  );
  return (
    <>
      {returnMode ? (
        <Fact label={formatMessage({ id: 'trade.common.shippingMethod', defaultMessage: '寄件方式' })}>
          {RETURN_MODES[returnMode]?.()}
        </Fact>
      ) : null}
      <RecordView record={packages} inline empty={<Parcel order={order} />}>
        {([item]) => <Parcel order={order} item={item} />}
      </RecordView>
    </>
  );
}

/** Shows the pickup status, the carrier and the tracking number. */
function Parcel({ order, item }: { order: ReverseOrder; item?: FulfillmentPackage }) {
  const { formatMessage } = useIntl();
  const { id = '', reverseTradeOrderCode } = order;
  // Without a package all three are undefined: the pickup row is left out, while the rows for
  // carrier and tracking number stay, with no value. They are hidden only for WAITING_FOR_PICKUP.
  const { pickupStatus, serviceProvider, serviceCode }: Partial<FulfillmentPackage> = item ?? {};
  // OrderLogistics takes its query as JSON text in one parameter, unlike ASPickupDetail, which
  // gets separate fields. An id of 5 becomes {"reverseTradeOrderId":5}.
  const sid = JSON.stringify({ reverseTradeOrderId: id });
  return (
    <>
      {pickupStatus ? (
        <Fact
          label={formatMessage({ id: 'trade.common.pickupStatus', defaultMessage: '取件状态' })}
          onPress={() =>
            NavigationService.navigate('ASPickupDetail', { reverseOrderId: id, reverseTradeOrderCode })
          }
        >
          {PICKUP_STATES[pickupStatus]?.()}
        </Fact>
      ) : null}
      {pickupStatus === 'WAITING_FOR_PICKUP' ? null : (
        <>
          <Fact label={formatMessage({ id: 'trade.common.shippingCompany', defaultMessage: '物流公司' })}>
            {serviceProvider?.name}
          </Fact>
          <Fact
            label={formatMessage({ id: 'trade.common.shippingNum', defaultMessage: '物流单号' })}
            onPress={() => NavigationService.navigate('OrderLogistics', { sid })}
          >
            {serviceCode}
          </Fact>
        </>
      )}
    </>
  );
}
