/*
 * Lists the news notices of one category and opens the pressed one as an article. The category
 * comes from the app's settings in the context, or from a new request for them if it is missing
 * there.
 */
import { Text } from 'react-native';
import { useAppConfig } from '@/app/shell/contexts';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { ScrollView } from '@/components/layout/scroll-view';
import { useIntl } from '@/i18n/intl';
import { List } from '@/kit/list/list';
import { NavigationService } from '@/platform/navigation';
import { getAppConfig } from '@/services/app';
import { getNewsNoticeList } from '@/services/news-notices';
import type { Id } from '@/services/types/query';
import { formatDate } from '@/utils/dates';
import { useRecord } from '@/utils/hooks/use-record';
import { createStyle } from '@/utils/theme';

/**
 * Works without an id too, so the page can pass on whatever the settings hold.
 */
async function getNotices({ id }: { id?: Id }) {
  // The settings are missing if they couldn't be fetched at start.
  const category = id ?? (await getAppConfig())?.newsNoticeId;
  // Without a category there is nothing to ask for, so the page gets an empty list and not an
  // error.
  if (!category) return [];
  // Only the first 100 notices are fetched, and the page asks for no further ones.
  return (await getNewsNoticeList({ id: category, pageNo: 1, pageSize: 100 })).data ?? [];
}

/** Lists the airline's news. */
export default function NoticeList() {
  const { formatMessage } = useIntl();
  const { newsNoticeId } = useAppConfig();
  // The id is part of the parameters, so the request is tied to the category it was made for.
  const notices = useRecord(getNotices, { id: newsNoticeId }, { isOnShow: true, showsCached: true });
  return (
    <PageContainer title={formatMessage({ id: 'member.notices', defaultMessage: '消息中心' })}>
      <RecordView record={notices}>
        {found => (
          <ScrollView contentContainerStyle={styles.page}>
            <List style={styles.list}>
              {found.map(({ id: articleId, title, createdAt }) => (
                <List.Item
                  key={articleId}
                  arrow="horizontal"
                  wrap
                  extra={<Text style={styles.date}>{formatDate(createdAt, 'day')}</Text>}
                  onPress={() => NavigationService.navigate('Article', { title, articleId })}
                >
                  {title}
                </List.Item>
              ))}
            </List>
          </ScrollView>
        )}
      </RecordView>
    </PageContainer>
  );
}

/**
 * The hidden overflow clips the items to the rounded corners of the list.
 */
const styles = createStyle({
  page: { padding: 12 },
  list: { borderRadius: '$radius_common', overflow: 'hidden' },
  date: { text: 'hint', marginLeft: 12 },
});
