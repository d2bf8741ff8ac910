/*
 * Collects what is needed before an account can be closed, and passes the reason on to
 * `RiskConsent`. The state lives here because the button in the foot depends on both children:
 * `AccountBenefit` reports whether the checklist is complete, and `Reason` edits the chosen type
 * and the free text. No closing request is sent from this step.
 */
import { useState } from 'react';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { FormPage } from '@/components/form/form-page';
import { SubmitButton } from '@/components/form/submit';
import { Notice } from '@/components/notice/notice';
import { useIntl } from '@/i18n/intl';
import { Toast } from '@/kit/toast/toast';
import { NavigationService } from '@/platform/navigation';
import { AccountBenefit } from './account-benefit';
import { Reason } from './reason';

/** First step of closing the account: a checklist and the reason. `RiskConsent` is the second. */
export default function Cancellation() {
  const { formatMessage } = useIntl();
  useLoginOnly();
  const [isAllCheck, setIsAllCheck] = useState(false);
  // Undefined means that no reason is chosen, which is also the state after the user unticks one.
  const [reasonType, setReasonType] = useState<string>();
  const [cancelReason, setCancelReason] = useState('');

  // Checks the reason alone, because the button is disabled until the checklist is complete. A
  // missing choice is reported before a missing text, and each failed check shows its toast
  // without navigating.
  function start() {
    if (!reasonType) {
      Toast.fail(formatMessage({ id: 'app.cancellation.noReason', defaultMessage: '请选择注销原因' }));
    } else if (reasonType === 'OTHER' && !cancelReason) {
      Toast.fail(formatMessage({ id: 'app.cancellation.noOtherReason', defaultMessage: '请填写其他原因' }));
    } else NavigationService.push('RiskConsent', { cancelReason, reasonType: [reasonType] });
  }

  return (
    <FormPage
      title={formatMessage({ id: 'app.cancellation.title', defaultMessage: '会员注销' })}
      top={
        <Notice
          closable={false}
          content={formatMessage({
            id: 'app.cancellation.notice',
            defaultMessage: '在您申请注销前，请先确认当前账户内以下内容，勾选确认',
          })}
        />
      }
      foot={
        <SubmitButton disabled={!isAllCheck} onPress={start}>
          {formatMessage({ id: 'app.cancellation.start', defaultMessage: '开始注销' })}
        </SubmitButton>
      }
    >
      <AccountBenefit setIsAllCheck={setIsAllCheck} />
      <Reason
        reasonType={reasonType}
        onChangeType={setReasonType}
        cancelReason={cancelReason}
        onChangeCancelReason={setCancelReason}
      />
    </FormPage>
  );
}
