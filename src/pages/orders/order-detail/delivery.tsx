/*
 * Provides three independent sections on how an order reaches its buyer: by address, by pick-up,
 * or as a service that is used a number of times. They work from the order data they are given and
 * keep no state. The address and the service section return null when they have nothing to show,
 * so they can be rendered without checking first; the pick-up section is drawn in any case.
 */
import { Text, View } from 'react-native';
import { Icon } from '@/components/icon/icon';
import { Fact, Section } from '@/components/page/section';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { NavigationService } from '@/platform/navigation';
import type { TradeOrder } from '@/services/types/trade/orders';
import { formatDate } from '@/utils/dates';
import { encodePhone } from '@/utils/identity';
import { createStyle, themes } from '@/utils/theme';

/**
 * The address decides: without it nothing is drawn, even if there is a name or a phone number. A
 * `delivery` left out becomes an empty object and so ends in the same null. The phone number is
 * shown in the form `encodePhone` returns.
 */
export function DetailAddress({ delivery = {} }: { delivery?: TradeOrder['receiveAddress'] }) {
  const { receiverName, receiverPhone, detailAddress, postcode } = delivery;
  if (!detailAddress) return null;
  return (
    <Section>
      <View style={styles.row}>
        <Icon type="address" size={13} color={themes.$primaryColor} style={styles.icon} />
        <View style={styles.words}>
          <Text style={styles.name}>{`${receiverName ?? ''} ${encodePhone(receiverPhone)}`}</Text>
          <Text style={styles.address}>{detailAddress.trim()}</Text>
          {postcode ? (
            <Text style={styles.address}>
              <FormattedMessage id="trade.order.ZipCode" defaultMessage="邮编:" />
              {postcode}
            </Text>
          ) : null}
        </View>
      </View>
    </Section>
  );
}

/**
 * The time is shown just as it arrives, unlike the expiry date of a service, which goes through
 * `formatDate`. Its row stays even without a value, while the row for the phone drops out.
 */
export function PickUpDetail({ order: { fulfillmentDate, pickupPhone } }: { order: TradeOrder }) {
  const { formatMessage } = useIntl();
  return (
    <Section>
      <Fact label={formatMessage({ id: 'order.detail.pickupTime', defaultMessage: '自提时间' })}>
        {fulfillmentDate}
      </Fact>
      {pickupPhone ? (
        <Fact label={formatMessage({ id: 'order.detail.pickupContact', defaultMessage: '预留电话' })}>
          {pickupPhone}
        </Fact>
      ) : null}
    </Section>
  );
}

/** Shows how often a service can still be used, with a link to its code. */
export function ServiceSummary({ order }: { order: TradeOrder }) {
  const { formatMessage } = useIntl();
  // A missing count reads as 0, so that the message has a number to fill in.
  const { id, payStatus, serviceRemainingTimes = 0, expirationTime } = order;
  // Any other status, a missing one included, hides the section and with it the link to
  // ServiceDetail.
  if (payStatus !== 'PAID') return null;
  return (
    <Section title={formatMessage({ id: 'order.service.detailTitle', defaultMessage: '券码信息' })}>
      <Fact
        label={formatMessage({ id: 'order.service.available', defaultMessage: '可用次数' })}
        onPress={() => NavigationService.navigate('ServiceDetail', { orderId: id })}
      >
        {formatMessage(
          { id: 'order.service.remainTimes', defaultMessage: '剩余 {serviceRemainingTimes} 次' },
          { serviceRemainingTimes },
        )}
      </Fact>
      <Fact label={formatMessage({ id: 'order.service.expireTime', defaultMessage: '有效期至' })}>
        {formatDate(expirationTime)}
      </Fact>
    </Section>
  );
}

const styles = createStyle({
  row: { flexDirection: 'row', gap: 8 },
  // Centres it on the name.
  icon: { marginTop: 4 },
  words: { flex: 1, gap: 4 },
  name: { text: 'title' },
  address: { text: 'note' },
});
