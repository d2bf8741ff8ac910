import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { LoadFailed, remedyFor } from '@/app/shell/load-failed';
import { NoData } from '@/app/shell/no-data';
import { RecordLoading } from '@/app/shell/record-view';
import { OfferRetry } from '@/app/shell/start-over';
import { FormattedMessage, type MessageDescriptor } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { type RequestError, refusalReason } from '@/services/request-error';
import { type Ending, listWords } from '@/utils/hooks/list-footer';
import { createStyle } from '@/utils/theme';
import { Icon } from '../icon/icon';
import { Spinner } from '../spinner/spinner';
import { CommonFlatList, type CommonFlatListProps } from './common-flat-list';
import { RefreshControl } from './refresh-control';
import { usePull } from './use-pull';

/** Result of `usePagination`. */
interface Pages<Row> {
  rows: Row[];
  total: number;
  loading: boolean;
  refetching: boolean;
  outdated?: boolean;
  error?: RequestError;
  args?: { pageNo: number };
  loadMore(): void;
  refresh(): void;
}

interface PagedListProps<Row>
  extends Omit<
    CommonFlatListProps<Row>,
    'data' | 'onEndReached' | 'ListEmptyComponent' | 'ListFooterComponent'
  > {
  pages: Pages<Row>;
  /** Empty state. With null the footer says that there is nothing. */
  empty?: ReactNode;
  /** Text while the first page loads, by default "加载中...". */
  loadingText?: MessageDescriptor;
  /** Text below the last row, by default "没有更多啦！". */
  ending?: Ending;
  /** Shown instead of the list after a final error, such as a missing record. Receives the error message. */
  notFound?: (reason: string) => ReactNode;
}

/**
 * Paginated list with infinite scrolling, pull-to-refresh, and its loading, empty and error states.
 *
 *     const coupons = usePagination({ getData: getApiCouponPage });
 *
 *     <PagedList pages={coupons} renderItem={({ item }) => <CouponItem coupon={item} />} />
 *
 * Rows are memoized. So add other values that they depend on to `extraData`: `extraData={[isEdited]}`.
 */
export function PagedList<Row>({
  pages,
  empty = <NoData style={styles.empty} />,
  loadingText,
  ending = 'all',
  notFound,
  ...props
}: PagedListProps<Row>) {
  const { rows, total, loading, refetching, outdated, error, args, loadMore, refresh } = pages;
  const pull = usePull(loading || refetching, refresh);
  const isBare = empty === null && !rows.length && !loading && !error;

  return (
    <CommonFlatList
      // Resets the scroll position for other filters.
      key={JSON.stringify({ ...args, pageNo: 1 })}
      onEndReachedThreshold={0.2}
      {...props}
      data={rows}
      style={[props.style, outdated && rows.length > 0 && styles.outdated]}
      contentContainerStyle={[styles.content, props.contentContainerStyle]}
      refreshControl={<RefreshControl {...pull} />}
      onEndReached={() => {
        // After a failure the user retries by a press.
        if (!error) loadMore();
      }}
      ListEmptyComponent={
        isBare ? null : (
          <View style={styles.middle}>
            {loading ? (
              pull.refreshing || <RecordLoading text={loadingText} />
            ) : notFound && error?.refusal === 'final' ? (
              <OfferRetry value={loadMore}>{notFound(error.message)}</OfferRetry>
            ) : error ? (
              <LoadFailed error={error} onRetry={loadMore} />
            ) : (
              empty
            )}
          </View>
        )
      }
      ListFooterComponent={
        rows.length || isBare ? (
          <Footer
            state={loading ? 'loading' : total > rows.length ? 'more' : 'end'}
            ending={ending}
            error={error}
            onRetry={loadMore}
          />
        ) : null
      }
    />
  );
}

interface FooterProps {
  state: 'loading' | 'more' | 'end';
  ending: Ending;
  error?: RequestError;
  onRetry: () => void;
}

/** All states have the same height, because a change of height would trigger `onEndReached` again. */
function Footer({ state, ending, error, onRetry }: FooterProps) {
  if (error) {
    const remedy = remedyFor(error, onRetry);
    const reason = refusalReason(error);
    return (
      <PressArea onPress={remedy.onPress} style={styles.footer}>
        {reason ? (
          <Text numberOfLines={2} style={[styles.note, styles.reason]}>
            {reason}
          </Text>
        ) : null}
        <Icon type="refresh" size={16} style={styles.link} />
        <Text style={styles.link}>{remedy.text}</Text>
      </PressArea>
    );
  }
  return (
    <View style={styles.footer}>
      {state === 'loading' ? <Spinner size={16} /> : null}
      {state === 'end' ? <View style={styles.line} /> : null}
      <FormattedMessage {...listWords(state, ending)} style={styles.note} />
      {state === 'end' ? <View style={styles.line} /> : null}
    </View>
  );
}

const styles = createStyle({
  content: { flexGrow: 1 },
  outdated: { opacity: 0.4 },
  empty: { flex: 0 },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: 48 },
  footer: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, height: 48 },
  line: { width: 32, height: StyleSheet.hairlineWidth, backgroundColor: '$colorBtnBorder' },
  note: { text: 'hint' },
  reason: { flexShrink: 1 },
  link: { text: 'link', flexShrink: 0 },
});
