/*
 * Lets a member claim missing points by ticket number, confirmed with an SMS code. The page waits
 * for the logged-in user before it mounts ClaimForm, which fills in the mobile number, requests
 * the code and submits through sendOnce. An accepted claim opens a dialog that leads either to the
 * claim records or back to the form for another ticket.
 */
import { useEffect } from 'react';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { SmsCodeRow } from '@/components/account-form/sms-code-row';
import { FormBody } from '@/components/form/form-page';
import { useForm } from '@/components/form/use-form';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { justBefore, mayBeSince } from '@/platform/china-time';
import { NavigationService, useLeave } from '@/platform/navigation';
import { pointRetroSubmit, queryPointRetroRecord, sendClaimSms } from '@/services/point-service';
import type { CurrentUser } from '@/services/types/account';
import type { PointClaimRequest } from '@/services/types/member';
import { showConfirmDialog } from '@/utils/dialogs';
import { sendOnce } from '@/utils/send-once';
import { createStyle } from '@/utils/theme';

/** Form to claim the missing points of a flight. */
export default function PointRetro() {
  const { formatMessage } = useIntl();
  const user = useLoginOnly();
  return (
    <PageContainer
      title={formatMessage({ id: 'member.points.claim', defaultMessage: '积分补登' })}
      trackTitle="points-retro"
    >
      <FormBody>
        <RecordView record={user}>{found => <ClaimForm user={found} />}</RecordView>
      </FormBody>
      <FormattedMessage
        id="member.claim.note"
        defaultMessage="Korvana会员乘坐Korvana航班的补登有效期为乘机日后的第7天至180天内。会员应妥善保存登记牌原件及行程单复印件，直至积分顺利进入会员账户"
        style={styles.note}
      />
    </PageContainer>
  );
}

/** Whether the user has claimed points since then. */
async function hasClaimed(since: number) {
  // One page of 50 claims is searched, so a claim beyond it would not be found. An answer without
  // data counts as no claims.
  const { data = [] } = await queryPointRetroRecord({ pageNo: 1, pageSize: 50 });
  return data.some(({ createdAt }) => mayBeSince(since, createdAt));
}

function ClaimForm({ user }: { user: CurrentUser }) {
  const { formatMessage } = useIntl();
  const leave = useLeave();
  const form = useForm<PointClaimRequest>();
  // The mobile field is disabled, so this effect is what fills it, and it runs again if the user's
  // number changes.
  useEffect(() => form.setFieldsValue({ userMobile: user.mobile }), [form, user.mobile]);

  async function sendCode() {
    // Checks the mobile number alone, so a code can be requested while the ticket number and the
    // code are still empty. Without values no SMS is sent.
    const { values } = await form.submitFields(['userMobile']);
    return values && sendClaimSms(user);
  }
  async function claim(values: PointClaimRequest) {
    const showClaims = () => leave(() => NavigationService.replace('PointRetroRecord'));
    // Must be taken before the request goes out, because hasClaimed looks for a claim created
    // since this moment. Taken afterwards, it could miss the very claim being sent.
    const since = justBefore();
    const inClaims = {
      text: formatMessage({ id: 'member.claim.records', defaultMessage: '补登记录' }),
      show: () => NavigationService.replaceFlow(['PointRetro'], 'PointRetroRecord', {}),
      hasArrived: () => hasClaimed(since),
    };
    // Each answer except undefined counts as accepted, even null or false.
    const isAccepted = await sendOnce(() => pointRetroSubmit(values), inClaims, {
      getResult: answer => answer !== undefined,
    });
    // Nothing has been cleared at this point, so the entered ticket number and code stay in the
    // form.
    if (!isAccepted) return;
    showConfirmDialog(
      formatMessage({ id: 'member.claim.done', defaultMessage: '积分补登成功' }),
      formatMessage({
        id: 'member.claim.doneNote',
        defaultMessage: '积分正在赶来的路上，在积分补登记录中可以查看发放情况',
      }),
      showClaims,
      {
        okText: formatMessage({ id: 'member.claim.ok', defaultMessage: ' 确定 ' }),
        activeOk: true,
        cancelText: formatMessage({ id: 'member.claim.another', defaultMessage: '继续补登' }),
        // The mobile number is left alone, as the user could not type it again in the disabled
        // field.
        onCancel: () => form.setFieldsValue({ ticketNumber: '', smsCode: '' }),
      },
    );
  }

  return (
    <>
      <form.Card labelWidth={104}>
        <form.Text
          name="userMobile"
          label={{ id: 'member.claim.mobile', defaultMessage: '手机号' }}
          placeholder={{ id: 'user.bindAccount.phoneNumber', defaultMessage: '手机号' }}
          required={{ id: 'user.bindAccount.pleaseEnterPhoneNumber', defaultMessage: '请输入手机号' }}
          fieldProps={{ disabled: true }}
        />
        <SmsCodeRow label={{ id: 'member.claim.code', defaultMessage: '手机验证码' }} onSendSms={sendCode} />
        <form.Text
          keepsSpaces
          name="ticketNumber"
          label={{ id: 'member.claim.ticket', defaultMessage: '客票号' }}
          placeholder={{ id: 'member.claim.ticketNeeded', defaultMessage: '请输入客票号' }}
          required={{ id: 'member.claim.ticketNeeded', defaultMessage: '请输入客票号' }}
          fieldProps={{ keyboardType: 'numbers-and-punctuation' }}
        />
      </form.Card>
      <form.Submit onSubmit={claim}>
        {formatMessage({ id: 'member.claim.submit', defaultMessage: '提交补登' })}
      </form.Submit>
    </>
  );
}

const styles = createStyle({
  note: {
    text: 'small',
    padding: 12,
    backgroundColor: '$noticeBackground',
    color: '$noticeText',
  },
});
