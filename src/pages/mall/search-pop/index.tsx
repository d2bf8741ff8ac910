/*
 * Takes a search word and hands it to a results page. While text is typed, suggestions are listed;
 * otherwise, or when there are none, recent and hot words are shown. Typing goes through type,
 * which updates isTyped and the suggestions. Submitting the field and pressing a listed word both
 * go through search, which stores the word before it navigates. The route parameters decide the
 * target, so that a search begun in a shop or a campaign stays there.
 */
import { useState } from 'react';
import { Text } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PageContainer } from '@/app/shell/page-container';
import { flag, number, text, useRouteParams } from '@/app/shell/route-params';
import { IconButton } from '@/components/icon/icon-button';
import { ScrollView } from '@/components/layout/scroll-view';
import { useSuggestedWords } from '@/components/search/use-suggested-words';
import { SearchHead } from '@/components/search-bar/search-head';
import { SearchWords } from '@/components/search-bar/search-words';
import { useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { Toast } from '@/kit/toast/toast';
import { NavigationService } from '@/platform/navigation';
import { postApiItemSearchSuggest } from '@/services/item';
import { showConfirmDialog } from '@/utils/dialogs';
import { useLatestAnswer } from '@/utils/hooks/use-latest-answer';
import { useRecentWords } from '@/utils/hooks/use-recent-words';
import { createStyle } from '@/utils/theme';

export const params = {
  keyword: text,
  /** Limits the search to this shop. */
  shopId: text,
  campaignId: number,
  isDistribution: flag,
  /** Page on which the search began, for tracking. */
  from: text,
};

/** Returns suggestions for the typed text, without duplicates. */
async function getSuggestions(keyword: string) {
  // An emptied field sends no request and gets an empty answer.
  if (!keyword) return [];
  const found = await postApiItemSearchSuggest({ keyword, pageSize: 10 });
  // A Set keeps the first of equal words in the order received: 茶, 伞, 茶 becomes 茶, 伞. The page
  // uses the words as React keys, so they must be unique.
  return [...new Set(found.map(suggestion => suggestion.keyword))];
}

/** Page to enter search words. */
export default function SearchPop() {
  const { formatMessage } = useIntl();
  const { top } = useSafeAreaInsets();
  const { keyword = '', shopId, campaignId, isDistribution, from } = useRouteParams(params);
  const { defaultWord, hotWords } = useSuggestedWords();
  const recent = useRecentWords('primary_search_history', 5);
  const suggestions = useLatestAnswer(getSuggestions, 300);
  // Starts as false even when the keyword parameter fills the field, so recent and hot words are
  // shown until the text changes.
  const [isTyped, setIsTyped] = useState(false);

  // Both steps use the trimmed text, so spaces alone count as nothing typed. isTyped changes at
  // once, so clearing the field hides old suggestions without waiting for the next answer.
  function type(typed: string) {
    setIsTyped(!!typed.trim());
    suggestions.ask(typed.trim());
  }
  function search(typed: string) {
    // An empty field searches for the default word, which is also its placeholder. If there is no
    // default either, nothing is stored, but the results page still opens.
    const word = typed.trim() || defaultWord;
    if (word) recent.add(word);
    const args = { keyword: word, campaignId, from };
    // A shop takes precedence over the distribution flag. Because of replace, the results take the
    // place of this page, so going back from them doesn't lead here.
    if (shopId) NavigationService.replace('ShopHome', { ...args, shopId, selectKey: 'item' });
    else NavigationService.replace(isDistribution ? 'DistributionSearch' : 'Search', args);
  }
  // The words are cleared only in the callback of the dialog, so opening it changes nothing yet.
  const askToClear = () =>
    showConfirmDialog(
      formatMessage({ id: 'member.searchPop.whetherToDeleteRecord', defaultMessage: '是否删除记录？' }),
      '',
      () => {
        recent.clear();
        Toast.success(
          formatMessage({ id: 'member.searchPop.successfullyClear', defaultMessage: '清除成功' }),
        );
      },
      { okText: formatMessage({ id: 'common.ask.clear', defaultMessage: '确定' }), activeOk: true },
    );

  // Typed text that has no suggestions leaves the recent and hot words in place, so the page
  // doesn't go blank.
  return (
    <PageContainer
      trackTitle={formatMessage({ id: 'member.searchPop.trackTitle', defaultMessage: '搜索中间页' })}
      style={styles.page}
    >
      <SearchHead
        defaultValue={keyword}
        placeholder={defaultWord}
        onChange={type}
        onClear={() => type('')}
        onSubmit={search}
        onCancel={() => NavigationService.goBack()}
        style={{ marginTop: top }}
        styles={{ inputWrapper: styles.field }}
      />
      <ScrollView keyboardDismissMode="on-drag" contentContainerStyle={styles.content}>
        {isTyped && suggestions.answer?.length ? (
          suggestions.answer.map(word => (
            <PressArea key={word} onPress={() => search(word)} style={styles.suggestion}>
              <Text numberOfLines={1} style={styles.suggested}>
                {word}
              </Text>
            </PressArea>
          ))
        ) : (
          <>
            <SearchWords
              title={formatMessage({ id: 'order.manage.recentlySearch', defaultMessage: '最近搜索' })}
              words={recent.words}
              onPress={search}
              aside={
                <IconButton
                  icon="delete"
                  size={18}
                  label={formatMessage({ id: 'common.action.delete', defaultMessage: '删除' })}
                  onPress={askToClear}
                />
              }
            />
            <SearchWords
              title={formatMessage({ id: 'member.searchPop.hotSearch', defaultMessage: '热门搜索' })}
              words={hotWords}
              isFirstHot
              onPress={search}
            />
          </>
        )}
      </ScrollView>
    </PageContainer>
  );
}

const styles = createStyle({
  page: { backgroundColor: '$white' },
  field: { minHeight: 32 },
  content: { paddingHorizontal: 12, paddingBottom: 24 },
  suggestion: {
    minHeight: 44,
    justifyContent: 'center',
    borderBottomWidth: 0.5,
    borderColor: '$colorBorder',
  },
  suggested: { text: 'body' },
});
