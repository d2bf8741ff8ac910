/*
 * Combines the balance at the top, a paged history of point transactions below it and a menu of
 * point services in the header. PointsHead loads its own data, so the page itself fetches just the
 * history and hands each record to a PointRow.
 */
import { PageContainer } from '@/app/shell/page-container';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { PagedList } from '@/components/list/paged-list';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { getPointPaging } from '@/services/point-service';
import { usePagination } from '@/utils/hooks/use-pagination';
import { createStyle } from '@/utils/theme';
import { PointRow } from './point-row';
import { PointsHead } from './points-head';
import { ServiceMenu } from './service-menu';

/** Shows the member's points balance and its history. */
export default function PointsRecordPage() {
  useLoginOnly();
  const { formatMessage } = useIntl();
  // Rows are keyed by index, so state kept inside a PointRow would move to another record if the
  // list shifted.
  const records = usePagination({ getData: getPointPaging });
  return (
    <PageContainer
      title={formatMessage({ id: 'user.member.myPoints', defaultMessage: '我的积分' })}
      rightContent={<ServiceMenu />}
    >
      <PointsHead />
      <FormattedMessage
        id="member.points.records"
        defaultMessage="积分明细"
        role="heading"
        style={styles.title}
      />
      <PagedList
        loadingText={{ id: 'user.member.loading', defaultMessage: '加载中' }}
        pages={records}
        ending="records"
        empty={null}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => <PointRow record={item} />}
      />
    </PageContainer>
  );
}

const styles = createStyle({
  title: { text: 'heading', marginTop: 16, marginHorizontal: 12, marginBottom: 8 },
});
