import { addDays } from 'date-fns/addDays';
import { isSameDay } from 'date-fns/isSameDay';
import { parseISO } from 'date-fns/parseISO';
import { useState } from 'react';
import { Text, View } from 'react-native';
import { CommonModal } from '@/app/shell/common-modal';
import { Icon } from '@/components/icon/icon';
import { ScrollView } from '@/components/layout/scroll-view';
import { Fact } from '@/components/page/section';
import { translate, useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { Toast } from '@/kit/toast/toast';
import type { DeliverySlot } from '@/services/types/trade/checkout';
import { createStyle, themes } from '@/utils/theme';

const DAYS = [
  () => translate('trade.preorder.table.deliveryTodayLabel', '今天'),
  () => translate('trade.preorder.table.deliveryTomorrowLabel', '明天'),
  () => translate('trade.preorder.table.deliveryLastDayLabel', '后天'),
];

/** "今天", "明天", "后天", else "2026-12-24". */
export function formatDeliveryDate(day: string, now = new Date()) {
  const index = DAYS.findIndex((_, days) => isSameDay(parseISO(day), addDays(now, days)));
  return DAYS[index]?.() ?? day;
}

const hoursOf = ({ startTime = '', endTime = '' }: DeliverySlot) => `${startTime}-${endTime}`;

interface DeliveryTimeSectionProps {
  /** Goods are picked up, and not brought. */
  isPickUp?: boolean;
  selectedTime?: DeliverySlot;
  slots?: DeliverySlot[];
  /** The earliest that the shop can do. */
  immediateDeliveryTime?: DeliverySlot;
  handleDeliveryTimeChange: (slot: DeliverySlot) => void;
}

/** When a shop's goods are brought, or picked up. */
export function DeliveryTimeSection({
  isPickUp,
  selectedTime,
  slots = [],
  immediateDeliveryTime,
  handleDeliveryTimeChange,
}: DeliveryTimeSectionProps) {
  const { formatMessage } = useIntl();
  const [isOpen, setIsOpen] = useState(false);
  const isEarliest = !!selectedTime && selectedTime.hashKey === immediateDeliveryTime?.hashKey;

  function state() {
    if (!selectedTime) {
      return formatMessage({ id: 'trade.preorder.table.deliveryTimePlaceholder', defaultMessage: '请选择' });
    }
    const day = formatDeliveryDate(selectedTime.day);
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
          {...{ isPickUp, selectedTime, slots, immediateDeliveryTime }}
          onClose={() => setIsOpen(false)}
          onChoose={handleDeliveryTimeChange}
        />
      ) : null}
    </>
  );
}

const earliest = (time: string) =>
  translate('trade.preorder.table.earliestDeliveryText', '最早送达 | {time}', { time });

interface DeliveryTimeModalProps
  extends Omit<DeliveryTimeSectionProps, 'handleDeliveryTimeChange' | 'slots'> {
  slots: DeliverySlot[];
  onClose: () => void;
  onChoose: (slot: DeliverySlot) => void;
}

/** The days at the left, the hours of one of them at the right. */
function DeliveryTimeModal({
  isPickUp,
  selectedTime,
  slots,
  immediateDeliveryTime,
  onClose,
  onChoose,
}: DeliveryTimeModalProps) {
  const { formatMessage } = useIntl();
  const [day, setDay] = useState(selectedTime?.day ?? slots[0]?.day);
  const [chosen, setChosen] = useState(selectedTime);
  const days = [...new Set(slots.map(slot => slot.day))];

  function confirm() {
    if (!chosen) {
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
      bodyStyle={styles.body}
      footerProps={{ capsule: true, onPress: confirm }}
    >
      <View role="tablist" style={styles.days}>
        {days.map(each => (
          <PressArea
            key={each}
            role="tab"
            aria-selected={each === day}
            onPress={() => setDay(each)}
            style={[styles.day, each === day && styles.activeDay]}
          >
            <Text style={[styles.dayText, each === day && styles.active]}>{formatDeliveryDate(each)}</Text>
          </PressArea>
        ))}
      </View>
      <ScrollView role="radiogroup" style={styles.hours}>
        {slots
          .filter(slot => slot.day === day)
          .map(slot => {
            const isFull = slot.enable === false;
            const isChosen = slot.hashKey === chosen?.hashKey;
            const isEarliest = slot.hashKey === immediateDeliveryTime?.hashKey;
            return (
              <PressArea
                key={slot.hashKey}
                role="radio"
                aria-checked={isChosen}
                disabled={isFull}
                onPress={() => setChosen(slot)}
                style={styles.hour}
              >
                <Text style={[styles.hourText, isFull && styles.full]}>
                  {isEarliest ? earliest(hoursOf(slot)) : hoursOf(slot)}
                </Text>
                {isFull ? (
                  <Text style={styles.full}>
                    {formatMessage({
                      id: 'trade.preorder.table.deliveryTimeFullLabel',
                      defaultMessage: '已约满',
                    })}
                  </Text>
                ) : null}
                {isChosen ? <Icon type="check-selected" size={20} color={themes.$primaryColor} /> : null}
              </PressArea>
            );
          })}
      </ScrollView>
    </CommonModal>
  );
}

const styles = createStyle({
  body: { flexDirection: 'row' },
  days: { width: 104, backgroundColor: '$colorBackground' },
  day: { alignItems: 'center', justifyContent: 'center', minHeight: 48 },
  activeDay: { backgroundColor: '$white' },
  dayText: { text: 'quiet' },
  active: { color: '$primaryColor', fontWeight: '600' },
  hours: { flex: 1 },
  hour: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 48, paddingHorizontal: 16 },
  hourText: { text: 'body', flex: 1 },
  full: { color: '$colorTextAssist', fontSize: 14, lineHeight: 20 },
});
