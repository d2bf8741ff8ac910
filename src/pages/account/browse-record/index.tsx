/*
 * Configures the shared `ItemVisits` list as the browsing history: which records it shows, how
 * they are deleted and which day heading they get.
 */
import { ItemVisits } from '@/components/item-visits/item-visits';
import { useIntl } from '@/i18n/intl';
import { now } from '@/platform/china-time';
import { postApiItemContentUpBatchCancel } from '@/services/item';
import { PERSONAL_OP_TYPE_MAP } from '@/utils/constants/content';
import { DAY } from '@/utils/constants/durations';
import { formatDate } from '@/utils/dates';

/**
 * The list and the delete request must use the same type, or a deletion would aim at another kind
 * of record.
 */
const opType = PERSONAL_OP_TYPE_MAP.HISTORY;

/** Lists the items that the user has viewed, by day. */
export default function BrowseRecord() {
  const { formatMessage } = useIntl();

  // Reads the clock on each call, because the page may stay open past midnight.
  function dayOf({ updatedAt }: { updatedAt: number }) {
    // Compares calendar days, not elapsed time. An item viewed at 23:50 counts as yesterday at
    // 00:10, although only 20 minutes have passed.
    const day = formatDate(updatedAt, 'day');
    switch (day) {
      case formatDate(now(), 'day'):
        return formatMessage({ id: 'member.browserRecord.today', defaultMessage: '今天' });
      // Stepping back one `DAY` before formatting also gets month and year ends right: from 1
      // March it gives the last day of February.
      case formatDate(now() - DAY, 'day'):
        return formatMessage({ id: 'member.browserRecord.yesterday', defaultMessage: '昨天' });
      // Anything older keeps its formatted date as the heading.
      default:
        return day;
    }
  }

  return (
    <ItemVisits
      title={formatMessage({ id: 'member.browserRecord.browserLog', defaultMessage: '浏览记录' })}
      opType={opType}
      keyOf={({ id }) => id}
      onDelete={id => postApiItemContentUpBatchCancel({ id, targetType: 'ITEM', opType })}
      deletedText={formatMessage({ id: 'member.browserRecord.deleteOk', defaultMessage: '删除成功' })}
      openItemBy="navigate"
      headingOf={dayOf}
      empty={{
        picture: require('@/images/empty/history.png'),
        text: formatMessage({ id: 'member.browserRecord.noRecord', defaultMessage: '暂无记录' }),
      }}
    />
  );
}
