import { Text, View } from 'react-native';
import { CommonModal } from '@/app/shell/common-modal';
import { useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { PressArea } from '@/kit/press-area';
import { NavigationService, type RouteName } from '@/platform/navigation';
import type { MemberContact } from '@/services/types/traveller';
import { createStyle, themes } from '@/utils/theme';
import { Icon } from '../icon/icon';

interface SelectContactModalProps {
  onClose: () => void;
  data: MemberContact[];
  selectedData?: MemberContact;
  onChange: (contact: MemberContact) => void;
}

/** The sheet to choose in whom the airline can reach. */
export function SelectContactModal({ onClose, data, selectedData, onChange }: SelectContactModalProps) {
  const { formatMessage } = useIntl();
  const open = (screen: RouteName) => () => {
    onClose();
    NavigationService.navigate(screen);
  };
  return (
    <CommonModal
      visible
      title={formatMessage({ id: 'flights.contacts.choose', defaultMessage: '选择联系人' })}
      onClose={onClose}
      bodyStyle={styles.body}
      footerProps={{
        renderFooter: () => (
          <View style={styles.buttons}>
            <Button capsule type="secondary" size="large" onPress={open('TopContacts')} style={styles.button}>
              {formatMessage({ id: 'flights.contacts.manage', defaultMessage: '联系人管理' })}
            </Button>
            <Button
              capsule
              type="primary"
              size="large"
              onPress={open('CreateContacts')}
              style={styles.button}
            >
              {formatMessage({ id: 'flights.contact.add', defaultMessage: '添加常用联系人' })}
            </Button>
          </View>
        ),
      }}
    >
      {data.map(contact => {
        const isChosen = contact.id === selectedData?.id;
        return (
          <PressArea
            key={contact.id}
            role="radio"
            aria-checked={isChosen}
            onPress={() => {
              onChange(contact);
              onClose();
            }}
            style={({ pressed }) => [styles.row, pressed && styles.pressed]}
          >
            <Icon
              type={isChosen ? 'radio-selected' : 'circle'}
              size={18}
              color={isChosen ? themes.$primaryColor : '#ccc'}
            />
            <Text numberOfLines={1} style={styles.name}>
              {contact.contactName}
            </Text>
            <Text style={styles.mobile}>{contact.contactMobile}</Text>
          </PressArea>
        );
      })}
    </CommonModal>
  );
}

const styles = createStyle({
  body: { paddingHorizontal: 16 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 52,
    borderBottomWidth: 0.5,
    borderColor: '$colorBorder',
  },
  pressed: { opacity: 0.5 },
  name: { flexShrink: 1, color: '$colorText', fontSize: 14 },
  mobile: { color: '$colorIconBase', fontSize: 14 },
  buttons: { flexDirection: 'row', gap: 10 },
  button: { flex: 1 },
});
