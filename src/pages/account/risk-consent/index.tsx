/*
 * Shows the consent letter for closing an account, collects a handwritten signature and sends the
 * application. The route parameters carry the state between the screens: the reasons arrive in the
 * address, travel to the signature page inside a return address and come back with the signature
 * added. A signature counts only if it returns with this module's own identifier, and the submit
 * button stays disabled until then. After applying, the number of days in the answer decides which
 * text the success dialog shows.
 */
import { SERVICE_PHONE } from '@/app/shell/contact-sheet';
import { type Reader, text, useRouteParams } from '@/app/shell/route-params';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { FormPage } from '@/components/form/form-page';
import { SubmitButton } from '@/components/form/submit';
import { NoticeBox } from '@/components/page/notice-box';
import { useIntl } from '@/i18n/intl';
import { Loading } from '@/kit/loading/loading';
import { NavigationService } from '@/platform/navigation';
import { uuidV4 } from '@/platform/random';
import { CANCEL_REASONS } from '@/utils/constants/cancel-reasons';
import { successModal } from '@/utils/dialogs';
import { useSubmit } from '@/utils/hooks/use-submit';
import { useCloseAccount } from '../use-close-account';
import { LetterCard } from './letter-card';
import { SignatureCard } from './signature-card';

/** Reads an array from the previous screen, or a comma-separated list from a link. */
const reasonCodes: Reader<string[]> = value => {
  // String() joins an array with commas, so ['PRIVACY', 'OTHER'] and 'PRIVACY,OTHER' are split
  // alike. The result follows the order of CANCEL_REASONS, and codes that aren't listed there are
  // dropped.
  const codes = String(value).split(',');
  return CANCEL_REASONS.map(({ value: code }) => code).filter(code => codes.includes(code));
};

/**
 * Proves that a signature was requested here since the app started. Otherwise a link could contain any signature, and
 * one press would close the account.
 */
const SIGNING_ID = uuidV4();

export const params = {
  cancelReason: text,
  reasonType: reasonCodes,
  signing: text,
  memberSignature: text,
};

/** Closes the account: the user reads the consent form, signs it by hand and applies. */
export default function RiskConsent() {
  const { formatMessage } = useIntl();
  const { cancelReason = '', reasonType = [], ...signed } = useRouteParams(params);
  // With another identifier the signature counts as missing: the card shows its empty area and the
  // button stays disabled. This also holds for a return address from before a restart, because the
  // identifier is new each time.
  const memberSignature = signed.signing === SIGNING_ID ? signed.memberSignature : undefined;
  const closeAccount = useCloseAccount();
  useLoginOnly();

  // The signature page opens this address again and adds `memberSignature`.
  function sign() {
    // Without the encoding, a reason such as 'A&B' would end at the '&' when the address is read
    // again. The array needs no join, as the template writes it with commas, which reasonCodes
    // splits.
    const reason = `cancelReason=${encodeURIComponent(cancelReason)}&reasonType=${reasonType}`;
    NavigationService.navigate('Signature', {
      redirect_uri: `/risk-consent?${reason}&signing=${SIGNING_ID}`,
    });
  }

  const [apply, isApplying] = useSubmit(async () => {
    const days = await closeAccount({
      cancelReason,
      reasonType,
      memberSignature: memberSignature ?? '',
    });
    // A null answer becomes 30 in the text. Zero is a number and stays 0, so it must be told apart
    // from null: it selects the message about immediate handling below.
    const values = { days: typeof days === 'number' ? days : 30, phone: SERVICE_PHONE };
    successModal(
      formatMessage({ id: 'app.riskConsent.submitted', defaultMessage: '注销申请已提交' }),
      days === 0
        ? formatMessage(
            {
              id: 'app.riskConsent.atOnce',
              defaultMessage:
                '会员账户注销申请提交后，我们会立即处理，请耐心等待。如有疑问请咨询会员服务热线 {phone}',
            },
            values,
          )
        : formatMessage(
            {
              id: 'app.riskConsent.withinDays',
              defaultMessage:
                '会员账户注销申请提交后，我们会在{days}个工作日内办理完成，请耐心等待。如有疑问请咨询会员服务热线 {phone}',
            },
            values,
          ),
      undefined,
      { activeOk: true },
    );
  });

  return (
    <FormPage
      title={formatMessage({ id: 'app.riskConsent.title', defaultMessage: 'Korvana注销业务风险同意书' })}
      top={
        <NoticeBox icon="zhuyix">
          {formatMessage({ id: 'app.riskConsent.tip', defaultMessage: '请下拉完整阅读同意书并完成签名' })}
        </NoticeBox>
      }
      foot={
        <SubmitButton disabled={!memberSignature} onPress={apply}>
          {formatMessage({ id: 'app.riskConsent.agree', defaultMessage: '我已阅读同意' })}
        </SubmitButton>
      }
    >
      <LetterCard />
      <SignatureCard memberSignature={memberSignature} onSign={sign} />
      <Loading toast visible={isApplying} />
    </FormPage>
  );
}
