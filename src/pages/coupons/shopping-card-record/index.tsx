/*
 * Loads the use records of one gift card, five to a page, and draws each as an entry with the
 * order number and signed amount above, the date and remaining balance below. The card's id comes
 * from the route and goes into the arguments of the pagination, whose result feeds the list
 * directly. Whether a record is a payment or a refund is decided in the entry, from its type.
 */
import { Text, View } from 'react-native';
import { Empty } from '@/app/shell/empty';
import { PageContainer } from '@/app/shell/page-container';
import { needed, text, useRouteParams } from '@/app/shell/route-params';
import { PagedList } from '@/components/list/paged-list';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { getCardUseRecord } from '@/services/promotion';
import type { GiftCardRecord } from '@/services/types/promotion';
import { formatDate } from '@/utils/dates';
import { usePagination } from '@/utils/hooks/use-pagination';
import { createStyle } from '@/utils/theme';

export const params = { id: needed(text) };

/** Lists the payments and refunds of a gift card. */
export default function ShoppingCardRecord() {
  const { formatMessage } = useIntl();
  // The route calls it `id`, the request `benefitId`. The default makes it a plain string for the
  // request.
  const { id: benefitId = '' } = useRouteParams(params);
  const records = usePagination({ getData: getCardUseRecord, initArgs: { benefitId, pageSize: 5 } });
  return (
    <PageContainer
      title={formatMessage({ id: 'member.shoppingCard.giftCardUseRecord', defaultMessage: '礼品卡使用记录' })}
    >
      <PagedList
        pages={records}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <Entry record={item} />}
        empty={
          <Empty
            imgOpt={{ img: require('@/images/empty/history.png'), width: 148, height: 148 }}
            emptyLabel={<FormattedMessage id="member.shoppingCard.noRecordYet" defaultMessage="暂无记录" />}
            textStyle={styles.empty}
          />
        }
      />
    </PageContainer>
  );
}

function Entry({ record }: { record: GiftCardRecord }) {
  const { formatMessage, formatPriceNumber } = useIntl();
  // `remain` gets no default, unlike `delta`: an undefined balance hides its text, while a balance
  // of 0 is still shown.
  const { eventId = '', type, delta = 0, createdAt, remain } = record;
  // Type 1 counts as a payment, and any other value, even a missing one, as a refund. A `delta` of
  // 50 is shown after a minus for type 1, and after a plus and with the refund label for type 2.
  // As the sign is written here, `delta` has to come without one.
  const isPaid = type === 1;
  return (
    <View style={styles.entry}>
      <View style={styles.line}>
        <Text style={styles.order}>
          {formatMessage({ id: 'member.shoppingCard.orderNumber', defaultMessage: '订单号' })} {eventId}
        </Text>
        <Text style={styles.amount}>
          {isPaid ? '-' : '+'}
          {formatPriceNumber({ price: delta })}
          {isPaid ? null : (
            <FormattedMessage
              id="member.shoppingCard.returnBack"
              defaultMessage="(退还)"
              style={styles.returned}
            />
          )}
        </Text>
      </View>
      <View style={styles.line}>
        <Text style={styles.note}>{formatDate(createdAt)}</Text>
        {remain === undefined ? null : (
          <Text style={styles.note}>
            {formatMessage({ id: 'member.shoppingCard.lastAmount', defaultMessage: '余额' })}
            {formatPriceNumber({ price: remain })}
          </Text>
        )}
      </View>
    </View>
  );
}

/**
 * `line` wraps, so an amount that finds no room beside a long order number moves below it.
 */
const styles = createStyle({
  empty: { marginTop: 0 },
  entry: {
    justifyContent: 'center',
    gap: 4,
    minHeight: 78,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderColor: '$colorBorder',
    backgroundColor: '$white',
  },
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    columnGap: 8,
  },
  order: { text: 'large', flexShrink: 1 },
  amount: { text: 'large', color: '$primaryColor', fontSize: 18 },
  returned: { size: 'small' },
  note: { text: 'hint' },
});
