/*
 * Shows all filters of the current search in a drawer and writes each change straight into the
 * search context. `Filters` reads the arguments and options from `useSearch`, so the drawer must
 * be inside `SearchProvider`. Chips apply when pressed, while a price is held locally by
 * `PriceInput` until it loses focus. Sections report their complete new value, and `setArgs`
 * merges it into the other arguments.
 */
import { useState } from 'react';
import { Keyboard, Text, View } from 'react-native';
import { useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { PlainInput } from '@/kit/text-input/plain-input';
import { createStyle, themes } from '@/utils/theme';
import { FilterDrawer, FilterForm } from '../filter-drawer/filter-drawer';
import { FilterChip, FilterSection } from '../filter-drawer/filter-section';
import { Icon } from '../icon/icon';
import { includes, optionsOf, toggled } from './options';
import { useSearch } from './search-context';
import { useServices } from './use-services';

/** Drawer with all filters of the search. Changes apply immediately. */
export function SearchDrawer({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  // Serves the drawer, the form's `onClose` and its `onConfirm` alike. Confirming has nothing else
  // to submit, since only a price still being typed can be pending.
  function close() {
    // Triggers `onBlur` of the price inputs, which applies the price.
    Keyboard.dismiss();
    onClose();
  }
  return (
    <FilterDrawer visible={visible} onClose={close}>
      <Filters onClose={close} />
    </FilterDrawer>
  );
}

/**
 * Each section changes only its own argument. Attributes share one object, so the other groups are
 * copied along: with Size M selected, choosing Navy gives both Size and Colour.
 */
function Filters({ onClose }: { onClose: () => void }) {
  const { formatMessage } = useIntl();
  const { args, setArgs, reset, options } = useSearch();
  const services = useServices();
  // The options are requested without the selected filters, so choosing a brand doesn't shorten
  // the lists. All three are arrays even before the answer arrives.
  const { brands, frontCategories, attributes } = optionsOf(options);
  // Wrapped in an array below to fit `DrawerItem`, although only one category can be selected.
  // With "12" selected, pressing "15" yields ["12", "15"], of which "15" is kept. Pressing "12"
  // again yields an empty array, so the category becomes undefined.
  const category = args.frontCategoryId ?? '';
  /** Number of resets, used as a key to also clear a price that the user is entering. */
  const [resets, setResets] = useState(0);
  return (
    <FilterForm
      title={formatMessage({ id: 'member.search.filter', defaultMessage: '筛选' })}
      onClose={onClose}
      onReset={() => {
        // The new key remounts both price inputs and drops their typed text. `reset` alone can't
        // do that: if no price was applied yet, `lowPrc` is undefined before and after.
        setResets(resets + 1);
        // Leaves the keyword, shop and sorting as they are, because they aren't among the filters
        // it clears.
        reset();
      }}
      onConfirm={onClose}
    >
      <FilterSection title={formatMessage({ id: 'member.search.service', defaultMessage: '服务' })}>
        {services.map(({ title, isChosen, toggle }) => (
          <FilterChip key={title} title={title} isChosen={isChosen} onPress={toggle} />
        ))}
      </FilterSection>
      <FilterSection title={formatMessage({ id: 'member.search.priceRange', defaultMessage: '价格区间' })}>
        <View key={resets} style={styles.prices}>
          <PriceInput
            title={formatMessage({ id: 'member.search.minPrice', defaultMessage: '最低价' })}
            value={args.lowPrc}
            onChange={lowPrc => setArgs({ lowPrc })}
          />
          <View style={styles.dash} />
          <PriceInput
            title={formatMessage({ id: 'member.search.maxPrice', defaultMessage: '最高价' })}
            value={args.highPrc}
            onChange={highPrc => setArgs({ highPrc })}
          />
        </View>
      </FilterSection>
      <DrawerItem
        title={formatMessage({ id: 'member.search.brands', defaultMessage: '品牌' })}
        options={brands}
        value={args.brandIds}
        onChange={brandIds => setArgs({ brandIds })}
      />
      <DrawerItem
        title={formatMessage({ id: 'member.search.categories', defaultMessage: '分类' })}
        options={frontCategories}
        value={[category]}
        // Keeps only the category that was pressed last.
        onChange={keys => setArgs({ frontCategoryId: keys.find(key => key !== category) })}
      />
      {attributes.map(({ group, nameAndCounts }) => (
        <DrawerItem
          key={group}
          title={group}
          options={nameAndCounts.map(({ name }) => ({ key: name, name }))}
          value={args.attributes?.[group]}
          onChange={names => setArgs({ attributes: { ...args.attributes, [group]: names } })}
        />
      ))}
    </FilterForm>
  );
}

interface PriceInputProps {
  title: string;
  /**
   * The applied price. Undefined means no limit and shows the placeholder.
   */
  value?: number;
  /**
   * Called on blur, and only if the whole part differs from the applied price. Undefined removes
   * the limit.
   */
  onChange: (price?: number) => void;
}

/** Input for a price in whole yuan. */
function PriceInput({ title, value, onChange }: PriceInputProps) {
  // Undefined while the user isn't editing, in which case the input shows `value`. An empty text
  // is different: it means that the user cleared the field.
  const [typed, setTyped] = useState<string>();
  return (
    <PlainInput
      value={typed ?? String(value ?? '')}
      // Accepts a decimal point. Without it "12.50" would become 1250.
      onChangeText={next => setTyped(/^\d*\.?\d*/.exec(next.trim())?.[0])}
      onBlur={() => {
        // Cuts off the decimals, so "12.50" gives "12". Without any typing `whole` is undefined
        // and nothing is applied.
        const [whole] = typed?.split('.') ?? [];
        // A cleared field must pass undefined, because `Number('')` would be 0 and set a limit of
        // zero.
        if (whole !== undefined && whole !== String(value ?? '')) onChange(whole ? Number(whole) : undefined);
        // Returns to showing the applied price, so a typed "12.50" turns into 12.
        setTyped(undefined);
      }}
      placeholder={title}
      aria-label={title}
      inputMode="numeric"
      maxLength={8}
      style={styles.price}
    />
  );
}

/** Number of options shown while collapsed. */
const COLLAPSED_COUNT = 6;

interface DrawerItemProps {
  title: string;
  /**
   * For brands and categories the key is an id, for attributes it is the name itself.
   */
  options: { key: string; name: string }[];
  value?: string[];
  /**
   * Receives the whole new selection, not just the pressed key.
   */
  onChange: (value: string[]) => void;
}

/** Section with one group of options. Renders nothing if there are none. */
function DrawerItem({ title, options, value = [], onChange }: DrawerItemProps) {
  const { formatMessage } = useIntl();
  const [isUnfolded, setIsUnfolded] = useState(false);
  // Must stay below the hooks: the options can go from none to some when the answer arrives, and
  // the number of hooks may not change between renders.
  if (!options.length) return null;
  // Searches all options, not only the visible ones, so a selected ninth option is still named in
  // the title row while the section is collapsed.
  const names = options.filter(({ key }) => includes(value, key)).map(({ name }) => name);
  return (
    <FilterSection
      title={title}
      aside={
        <View style={styles.aside}>
          <Text numberOfLines={1} style={styles.names}>
            {names.join(formatMessage({ id: 'app.search.separator', defaultMessage: '、' }))}
          </Text>
          {options.length > COLLAPSED_COUNT ? (
            <PressArea
              aria-label={formatMessage(
                { id: 'app.search.allOptions', defaultMessage: '全部{title}' },
                { title },
              )}
              aria-expanded={isUnfolded}
              hitSlop={12}
              onPress={() => setIsUnfolded(!isUnfolded)}
            >
              <Icon type={isUnfolded ? 'up' : 'down'} size={16} color={themes.$colorTextNote} />
            </PressArea>
          ) : null}
        </View>
      }
    >
      {options.slice(0, isUnfolded ? undefined : COLLAPSED_COUNT).map(({ key, name }) => (
        <FilterChip
          key={key}
          title={name}
          isChosen={includes(value, key)}
          onPress={() => onChange(toggled(value, key))}
        />
      ))}
    </FilterSection>
  );
}

/**
 * `names` may shrink, so a long selection is cut to one line instead of pushing the arrow out of
 * the row.
 */
const styles = createStyle({
  prices: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 6, padding: 6 },
  price: {
    text: 'quiet',
    flex: 1,
    minWidth: 0,
    minHeight: 32,
    borderRadius: '$radius_sm',
    backgroundColor: '$white',
    textAlign: 'center',
  },
  dash: { width: 12, height: 1, backgroundColor: '$colorTextPlaceholder' },
  aside: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 4 },
  names: { text: 'small', flexShrink: 1, color: '$primaryColor' },
});
