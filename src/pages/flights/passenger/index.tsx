/*
 * Configures the shared `SavedRecords` screen for the user's saved passengers. It supplies the
 * requests for loading and removing, the texts, the form to open and the masked lines of each
 * passenger. `BeneficiaryAction` is added to the records and gets their `onChange`, so a changed
 * beneficiary status is reported back to the list.
 */
import { useIntl } from '@/i18n/intl';
import { passengerList, removePassenger } from '@/services/travellers';
import type { MemberPassenger } from '@/services/types/traveller';
import { documentName } from '@/utils/constants/travellers';
import { bookedNames, hideCertificate, hideNameKeyword, hidePhone } from '@/utils/identity';
import { SavedRecords } from '../saved-records';
import { BeneficiaryAction } from './beneficiary-action';

/** Masks a name. Latin names keep the surname. */
function hidePassengerName(passenger: MemberPassenger) {
  const { surname = '', givenName = '' } = bookedNames(passenger);
  // One Chinese character in either part is enough to mask the whole name as Chinese. Otherwise
  // 'LI' and 'MING' become 'LI****', which still shows the length of the given name.
  const isChinese = /[\u4E00-\u9FA5]/.test(surname + givenName);
  return isChinese ? hideNameKeyword(surname + givenName) : surname + '*'.repeat(givenName.length);
}

export default function PassengerManage() {
  const { formatMessage } = useIntl();
  const mobileLabel = formatMessage({ id: 'flights.contact.mobileLabel', defaultMessage: '手机号：' });

  // Returns three strings in a fixed order: name, document and phone. A missing value gives an
  // empty string, so the others keep their places.
  function lines(passenger: MemberPassenger) {
    const { certificateType, certificateNo, mobile } = passenger;
    // Either part may be missing. The filter below then drops it, so that no colon stands alone.
    const document = [documentName(certificateType), hideCertificate(certificateNo, certificateType)];
    return [
      hidePassengerName(passenger) ?? '',
      document.filter(Boolean).join(formatMessage({ id: 'flights.colon', defaultMessage: '：' })),
      mobile ? mobileLabel + hidePhone(mobile) : '',
    ];
  }
  return (
    <SavedRecords
      title={formatMessage({
        id: 'user.userSetting.frequentlyUsedPassengers',
        defaultMessage: '常用乘机人',
      })}
      request={passengerList}
      form="CreatePassenger"
      addText={formatMessage({
        id: 'user.userSetting.addFrequentlyUsedPassengers',
        defaultMessage: '添加常用乘机人',
      })}
      remove={removePassenger}
      question={formatMessage({
        id: 'flights.passenger.askToRemove',
        defaultMessage: '确认删除常用乘机人？',
      })}
      lines={lines}
      fixed={({ isBeneficiary }) => (isBeneficiary === 'ONESELF' ? null : false)}
      more={(passenger, onChange) => <BeneficiaryAction passenger={passenger} onChange={onChange} />}
    />
  );
}
