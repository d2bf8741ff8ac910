import { CommonModal } from '@/app/shell/common-modal';
import { ScrollView } from '@/components/layout/scroll-view';
import { useIntl } from '@/i18n/intl';
import { useRecentWords } from '@/utils/hooks/use-recent-words';
import type { PersonKey } from '@/utils/person-storage';
import { createStyle } from '@/utils/theme';
import { SearchHead } from './search-head';
import { Words } from './words';

interface SearchSheetProps {
  visible: boolean;
  placeholder: string;
  /** Where the words are kept that were searched for. */
  history: PersonKey;
  onSearch: (keyword: string) => void;
  onClose: () => void;
}

/** Asks over the whole page for what a list should hold. */
export function SearchSheet({ visible, placeholder, history, onSearch, onClose }: SearchSheetProps) {
  const { formatMessage } = useIntl();
  const recent = useRecentWords(history);
  function search(keyword: string) {
    onClose();
    recent.add(keyword);
    onSearch(keyword);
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
      <SearchHead placeholder={placeholder} onSubmit={search} onCancel={onClose} />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.words}>
        <Words
          title={formatMessage({ id: 'order.manage.recentlySearch', defaultMessage: '最近搜索' })}
          // Who searched for nothing wanted the whole list. There is nothing to press for that.
          words={recent.words.filter(word => word)}
          onPress={search}
        />
      </ScrollView>
    </CommonModal>
  );
}

const styles = createStyle({
  sheet: { height: '100%', borderTopLeftRadius: 0, borderTopRightRadius: 0 },
  words: { paddingHorizontal: 12, paddingBottom: 24 },
});
