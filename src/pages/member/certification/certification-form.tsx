/*
 * Collects name, identity number, mobile and SMS code, with a bank card if the parent asks for it,
 * and has them verified. certify makes its local checks first and then awaits isVerified. True
 * refreshes the member info and calls onCertified; false leads through onRefused to a second round
 * with the bank card; a rejection leaves the form as it is. The parent owns withBankCard and the
 * agreement, while the typed values and the two switches live here.
 */
import { useEffect, useState } from 'react';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { useAppConfig } from '@/app/shell/contexts';
import { Agreement } from '@/components/account-form/agreement';
import { IdentityRow } from '@/components/account-form/identity-row';
import { MobileRow } from '@/components/account-form/mobile-row';
import { SmsCodeRow } from '@/components/account-form/sms-code-row';
import { useForm } from '@/components/form/use-form';
import { useIntl } from '@/i18n/intl';
import { Toast } from '@/kit/toast/toast';
import { postApiMemberVerifySendSms, searchConfigure } from '@/services/certification';
import { errorModal } from '@/utils/dialogs';
import { useRecord } from '@/utils/hooks/use-record';
import { getAgeFromIdCard, normalizeDocumentNumber } from '@/utils/identity';
import { trackEvent } from '@/utils/tracking/track';
import { BankCardRows, CARD_TYPES } from '../bank-card-rows';
import { checkIdentity } from '../check-identity';
import { remindToAgree } from '../remind-to-agree';
import { isVerified } from './is-verified';
import { OfferSwitch } from './offer-switch';

/** Minimum age to join the recommendation programme. */
const RECOMMENDER_AGE = 16;

/**
 * The bank card fields stay undefined until BankCardRows is shown. A filled bankCard is what makes
 * isVerified choose the bank card request over the one by SMS code.
 */
interface CertificationValues {
  bankCardType?: '0' | '1';
  bankCard?: string;
  userName: string;
  idNumber: string;
  userMobile: string;
  smsCode: string;
}

export interface CertificationFormProps {
  /** Mobile number of the account, which gets the SMS code. Invited users type one. */
  mobile?: string;
  /** Initial values. */
  userName?: string;
  idNumber?: string;
  /** Invited by another member, whose id may be unknown. */
  isInvited?: boolean;
  /**
   * An id is enough to count as invited. Without one, isInvited has to be passed explicitly.
   */
  inviterMemberId?: string;
  /** Also asks for a bank card. */
  withBankCard: boolean;
  /** Called if name, number and mobile don't match. */
  onRefused: () => void;
  /** Terms that must be accepted first. */
  agreement?: { isAgreed: boolean; onChange: (isAgreed: boolean) => void };
  onCertified: () => void | Promise<void>;
}

/**
 * inviterMemberId has to be destructured before isInvited, whose default value reads it.
 */
