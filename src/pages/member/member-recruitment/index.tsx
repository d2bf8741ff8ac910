import { useState } from 'react';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { type Reader, text, useRouteParams } from '@/app/shell/route-params';
import { isLoggedIn, useSession } from '@/app/shell/session';
import { Agreement } from '@/components/account-form/agreement';
import { IdentityRow } from '@/components/account-form/identity-row';
import { MobileRow } from '@/components/account-form/mobile-row';
import { SmsCodeRow } from '@/components/account-form/sms-code-row';
import { FormPage } from '@/components/form/form-page';
import { useForm } from '@/components/form/use-form';
import { CommonImage } from '@/components/image/common-image';
import { useIntl } from '@/i18n/intl';
import { NavigationService, useLeave } from '@/platform/navigation';
import { postApiRecruitment, postApiRecruitmentSendSms } from '@/services/recruitment';
import { RECRUITMENT_RESULT } from '@/utils/constants/member';
import { normalizeDocumentNumber } from '@/utils/identity';
import { createStyle } from '@/utils/theme';
import { checkIdentity } from '../check-identity';
import { FollowWechat } from '../follow-wechat';
import { remindToAgree } from '../remind-to-agree';

/** The back end expects an empty string for each missing value. */
const textOrEmpty: Reader<string> = value => text(value) ?? '';

/** Codes of the campaign in the link. They are sent to the back end unchanged. */
export const params = {
  activityType: textOrEmpty,
  registerChannelCode: textOrEmpty,
  firstRegisterEvent: textOrEmpty,
  firstVerifyEvent: textOrEmpty,
  classifyOneCode: textOrEmpty,
  classifyTwoCode: textOrEmpty,
  classifyThreeCode: textOrEmpty,
};

interface RecruitValues {
  userName: string;
  idNo: string;
  mobile: string;
  smsCode: string;
}

/** Registers a new member and checks their identity in one step. */
export default function MemberRecruitment() {
  const { formatMessage } = useIntl();
  const { user } = useCommonData();
  const { loginOk } = useSession();
  const leave = useLeave();
  const channel = useRouteParams(params);
  const form = useForm<RecruitValues>();
  const [isAgreed, agree] = useState(false);

  async function sendSms() {
    const { values } = await form.submitFields(['mobile']);
    return values && postApiRecruitmentSendSms({ mobile: values.mobile });
  }

  async function join({ userName, idNo, mobile, smsCode }: RecruitValues) {
    if (!isAgreed) return remindToAgree();
    if (!checkIdentity(idNo)) return;
    const person = { userName, idNo: normalizeDocumentNumber(idNo), mobile };
    const result = await postApiRecruitment({ ...person, smsCode, ...channel }).catch(async error => {
      // The new member may be logged in although no response came. `loginOk` removes the previous user's data.
      if (user?.mobile !== person.mobile && (await isLoggedIn(person.mobile))) await loginOk();
      throw error;
    });
    const showResult = () => {
      if (result.optResult === RECRUITMENT_RESULT.VERIFY_FAILED) {
        // Keeps this page in the stack, because another mobile number may work.
        NavigationService.navigate('RecruitmentRegister', { recruit: { ...person, ...channel } });
      } else NavigationService.replace('RecruitmentResult', { result });
    };
    // The new member has an account in any case, but the back end may not have logged them in.
    if (await isLoggedIn(person.mobile)) await loginOk({}, showResult);
    else leave(showResult);
  }

  const placeholder = {
    id: 'member.recruit.asOnDocument',
    defaultMessage: '请与证件保持一致',
  } as const;
  return (
    <FormPage
      title={formatMessage({ id: 'member.certification.title', defaultMessage: '会员认证' })}
      leftContent={null}
      foot={
        <form.Submit
          onSubmit={join}
          busyText={formatMessage({ id: 'member.recruit.verifying', defaultMessage: '认证中' })}
        >
          {formatMessage({ id: 'member.recruit.join', defaultMessage: '成为认证会员' })}
        </form.Submit>
      }
    >
      <form.Card labelWidth={100}>
        <CommonImage source={require('@/images/logo.png')} style={styles.logo} />
        <form.Text
          name="userName"
          label={{ id: 'member.recruit.name', defaultMessage: '中文姓名' }}
          placeholder={placeholder}
          required={{ id: 'member.recruit.nameMissing', defaultMessage: '请输入中文姓名' }}
          fieldProps={{ autoComplete: 'name', autoCorrect: false }}
        />
        <IdentityRow name="idNo" placeholder={placeholder} />
        <MobileRow name="mobile" />
        <SmsCodeRow
          label={{ id: 'user.common.smsVerificationCode', defaultMessage: '短信验证码' }}
          placeholder={{ id: 'user.userSetting.placeholderEnter', defaultMessage: '请输入' }}
          onSendSms={sendSms}
        />
      </form.Card>
      <FollowWechat />
      <Agreement checked={isAgreed} onChange={agree} />
    </FormPage>
  );
}

const styles = createStyle({ logo: { alignSelf: 'center', width: 195, height: 42, marginVertical: 16 } });
