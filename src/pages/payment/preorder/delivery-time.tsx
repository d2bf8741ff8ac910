/*
 * Lets a buyer choose a time slot for a shop's goods, on a row that shows the current slot and
 * opens a modal. The row keeps no slot of its own: it shows the one passed in, and the modal holds
 * a draft that reaches the caller only when the buyer confirms. Slots are compared by `hashKey`,
 * and a slot without one counts as not chosen. Days go through `storedDay` before they are
 * compared with today or shown.
 */
import { useState } from 'react';
import { CommonModal } from '@/app/shell/common-modal';
import { SlotColumns } from '@/components/order/slot-columns';
import { Fact } from '@/components/page/section';
import { translate, useIntl } from '@/i18n/intl';
import { Toast } from '@/kit/toast/toast';
import { chinaDay, now, storedDay } from '@/platform/china-time';
import type { DeliverySlot } from '@/services/types/trade/checkout';
import { DAY } from '@/utils/constants/durations';

/**
 * The index is the number of days from today, so the order matters. The entries are functions so
 * that a label is translated when it is shown, not when the module loads.
 */
const DAYS = [
  () => translate('trade.preorder.table.deliveryTodayLabel', '今天'),
  () => translate('trade.preorder.table.deliveryTomorrowLabel', '明天'),
  () => translate('trade.preorder.table.deliveryLastDayLabel', '后天'),
];

/** Returns "今天", "明天" or "后天", else the date as "2026-12-24". */
function formatDeliveryDate(day: string) {
  // If today is "2026-12-24", the day "2026-12-25" matches at index 1 and becomes 明天. Without a
  // match the index is -1, `DAYS[-1]` is undefined, and the day itself is returned.
  const index = DAYS.findIndex((_, days) => day === chinaDay(now() + days * DAY));
  return DAYS[index]?.() ?? day;
}

/**
 * A missing bound becomes an empty text, so a slot with only the start "09:00" reads "09:00-".
 */
const hoursOf = ({ startTime = '', endTime = '' }: DeliverySlot) => `${startTime}-${endTime}`;

interface DeliveryTimeSectionProps {
  /** The goods are picked up, not delivered. */
  isPickUp?: boolean;
  selectedTime?: DeliverySlot;
  slots?: DeliverySlot[];
  /** The earliest time that the shop offers. */
  immediateDeliveryTime?: DeliverySlot;
  handleDeliveryTimeChange: (slot: DeliverySlot) => void;
}

/** The row for choosing when a shop's goods are delivered or picked up. */
export function DeliveryTimeSection({
  isPickUp,
  selectedTime,
  slots = [],
  immediateDeliveryTime,
  handleDeliveryTimeChange,
}: DeliveryTimeSectionProps) {
  const { formatMessage } = useIntl();
  const [isOpen, setIsOpen] = useState(false);
  // Also true when both keys are undefined, so it means something only after `state` has checked
  // that a slot is chosen.
  const isEarliest = selectedTime?.hashKey === immediateDeliveryTime?.hashKey;

  function state() {
    // A shop without an earliest time may send an empty one.
    if (!selectedTime?.hashKey) {
      return formatMessage({ id: 'trade.preorder.table.deliveryTimePlaceholder', defaultMessage: '请选择' });
    }
    const day = formatDeliveryDate(storedDay(selectedTime.day));
    // The earliest slot drops its day if that is today: "最早送达 | 09:00-10:00". For tomorrow it
    // reads "最早送达 | 明天 09:00-10:00". Other slots name their day even today, as in "今天
    // 14:00-15:00".
    const time = `${isEarliest && day === DAYS[0]?.() ? '' : `${day} `}${hoursOf(selectedTime)}`;
    return isEarliest ? earliest(time) : time;
  }
  const label = isPickUp
    ? formatMessage({ id: 'trade.preorder.table.pickupTimeLabel', defaultMessage: '自提时间' })
    : formatMessage({ id: 'trade.preorder.table.deliveryTimeLabel', defaultMessage: '配送时间' });
  return (
    <>
      <Fact label={label} onPress={() => setIsOpen(true)}>
        {state()}
      </Fact>
      {isOpen ? (
        <DeliveryTimeModal
          isPickUp={isPickUp}
          selectedTime={selectedTime}
          slots={slots}
          immediateDeliveryTime={immediateDeliveryTime}
          onClose={() => setIsOpen(false)}
          onChoose={handleDeliveryTimeChange}
        />
      ) : null}
    </>
  );
}

/**
 * Defined below the component that calls it. This works because the call happens on render, when
 * the module has finished loading.
 */
const earliest = (time: string) =>
  translate('trade.preorder.table.earliestDeliveryText', '最早送达 | {time}', { time });

interface DeliveryTimeModalProps
  extends Omit<DeliveryTimeSectionProps, 'handleDeliveryTimeChange' | 'slots'> {
  /**
   * Required here, because the section has already replaced a missing list by an empty one.
   */
  slots: DeliverySlot[];
  onClose: () => void;
  onChoose: (slot: DeliverySlot) => void;
}

/** The days on the left, the times of the selected day on the right. */
function DeliveryTimeModal({
  isPickUp,
  selectedTime,
  slots,
  immediateDeliveryTime,
  onClose,
  onChoose,
}: DeliveryTimeModalProps) {
  const { formatMessage } = useIntl();
  // A draft that starts from the current slot. The modal is mounted only while it is open, so
  // closing it without confirming drops the draft.
  const [chosen, setChosen] = useState(selectedTime);

  function confirm() {
    // Without a slot the modal stays open and a toast asks for one. This also covers a draft that
    // became undefined because `find` met no slot with the key.
    if (!chosen?.hashKey) {
      return Toast.info(
        isPickUp
          ? formatMessage({ id: 'trade.preorder.table.pickupTimeEmptyTip', defaultMessage: '请选择自提时间' })
          : formatMessage({ id: 'trade.preorder.error.deliveryTimeEmpty', defaultMessage: '请选择配送时间' }),
      );
    }
    onClose();
    onChoose(chosen);
  }

  return (
    <CommonModal
      visible
      title={
        isPickUp
          ? formatMessage({ id: 'trade.preorder.table.pickupModalTitle', defaultMessage: '请选择自提时间' })
          : formatMessage({ id: 'trade.preorder.table.deliveryModalTitle', defaultMessage: '选择配送时间' })
      }
      onClose={onClose}
      useScrollView={false}
      footerProps={{ capsule: true, onPress: confirm }}
    >
      <SlotColumns
        slots={slots.map(slot => ({
          key: slot.hashKey,
          day: storedDay(slot.day),
          isFull: slot.enable === false,
          text: slot.hashKey === immediateDeliveryTime?.hashKey ? earliest(hoursOf(slot)) : hoursOf(slot),
        }))}
        nameOf={formatDeliveryDate}
        chosen={chosen?.hashKey}
        onChoose={key => setChosen(slots.find(({ hashKey }) => hashKey === key))}
      />
    </CommonModal>
  );
}
