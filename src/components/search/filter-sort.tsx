/*
 * Bar whose columns show and change the `sortType` of the search arguments. The first column opens
 * a menu with the general orders, the others switch between two opposite orders through
 * `OrderColumn`. Both ways end in `sort` from the search context. The bar keeps no copy of the
 * order, only whether the menu is open, so it also follows a `sortType` that is changed elsewhere.
 */
import { memo, useRef, useState } from 'react';
import { Text, View } from 'react-native';
import { translate, useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { createStyle, themes } from '@/utils/theme';
import { Icon } from '../icon/icon';
import { DropDown } from './drop-down';
import type { SearchArgs } from './search-args';
import { useSearch } from './search-context';
import { OrderColumn, SortColumn } from './sort-column';

/**
 * Includes undefined, which here stands for the general order without a sort type.
 */
type SortType = SearchArgs['sortType'];

/** Options of the first column, with their names in the menu and in the bar. */
const GENERAL_SORTS: { sortType?: SortType; title: () => string; short: () => string }[] = [
  {
    // Has no `sortType`, so it matches arguments without one. The names are functions because this
    // list is created once, on import, while `translate` has to run on each render to follow the
    // language.
    title: () => translate('member.search.comprehensiveRanking', '综合排序'),
    short: () => translate('member.search.comprehensive', '综合'),
  },
  {
    sortType: 'NEW_ITEM_DESC',
    title: () => translate('member.search.newGoodsFirst', '新品优先'),
    short: () => translate('member.search.newGoods', '新品'),
  },
];

/** Other columns. The first press selects the first order, each further press toggles it. */
const COLUMNS: {
  /**
   * The first order also serves as the React key of the column, so no two columns may start with
   * the same one.
   */
  orders: [NonNullable<SortType>, NonNullable<SortType>];
  title: () => string;
  /**
   * Leaves the column out unless the search has a `distributorId`.
   */
  isForDistributors?: boolean;
}[] = [
  {
    orders: ['SALE_QUANTITY_DESC', 'SALE_QUANTITY_ASC'],
    // A function for the same reason as the names above: it is called during rendering.
    title: () => translate('member.search.sales', '销量'),
  },
  { orders: ['PRICE_ASC', 'PRICE_DESC'], title: () => translate('member.search.price', '价格') },
  {
    orders: ['DISTRIBUTION_DESC', 'DISTRIBUTION_ASC'],
    title: () => translate('member.search.commission', '佣金'),
    isForDistributors: true,
  },
];

/** Bar to sort the search results. */
export const FilterSort = memo(function FilterSort() {
  // Renders again when the language changes.
  useIntl();
  const { args, sort, distributorId } = useSearch();
  const { sortType } = args;
  const bar = useRef<View>(null);
  const [isOpen, setIsOpen] = useState(false);
  // Undefined if another column determines the order. An undefined `sortType` finds the first
  // entry and 'NEW_ITEM_DESC' the second, but 'PRICE_ASC' finds none. The first column then shows
  // the short name of the first entry, without being marked as chosen.
  const general = GENERAL_SORTS.find(entry => entry.sortType === sortType);

  return (
    <View ref={bar} collapsable={false} style={styles.bar}>
      <SortColumn
        title={(general ?? GENERAL_SORTS[0])?.short()}
        isChosen={!!general}
        aria-expanded={isOpen}
        onPress={() => setIsOpen(true)}
      >
        <Icon
          type={isOpen ? 'up-fills' : 'down-fills'}
          size={10}
          color={general ? themes.$primaryColor : themes.$colorBtnText}
        />
      </SortColumn>
      {COLUMNS.filter(({ isForDistributors }) => !isForDistributors || distributorId).map(
        ({ orders, title }) => (
          <OrderColumn key={orders[0]} title={title()} orders={orders} chosen={sortType} onChange={sort} />
        ),
      )}
      <DropDown visible={isOpen} closeFunc={() => setIsOpen(false)} containerRef={bar}>
        <View role="radiogroup">
          {GENERAL_SORTS.map(entry => (
            <PressArea
              key={entry.title()}
              role="radio"
              aria-checked={entry === general}
              onPress={() => {
                // Closes the menu on a press on the current entry too, where the order stays the
                // same.
                setIsOpen(false);
                // Passes undefined for the first entry, which returns to the general order.
                sort(entry.sortType);
              }}
              style={styles.row}
            >
              <Text style={[styles.title, entry === general && styles.chosen]}>{entry.title()}</Text>
              {entry === general ? <Icon type="checkmark" size={18} color={themes.$primaryColor} /> : null}
            </PressArea>
          ))}
        </View>
      </DropDown>
    </View>
  );
});

/**
 * The minimum height of a row exceeds the checkmark's size of 18, so the mark doesn't make the
 * chosen row taller.
 */
const styles = createStyle({
  bar: { flexDirection: 'row', height: 40, paddingHorizontal: 12 },
  chosen: { color: '$primaryColor', fontWeight: '500' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 44,
    paddingHorizontal: 16,
  },
  title: { text: 'body' },
});
