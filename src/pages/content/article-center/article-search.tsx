/*
 * Shows a search sheet with an input and the recent words below it. A typed word and a pressed
 * recent word both go through `search`, which closes the sheet, records the word and opens the
 * `SearchArticles` screen. The parent owns `visible`.
 */
import { CommonModal } from '@/app/shell/common-modal';
import { ScrollView } from '@/components/layout/scroll-view';
import { SearchHead } from '@/components/search-bar/search-head';
import { Words } from '@/components/search-bar/words';
import { useIntl } from '@/i18n/intl';
import { NavigationService } from '@/platform/navigation';
import { useRecentWords } from '@/utils/recent-words';
import { createStyle } from '@/utils/theme';

/** Asks for a title, over the whole page. */
export function ArticleSearch({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  const { formatMessage } = useIntl();
  // The article centre's search button names the same history; a different key here would split
  // the recent words into two lists.
  const recent = useRecentWords('article-search-his');
  function search(keyword: string) {
    onClose();
    // An empty submit still navigates, but leaves no blank entry among the recent words.
    if (keyword) recent.add(keyword);
    NavigationService.navigate('SearchArticles', { keyword });
  }
  return (
    <CommonModal
      visible={visible}
      closable={false}
      maskClosable={false}
      useScrollView={false}
      needSafeTop
      onClose={onClose}
      style={styles.sheet}
    >
      <SearchHead
        placeholder={formatMessage({
          id: 'user.articleCenter.pleaseEnterArticleTitle',
          defaultMessage: '请输入文章标题',
        })}
        onSubmit={search}
        onCancel={onClose}
      />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.words}>
        <Words
          title={formatMessage({ id: 'order.manage.recentlySearch', defaultMessage: '最近搜索' })}
          words={recent.words}
          onPress={search}
        />
      </ScrollView>
    </CommonModal>
  );
}

/**
 * Full height and square top corners make the sheet look like a screen of its own.
 */
const styles = createStyle({
  sheet: { height: '100%', borderTopLeftRadius: 0, borderTopRightRadius: 0 },
  words: { paddingHorizontal: 12, paddingBottom: 24 },
});
