import { useIntl } from '@/i18n/intl';
import { contactList, removeContact } from '@/services/travellers';
import { hidePhone } from '@/utils/identity';
import { SavedRecords } from '../saved-records';

export default function TopContacts() {
  const { formatMessage } = useIntl();
  const mobileLabel = formatMessage({ id: 'flights.contact.mobileLabel', defaultMessage: '手机号：' });
  return (
    <SavedRecords
      title={formatMessage({ id: 'flights.contact.title', defaultMessage: '常用联系人' })}
      request={contactList}
      form="CreateContacts"
      addText={formatMessage({ id: 'flights.contact.add', defaultMessage: '添加常用联系人' })}
      remove={removeContact}
      question={formatMessage({ id: 'flights.contact.askToRemove', defaultMessage: '确认删除常用联系人？' })}
      activeOk={false}
      lines={({ contactName = '', contactMobile }) => [
        contactName,
        contactMobile ? mobileLabel + hidePhone(contactMobile) : '',
      ]}
    />
  );
}
