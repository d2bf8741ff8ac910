import { useEffect } from 'react';
import { View } from 'react-native';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { useAppConfig } from '@/app/shell/contexts';
import { MobileRow } from '@/components/account-form/mobile-row';
import { SmsCodeRow } from '@/components/account-form/sms-code-row';
import { useForm } from '@/components/form/use-form';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { Toast } from '@/kit/toast/toast';
import { NavigationService, useLeave } from '@/platform/navigation';
import { memberVerifyCode, verifyAliPay } from '@/services/certification';
import { postApiMemberWebProfileGet } from '@/services/member';
import type { MemberProfile } from '@/services/types/account';
import type { SoldierIdentityPayload } from '@/services/types/certification';
import { MOBILE_NUMBER_REG } from '@/utils/constants/patterns';
import { normalizeDocumentNumber, validateIDCard } from '@/utils/identity';
import { sendOnce } from '@/utils/send-once';
import { createStyle } from '@/utils/theme';
import { alertAndLeave } from './alert-and-leave';

interface ApplicationFormProps {
  /** The member's verified identity. Nobody else can apply. */
  certified: MemberProfile['memberVerifyDO'];
}

export function ApplicationForm({ certified = {} }: ApplicationFormProps) {
  const { formatMessage } = useIntl();
  const { memberInfo, forceRefresh } = useCommonData();
  const { retiredArticle } = useAppConfig();
  const leave = useLeave();
  const { userName, idNumber, userMobile } = certified;
  const form = useForm<SoldierIdentityPayload>();
  useEffect(
    () => form.setFieldsValue({ userName, idNumber, userMobile }),
    [form, userName, idNumber, userMobile],
  );

  async function sendSms() {
    const { userMobile = '' } = form.getFieldsValue();
    if (MOBILE_NUMBER_REG.test(userMobile)) return memberVerifyCode({ userMobile });
    Toast.info(
      userMobile
        ? formatMessage({
            id: 'user.forgetPassword.pleaseEnterTheRightNewPhoneNumber',
            defaultMessage: '请输入正确的手机号',
          })
        : formatMessage({
            id: 'user.forgetPassword.pleaseEnterPhoneNumber',
            defaultMessage: '请输入手机号',
          }),
    );
  }

  async function apply(values: SoldierIdentityPayload) {
    const before = JSON.stringify(memberInfo?.memberSoldierIdentityDO);
    async function hasArrived() {
      const { id, memberSoldierIdentityDO } = await postApiMemberWebProfileGet();
      // Visitors have no id. If the session has expired, the screen opens the login.
      return !id || JSON.stringify(memberSoldierIdentityDO) !== before;
    }
    const openAgain = () =>
      NavigationService.replaceFlow(['ServiceCertification'], 'ServiceCertification', {});
    const application = { ...values, idNumber: normalizeDocumentNumber(values.idNumber) };
    await sendOnce(() => verifyAliPay(application), {
      text: formatMessage({ id: 'member.veteran.progress', defaultMessage: '查看进度' }),
      // Opened again, the screen shows the application instead of this form.
      show: () => forceRefresh(['user', 'memberInfo']).then(openAgain),
      hasArrived,
    });
    await forceRefresh(['memberInfo']);
    alertAndLeave(
      formatMessage({
        id: 'member.veteran.applied',
        defaultMessage: '信息已提交，正在进行优待证持证人身份的审核，您可在48小时后查询审核结果',
      }),
      leave,
    );
  }

  const placeholder = { id: 'user.userSetting.placeholderEnter', defaultMessage: '请输入' } as const;
  const benefits = { id: 'member.veteran.benefits', defaultMessage: '退役军人或三属优待政策' } as const;
  return (
    <View style={styles.page}>
      <form.Card labelWidth={80}>
        <form.Text
          name="userName"
          label={{ id: 'user.certification.realName', defaultMessage: '真实姓名' }}
          placeholder={placeholder}
          required={{ id: 'member.veteran.nameMissing', defaultMessage: '真实姓名不能为空' }}
          fieldProps={{ disabled: true }}
        />
        <form.Text
          name="idNumber"
          label={{ id: 'user.certification.idNumber', defaultMessage: '身份证号' }}
          placeholder={placeholder}
          required={{ id: 'member.veteran.idNumberMissing', defaultMessage: '身份证号不能为空' }}
          rules={{
            validator: number => validateIDCard(normalizeDocumentNumber(number)),
            message: { id: 'member.veteran.idNumberWrong', defaultMessage: '身份证号格式错误' },
          }}
          fieldProps={{ disabled: true }}
        />
        <MobileRow
          name="userMobile"
          required={{ id: 'member.veteran.mobileMissing', defaultMessage: '手机号不能为空' }}
          wrong={{ id: 'member.veteran.mobileWrong', defaultMessage: '手机号格式错误' }}
          fieldProps={{ disabled: true }}
        />
        <SmsCodeRow
          label={{ id: 'member.certification.smsCode', defaultMessage: '手机验证码' }}
          placeholder={placeholder}
          required={{ id: 'member.veteran.smsCodeMissing', defaultMessage: '手机验证码不能为空' }}
          // Only the back end checks the code.
          rules={[]}
          onSendSms={sendSms}
        />
      </form.Card>
      <PressArea
        hitSlop={8}
        onPress={() =>
          NavigationService.push('Article', { title: formatMessage(benefits), articleId: retiredArticle })
        }
        style={styles.benefits}
      >
        <FormattedMessage {...benefits} style={styles.link} />
      </PressArea>
      <form.Submit onSubmit={apply}>
        {formatMessage({ id: 'member.veteran.apply', defaultMessage: '认证' })}
      </form.Submit>
    </View>
  );
}

const styles = createStyle({
  page: { padding: 12 },
  benefits: { alignSelf: 'flex-start', marginTop: 16 },
  link: { text: 'small', color: '$primaryColor' },
});
