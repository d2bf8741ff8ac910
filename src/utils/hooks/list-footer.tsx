import { FormattedMessage } from '@/i18n/intl';
import { createStyle } from '@/utils/theme';

interface ListFooterProps {
  loading: boolean;
  hasMore: boolean;
}

/** The line below a paged list: whether more is coming. */
export function ListFooter({ loading, hasMore }: ListFooterProps) {
  if (loading)
    return <FormattedMessage id="common.list.loading" defaultMessage="正在加载..." style={styles.text} />;
  return hasMore ? (
    <FormattedMessage id="common.list.scrollForMore" defaultMessage="上拉加载更多" style={styles.text} />
  ) : (
    <FormattedMessage id="common.list.noMore" defaultMessage="没有更多啦！" style={styles.text} />
  );
}

const styles = createStyle({
  text: { text: 'note', paddingTop: 8, paddingBottom: 16, textAlign: 'center' },
});
