/*
 * Shows the two extras that belong to the whole order: baggage delivery and the mailed paper
 * itinerary. Both components search the same list for a line of their own type, and render an
 * expandable row with the price or nothing at all. The caller can therefore place them without
 * checking what was ordered.
 */
import { Text, View } from 'react-native';
import { Fact, Row } from '@/components/page/section';
import { useIntl } from '@/i18n/intl';
import { yuan } from '@/i18n/price';
import type { OrderAnclProduct } from '@/services/types/flight/orders';
import { ANCL_TYPE } from '@/utils/constants/ancillaries';
import { createStyle } from '@/utils/theme';

interface OrderExtrasProps {
  /** Extras of the whole order, not of one passenger. */
  orderAnclProducts: OrderAnclProduct[];
}

export function BaggageDeliveryItem({ orderAnclProducts }: OrderExtrasProps) {
  const { formatMessage } = useIntl();
  // Takes the first line of this type; the list may hold other extras too.
  const line = orderAnclProducts.find(({ productType }) => productType === ANCL_TYPE.XLJS);
  if (!line) return null;
  // Missing numbers count as 0, so the row never shows NaN. A price of 30 and a count of 2 show as
  // 60 yuan.
  const { salePrice = 0, count = 0, contact } = line;
  return (
    <Row
      label={formatMessage({ id: 'flights.extra.XLJS', defaultMessage: '行李寄送' })}
      value={yuan(salePrice * count)}
      isExpandable
    >
      <Fact isSmall label={formatMessage({ id: 'flights.confirm.pieces', defaultMessage: '寄送行李件数' })}>
        {formatMessage({ id: 'flights.confirm.pieceCount', defaultMessage: '{count}件' }, { count })}
      </Fact>
      <Fact
        isSmall
        label={formatMessage({ id: 'flights.confirm.reservedMobile', defaultMessage: '预留手机号' })}
      >
        {contact?.mobile}
      </Fact>
    </Row>
  );
}

/**
 * Works like `BaggageDeliveryItem`, but its details are the recipient and the postal address.
 */
export function MailItinerary({ orderAnclProducts }: OrderExtrasProps) {
  const { formatMessage } = useIntl();
  const line = orderAnclProducts.find(({ productType }) => productType === ANCL_TYPE.XCDJS);
  if (!line) return null;
  // Reads the first address only. The outer default covers a missing list and the inner one an
  // empty list; without them, the destructuring would throw. Missing parts become empty strings,
  // so the joined address never contains "undefined".
  const { salePrice = 0, contact, address: [{ prov = '', city = '', address = '' } = {}] = [] } = line;
  return (
    <Row
      label={formatMessage({ id: 'flights.confirm.itinerary', defaultMessage: '邮寄纸质行程单' })}
      value={yuan(salePrice)}
      isExpandable
    >
      <View>
        <Text style={styles.contact}>
          {contact?.name} {contact?.mobile}
        </Text>
        <Text numberOfLines={3} style={styles.address}>
          {prov + city + address}
        </Text>
      </View>
    </Row>
  );
}

const styles = createStyle({
  contact: { text: 'small' },
  address: { text: 'note' },
});
