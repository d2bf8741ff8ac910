/*
 * Shows published articles as a paged list, narrowed by a category tab or by a search word. The
 * screen loads the categories, `ArticleTabs` works out which category ids and title to ask for,
 * and `Articles` pages through the matches. With a `keyword` the same screen serves as the result
 * page: its title changes, the tabs vanish and the ids of all loaded categories are sent. Keys
 * remount the lower levels when the keyword or the tab changes, so their state doesn't carry over.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { text, useRouteParams } from '@/app/shell/route-params';
import { CommonImage } from '@/components/image/common-image';
import { PagedList } from '@/components/list/paged-list';
import { SearchButton } from '@/components/search-bar/search-button';
import { useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { Tabs } from '@/kit/tabs/tabs';
import { NavigationService } from '@/platform/navigation';
import { getApiItemContentArticleCategoryList, getApiItemContentArticlePage } from '@/services/item';
import type { Article } from '@/services/types/content';
import { ARTICLE_STATUS } from '@/utils/constants/content';
import { formatDate } from '@/utils/dates';
import { usePagination } from '@/utils/hooks/use-pagination';
import { useRecord } from '@/utils/hooks/use-record';
import { cdnPath } from '@/utils/image-address';
import { createStyle } from '@/utils/theme';

/** `keyword` is a part of the title. */
export const params = { keyword: text };

/** Lists the airline's articles by category, or those that match a search. */
export default function ArticleCenter() {
  const { formatMessage } = useIntl();
  const { keyword } = useRouteParams(params);
  const categories = useRecord(getApiItemContentArticleCategoryList, {}, { showsCached: true });
  // Serves both as the render function and, called without categories, as the `empty` node, so a
  // list is still tried when there are none. The key remounts the tabs for another keyword, which
  // puts the choice back to the first tab.
  const show = (found: ArticleTabsProps['categories'] = []) => (
    <ArticleTabs key={keyword} categories={found} keyword={keyword} />
  );
  return (
    <PageContainer
      title={
        keyword
          ? formatMessage({ id: 'user.articleCenter.articleSearchResult', defaultMessage: '文章搜索结果' })
          : formatMessage({ id: 'user.articleCenter.articleCenter', defaultMessage: '文章中心' })
      }
      rightContent={
        <SearchButton
          placeholder={formatMessage({
            id: 'user.articleCenter.pleaseEnterArticleTitle',
            defaultMessage: '请输入文章标题',
          })}
          history="article-search-his"
          onSearch={word => NavigationService.navigate('SearchArticles', { keyword: word })}
        />
      }
    >
      <RecordView record={categories} empty={show()}>
        {show}
      </RecordView>
    </PageContainer>
  );
}

interface ArticleTabsProps {
  categories: { id: number; name: string }[];
  /** Searches all categories. */
  keyword?: string;
}

function ArticleTabs({ categories, keyword }: ArticleTabsProps) {
  const { formatMessage } = useIntl();
  const [tab, setTab] = useState(0);
  // The undefined id marks "all"; it is replaced by the full list of ids further down.
  const all = { id: undefined, name: formatMessage({ id: 'trade.itemDetail.all', defaultMessage: '全部' }) };
  // A single category leaves nothing to choose, so "all" is added only from two upwards: two
  // categories give three tabs, one gives one, none gives none. The tab bar needs at least two
  // tabs to appear.
  const tabs = categories.length > 1 ? [all, ...categories] : categories;
  // A search ignores the tab. With two categories, tab 0 is "all" and gives undefined, while tab 2
  // gives the id of the second category. A lone category is chosen by tab 0 directly. Undefined
  // falls back below to the array of all ids, which is empty if there are no categories.
  const chosen = keyword ? undefined : tabs[tab]?.id;
  return (
    <>
      {keyword || tabs.length < 2 ? null : (
        <Tabs
          tabs={tabs.map(({ name }) => ({ title: name }))}
          page={tab}
          onChange={setTab}
          style={styles.tabs}
        />
      )}
      <Articles key={tab} categoryId={chosen ?? categories.map(({ id }) => id)} title={keyword} />
    </>
  );
}

/**
 * Takes one id for a chosen category, or an array for several. The caller's `key` gives each tab a
 * fresh list, instead of new arguments for one that is already loading or scrolled.
 */
function Articles({ categoryId, title }: { categoryId: number | number[]; title?: string }) {
  const articles = usePagination({
    getData: getApiItemContentArticlePage,
    initArgs: { categoryId, status: ARTICLE_STATUS.published, title: title || undefined },
    showsCached: true,
  });
  return (
    <PagedList
      pages={articles}
      ending="records"
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <ArticleRow article={item} />}
      contentContainerStyle={styles.list}
    />
  );
}

/**
 * Shared by the image request, the picture's style and the blank box, so a row without a picture
 * keeps the same layout as the others.
 */
const PICTURE = { width: 96, height: 72 };

/**
 * A title is cut off after two lines, and `space-between` pushes the day to the lower edge of the
 * row when the title is short.
 */
const ArticleRow = ({ article: { id, title, createdAt, headImageUrl } }: { article: Article }) => (
  <PressArea onPress={() => NavigationService.navigate('Article', { articleId: id })} style={styles.row}>
    <View style={styles.texts}>
      <Text numberOfLines={2} style={styles.title}>
        {title}
      </Text>
      <Text style={styles.day}>{formatDate(createdAt, 'day')}</Text>
    </View>
    {headImageUrl ? (
      <CommonImage
        source={{ uri: cdnPath({ src: headImageUrl, ...PICTURE }) }}
        resizeMode="cover"
        style={styles.picture}
      />
    ) : (
      <View style={PICTURE} />
    )}
  </PressArea>
);

const styles = createStyle({
  tabs: { backgroundColor: '$white' },
  list: { paddingHorizontal: 12, paddingTop: 8 },
  row: {
    flexDirection: 'row',
    gap: 12,
    marginBottom: 8,
    padding: 12,
    borderRadius: '$radius_common',
    backgroundColor: '$white',
  },
  texts: { flex: 1, justifyContent: 'space-between', gap: 8 },
  title: { text: 'title' },
  day: { text: 'hint' },
  picture: { ...PICTURE, borderRadius: 4 },
});
