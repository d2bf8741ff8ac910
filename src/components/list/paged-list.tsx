import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { LoadFailed, remedyFor } from '@/app/shell/load-failed';
import { NoData } from '@/app/shell/no-data';
import { FormattedMessage } from '@/i18n/intl';
import { Loading } from '@/kit/loading/loading';
import { PressArea } from '@/kit/press-area';
import { type RequestError, refusalReason } from '@/services/request-error';
import { type Ending, listWords } from '@/utils/hooks/list-footer';
import { createStyle } from '@/utils/theme';
import { Icon } from '../icon/icon';
import { Spinner } from '../spinner/spinner';
import { CommonFlatList, type CommonFlatListProps } from './common-flat-list';
import { RefreshControl } from './refresh-control';
import { usePull } from './use-pull';

/** What `usePagination` gives. */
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
  /** In place of the rows when there are none. With null the words of the end say so. */
  empty?: ReactNode;
  /** Which words stand below the last row; "没有更多啦！" when absent. */
  ending?: Ending;
  /** In place of the list of something that doesn't exist: leads people on. Gets the back end's reason. */
  notFound?: (reason: string) => ReactNode;
}

/**
 * A list that the back end hands out page by page, with all that belongs to it: more at the end, pull to
 * refresh, and what to see while it loads, when it is empty and when loading failed.
 *
 *     const coupons = usePagination({ getData: getApiCouponPage });
 *
 *     <PagedList pages={coupons} renderItem={({ item }) => <CouponItem coupon={item} />} />
 *
 * A row is drawn once. What it shows or uses beside its item stands in `extraData`: `extraData={[isEdited]}`.
 */
export function PagedList<Row>({
  pages,
  empty = <NoData style={styles.empty} />,
  ending = 'all',
  notFound,
  ...props
}: PagedListProps<Row>) {
  const { rows, total, loading, refetching, outdated, error, args, loadMore, refresh } = pages;
  const pull = usePull(loading || refetching, refresh);
  const isBare = empty === null && !rows.length && !loading && !error;

  return (
    <CommonFlatList
      // The rows for other filters are read from their beginning.
      key={JSON.stringify({ ...args, pageNo: 1 })}
      {...props}
      data={rows}
      style={[props.style, outdated && rows.length > 0 && styles.outdated]}
      contentContainerStyle={[styles.content, props.contentContainerStyle]}
      refreshControl={<RefreshControl {...pull} />}
      onEndReached={() => {
        // After a failure the next page waits for a press.
        if (!error) loadMore();
      }}
      ListEmptyComponent={
        isBare ? null : (
          <View style={styles.middle}>
            {loading ? (
              pull.refreshing || <Loading />
            ) : notFound && error?.refusal === 'final' ? (
              notFound(error.message)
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

/** All states are equally high: another height would count as another end of the list. */
function Footer({ state, ending, error, onRetry }: FooterProps) {
  const remedy = error && remedyFor(error, onRetry);
  if (error && !remedy) {
    return (
      <View style={styles.footer}>
        <Text numberOfLines={2} style={styles.note}>
          {refusalReason(error)}
        </Text>
      </View>
    );
  }
  if (remedy) {
    return (
      <PressArea onPress={remedy.onPress} style={styles.footer}>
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
  link: { text: 'link' },
});
