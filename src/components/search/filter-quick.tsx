/*
 * Row of chips that scrolls sideways, beside a fixed button that opens the drawer with all
 * filters. The chips from `useServices` toggle their filter directly. For distributors, chips for
 * attribute groups follow, which open a panel instead: choices there are collected in a draft, and
 * only confirming writes them to the search arguments. The ref of the row is passed down so that
 * the panel can open below the whole row rather than below one chip.
 */
import { memo, type RefObject, useRef, useState } from 'react';
import { Text, View } from 'react-native';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Chips } from '@/kit/chips/chips';
import { PressArea } from '@/kit/press-area';
import { createStyle, themes } from '@/utils/theme';
import { FilterButtons } from '../filter-drawer/filter-drawer';
import { Icon } from '../icon/icon';
import { ScrollView } from '../layout/scroll-view';
import { DropDown } from './drop-down';
import { optionsOf, toggled } from './options';
import { useSearch } from './search-context';
import { SearchDrawer } from './search-drawer';
import { useServices } from './use-services';

/** Row of quick filters, with the button for all filters. */
export const FilterQuick = memo(function FilterQuick() {
  // Renders again when the language changes.
  useIntl();
  const { distributorId } = useSearch();
  // Without a `distributorId` all of these get a chip. With one, only `inStock` stays, and the
  // attribute chips fill the rest of the row.
  const services = useServices();
  // `DropDown` measures this view to find its top edge. `collapsable={false}` keeps React Native
  // from flattening the view away, which would leave nothing to measure.
  const row = useRef<View>(null);
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  return (
    <View ref={row} collapsable={false} style={styles.row}>
      <ScrollView horizontal contentContainerStyle={styles.chips}>
        {services
          .filter(({ fieldName }) => fieldName === 'inStock' || !distributorId)
          .map(({ title, isChosen, toggle }) => (
            <Chips
              key={title}
              selected={isChosen}
              onChange={toggle}
              style={[styles.chip, !isChosen && styles.free]}
            >
              {title}
            </Chips>
          ))}
        {distributorId ? <AttributeChips row={row} /> : null}
      </ScrollView>
      <PressArea
        aria-expanded={isOpen}
        hitSlop={{ top: 4, bottom: 4 }}
        onPress={() => setIsOpen(true)}
        style={styles.button}
      >
        <Icon type="filter" size={20} color={themes.$colorBtnText} />
        <FormattedMessage id="member.search.filter" defaultMessage="筛选" style={styles.buttonText} />
      </PressArea>
      <SearchDrawer visible={isOpen} onClose={close} />
    </View>
  );
});

/** Filters for distributors, such as colour and size, each in a `DropDown`. */
function AttributeChips({ row }: { row: RefObject<View | null> }) {
  // `args` holds the confirmed choice and `options` what can be chosen. The draft is kept apart
  // from both, in `pending`.
  const { args, setArgs, options } = useSearch();
  const { attributes } = optionsOf(options);
  // Gives an empty list for a group without a choice, so its result can be counted and used as a
  // draft without a check.
  const chosenOf = (group: string) => args.attributes?.[group] ?? [];
  // Name of the group whose panel is open, or undefined if none is. As there is a single value and
  // a single `DropDown`, two groups can't be open at once.
  const [open, setOpen] = useState<string>();
  // Draft of the chosen names in the open group. It isn't part of the search until it is
  // confirmed.
  const [pending, setPending] = useState<string[]>([]);
  // Falls back to an empty list while no group is open, or if the open group is no longer among
  // the options.
  const names = attributes.find(({ group }) => group === open)?.nameAndCounts ?? [];
  const close = () => setOpen(undefined);
  return (
    <>
      {attributes.map(({ group, nameAndCounts }) => {
        // Looks at the confirmed choice, so the chip keeps its colour while names are ticked in
        // the panel.
        const isChosen = chosenOf(group).length > 0;
        const color = isChosen ? themes.$primaryColor : themes.$colorBtnText;
        return (
          <PressArea
            key={group}
            aria-expanded={open === group}
            aria-selected={isChosen}
            hitSlop={{ top: 4, bottom: 4 }}
            onPress={() => {
              // Starts again from the confirmed choice on each opening. This drops a draft that
              // was left behind by a press outside the panel, and keeps names of one group from
              // showing up in another.
              setPending(chosenOf(group));
              setOpen(group);
            }}
            style={[styles.chip, styles.group, isChosen ? styles.chosen : styles.free]}
          >
            <Text numberOfLines={1} style={[styles.groupText, { color }]}>
              {group}
            </Text>
            {nameAndCounts.length ? (
              <Icon type={open === group ? 'up-fills' : 'down-fills'} size={10} color={color} />
            ) : null}
          </PressArea>
        );
      })}
      <DropDown visible={!!open} closeFunc={close} containerRef={row} contentStyle={styles.panel}>
        <View role="group" aria-label={open} style={styles.names}>
          {names.map(({ name }) => {
            // Looks at the draft, unlike the chip above, so that a tick appears at once.
            const isChosen = pending.includes(name);
            return (
              <PressArea
                key={name}
                role="checkbox"
                aria-checked={isChosen}
                onPress={() => setPending(toggled(pending, name))}
                style={styles.name}
              >
                <Text numberOfLines={1} style={[styles.nameText, isChosen && styles.chosenText]}>
                  {name}
                </Text>
                {isChosen ? <Icon type="checkmark" size={18} color={themes.$primaryColor} /> : null}
              </PressArea>
            );
          })}
        </View>
        <FilterButtons
          onReset={() => setPending([])}
          onConfirm={() => {
            // The spread keeps the other groups. With `{ size: ['M'] }` confirmed and 'red'
            // pending for `colour`, the result holds both. Resetting only empties the draft, so
            // confirming after it stores an empty list for the group, which
            // `chosenOf(group).length > 0` treats as not chosen.
            if (open) setArgs({ attributes: { ...args.attributes, [open]: pending } });
            close();
          }}
        />
      </DropDown>
    </>
  );
}

/**
 * Chips have a border in both states, white in `free`, so choosing one doesn't change its size.
 * The width of 50% puts the names in two columns.
 */
const styles = createStyle({
  row: { flexDirection: 'row', alignItems: 'center', height: 40, paddingHorizontal: 12 },
  chips: { alignItems: 'center', gap: 8, paddingRight: 12 },
  chip: { height: 32, paddingHorizontal: 12, borderWidth: 1, borderRadius: '$radius_sm' },
  free: { borderColor: '$white', backgroundColor: '$white' },
  chosen: { borderColor: '$primaryColor', backgroundColor: '$chips_active_wrap_bg_color' },
  group: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  groupText: { text: 'small' },
  panel: { paddingTop: 8, paddingHorizontal: 12, paddingBottom: 12, backgroundColor: '$colorBackground' },
  names: { flexDirection: 'row', flexWrap: 'wrap', marginBottom: 12 },
  name: { flexDirection: 'row', alignItems: 'center', gap: 4, width: '50%', minHeight: 44, paddingRight: 12 },
  nameText: { text: 'body', flexShrink: 1 },
  chosenText: { color: '$primaryColor' },
  button: { flexDirection: 'row', alignItems: 'center', gap: 2, minHeight: 32, paddingLeft: 12 },
  buttonText: { text: 'quiet' },
});
