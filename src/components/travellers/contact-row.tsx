import { useEffect, useState } from 'react';
import { Text } from 'react-native';
import { FormattedMessage } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { usePersistFn } from '@/platform/use-persist-fn';
import type { MemberContact } from '@/services/types/traveller';
import { createStyle, themes } from '@/utils/theme';
import { Icon } from '../icon/icon';
import { SelectContactModal } from './select-contact-modal';
import { isSameRecord } from './use-saved-people';

interface ContactRowProps {
  saved?: MemberContact[];
  contact?: MemberContact;
  onChange: (contact: MemberContact) => void;
}

/** Selects the contact of a booking. By default, or if the selected contact was deleted, it is the first saved one. */
export function ContactRow({ saved, contact, onChange }: ContactRowProps) {
  const [isOpen, setIsOpen] = useState(false);
  const updateContact = usePersistFn(() => {
    // Still loading.
    if (!saved) return;
    const updated = saved.find(({ id }) => id === contact?.id) ?? saved[0] ?? {};
    if (!isSameRecord(updated, contact ?? {})) onChange(updated);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the sheet may return an outdated contact
  useEffect(() => updateContact(), [saved, contact]);
  const isEmpty = !contact?.contactName && !contact?.contactMobile;
  return (
    <>
      <PressArea onPress={() => setIsOpen(true)} style={styles.row}>
        <Text style={styles.label}>
          <FormattedMessage id="flights.contacts.title" defaultMessage="联系人" />
          <Text style={styles.star}> *</Text>
        </Text>
        <Text style={[styles.text, isEmpty && styles.placeholder]}>
          {isEmpty ? (
            <FormattedMessage id="flights.contacts.none" defaultMessage="请选择" />
          ) : (
            [contact.contactName, contact.contactMobile].filter(Boolean).join(' ')
          )}
        </Text>
        <Icon type="right" size={12} color={themes.$colorTextNote} />
      </PressArea>
      <FormattedMessage
        id="flights.contacts.reminder"
        defaultMessage="请务必如实填写乘机人本人真实有效的联系方式，将用于航班不正常情况下及时获取通知。"
        style={styles.reminder}
      />
      {isOpen ? (
        <SelectContactModal
          data={saved ?? []}
          selectedData={contact}
          onChange={onChange}
          onClose={() => setIsOpen(false)}
        />
      ) : null}
    </>
  );
}

const styles = createStyle({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 48 },
  label: { text: 'body', minWidth: 72 },
  star: { color: '$primaryColorRed' },
  text: { text: 'body', flex: 1 },
  placeholder: { color: '$colorTextPlaceholder' },
  reminder: { text: 'small', color: '$primaryColorRed' },
});
