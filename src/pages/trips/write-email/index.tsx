import { needed, text, useRouteParams } from '@/app/shell/route-params';
import { StartOver } from '@/app/shell/start-over';
import { FormPage } from '@/components/form/form-page';
import { useForm } from '@/components/form/use-form';
import { useIntl } from '@/i18n/intl';
import { useLeave } from '@/platform/navigation';
import { getRedistribute } from '@/services/flight/documents';
import { errorModal } from '@/utils/dialogs';
import { sendWithDialog } from '../send-with-dialog';

export const params = { ticketNo: needed(text), invoiceNo: needed(text) };

/** Sends an itinerary document again. */
export default function WriteEmail() {
  const { formatMessage } = useIntl();
  const leave = useLeave();
  const { ticketNo, invoiceNo } = useRouteParams(params);
  const form = useForm<{ email?: string }>();
  const title = formatMessage({ id: 'trips.detail.itinerary', defaultMessage: '电子行程单' });
  if (!ticketNo || !invoiceNo) {
    return (
      <FormPage title={title}>
        <StartOver to="XCDoc" />
      </FormPage>
    );
  }
  return (
    <FormPage title={title}>
      <form.Card>
        <form.Text
          keepsSpaces
          name="email"
          label={{ id: 'trips.receipt.email', defaultMessage: '邮箱' }}
          placeholder={{ id: 'trips.receipt.email.placeholder', defaultMessage: '请输入邮箱' }}
          fieldProps={{ autoCorrect: false, autoCapitalize: 'none', keyboardType: 'email-address' }}
        />
      </form.Card>
      <form.Submit
        onSubmit={async ({ email }) => {
          if (!email) {
            return errorModal(
              formatMessage({ id: 'common.modal.tipTitle', defaultMessage: '提示' }),
              formatMessage({ id: 'trips.receipt.email.missing', defaultMessage: '邮箱不能为空' }),
            );
          }
          await sendWithDialog(() => getRedistribute({ distribute: { email }, invoiceNo, ticketNo }), {
            success: formatMessage({ id: 'trips.receipt.sent', defaultMessage: '发送成功' }),
            onSuccess: leave,
            onFailure: leave,
          });
        }}
      >
        {formatMessage({ id: 'trips.receipt.resend', defaultMessage: '再次发送' })}
      </form.Submit>
    </FormPage>
  );
}
