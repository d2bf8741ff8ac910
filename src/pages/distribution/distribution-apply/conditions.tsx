/*
 * Turns the purchase thresholds of the programme into a numbered list, with the amount and the
 * number of orders first and a product to buy last. Nothing is compared with the user's own orders
 * here. Numbers are given only to lines that appear, so the list has no gaps.
 */
import { Text } from 'react-native';
import { Section } from '@/components/page/section';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { NavigationService } from '@/platform/navigation';
import type { DistributionRecruitment } from '@/services/types/distribution';
import { createStyle } from '@/utils/theme';

/** Lists the conditions for applicants. The back end checks them. */
export function Conditions({
  recruitTitle,
  orderAmtThreshold,
  orderQtyThreshold,
  shopItemsThreshold,
}: DistributionRecruitment) {
  const { formatMessage, formatPriceNumber } = useIntl();
  // Only the first product counts. The empty object stands in for a missing or empty list and
  // leaves itemId undefined.
  const { itemId, itemName, shopId, shopSkus } = shopItemsThreshold?.[0] ?? {};
  // A threshold that is missing or 0 gives an empty string, which the filter removes. With no
  // amount and 3 orders, the list holds just 满3单 as number 1, and a product would follow as number
  // 2. The texts are also the React keys below, so they must differ from each other.
  const purchases = [
    orderAmtThreshold
      ? formatMessage(
          { id: 'distribution.apply.money', defaultMessage: '满{fee}元' },
          { fee: formatPriceNumber({ price: orderAmtThreshold, isSimple: true }) },
        )
      : '',
    orderQtyThreshold
      ? formatMessage(
          { id: 'distribution.apply.order', defaultMessage: '满{order}单' },
          { order: orderQtyThreshold },
        )
      : '',
  ].filter(Boolean);
  // Leaves out the whole section, so recruitTitle doesn't stand above an empty list.
  if (!purchases.length && !itemId) return null;
  // A message of its own, so that each language can end the sentence in its own way.
  const end = formatMessage({ id: 'distribution.apply.end', defaultMessage: '。' });
  return (
    <Section title={recruitTitle}>
      {purchases.map((amount, index) => (
        <Text key={amount} style={styles.text}>
          {`${index + 1}.`}
          <FormattedMessage
            id="distribution.apply.consumptionAccumulates"
            defaultMessage="您在本商城的消费累计"
          />
          <Text style={styles.amount}>{amount}</Text>
          {end}
        </Text>
      ))}
      {itemId ? (
        <PressArea
          role="link"
          hitSlop={6}
          onPress={() =>
            NavigationService.navigate('ItemDetail', { shopId, shopItemId: shopSkus?.[0]?.shopItemId })
          }
        >
          <Text numberOfLines={1} style={styles.text}>
            {`${purchases.length + 1}. `}
            <FormattedMessage id="distribution.apply.haveBuy" defaultMessage="购买" />
            <Text style={styles.item}>
              {itemName}
              {end}
            </Text>
          </Text>
        </PressArea>
      ) : null}
    </Section>
  );
}

const styles = createStyle({
  text: { text: 'body' },
  amount: { color: '$primaryColorRed' },
  item: { color: '$primaryColor', fontWeight: '600' },
});
