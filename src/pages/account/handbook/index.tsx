/*
 * Shows the articles of the category whose id is in the route, and opens an article when its row
 * is pressed. Two records load independently: the categories, which only supply the page's title,
 * and the articles, which fill the list. The list therefore doesn't wait for the title.
 */
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { needed, text, useRouteParams } from '@/app/shell/route-params';
import { ScrollView } from '@/components/layout/scroll-view';
import { Row, Section } from '@/components/page/section';
import { useIntl } from '@/i18n/intl';
import { NavigationService } from '@/platform/navigation';
import { getApiItemContentArticleCategoryList, getApiItemContentArticlePage } from '@/services/item';
import { ARTICLE_STATUS } from '@/utils/constants/content';
import { useRecord } from '@/utils/hooks/use-record';
import { createStyle } from '@/utils/theme';

/** Returns the published articles of a category, which fit on one page. */
async function getHandbookList(query: { id: string; pageNo: number; pageSize: number; title?: string }) {
  // The route's `id` is sent as `categoryId`, and the rest passes unchanged. For example, `{ id:
  // '7', pageNo: 1, pageSize: 100 }` becomes those two page fields with `categoryId: '7'` and the
  // status.
  const { id: categoryId, ...page } = query;
  const { data } = await getApiItemContentArticlePage({
    ...page,
    categoryId,
    status: ARTICLE_STATUS.published,
  });
  // An empty page becomes `undefined`, so the list below is drawn with at least one row.
  return data?.length ? data : undefined;
}

export const params = { id: needed(text) };

/** Lists the articles of a category, such as the member handbook. */
export default function Handbook() {
  const { formatMessage } = useIntl();
  const { id } = useRouteParams(params);
  const categories = useRecord(getApiItemContentArticleCategoryList, {}, { showsCached: true });
  // The route's id is text, so the category's id is converted before the comparison: 7 matches
  // '7'. While the categories load, or if none matches, the title falls back to the general
  // message.
  const category = categories.answer?.find(each => String(each.id) === id);
  // Without an id there is no query, which keeps the articles of an unknown category from being
  // requested.
  const articles = useRecord(getHandbookList, id ? { id, pageNo: 1, pageSize: 100 } : undefined, {
    showsCached: true,
  });

  return (
    <PageContainer
      title={category?.name ?? formatMessage({ id: 'user.handbook', defaultMessage: '会员手册' })}
    >
      <RecordView record={articles}>
        {rows => (
          <ScrollView contentContainerStyle={styles.page}>
            <Section isList>
              {rows.map(({ id: articleId, title: name }) => (
                <Row
                  key={articleId}
                  label={name}
                  onPress={() => NavigationService.navigate('Article', { title: name, articleId })}
                />
              ))}
            </Section>
          </ScrollView>
        )}
      </RecordView>
    </PageContainer>
  );
}

const styles = createStyle({
  page: { padding: 12 },
});
