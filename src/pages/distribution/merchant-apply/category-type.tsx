/*
 * Lets the user tick several categories in a sheet and hands the result to the form on
 * confirmation. The ticks are kept in a draft, selected, which is filled from the form value at
 * each opening, so closing the sheet without confirming changes nothing. The visible list is
 * computed in each render from the pinned categories and the latest search results.
 */
import { type ReactElement, useState } from 'react';
import { Text } from 'react-native';
import { CommonModal } from '@/app/shell/common-modal';
import { ScrollView } from '@/components/layout/scroll-view';
import { SearchBar } from '@/components/search-bar/search-bar';
import { SheetRow } from '@/components/travellers/option-sheet';
import { useIntl } from '@/i18n/intl';
import { Checkbox } from '@/kit/checkbox/checkbox';
import type { BackCategory } from '@/services/types/item';
import { useLatestAnswer } from '@/utils/hooks/use-latest-answer';
import { createStyle } from '@/utils/theme';
import { searchCategoryList, sortCategories } from '../merchant-application';

const TOP_LEVEL = 1;

/**
 * A Map keeps the position of the first entry for an id but the object of the last. With 3 pinned
 * and 1 and 3 found, the result is 3, 1, where 3 is the object from the search.
 */
const withoutDuplicates = (categories: BackCategory[]) => [
  ...new Map(categories.map(category => [category.id, category])).values(),
];

interface CategoryTypeProps {
  value?: BackCategory[];
  onChange: (categories: BackCategory[]) => void;
  /** All categories. A search replaces them with its results. */
  categories: BackCategory[];
  /** Opens the sheet when pressed. */
  children: ReactElement<{ onPress?: () => void }>;
}

/** Selects the categories of a shop, in a sheet with a search. */
export function CategoryType({ value = [], onChange, categories, children }: CategoryTypeProps) {
  const { formatMessage } = useIntl();
  const [isOpen, setIsOpen] = useState(false);
  // The initial value counts for the first render only. Later changes of the form value arrive
  // through open().
  const [selected, setSelected] = useState(value);
  /** Selected categories that were listed before the search. They stay visible above the results. */
  const [pinned, setPinned] = useState<BackCategory[]>([]);
  // Until there is an answer, the list falls back to the categories that the parent has loaded.
  const { answer: found = categories, ask } = useLatestAnswer(searchCategoryList);

  /** Without a name, lists all categories. */
  function search(name?: string) {
    // Pins add up over several searches, because shown already contains the earlier ones: tick A,
    // search, tick B in the results, search again, and both A and B are pinned. A category that
    // was unticked drops out at the next search. Both shown and isSelected are declared further
    // down, which works because this runs from events, after the render has set them.
    setPinned(name === undefined ? [] : shown.filter(isSelected));
    ask({ name });
  }
  function open() {
    // Leaves out categories that no longer exist. They have no name and couldn't be deselected.
    setSelected(value.filter(({ name }) => name));
    // Clears the pins and results of the last opening. Without a name, search() doesn't read the
    // selection, which in this render is still the one from before setSelected.
    search();
    setIsOpen(true);
  }
  // Compares ids, since the stored categories and the listed ones can be different objects.
  const isSelected = ({ id }: BackCategory) => selected.some(category => category.id === id);
  // Pinned categories come first, and one that the search also finds appears once.
  const shown = withoutDuplicates([...pinned, ...found.filter(({ level }) => level === TOP_LEVEL)]);

  return (
    <SheetRow row={children} onOpen={open}>
      <CommonModal
        visible={isOpen}
        onClose={() => setIsOpen(false)}
        title={formatMessage({
          id: 'merchant.apply.placeSelectCategoryList',
          defaultMessage: '请选择经营类目',
        })}
        useScrollView={false}
        footerProps={{
          btnText: formatMessage({ id: 'common.action.confirm', defaultMessage: '确定' }),
          onPress: () => {
            // The only place where the draft reaches the form.
            onChange(sortCategories(selected, shown));
            setIsOpen(false);
          },
        }}
      >
        <SearchBar
          placeholder={formatMessage({
            id: 'merchant.apply.placeInputCategoryList',
            defaultMessage: '请输入经营类目名称',
          })}
          onChange={search}
          onSubmit={search}
          onClear={() => search()}
        />
        <ScrollView contentContainerStyle={styles.rows}>
          {shown.map(category => (
            <Checkbox
              key={category.id}
              checked={isSelected(category)}
              onChange={isChosen =>
                setSelected(
                  isChosen ? [...selected, category] : selected.filter(({ id }) => id !== category.id),
                )
              }
              style={styles.row}
              styles={{ icon: styles.mark }}
            >
              <Text style={styles.name}>{category.name}</Text>
            </Checkbox>
          ))}
        </ScrollView>
      </CommonModal>
    </SheetRow>
  );
}

const styles = createStyle({
  rows: { flexGrow: 1, paddingHorizontal: 12 },
  row: {
    flexDirection: 'row-reverse',
    alignItems: 'center',
    minHeight: 48,
    borderBottomWidth: 0.5,
    borderColor: '$colorBorder',
  },
  mark: { marginRight: 0 },
  name: { text: 'body', flex: 1 },
});