export function CertificationForm({
  mobile,
  userName,
  idNumber,
  inviterMemberId,
  isInvited = !!inviterMemberId,
  withBankCard,
  onRefused,
  agreement,
  onCertified,
}: CertificationFormProps) {
  const { formatMessage } = useIntl();
  const { forceRefresh } = useCommonData();
  const { retiredArticle, recommendArticleId } = useAppConfig();
  const form = useForm<CertificationValues>({ userName, idNumber, userMobile: mobile });
  const [isOtherIdentityVerify, setIsOtherIdentityVerify] = useState(false);
  const [isRecommend, setIsRecommend] = useState(false);
  // Until an answer arrives, needVerify counts as true, so the option for veterans is offered from
  // the start.
  const { answer: configuration = { needVerify: true } } = useRecord(
    searchConfigure,
    agreement ? undefined : {},
    { hasToast: true },
  );
  // Checked again when the payload is built: if the switch was turned on and the configuration
  // then closes the option, the hidden switch is still true, but false is sent.
  const isForVeterans = !isInvited && !!configuration.needVerify;
  // Carries a later change of the account's mobile into the field, which members can't edit
  // themselves. On the page of an invitation the prop stays undefined, so this doesn't overwrite
  // the number typed there.
  useEffect(() => form.setFieldsValue({ userMobile: mobile }), [form, mobile]);

  // Submits just the three fields that the SMS code depends on, so the code and the bank card may
  // still be empty. If they yield no values or the identity number is wrong, no code is requested.
  async function sendSms() {
    const { values } = await form.submitFields(['userName', 'idNumber', 'userMobile']);
    if (values && checkIdentity(values.idNumber)) {
      return postApiMemberVerifySendSms({ userMobile: values.userMobile });
    }
  }

  async function certify(values: CertificationValues) {
    // Compares with false because a form without an agreement gives undefined here and must go on.
    if (agreement?.isAgreed === false) return remindToAgree();
    if (!checkIdentity(values.idNumber)) return;
    // The age check and the request share this form of the number: 11010519491231002x is sent with
    // a capital X.
    const number = normalizeDocumentNumber(values.idNumber);
    // Age matters only while the switch is on. A member of exactly 16 passes; one of 15 has to
    // turn the switch off and can then be verified.
    if (isRecommend && getAgeFromIdCard(number) < RECOMMENDER_AGE) {
      errorModal(
        formatMessage({ id: 'common.modal.tipTitle', defaultMessage: '提示' }),
        formatMessage({
          id: 'member.certification.tooYoung',
          defaultMessage: '很抱歉，由于您年龄不在指定范围，所以无法报名好物推荐官',
        }),
      );
      return;
    }
    // Spreading false adds nothing, so without an invitation the payload has no `invite`, by which
    // isVerified picks its requests.
    const invitation = isInvited && ({ invite: true, inviterMemberId } as const);
    // The page of an invitation doesn't show these options, so it leaves them out.
    const wishes = agreement
      ? undefined
      : { isOtherIdentityVerify: isForVeterans && isOtherIdentityVerify, isRecommend };
    // idNumber has to follow the spread values, or the number as typed would replace the
    // normalized one.
    const payload = { ...values, idNumber: number, ...invitation, ...wishes };
    // Rejects if the result is unknown, for example after a wrong SMS code. Nothing below runs
    // then, so the member can correct the form and submit again.
    const verified = await isVerified(payload, !!agreement);
    if (!verified) {
      // In the bank card round the fields keep their contents, so a mistyped card number can be
      // corrected and sent with the same SMS code.
      if (withBankCard) return;
      // The second round starts with an empty code, while name, number and mobile stay filled in.
      form.setFieldsValue({ smsCode: '' });
      onRefused();
      return;
    }
    Toast.success(formatMessage({ id: 'member.certification.succeeded', defaultMessage: '认证成功' }));
    // Awaited before onCertified, so that the member info is up to date when the parent moves on.
    await forceRefresh(['memberInfo']);
    const { bankCardType } = values;
    trackEvent({
      eventId: 'CERTIFICATION',
      args: {
        type: withBankCard ? 'UnionPay' : 'Normal',
        bankcard_type: bankCardType ? CARD_TYPES[bankCardType].defaultMessage : '-',
        ...(wishes && { is_recommend: isRecommend }),
      },
    });
    await onCertified();
  }

  const placeholder = { id: 'user.userSetting.placeholderEnter', defaultMessage: '请输入' } as const;
  return (
    <>
      {/* The key remounts the form with the bank card rows: they come first, and another code can be sent at once. */}
      <form.Card key={String(withBankCard)} labelWidth={88}>
        {withBankCard ? <BankCardRows /> : null}
        <form.Text
          name="userName"
          label={{ id: 'user.certification.realName', defaultMessage: '真实姓名' }}
          placeholder={placeholder}
          required={{ id: 'user.certification.pleaseInputRealName', defaultMessage: '请输入真实姓名' }}
          fieldProps={{ autoComplete: 'name', autoCorrect: false }}
        />
        <IdentityRow name="idNumber" />
        <MobileRow name="userMobile" fieldProps={{ disabled: !agreement }} />
        <SmsCodeRow
          label={{ id: 'member.certification.smsCode', defaultMessage: '手机验证码' }}
          onSendSms={sendSms}
        />
      </form.Card>
      {isForVeterans ? (
        <OfferSwitch
          offer={{
            id: 'member.certification.veteranOffer',
            defaultMessage: '是否进行退役军人或三属身份认证',
          }}
          article={{ id: 'member.veteran.benefits', defaultMessage: '退役军人或三属优待政策' }}
          articleId={retiredArticle}
          value={isOtherIdentityVerify}
          onChange={setIsOtherIdentityVerify}
        />
      ) : null}
      {isInvited ? null : (
        <OfferSwitch
          offer={{
            id: 'member.certification.recommendOffer',
            defaultMessage: '是否参与Korvana好物推荐官计划',
          }}
          article={{
            id: 'member.certification.recommendTerms',
            defaultMessage: 'Korvana好物推荐官报名须知',
          }}
          articleId={recommendArticleId}
          value={isRecommend}
          onChange={setIsRecommend}
        />
      )}
      {agreement ? <Agreement checked={agreement.isAgreed} onChange={agreement.onChange} /> : null}
      <form.Submit onSubmit={certify}>
        {agreement
          ? formatMessage({ id: 'member.recruit.join', defaultMessage: '成为认证会员' })
          : formatMessage({ id: 'common.action.confirm', defaultMessage: '确定' })}
      </form.Submit>
    </>
  );
}
