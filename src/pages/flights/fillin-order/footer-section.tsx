import { useState } from 'react';
import { Text, View } from 'react-native';
import { useFlightBooking } from '@/components/flight/flight-context';
import { Icon } from '@/components/icon/icon';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { yuan } from '@/i18n/price';
import { Button } from '@/kit/button/button';
import { Loading } from '@/kit/loading/loading';
import { PressArea } from '@/kit/press-area';
import type { TicketType, TripType } from '@/services/types/flight/search';
import { createStyle, themes } from '@/utils/theme';
import { getBookingTotal, getPricedLegs } from './booking-price';
import type { FareFlags } from './fare-flags';
import type { Place } from './missing';
import { PriceDetailModal } from './price-detail-modal';
import { useBookTicket } from './use-book-ticket';
import { useProtocolModal } from './use-protocol-modal';

interface FooterSectionProps {
  tripType: TripType;
  ticketType?: TicketType;
  flags: FareFlags;
  /** The free meal was declined. */
  refusemeal: boolean;
  /** Called with what a press on the button lacked. */
  onMissing: (place: Place) => void;
}

/** The price of the booking, and the button that books it. */
export function FooterSection({ tripType, ticketType, flags, refusemeal, onMissing }: FooterSectionProps) {
  const { formatMessage } = useIntl();
  const { flightStore, brands, order } = useFlightBooking();
  const [isOpen, setIsOpen] = useState(false);
  const [checkProtocol, protocol] = useProtocolModal(flags);
  const legs = getPricedLegs(flightStore, brands, tripType);
  const totalPrice = getBookingTotal(legs, order, ticketType);
  const { submit, isBooking } = useBookTicket({
    tripType,
    ticketType,
    flags,
    refusemeal,
    totalPrice,
    checkProtocol,
    onMissing,
  });

  const bar = (
    <View style={styles.bar}>
      <FormattedMessage
        id="flights.book.people"
        defaultMessage="共{count}人"
        values={{ count: order.passengers?.length ?? 0 }}
        style={styles.count}
      />
      <Text style={styles.total}>{totalPrice === undefined ? '--' : yuan(totalPrice)}</Text>
      <PressArea reach={12} onPress={() => setIsOpen(!isOpen)} style={styles.details}>
        <FormattedMessage id="flights.book.details" defaultMessage="明细" style={styles.count} />
        <Icon type={isOpen ? 'down' : 'up'} size={12} color={themes.$colorBtnText} />
      </PressArea>
      <Button
        type="primary"
        capsule
        onPress={() => {
          setIsOpen(false);
          submit();
        }}
        style={styles.button}
      >
        {flags.isStandby
          ? formatMessage({ id: 'flights.book.standby', defaultMessage: '候补申请' })
          : formatMessage({ id: 'flights.book.book', defaultMessage: '预订' })}
      </Button>
    </View>
  );
  return (
    <View style={styles.footer}>
      <View style={styles.notice}>
        {flags.joinPrice ? (
          <FormattedMessage
            id="flights.book.throughNotice"
            defaultMessage="您购买的中转联程联运产品不支持自愿改期和签转。两航段均未使用不支持单段提退，退票手续费按照销售价格*第一航段对应舱位的退票费率规则计算。如第一段已使用，第二段仅退民航基金及燃油附加费。"
            style={styles.noticeText}
          />
        ) : null}
        {flags.isInter ? (
          <FormattedMessage
            id="flights.book.borderNotice"
            defaultMessage="为确保出行顺畅，请在购买国际客票之前，向相关大使馆或出入境管理部门先行了解详尽的航班始发地、经停地、中转地以及目的地国家的出入境相关规定。"
            style={styles.noticeText}
          />
        ) : (
          <FormattedMessage
            id="flights.book.notice"
            defaultMessage="请您认真核对航班信息、乘机人姓名、证件信息、联系电话等内容，以免影响乘机和其他服务办理。感谢您的支持与配合！"
            style={styles.noticeText}
          />
        )}
      </View>
      {bar}
      <PriceDetailModal
        visible={isOpen}
        onClose={() => setIsOpen(false)}
        legs={legs}
        order={order}
        ticketType={ticketType}
        footer={bar}
      />
      {protocol}
      <Loading toast visible={isBooking} allowGoBack={false} />
    </View>
  );
}

const styles = createStyle({
  footer: { backgroundColor: '$white', boxShadow: '0px -2px 8px rgba(0, 0, 0, 0.06)' },
  notice: { gap: 4, paddingHorizontal: 12, paddingVertical: 8, backgroundColor: '$noticeBackground' },
  noticeText: { text: 'tiny', color: '$noticeText' },
  bar: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 56, paddingHorizontal: 12 },
  count: { text: 'note' },
  total: { text: 'figure', flex: 1, color: '$primaryColorRed', textAlign: 'right' },
  details: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  button: { minWidth: 104, height: 40 },
});
