/*
 * Lets a logged-in user change the nickname. The page waits for the user record and then mounts
 * the form with the current nickname, or with the username if the nickname is empty. A valid name
 * is saved first, then merged into the shared user record, and then the screen is left.
 */
import { useCommonData } from '@/app/shell/common-data/common-data';
import { RecordView } from '@/app/shell/record-view';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { LoginLayout } from '@/components/account-form/login-layout';
import { useForm } from '@/components/form/use-form';
import { useIntl } from '@/i18n/intl';
import { useLeave } from '@/platform/navigation';
import { updateUserInfo } from '@/services/account';

export default function UpdateName() {
  const { formatMessage } = useIntl();
  const user = useLoginOnly();
  return (
    <LoginLayout title={formatMessage({ id: 'user.updateName.modifyNickname', defaultMessage: '修改昵称' })}>
      <RecordView record={user}>
        {({ nickname, username }) => <NameForm name={nickname || username} />}
      </RecordView>
    </LoginLayout>
  );
}

/**
 * A component of its own, because useForm takes the name as its starting value and can't be called
 * inside the function given to RecordView. Of the two patterns, the first refuses '12345', which
 * has no character other than digits, and the second refuses 'Li Hang' because of the space.
 * 'li_航1' passes both.
 */
function NameForm({ name }: { name?: string }) {
  const { formatMessage } = useIntl();
  const { refresh } = useCommonData();
  const leave = useLeave();
  const form = useForm<{ nickname: string }>({ nickname: name });
  return (
    <>
      <form.Card>
        <form.Text
          name="nickname"
          placeholder={{ id: 'user.updateName.nickname', defaultMessage: '昵称' }}
          required={{ id: 'user.updateName.nicknameShouldBeFilled', defaultMessage: '昵称不能为空' }}
          rules={[
            {
              pattern: /\D/,
              message: { id: 'user.updateName.noPureNumbers', defaultMessage: '请勿填写纯数字' },
            },
            {
              pattern: /^[\w\u4E00-\u9FA5]{1,25}$/,
              message: {
                id: 'user.updateName.consistLimited',
                defaultMessage: '只能由 1-25 位的中文、英文组成',
              },
            },
          ]}
        />
      </form.Card>
      <form.Submit
        onSubmit={async values => {
          // Has to come first: if saving throws, the shared record keeps the old name and the form
          // stays open.
          await updateUserInfo(values);
          // Lays the new name over the current record, so the other fields are kept.
          await refresh('user', current => ({ ...current, ...values }));
          leave();
        }}
      >
        {formatMessage({ id: 'user.updateName.ok', defaultMessage: '确定' })}
      </form.Submit>
    </>
  );
}
