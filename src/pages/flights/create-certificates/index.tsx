/*
 * Creates a travel document, or edits the one whose id is in the route. With an id, the page loads
 * the record first and mounts the form when it has arrived; without one, the form starts empty. On
 * the way in, the country and the date are converted to the form's own shape, and save() converts
 * them back before it sends them. After a successful save a toast is shown, and the page is left
 * through the callback given to it.
 */
import { RecordView } from '@/app/shell/record-view';
import { text, useRouteParams } from '@/app/shell/route-params';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { FormPage } from '@/components/form/form-page';
import { useForm } from '@/components/form/use-form';
import { DaySheet } from '@/components/travellers/day-sheet';
import { useIntl } from '@/i18n/intl';
import { chinaDate, chinaDay, storedDay } from '@/platform/china-time';
import { useLeave } from '@/platform/navigation';
import { addCertificate, certificateDetail, modifyCertificate } from '@/services/travellers';
import type { Country, MemberCertificate } from '@/services/types/traveller';
import { NUM_CHAR_REG } from '@/utils/constants/patterns';
import { showSavedToast } from '@/utils/dialogs';
import { useRecord } from '@/utils/hooks/use-record';
import { DocumentTypeRow, IssuingCountryRow, savedCountry, toIssuer } from '../document-rows';

interface CertificateValues {
  certificateType: string;
  /**
   * Held as a whole country in the form. savedCountry() makes it from the stored one, and
   * toIssuer() makes the value to send.
   */
  country: Country;
  certificateNo: string;
  /** "yyyy-MM-dd" */
  certificateValidDate: string;
}

export const params = { id: text };

/** Form for a new travel document, or for an existing one. */
export default function CreateMyCertificates() {
  const { formatMessage } = useIntl();
  const { id } = useRouteParams(params);
  useLoginOnly();
  // A new document has nothing to load, so no request is described.
  const record = useRecord(certificateDetail, id ? { id } : undefined);
  // The route's id is spread last and replaces the one in the record, so it is the id that save()
  // sends. The key gives another document a fresh form instead of the values typed for the
  // previous one.
  return (
    <FormPage
      title={
        id
          ? formatMessage({ id: 'user.userSetting.editCertificates', defaultMessage: '编辑证件' })
          : formatMessage({ id: 'user.userSetting.createCertificates', defaultMessage: '新建证件' })
      }
    >
      {id ? (
        <RecordView record={record}>
          {certificate => <CertificateForm key={certificate.id} certificate={{ ...certificate, id }} />}
        </RecordView>
      ) : (
        <CertificateForm />
      )}
    </FormPage>
  );
}

function CertificateForm({ certificate }: { certificate?: MemberCertificate }) {
  const { formatMessage } = useIntl();
  const leave = useLeave();
  // The stored date is cut to the day here, because the expiry rule and the picker work with days.
  // A new document passes undefined.
  const form = useForm<CertificateValues>(
    certificate && {
      ...certificate,
      country: savedCountry(certificate.country),
      certificateValidDate: storedDay(certificate.certificateValidDate),
    },
  );

  async function save({ country, certificateValidDate, ...values }: CertificateValues) {
    // The back end gets the day with a time at midnight: "2030-01-01" is sent as "2030-01-01
    // 00:00:00".
    const changes = {
      ...values,
      country: toIssuer(country),
      certificateValidDate: `${certificateValidDate} 00:00:00`,
    };
    // If the request fails, the lines after it don't run: there is no toast, and the form stays
    // open with what was typed.
    await (certificate ? modifyCertificate({ ...changes, id: certificate.id }) : addCertificate(changes));
    showSavedToast(
      certificate
        ? formatMessage({ id: 'flights.saved.changed', defaultMessage: '编辑成功' })
        : formatMessage({ id: 'flights.saved.created', defaultMessage: '新建成功' }),
      1.5,
      leave,
    );
  }

  return (
    <>
      <form.Card labelWidth={80}>
        <DocumentTypeRow />
        <IssuingCountryRow />
        <form.Text
          keepsSpaces
          name="certificateNo"
          label={{ id: 'user.userSetting.certificateNo', defaultMessage: '证件号码' }}
          placeholder={{ id: 'flights.document.asPrinted', defaultMessage: '请与证件保持一致' }}
          required={{ id: 'flights.document.numberMissing', defaultMessage: '请输入证件号码' }}
          rules={{
            // A missing date is reported first.
            validator: number => !form.getFieldValue('certificateValidDate') || NUM_CHAR_REG.test(number),
            message: { id: 'flights.document.numberWrong', defaultMessage: '证件号有误' },
          }}
          fieldProps={{ clear: false, autoCapitalize: 'characters', autoCorrect: false }}
        />
        <form.Choice
          name="certificateValidDate"
          label={{ id: 'user.userSetting.certificateValidity', defaultMessage: '证件有效期' }}
          placeholder={{ id: 'flights.document.asPrinted', defaultMessage: '请与证件保持一致' }}
          required={{ id: 'flights.document.validityMissing', defaultMessage: '请输入证件有效期' }}
          rules={{
            // Comparing the texts works because "yyyy-MM-dd" sorts by date. A document that
            // expires today still passes. The picker has the same lower limit, but a stored date
            // may have passed since it was saved, so the rule is needed too. Today is read at each
            // check, which matters if the form stays open past midnight.
            validator: day => day >= chinaDay(),
            message: { id: 'flights.document.expired', defaultMessage: '证件有效期不能早于当日' },
          }}
          show={day => day}
        >
          {(row, { value, onChange }) => (
            <DaySheet value={value} minDate={chinaDate()} onChange={onChange}>
              {row}
            </DaySheet>
          )}
        </form.Choice>
      </form.Card>
      <form.Submit onSubmit={save}>
        {formatMessage({ id: 'common.action.confirm', defaultMessage: '确定' })}
      </form.Submit>
    </>
  );
}
