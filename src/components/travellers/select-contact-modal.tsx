import { Text } from 'react-native';
import { CommonModal } from '@/app/shell/common-modal';
import { useIntl } from '@/i18n/intl';
import type { MemberContact } from '@/services/types/traveller';
import { createStyle } from '@/utils/theme';
import { RadioRow } from '../form/radio-row';
import { SavedSheetFoot } from '../form/saved-sheet-foot';
import { CommonFlatList } from '../list/common-flat-list';

interface SelectContactModalProps {
  onClose: () => void;
  data: MemberContact[];
  selectedData?: MemberContact;
  onChange: (contact: MemberContact) => void;
}

export function SelectContactModal({ onClose, data, selectedData, onChange }: SelectContactModalProps) {
  const { formatMessage } = useIntl();
  return (
    <CommonModal
      visible
      title={formatMessage({ id: 'flights.contacts.choose', defaultMessage: '选择联系人' })}
      onClose={onClose}
      useScrollView={false}
      footerProps={{
        renderFooter: () => (
          <SavedSheetFoot
            screens={[
              {
                screen: 'TopContacts',
                text: { id: 'flights.contacts.manage', defaultMessage: '联系人管理' },
              },
              {
                screen: 'CreateContacts',
                text: { id: 'flights.contact.add', defaultMessage: '添加常用联系人' },
              },
            ]}
            onLeave={onClose}
          />
        ),
      }}
    >
      <CommonFlatList
        data={data}
        keyExtractor={({ id }) => String(id)}
        style={styles.list}
        contentContainerStyle={styles.rows}
        renderItem={({ item: contact }) => (
          <RadioRow
            isChosen={contact.id === selectedData?.id}
            onPress={() => {
              onChange(contact);
              onClose();
            }}
          >
            <Text numberOfLines={1} style={styles.name}>
              {contact.contactName}
            </Text>
            <Text style={styles.mobile}>{contact.contactMobile}</Text>
          </RadioRow>
        )}
      />
    </CommonModal>
  );
}

const styles = createStyle({
  list: { flex: 1 },
  rows: { paddingHorizontal: 16 },
  name: { text: 'body', flexShrink: 1, marginLeft: 8 },
  mobile: { text: 'note' },
});
