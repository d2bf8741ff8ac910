/*
 * Lets a logged-in user replace the points password. The user record is passed through RecordView,
 * whose content is the password form with a second field for confirmation. Once the form reports a
 * save, a toast confirms it and the page is left.
 */
import { RecordView } from '@/app/shell/record-view';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { FormPage } from '@/components/form/form-page';
import { PointPasswordForm } from '@/components/points/point-password-form';
import { useIntl } from '@/i18n/intl';
import { useLeave } from '@/platform/navigation';
import { showSavedToast } from '@/utils/dialogs';

/** Sets a new points password. The old one isn't required. */
export default function PointsUpdatePassword() {
  const { formatMessage } = useIntl();
  // Passed uncalled to showSavedToast as its last argument, so the toast decides when the page
  // closes. Calling it directly in onSaved would leave without regard to the message.
  const leave = useLeave();
  const user = useLoginOnly();
  return (
    <FormPage
      title={formatMessage({ id: 'member.pointPassword.change', defaultMessage: '修改积分密码' })}
      trackTitle="points-update-password"
    >
      <RecordView record={user}>
        {() => (
          <PointPasswordForm
            needsConfirm
            passwordText={{ id: 'member.pointPassword.new', defaultMessage: '请输入新密码' }}
            submitText={formatMessage({ id: 'member.pointPassword.reset', defaultMessage: '确认重置' })}
            onSaved={() =>
              showSavedToast(
                formatMessage({ id: 'member.pointPassword.changed', defaultMessage: '修改成功' }),
                2,
                leave,
              )
            }
          />
        )}
      </RecordView>
    </FormPage>
  );
}
