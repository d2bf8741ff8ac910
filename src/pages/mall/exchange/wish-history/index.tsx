/*
 * Shows a paged screen of the wish records that belong to one trade order, whose id comes from the
 * route. One pagination object feeds both the title, which shows the total, and the list, which
 * draws a section for each record. If loading fails, the list offers a way to the orders along
 * with the reason.
 */
import { Text } from 'react-native';
import { PageContainer } from '@/app/shell/page-container';
import { needed, text, useRouteParams } from '@/app/shell/route-params';
import { PagedList } from '@/components/list/paged-list';
import { SeeOrders } from '@/components/order/see-orders';
import { Fact, Section } from '@/components/page/section';
import { useIntl } from '@/i18n/intl';
import { getWishHistory } from '@/services/exchange';
import type { WishRecord } from '@/services/types/exchange';
import { formatDate } from '@/utils/dates';
import { usePagination } from '@/utils/hooks/use-pagination';
import { createStyle } from '@/utils/theme';

export const params = { tradeOrderId: needed(text) };

/** Lists the destinations that the user has wished for. */
export default function WishHistory() {
  const { formatMessage } = useIntl();
  // The default gives the request a string even when the route yields no id.
  const { tradeOrderId = '' } = useRouteParams(params);
  const wishes = usePagination({ getData: getWishHistory, initArgs: { tradeOrderId } });
  return (
    <PageContainer
      title={formatMessage(
        { id: 'exchange.wishes.title', defaultMessage: '许愿历史({total})' },
        { total: wishes.total },
      )}
    >
      <PagedList
        pages={wishes}
        empty={null}
        notFound={reason => <SeeOrders reason={reason} />}
        renderItem={({ item }) => <Wish wish={item} />}
        contentContainerStyle={styles.list}
      />
    </PageContainer>
  );
}

/**
 * The destination may be missing from a record. Then the section holds just the date, with no
 * empty label for the place.
 */
function Wish({ wish: { createdAt, randomDestination } }: { wish: WishRecord }) {
  const { formatMessage } = useIntl();
  return (
    <Section style={styles.wish}>
      <Fact label={formatMessage({ id: 'exchange.wishes.day', defaultMessage: '许愿日期：' })}>
        {formatDate(createdAt, 'day')}
      </Fact>
      {randomDestination ? (
        <Fact lines={1} label={formatMessage({ id: 'exchange.wishes.place', defaultMessage: '目的地：' })}>
          <Text style={styles.place}>{randomDestination.cityNameCn}</Text>
        </Fact>
      ) : null}
    </Section>
  );
}

const styles = createStyle({
  list: { padding: 12 },
  wish: { marginBottom: 8 },
  place: { text: 'title' },
});
