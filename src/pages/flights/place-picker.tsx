/*
 * Lets the user pick a place from the caller's children or from search results laid over them.
 * Typing changes `text` at once and, after a pause, `asked`, which is handed to the caller's
 * `find` during rendering. `find` returns either places or a record that is still loading or has
 * failed, and `Results` draws whichever it gets. The children stay mounted but inert beneath the
 * results, so they keep their state while the user searches. Choosing a place is left to the
 * `onPress` that each result carries.
 */
import { type ComponentProps, type ReactNode, useEffect, useState } from 'react';
import { Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { Icon } from '@/components/icon/icon';
import { IconButton } from '@/components/icon/icon-button';
import { PLACE_ROW_HEIGHT } from '@/components/index-list/place-row';
import { SearchBar } from '@/components/search-bar/search-bar';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { inert } from '@/kit/inert';
import { LongList } from '@/kit/list/long-list';
import { PressArea } from '@/kit/press-area';
import { NavigationService } from '@/platform/navigation';
import { createStyle } from '@/utils/theme';

/** In milliseconds. */
const SEARCH_DEBOUNCE = 500;

/**
 * `code` and `name` together form the key of a row, so this pair must be unique among the results
 * of one search.
 */
export interface FoundPlace {
  /** Shown at the end of the row. */
  code?: string;
  name: string;
  tag?: string;
  /** Indents the row below its city's. */
  isPart?: boolean;
  onPress: () => void;
}

/**
 * Derived from the props of `RecordView`, so that a record returned by `find` fits the view that
 * displays it.
 */
type ShownRecord<List> = ComponentProps<typeof RecordView<List>>['record'];
/** The places found, or the record while it is loading or has failed. */
type Found = FoundPlace[] | ShownRecord<unknown>;

/** Searches a list once it is loaded. Until then returns its record. */
export function searchRecord<List>(record: ShownRecord<List>, search: (list: List) => FoundPlace[]): Found {
  // An answer takes precedence, so a list that is already there stays searchable even if its
  // record is also loading or has an error.
  if (record.answer) return search(record.answer);
  // A record that is neither loading nor failed and has no answer counts as no results.
  return record.loading || record.error ? record : [];
}

interface PlacePickerProps {
  placeholder: string;
  /** The text is never blank. */
  find: (text: string) => Found;
  children: ReactNode;
}

/** Screen for choosing one place, from its children or from search results. */
export function PlacePicker({ placeholder, find, children }: PlacePickerProps) {
  const { formatMessage } = useIntl();
  // The header is drawn here rather than by `PageContainer`, so it has to keep clear of the status
  // bar itself.
  const { top } = useSafeAreaInsets();
  const [text, setText] = useState('');
  // The trimmed text that is searched for. It lags behind `text` while the user types.
  const [asked, setAsked] = useState('');
  // Serves as the key of the search bar. The bar is given no value to show, so a new key, which
  // mounts it afresh, is what empties it.
  const [resetCount, setResetCount] = useState(0);
  useEffect(() => {
    // Each change cancels the timer of the one before. Keys pressed at 0, 200 and 400 ms therefore
    // cause one update, at 900 ms.
    const timer = setTimeout(() => setAsked(text.trim()), SEARCH_DEBOUNCE);
    return () => clearTimeout(timer);
  }, [text]);

  // Both texts are checked because `asked` is late. Emptying the field hides the results at once,
  // though `asked` still holds the old word, and during the first pause `asked` is still empty and
  // `find` must not be called. An empty array leaves the children uncovered, while a loading or
  // failed record covers them.
  const found = text.trim() && asked ? find(asked) : [];
  /** Search results cover the places. */
  const isCovered = 'loading' in found || found.length > 0;

  // `asked` is emptied too, without waiting for the timer. Otherwise a new letter typed within the
  // pause would bring back the results of the old word.
  function clear() {
    setText('');
    setAsked('');
  }

  return (
    <PageContainer trackTitle="City Select" forceInset={{ bottom: 'never' }} style={styles.page}>
      <View style={[styles.header, { marginTop: top }]}>
        <IconButton
          icon="left"
          label={formatMessage({ id: 'common.modal.backBtn', defaultMessage: '返回' })}
          onPress={() => NavigationService.pop()}
          iconStyle={styles.back}
        />
        <SearchBar
          key={resetCount}
          placeholder={placeholder}
          onChange={setText}
          onClear={clear}
          wrapperStyle={styles.search}
        />
        <PressArea
          onPress={() => {
            // Cancelling only ends the search and shows the children again. The back button is
            // what leaves the screen.
            clear();
            setResetCount(resetCount + 1);
          }}
          style={styles.cancel}
        >
          <FormattedMessage id="common.helper.cancel" defaultMessage="取消" style={styles.cancelText} />
        </PressArea>
      </View>
      <View style={styles.content}>
        <View {...inert(isCovered)} style={styles.places}>
          {children}
        </View>
        {isCovered ? <Results found={found} /> : null}
      </View>
    </PageContainer>
  );
}

/**
 * Arrays have no `loading` property, so its presence identifies a record. `searchRecord` turns a
 * record with an answer into places, which is why the child of `RecordView` has nothing to draw.
 */
const Results = ({ found }: { found: Found }) => (
  <View style={styles.results}>
    {'loading' in found ? (
      <RecordView record={found} style={styles.missing}>
        {() => null}
      </RecordView>
    ) : (
      <Places places={found} />
    )}
  </View>
);

const Places = ({ places }: { places: FoundPlace[] }) => (
  <LongList
    data={places}
    extraData={[places]}
    keyExtractor={({ code, name }) => `${code}${name}`}
    renderItem={({ item: { code, name, tag, isPart, onPress } }) => (
      <PressArea
        onPress={onPress}
        style={({ pressed }) => [styles.found, isPart && styles.part, pressed && styles.rowPressed]}
      >
        {tag ? <Text style={[styles.tag, isPart && styles.partTag]}>{tag}</Text> : null}
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        {code ? <Text style={styles.code}>{code}</Text> : null}
        <Icon type="right" size={12} style={styles.arrow} />
      </PressArea>
    )}
  />
);

/**
 * `results` fills `content` from edge to edge, so its shade shows wherever the white rows don't
 * reach. In a row, the `paddingLeft` of `part` overrides the `paddingHorizontal` of `found`,
 * giving an indent of 40 instead of 16.
 */
const styles = createStyle({
  page: { backgroundColor: '$white' },
  header: { flexDirection: 'row', alignItems: 'center', height: 44 },
  back: { color: '$colorIconBase' },
  search: { flex: 1, paddingHorizontal: 0, paddingVertical: 4 },
  cancel: { height: 44, justifyContent: 'center', paddingHorizontal: 14 },
  cancelText: { text: 'body' },
  content: { flex: 1 },
  places: { flex: 1 },
  results: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    backgroundColor: '$shade',
  },
  found: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: PLACE_ROW_HEIGHT,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderColor: '$lightGrayBg',
    backgroundColor: '$white',
  },
  part: { paddingLeft: 40 },
  tag: {
    text: 'tiny',
    paddingHorizontal: 4,
    borderRadius: 2,
    color: '$primaryColor',
    backgroundColor: '$primaryBackground',
  },
  partTag: { color: '$colorBtnText', backgroundColor: '$lightGrayBg' },
  code: { text: 'hint' },
  arrow: { color: '$colorTextPlaceholder' },
  missing: { backgroundColor: '$white' },
  rowPressed: { backgroundColor: '$lightGrayBg' },
  name: { text: 'body', flex: 1 },
});
