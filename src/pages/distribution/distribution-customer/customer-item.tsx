/*
 * Draws one customer as a card with a name, two dates and the number of orders.
 */
import { Text } from 'react-native';
import { Section } from '@/components/page/section';
import { FormattedMessage } from '@/i18n/intl';
import type { Customer } from '@/services/types/distribution';
import { formatDate } from '@/utils/dates';
import { createStyle } from '@/utils/theme';
import { Figure, Figures } from '../figures';

/**
 * The name falls back from the nickname to the username and then to a dash, and empty strings are
 * skipped too. Dates break at their first space, so the day stands above the time. The number of
 * orders has no such fallback, so 0 isn't replaced by a dash. dayAndTime may be declared further
 * down because it is called only on rendering, when the module has loaded.
 */
export const CustomerItem = ({ item }: { item: Customer }) => (
  <Section style={styles.card}>
    <Text numberOfLines={1} style={styles.name}>
      <FormattedMessage id="distribution.customer.name" defaultMessage="客户" hasColon />
      {item.nickname || item.username || '-'}
    </Text>
    <Figures>
      <Figure label={<FormattedMessage id="distribution.income.bindingDay" defaultMessage="绑定日" />}>
        {dayAndTime(item.createdAt)}
      </Figure>
      <Figure
        label={<FormattedMessage id="distribution.customer.latestOrderTime" defaultMessage="最近下单时间" />}
      >
        {dayAndTime(item.orderRecentTime)}
      </Figure>
      <Figure
        label={<FormattedMessage id="distribution.customer.orderQuantity" defaultMessage="订单数" />}
        isHighlighted
      >
        {item.orderQuantity}
      </Figure>
    </Figures>
  </Section>
);

/** Formats a timestamp on two lines. */
const dayAndTime = (moment?: number) => formatDate(moment).replace(' ', '\n') || '-';

const styles = createStyle({
  card: { marginBottom: 12 },
  name: { text: 'title' },
});
