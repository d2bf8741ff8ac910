/*
 * Books a courier pickup for an after-sales order. getPickup loads the order first and then the
 * courier's hours for the sender's address, and Booking turns both into a form. The form's
 * bookTime holds the key of a slot from slotsFor, which TimeSheet sets and book sends. Sender and
 * sheet visibility are local state of Booking, so they start anew when it is mounted for another
 * order. After a booking the user is taken back to ASDetail.
 */
import { useState } from 'react';
import { Text } from 'react-native';
import { useChoice } from '@/app/shell/choice';
import { CommonModal } from '@/app/shell/common-modal';
import { NoData } from '@/app/shell/no-data';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { needed, text, useRouteParams } from '@/app/shell/route-params';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { RowLine } from '@/components/form/row-line';
import { useForm } from '@/components/form/use-form';
import { ScrollView } from '@/components/layout/scroll-view';
import { SlotColumns } from '@/components/order/slot-columns';
import { FootBar } from '@/components/page/foot-bar';
import { useIntl } from '@/i18n/intl';
import { Toast } from '@/kit/toast/toast';
import { NavigationService, useLeave } from '@/platform/navigation';
import { createPickupOrder, getPickupTime, getSingleReverseOrder } from '@/services/fulfillment';
import { quietly } from '@/services/quietly';
import type { SavedAddress } from '@/services/types/basic';
import type { PickupAddress, PickupQuery } from '@/services/types/trade/after-sales';
import { getReceiveAddress } from '@/utils/delivery-region';
import { useRecord } from '@/utils/hooks/use-record';
import { sendOnce } from '@/utils/send-once';
import { createStyle } from '@/utils/theme';
import { inReturns } from '../in-after-sales';
import { fullAddress, PickupAddresses } from '../pickup-addresses';
import { SeeAfterSales } from '../see-after-sales';
import { describeSlot, type PickupHours, slotsFor } from './slots';

export const params = { reverseOrderId: needed(text), reverseTradeOrderCode: text };

/** Form to book a courier who picks up returned goods. */
export default function SFDoorToDoor() {
  const { formatMessage } = useIntl();
  useLoginOnly();
  const { reverseOrderId: id, reverseTradeOrderCode } = useRouteParams(params);
  // The id comes from the route as text but is sent as a number: "42" becomes 42. The same query
  // serves for loading the order and for booking the pickup.
  const query = id ? { reverseTradeOrder: { id: Number(id) }, reverseTradeOrderCode } : undefined;
  const pickup = useRecord(getPickup, query);
  return (
    <PageContainer title={formatMessage({ id: 'trade.afterSales.sfDoorToDoor', defaultMessage: '顺丰上门' })}>
      <RecordView record={pickup} notFound={reason => <SeeAfterSales reason={reason} />}>
        {answer => query && <Booking key={id} query={query} {...answer} />}
      </RecordView>
    </PageContainer>
  );
}

/** Loads the addresses, and the courier's working hours at the address of the order. */
async function getPickup(query: PickupQuery) {
  // The two requests can't run in parallel, since the second needs the address from the first. The
  // fallback to an empty object lets the steps below work without an order.
  const { returnAddress, tradeContract } = (await getSingleReverseOrder(query)) ?? {};
  const sender = tradeContract?.selectedAddress;
  // The empty defaults make sure that the request for the hours has a string for each part of the
  // region.
  const { province = '', city = '', region = '' } = getReceiveAddress(sender?.districtList);
  // The pickup service calls the third level county, while the address calls it region.
  const place = { address: fullAddress(sender), province, city, county: region };
  // The hours are optional for the page: a missing answer becomes an empty object, for which
  // slotsFor returns no slots. The form still opens then, and the time sheet shows that there is
  // no data.
  const { msgData = {} } = (await quietly(() => getPickupTime({ ...place, version: '1.1' }))) ?? {};
  return { sender, receiver: returnAddress, hours: msgData };
}

interface BookingProps {
  query: PickupQuery;
  sender?: PickupAddress;
  receiver?: PickupAddress;
  hours: PickupHours;
}

/**
 * Converts an entry of the address book to the shape that a pickup uses. An empty detailAddress
 * falls back to detail as well, which is why this uses || and not ??.
 */
const fromSavedAddress = (address: SavedAddress): PickupAddress => ({
  id: address.id,
  districtList: address.districtList,
  detailAddress: address.detailAddress || address.detail,
  personName: address.receiverName,
  personPhone: address.receiverPhone,
});

