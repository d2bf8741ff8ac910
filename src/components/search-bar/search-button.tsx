/*
 * Keeps the open state of a search sheet and brings its two sources of a keyword together: the
 * field in `SearchHead` and the recent words in `SearchWords`. Both end in `search`, which closes
 * the sheet, remembers the keyword and hands it to the page. Cancelling only closes the sheet, so
 * the page's list isn't searched again.
 */
import { useState } from 'react';
import { CommonModal } from '@/app/shell/common-modal';
import { useIntl } from '@/i18n/intl';
import { useRecentWords } from '@/utils/hooks/use-recent-words';
import { createStyle } from '@/utils/theme';
import type { UserStorageKey } from '@/utils/user-storage';
import { IconButton } from '../icon/icon-button';
import { ScrollView } from '../layout/scroll-view';
import { SearchHead } from './search-head';
import { SearchWords } from './search-words';

interface SearchButtonProps {
  /**
   * Also becomes the accessible label of the field, in `SearchBar`.
   */
  placeholder: string;
  /** Storage key of the recent searches. */
  history: UserStorageKey;
  /**
   * Can get an empty string, because the field submits its text without checking it.
   */
  onSearch: (keyword: string) => void;
}

/** Header button that opens a full-screen sheet to search within the page's list. */
export function SearchButton({ placeholder, history, onSearch }: SearchButtonProps) {
  const { formatMessage } = useIntl();
  const [isOpen, setIsOpen] = useState(false);
  const recent = useRecentWords(history);
  const close = () => setIsOpen(false);
  // An empty keyword takes the same path as others and is only left out of the display below. If
  // the recent words are '茶' and '', the sheet lists just 茶.
  function search(keyword: string) {
    close();
    recent.add(keyword);
    onSearch(keyword);
  }
  return (
    <>
      <IconButton
        icon="search"
        label={formatMessage({ id: 'member.search.trackTitle', defaultMessage: '搜索' })}
        onPress={() => setIsOpen(true)}
        iconStyle={styles.icon}
      />
      <CommonModal
        visible={isOpen}
        closable={false}
        maskClosable={false}
        useScrollView={false}
        needSafeTop
        onClose={close}
        style={styles.sheet}
      >
        <SearchHead placeholder={placeholder} onSubmit={search} onCancel={close} />
        <ScrollView contentContainerStyle={styles.words}>
          <SearchWords
            title={formatMessage({ id: 'order.manage.recentlySearch', defaultMessage: '最近搜索' })}
            // Leaves out the empty search, which resets the list.
            words={recent.words.filter(word => word)}
            onPress={search}
          />
        </ScrollView>
      </CommonModal>
    </>
  );
}

/**
 * The sheet fills the full height, so its upper corners are square.
 */
const styles = createStyle({
  icon: { color: '$colorIconBase' },
  sheet: { height: '100%', borderTopLeftRadius: 0, borderTopRightRadius: 0 },
  words: { paddingHorizontal: 12, paddingBottom: 24 },
});
