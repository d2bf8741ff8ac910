/*
 * Requests a single page of five items that are in stock, sorted by 'DISTRIBUTION_DESC', and shows
 * them as product rows in a titled section.
 */
import { Section } from '@/components/page/section';
import { ProductItem } from '@/components/product/product-item';
import { useIntl } from '@/i18n/intl';
import { postApiDistributeItemSearch } from '@/services/distribution';
import { useRecord } from '@/utils/hooks/use-record';
import { createStyle } from '@/utils/theme';

/** The items that earn most, to be shared at once. */
export function BestRewards() {
  const { formatMessage } = useIntl();
  const { answer } = useRecord(
    postApiDistributeItemSearch,
    { sortType: 'DISTRIBUTION_DESC', inStock: true, pageNo: 1, pageSize: 5 },
    { showsLast: true },
  );
  // Without an answer, or with an empty list, the whole section is left out, so its title doesn't
  // stand above nothing.
  if (!answer?.data?.length) return null;
  return (
    <Section
      isFull
      title={formatMessage({ id: 'distribution.profile.bestRewards', defaultMessage: '高奖励商品' })}
      style={styles.card}
    >
      {answer.data.map(item => (
        <ProductItem key={item.id} data={item} />
      ))}
    </Section>
  );
}

const styles = createStyle({ card: { marginTop: 12, paddingBottom: 4 } });
