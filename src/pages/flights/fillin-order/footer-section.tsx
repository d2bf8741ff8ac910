/*
 * Draws the bottom of the order form: the notices, a bar with the total and the booking button,
 * and the sheet that itemises the price. The legs and the total are computed here on each render
 * and go to the bar, the sheet and useBookTicket alike, so all three work with the same amount.
 * The bar appears both on the page and as the footer of the sheet, and both copies share the open
 * state and the same submit.
 */
import { useState } from 'react';
import { RetryLine } from '@/app/shell/load-failed';
import { useFlightBooking } from '@/components/flight/flight-context';
import { FootBar, FootSum } from '@/components/page/foot-bar';
import { NoticeBox } from '@/components/page/notice-box';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { Loading } from '@/kit/loading/loading';
import { getBookingTotal, getPricedLegs } from './booking-price';
import { PriceDetailModal } from './price-detail-modal';
import { type FilledForm, useBookTicket } from './use-book-ticket';
import { useProtocolModal } from './use-protocol-modal';

/** The total price, and the button that books. */
export function FooterSection(form: FilledForm) {
  const { tripType, ticketType, flags, people } = form;
  const { formatMessage } = useIntl();
  const { flightStore, brands, order, loading } = useFlightBooking();
  const [isOpen, setIsOpen] = useState(false);
  const [checkProtocol, protocol] = useProtocolModal(flags);
  const legs = getPricedLegs(flightStore, brands, tripType);
  // Undefined if a fare has no price for one of the passengers. useBookTicket then refuses to book
  // and marks the passenger part.
  const totalPrice = getBookingTotal(legs, order, ticketType);
  const { submit, isBooking, isChecking } = useBookTicket({ ...form, totalPrice, checkProtocol });

  // Tells a reload from a first load: with both lists known, refetching only spins the button,
  // otherwise the loading toast covers the form.
  const hasPeople = !!people.passengers && !!people.contacts;
  // Applied in the sheet only. On the page the button stays active, because a press runs the
  // checks that mark the missing part.
  const isReady = !!order.passengers?.length && !!order.contact?.contactMobile;
  // A function, because the label and the disabled state differ between the page and the sheet.
  const bar = (isInSheet: boolean) => (
    <FootBar
      top={people.error ? <RetryLine error={people.error} onRetry={people.refresh} /> : null}
      sum={
        <FootSum
          amount={totalPrice}
          label={formatMessage(
            { id: 'flights.book.people', defaultMessage: '共{count}人' },
            { count: order.passengers?.length ?? 0 },
          )}
          details={{ isOpen, onPress: () => setIsOpen(!isOpen) }}
        />
      }
    >
      <Button
        type="primary"
        disabled={people.refetching || !!people.error || (isInSheet && !isReady)}
        loading={people.refetching && hasPeople}
        onPress={() => {
          // The sheet closes first, since submit may mark a part of the form and scroll to it.
          setIsOpen(false);
          submit();
        }}
      >
        {flags.isStandby && !isInSheet
          ? formatMessage({ id: 'flights.book.standby', defaultMessage: '候补申请' })
          : formatMessage({ id: 'flights.book.book', defaultMessage: '预订' })}
      </Button>
    </FootBar>
  );
  return (
    <>
      {flags.joinPrice ? (
        <NoticeBox>
          <FormattedMessage
            id="flights.book.throughNotice"
            defaultMessage="您购买的中转联程联运产品不支持自愿改期和签转。两航段均未使用不支持单段提退，退票手续费按照销售价格*第一航段对应舱位的退票费率规则计算。如第一段已使用，第二段仅退民航基金及燃油附加费。"
          />
        </NoticeBox>
      ) : null}
      <NoticeBox>
        {flags.isInter ? (
          <FormattedMessage
            id="flights.book.borderNotice"
            defaultMessage="为确保出行顺畅，请在购买国际客票之前，向相关大使馆或出入境管理部门先行了解详尽的航班始发地、经停地、中转地以及目的地国家的出入境相关规定。"
          />
        ) : (
          <FormattedMessage
            id="flights.book.notice"
            defaultMessage="请您认真核对航班信息、乘机人姓名、证件信息、联系电话等内容，以免影响乘机和其他服务办理。感谢您的支持与配合！"
          />
        )}
      </NoticeBox>
      {bar(false)}
      <PriceDetailModal
        visible={isOpen}
        onClose={() => setIsOpen(false)}
        legs={legs}
        order={order}
        ticketType={ticketType}
        footer={bar(true)}
      />
      {protocol}
      <Loading
        toast
        // While known passengers reload, only the button waits and the form stays usable.
        visible={isBooking || isChecking || loading || (people.refetching && !hasPeople)}
        allowGoBack={!isBooking}
      />
    </>
  );
}
