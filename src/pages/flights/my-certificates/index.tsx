import { FormattedMessage, useIntl } from '@/i18n/intl';
import { getCertificateList, removeCertificate } from '@/services/travellers';
import { documentName } from '@/utils/constants/travellers';
import { hideCertificate } from '@/utils/identity';
import { createStyle } from '@/utils/theme';
import { SavedRecords } from '../saved-records';

/** The member's travel documents. The airline finds trips by them. */
export default function MyCertificates() {
  const { formatMessage } = useIntl();
  return (
    <SavedRecords
      title={formatMessage({ id: 'user.userSetting.myCertificates', defaultMessage: '我的证件' })}
      request={getCertificateList}
      form="CreateMyCertificates"
      addText={formatMessage({ id: 'user.userSetting.addCertificates', defaultMessage: '添加其他证件' })}
      remove={removeCertificate}
      question={formatMessage({
        id: 'flights.document.askToRemove',
        defaultMessage: '确认删除证件号？',
      })}
      lines={({ certificateType, certificateNo }) => [
        documentName(certificateType),
        hideCertificate(certificateNo, certificateType) ?? '',
      ]}
      fixed={({ isAuth }) =>
        !!isAuth && (
          <FormattedMessage id="flights.document.fixed" defaultMessage="不可修改" style={styles.fixed} />
        )
      }
    />
  );
}

const styles = createStyle({ fixed: { text: 'body', color: '$colorTextNote' } });