function Booking({ query, sender: first, receiver, hours }: BookingProps) {
  const { formatMessage } = useIntl();
  const leave = useLeave();
  // The address of the order is only the starting value. Once the user picks another one, that one
  // is shown and sent.
  const [sender, setSender] = useState(first);
  // This is handed to SelectAddress as a route parameter. A saved address has other field names,
  // so it is converted before it becomes the sender.
  const choice = useChoice((address: SavedAddress) => setSender(fromSavedAddress(address)));
  // The sheet is mounted only while this is true, so its slots are worked out afresh each time it
  // opens.
  const [isChoosing, setIsChoosing] = useState(false);
  const form = useForm<{ bookTime: string }>();

  async function book({ bookTime }: { bookTime: string }) {
    // Only the id and the districts of the sender are sent. Name, phone and detailed address are
    // for display.
    const { id, districtList } = sender ?? {};
    const failed = formatMessage({
      id: 'trade.afterSales.sfdoortodoor.operationFailed',
      defaultMessage: '操作失败请重试！',
    });
    // The bookTime is the bare slot key, such as "2026-12-24 09:00". The range that the row shows,
    // "2026-12-24 09:00-10:00", is made by describeSlot and isn't sent.
    const booking = { ...query, bookTime, sendAddress: { id, districtList } };
    // Awaited so that the success message and the way back to ASDetail come after the request. The
    // general failure text is passed to the toast with the reason as a callback, so it doesn't
    // replace the reason straight away.
    await sendOnce(
      () => createPickupOrder({ ...booking, returnMode: 'SF_PICK_UP' }),
      inReturns(String(query.reverseTradeOrder.id), ['ASDetail', 'SFDoorToDoor']),
      { showError: reason => Toast.info(reason, undefined, () => Toast.info(failed)) },
    );
    Toast.success(
      formatMessage({ id: 'trade.afterSales.sfdoortodoor.placeOrderSuccess', defaultMessage: '下单成功' }),
    );
    leave(() => NavigationService.returnTo('ASDetail', { asid: query.reverseTradeOrder.id }));
  }
  return (
    <>
      <ScrollView contentContainerStyle={styles.content}>
        <PickupAddresses
          sender={sender}
          receiver={receiver}
          onChangeSender={() =>
            NavigationService.navigate('SelectAddress', { selectedId: Number(sender?.id), choice })
          }
        />
        <form.Card>
          <RowLine label={formatMessage({ id: 'trade.common.shippingMethod', defaultMessage: '寄件方式' })}>
            <Text style={styles.value}>
              {formatMessage({ id: 'trade.afterSales.sfPickup', defaultMessage: '上门取件' })}
            </Text>
          </RowLine>
          <form.Choice
            name="bookTime"
            label={{ id: 'trade.common.shippingTime', defaultMessage: '上门时间' }}
            placeholder={{ id: 'trade.asApply.placeholder', defaultMessage: '请选择' }}
            required={{ id: 'trade.afterSales.sfdoortodoor.submitFailed', defaultMessage: '提交失败' }}
            show={describeSlot}
            onPress={() => setIsChoosing(true)}
          >
            {(row, { value, onChange }) => (
              <>
                {row}
                {isChoosing ? (
                  <TimeSheet
                    hours={hours}
                    chosen={value}
                    onChoose={onChange}
                    onClose={() => setIsChoosing(false)}
                  />
                ) : null}
              </>
            )}
          </form.Choice>
        </form.Card>
      </ScrollView>
      <FootBar>
        <form.Submit onSubmit={book} style={styles.submit}>
          {formatMessage({ id: 'trade.asApply.submit', defaultMessage: '提交' })}
        </form.Submit>
      </FootBar>
    </>
  );
}

interface TimeSheetProps {
  hours: PickupHours;
  chosen?: string;
  onChoose: (key: string) => void;
  onClose: () => void;
}

/**
 * The rest holds chosen and onChoose, which go to SlotColumns unchanged. A choice therefore
 * reaches the form directly, and the button in the footer just closes the sheet.
 */
function TimeSheet({ hours, onClose, ...choice }: TimeSheetProps) {
  const { formatMessage } = useIntl();
  // Starts from the current hour in China. With hours from 08:00 to 18:00 and a time of 14:30,
  // today has the five slots that begin at 14 to 18.
  const slots = slotsFor(hours);
  return (
    <CommonModal
      visible
      title={formatMessage({
        id: 'trade.aftersale.sfdoortodoor.selectVisitingTime',
        defaultMessage: '选择上门时间',
      })}
      onClose={onClose}
      useScrollView={false}
      footerProps={{
        btnText: formatMessage({ id: 'trade.asApply.submit', defaultMessage: '提交' }),
        onPress: onClose,
      }}
    >
      {slots.length ? <SlotColumns slots={slots} {...choice} /> : <NoData />}
    </CommonModal>
  );
}

const styles = createStyle({
  content: { gap: 8, paddingHorizontal: 12, paddingTop: 8, paddingBottom: 24 },
  value: { text: 'body' },
  submit: { marginTop: 0 },
});
