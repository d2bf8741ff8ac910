/*
 * Starts a change by loading the order, letting the user choose passengers and a day, and opening
 * the list of flights. Prices are asked for whenever the order or the choice of people changes;
 * they feed the calendar and go along to the next screen. Depending on isPassport, the passengers
 * appear either as fixed sections with their trips or as a list to choose from. Submitting changes
 * nothing on the server: it checks the choice and hands it on.
 */
import { useEffect, useState } from 'react';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { flag, needed, text, useRouteParams } from '@/app/shell/route-params';
import { FlightInfo } from '@/components/flight/flight-info/flight-info';
import { PopupDate } from '@/components/flight/popup-date';
import { Icon } from '@/components/icon/icon';
import { ScrollView } from '@/components/layout/scroll-view';
import { Notice } from '@/components/notice/notice';
import { FootBar } from '@/components/page/foot-bar';
import { Row, Section } from '@/components/page/section';
import { NoOrder } from '@/components/ticket-order/no-order';
import { toFare, toJourney } from '@/components/ticket-order/order-trip';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { Toast } from '@/kit/toast/toast';
import { NavigationService } from '@/platform/navigation';
import type { FlightOrder, OrderPassenger } from '@/services/types/flight/orders';
import { dayText } from '@/utils/date-texts';
import { errorModal } from '@/utils/dialogs';
import { useLatestAnswer } from '@/utils/hooks/use-latest-answer';
import { useRecord } from '@/utils/hooks/use-record';
import { createStyle, themes } from '@/utils/theme';
import { type FlightChange, loadPrices, toChange } from '../flight-change';
import { loadOrder } from '../load-order';
import { RefundInfoSection } from '../refund-info-section';
import { getAllowedDays, getTicketed, whyNotMove } from '../reschedule-days';
import { ReschedulePassenger } from '../reschedule-passenger';
import { useChosenPassengers } from '../use-chosen-passengers';

export const params = { orderNo: needed(text), itemId: needed(text), isPassport: flag };

/** Starts a change of flight: chooses the passengers and the new day. */
export default function RequestReschedule() {
  const { formatMessage } = useIntl();
  const { orderNo, itemId } = useRouteParams(params);
  // Without both parameters there is no request at all, so loadOrder isn't asked for half an
  // order.
  const item = useRecord(loadOrder, orderNo && itemId ? { orderNo, itemId } : undefined, { isOnShow: true });
  return (
    <PageContainer title={formatMessage({ id: 'tickets.change.title', defaultMessage: '申请改期' })}>
      <RecordView record={item} notFound={reason => <NoOrder reason={reason} />}>
        {order => <Application order={order} />}
      </RecordView>
    </PageContainer>
  );
}

/**
 * Split off so that its hooks can rely on a loaded order, which RecordView hands to its child
 * function.
 */
