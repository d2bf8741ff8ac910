/*
 * Shows earlier searches as chips and switches between picking and deleting them. The list belongs
 * to the parent: this component only reports a pick, a removal or a clearing through its callbacks
 * and draws the list it gets back. Its own state is the edit mode, which decides what a press on a
 * chip does. Deleting one chip happens at once, while deleting all of them goes through a confirm
 * dialog.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { IconButton } from '@/components/icon/icon-button';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { showConfirmDialog } from '@/utils/dialogs';
import { createStyle } from '@/utils/theme';
import type { TicketLookup } from '../ticket-lookup/lookup-form';

interface RecentLookupsProps {
  lookups: TicketLookup[];
  /**
   * Gets the whole lookup, so that the parent can put all three fields into the form at once.
   */
  onPick: (lookup: TicketLookup) => void;
  onRemove: (lookup: TicketLookup) => void;
  onClear: () => void;
}

/** Earlier searches, which fill in the form again or can be deleted. */
export function RecentLookups({ lookups, onPick, onRemove, onClear }: RecentLookupsProps) {
  const { formatMessage } = useIntl();
  // While this is true, chips call `onRemove` instead of `onPick`, carry a cross and are announced
  // as delete buttons.
  const [isEditing, setIsEditing] = useState(false);
  // Ends the edit mode, so that a press on the next search doesn't delete it.
  if (isEditing && !lookups.length) setIsEditing(false);

  // Only opens the dialog. The list stays as it is until the callback below runs.
  function askToClear() {
    showConfirmDialog(
      formatMessage({ id: 'common.modal.tipTitle', defaultMessage: '提示' }),
      formatMessage({ id: 'tickets.checkIn.askClear', defaultMessage: '确认将历史搜索全部删除？' }),
      () => {
        onClear();
        // Leaves the edit mode together with the list, without waiting for the parent to pass an
        // empty one.
        setIsEditing(false);
      },
      { okText: formatMessage({ id: 'common.ask.delete', defaultMessage: '确定' }), activeOk: true },
    );
  }

  // The title stays when there are no searches, but the edit button goes, as there would be
  // nothing to delete.
  return (
    <View>
      <View style={styles.header}>
        <FormattedMessage
          id="tickets.checkIn.recent"
          defaultMessage="最近搜索"
          role="heading"
          style={styles.title}
        />
        {lookups.length ? (
          <IconButton
            icon={isEditing ? 'icon-cross' : 'delete'}
            label={formatMessage({ id: 'tickets.checkIn.edit', defaultMessage: '编辑最近搜索' })}
            size={16}
            onPress={() => setIsEditing(!isEditing)}
            iconStyle={styles.icon}
          />
        ) : null}
        {isEditing ? (
          <View style={styles.actions}>
            <PressArea hitSlop={12} onPress={askToClear}>
              <FormattedMessage id="tickets.checkIn.clear" defaultMessage="全部删除" style={styles.clear} />
            </PressArea>
            <PressArea hitSlop={12} onPress={() => setIsEditing(false)}>
              <FormattedMessage id="tickets.checkIn.done" defaultMessage="完成" style={styles.done} />
            </PressArea>
          </View>
        ) : null}
      </View>
      <View style={styles.chips}>
        {lookups.map(lookup => {
          // One text serves as the key, the visible label and the spoken label. It is built from
          // the same three fields that tell lookups apart, so searches for one document on two
          // flights get separate chips.
          const search = `${lookup.ceNumber} ${lookup.name} ${lookup.flightNo}`;
          const remove = { id: 'tickets.checkIn.delete', defaultMessage: '删除 {search}' } as const;
          // The whole chip is the press target in both modes. The cross is only drawn on it and
          // has no handler of its own, so the label has to say that a press deletes.
          return (
            <PressArea
              key={search}
              aria-label={isEditing ? formatMessage(remove, { search }) : search}
              onPress={() => (isEditing ? onRemove : onPick)(lookup)}
              style={styles.chip}
            >
              <Text numberOfLines={1} style={styles.search}>
                {search}
              </Text>
              {isEditing ? (
                <View style={styles.badge}>
                  <Text style={styles.cross}>×</Text>
                </View>
              ) : null}
            </PressArea>
          );
        })}
      </View>
    </View>
  );
}

/**
 * The badge sticks out of its chip by 4 at the top and right. With a gap of 10 between chips, 6
 * remain before the next one, so the gap shouldn't shrink below the offset.
 */
const styles = createStyle({
  header: { flexDirection: 'row', alignItems: 'center', minHeight: 40 },
  title: { text: 'title' },
  icon: { color: '$gray' },
  actions: { flexDirection: 'row', gap: 20, marginLeft: 'auto' },
  clear: { text: 'body', color: '$undone' },
  done: { text: 'link' },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  chip: {
    maxWidth: '100%',
    minHeight: 36,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: 18,
    backgroundColor: '$white',
  },
  search: { text: 'note' },
  badge: {
    position: 'absolute',
    top: -4,
    right: -4,
    width: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 9,
    backgroundColor: '$undone',
  },
  cross: { text: 'body', color: '$white', lineHeight: 17 },
});
