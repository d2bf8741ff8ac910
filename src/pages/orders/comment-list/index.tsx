/*
 * Page with two tabs: orders that still wait for a review, and reviews already written. The tab
 * index selects the list component, and each list does its own paging with the page size from the
 * route.
 */
import { useState } from 'react';
import { PageContainer } from '@/app/shell/page-container';
import { number, useRouteParams } from '@/app/shell/route-params';
import { CommentList, NoComments } from '@/components/comment/comment-list';
import { PagedList } from '@/components/list/paged-list';
import { useIntl } from '@/i18n/intl';
import { Tabs } from '@/kit/tabs/tabs';
import { postApiTradeOrderCommentLinePage, postApiTradeOrderCommentQueryPage } from '@/services/trade';
import { usePagination } from '@/utils/hooks/use-pagination';
import { createStyle } from '@/utils/theme';
import { UncommentItem } from './uncomment-item';

export const params = { pageSize: number };

/** Lists the orders without a review, and the user's reviews. */
export default function CommentCentre() {
  const { formatMessage } = useIntl();
  // The default applies only if the route gives no page size.
  const { pageSize = 10 } = useRouteParams(params);
  const [tab, setTab] = useState(0);
  // Tab 0 is falsy and selects the orders to review; tab 1 selects the reviews. As these are
  // different component types, React unmounts one list and mounts the other on a change of tab, so
  // the component state of the list that is left is not kept.
  const List = tab ? Commented : Uncommented;
  return (
    <PageContainer title={formatMessage({ id: 'member.comment.commentCenter', defaultMessage: '评价中心' })}>
      <Tabs
        tabs={[
          { title: formatMessage({ id: 'member.comment.haveNotEvaluate', defaultMessage: '待评价' }) },
          { title: formatMessage({ id: 'member.comment.haveEvaluated', defaultMessage: '已评价' }) },
        ]}
        page={tab}
        onChange={setTab}
        style={styles.tabs}
      />
      <List pageSize={pageSize} />
    </PageContainer>
  );
}

/**
 * Pages through orders, not single items: one card can hold several items, and the key is the
 * order's id as text.
 */
function Uncommented({ pageSize }: { pageSize: number }) {
  const orders = usePagination({ getData: postApiTradeOrderCommentQueryPage, initArgs: { pageSize } });
  return (
    <PagedList
      pages={orders}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <UncommentItem data={item} />}
      empty={<NoComments />}
      contentContainerStyle={styles.list}
    />
  );
}

/**
 * Pages through reviews. CommentList takes the pages whole, so rows and keys are not set here.
 */
function Commented({ pageSize }: { pageSize: number }) {
  const comments = usePagination({ getData: postApiTradeOrderCommentLinePage, initArgs: { pageSize } });
  return <CommentList pages={comments} />;
}

const styles = createStyle({
  tabs: { backgroundColor: '$white' },
  list: { paddingHorizontal: 12, paddingTop: 8 },
});