function Application({ order }: { order: FlightOrder }) {
  const { formatMessage } = useIntl();
  // Taking isPassport out leaves the order and item numbers in part, which is then spread into the
  // parameters of the next screen.
  const { isPassport, ...part } = useRouteParams(params);
  // An order that was found by a document changes for all its passengers.
  const [people, togglePerson] = useChosenPassengers(order, isPassport ? getTicketed(order) : []);
  const [day, setDay] = useState('');
  const [isCalendarOpen, setIsCalendarOpen] = useState(false);
  // Falls back to an empty list, so the calendar and the change can use prices before an answer
  // has come.
  const { answer: prices = [], ask: askPrices } = useLatestAnswer(loadPrices);
  const { goJourneys = [], itemInfo } = order;
  const ticketed = getTicketed(order);
  // Keeps those chosen people who hold an issued ticket in the current order. The comparison is by
  // object, not by id, so a passenger object from an earlier load of the order would not match.
  const passengers = people.filter(passenger => ticketed.includes(passenger));
  // The days are sorted, so the calendar's value is the earliest allowed one until a day is
  // picked. Without a restriction the list is empty and that value is undefined.
  const allowedDays = getAllowedDays(order);

  // Filters the people again instead of using passengers from above. That array is new at each
  // render, so as a dependency it would ask for prices again after each answer, without end.
  // Nothing is asked if the order has no outbound flight or no chosen person can change.
  useEffect(() => {
    const [flight] = order.goJourneys ?? [];
    const issued = getTicketed(order);
    const moving = people.filter(passenger => issued.includes(passenger));
    if (flight && moving.length) askPrices(toChange(order, moving), flight);
  }, [order, people, askPrices]);

  // Reports one problem at a time: first missing passengers, then a missing day, then the rules
  // for changing. The last check needs both earlier choices, so it has to come last.
  function submit() {
    if (!passengers.length) {
      Toast.info(formatMessage({ id: 'tickets.change.nobody', defaultMessage: '请选择乘客' }));
      return;
    }
    if (!day) {
      Toast.info(formatMessage({ id: 'tickets.change.noDay', defaultMessage: '请选择时间' }));
      return;
    }
    // The calendar limits the days but knows nothing of who is chosen. Checking here covers
    // passengers who were switched after the day was picked, such as a mother chosen without her
    // infant.
    const reason = whyNotMove(passengers, order, day);
    if (reason) {
      return errorModal(formatMessage({ id: 'common.modal.tipTitle', defaultMessage: '提示' }), reason);
    }
    // Passes on the passenger objects of this very order. The flight list calls whyNotMove again,
    // which finds them in the order by identity.
    const change: FlightChange = { order, passengers, day, prices };
    NavigationService.navigate('RequestRescheduleFlightList', { change, ...part });
  }

  // The fares are worked out for the given travellers, so the same trip can be drawn for one
  // passenger in the document view and for all ticketed passengers in the other.
  const tripOf = (travellers: OrderPassenger[], backgroundColor?: string) => (
    <FlightInfo
      flightStore={{ goFlightDetail: toJourney(goJourneys) }}
      brands={{ goBrand: goJourneys.map(leg => toFare(leg, travellers, itemInfo?.isCn === '0')) }}
      tripType="OW"
      backgroundColor={backgroundColor}
    />
  );
  return (
    <>
      <Notice
        closable={false}
        content={formatMessage({
          id: 'tickets.change.notice',
          defaultMessage: '改期后您购买的行李、餐食等服务将自动退订，如有需求请您再次购买！',
        })}
      />
      <ScrollView contentContainerStyle={styles.content}>
        {isPassport ? (
          <RefundInfoSection
            namesDocuments
            title={formatMessage({ id: 'tickets.change.trip', defaultMessage: '行程信息' })}
            passengers={ticketed}
          >
            {passenger => tripOf([passenger], themes.$panelBackground)}
          </RefundInfoSection>
        ) : (
          <>
            {tripOf(ticketed)}
            {ticketed.length ? (
              <ReschedulePassenger passengers={ticketed} selected={passengers} onToggle={togglePerson} />
            ) : (
              <FormattedMessage
                id="tickets.change.none"
                defaultMessage="该订单暂无可改期客票"
                style={styles.none}
              />
            )}
          </>
        )}
        <Section isList>
          <Row
            label={
              <FormattedMessage id="tickets.change.date" defaultMessage="改期日期" style={styles.label} />
            }
            value={
              dayText(day) ||
              formatMessage({ id: 'tickets.change.chooseDate', defaultMessage: '请选择改期日期' })
            }
            mark={<Icon type="calendar" size={20} color={themes.$colorTextAssist} />}
            onPress={() => setIsCalendarOpen(true)}
          />
        </Section>
      </ScrollView>
      <FootBar>
        <Button type="primary" aria-disabled={!passengers.length || !day} onPress={submit}>
          <FormattedMessage id="tickets.change.submit" defaultMessage="提交" />
        </Button>
      </FootBar>
      <PopupDate
        visible={isCalendarOpen}
        isMultiSelect={false}
        value={day || allowedDays[0]}
        priceCalendars={prices}
        allowDates={allowedDays}
        handleOnDayRange={setDay}
        onClose={() => setIsCalendarOpen(false)}
      />
    </>
  );
}

const styles = createStyle({
  content: { gap: 8, paddingHorizontal: 12, paddingTop: 8, paddingBottom: 24 },
  none: { text: 'body', paddingVertical: 24, color: '$colorTextNote', textAlign: 'center' },
  label: { text: 'title' },
});
