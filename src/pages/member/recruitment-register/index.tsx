/*
 * Finishes a registration by checking the person against a bank card. The exported page only
 * decides whether there is data from the previous form: if so it draws BankCardForm, otherwise a
 * way to start over. The handed-over data is used twice, as the initial values of the form and as
 * the base of the request, where the edited fields replace it. After a reply the member's data is
 * refreshed, and the result page takes the place of both forms.
 */
import { useState } from 'react';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { PageContainer } from '@/app/shell/page-container';
import { handedOver, needed, useRouteParams } from '@/app/shell/route-params';
import { StartOver } from '@/app/shell/start-over';
import { Agreement } from '@/components/account-form/agreement';
import { IdentityRow } from '@/components/account-form/identity-row';
import { FormPage } from '@/components/form/form-page';
import { useForm } from '@/components/form/use-form';
import { Icon } from '@/components/icon/icon';
import { NoticeBar } from '@/components/notice/notice-bar';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { NavigationService, useLeave } from '@/platform/navigation';
import { postApiRecruitmentByPay } from '@/services/recruitment';
import type { BankCardRecruitmentRequest } from '@/services/types/recruitment';
import { normalizeDocumentNumber } from '@/utils/identity';
import { createStyle, themes } from '@/utils/theme';
import { BankCardRows, type BankCardValues } from '../bank-card-rows';
import { checkIdentity } from '../check-identity';
import { remindToAgree } from '../remind-to-agree';

/**
 * The request without the two card fields, which are the part that this page adds.
 */
type Recruit = Omit<BankCardRecruitmentRequest, 'bankCard' | 'bankCardType'>;

/**
 * Can still be missing when the page is drawn, which is why the component checks it before use.
 */
export const params = { recruit: needed(handedOver<Recruit>()) };

/** Identity check by bank card, for users whose mobile number wasn't sufficient. */
export default function RecruitmentRegister() {
  const { formatMessage } = useIntl();
  const { recruit } = useRouteParams(params);
  // The form is a component of its own so that its hooks run only when there is a recruit to take
  // the initial values from.
  if (recruit) return <BankCardForm recruit={recruit} />;
  return (
    <PageContainer title={formatMessage({ id: 'member.certification.title', defaultMessage: '会员认证' })}>
      <StartOver to="MemberRecruitment" />
    </PageContainer>
  );
}

function BankCardForm({ recruit }: { recruit: Recruit }) {
  const { formatMessage } = useIntl();
  const { forceRefresh } = useCommonData();
  const leave = useLeave();
  const { userName, idNo, mobile } = recruit;
  // Kept apart from the form's values, so the tick isn't part of the request and certify has to
  // check it itself. It starts unticked, whatever was agreed to in the previous form.
  const [isAgreed, agree] = useState(false);
  // Name, document number and mobile come from the previous form, while the card fields have no
  // initial value.
  const form = useForm<BankCardValues & Pick<Recruit, 'userName' | 'idNo' | 'mobile'>>({
    userName,
    idNo,
    mobile,
  });

  // Checks the agreement first and the document number second; if either fails, nothing is sent.
  // If the request is rejected, the code after it doesn't run, so the form stays open with its
  // values and can be submitted again.
  async function certify(values: BankCardValues & Pick<Recruit, 'userName' | 'idNo' | 'mobile'>) {
    if (!isAgreed) return remindToAgree();
    if (!checkIdentity(values.idNo)) return;
    // The spread has to come first, so that corrections win over the handed-over data. If 沈知秋 is
    // corrected to 沈秋, the request contains 沈秋, but still the mobile and the other fields of the
    // recruit.
    const result = await postApiRecruitmentByPay({
      ...recruit,
      bankCard: values.bankCard,
      bankCardType: values.bankCardType,
      userName: values.userName,
      idNo: normalizeDocumentNumber(values.idNo),
    });
    // Awaited before the page is left, because the result page and later screens read the same
    // member record and could otherwise show the status from before the check.
    await forceRefresh(['memberInfo']);
    // Both forms are replaced, not just this one. Otherwise going back from the result would
    // reopen a registration that is already complete.
    leave(() =>
      NavigationService.replaceFlow(['MemberRecruitment', 'RecruitmentRegister'], 'RecruitmentResult', {
        result,
      }),
    );
  }

  const placeholder = { id: 'user.userSetting.placeholderEnter', defaultMessage: '请输入' } as const;
  // The mobile is shown but disabled. The request takes it from the recruit and not from the
  // form's values, so an edit would have no effect.
  return (
    <FormPage
      title={formatMessage({ id: 'member.certification.title', defaultMessage: '会员认证' })}
      top={
        <NoticeBar
          animated={false}
          closable
          icon={<Icon type="zhuyix" size="xs" color={themes.$statusBasic} />}
          text={formatMessage({
            id: 'member.recruit.needsBankCard',
            defaultMessage: '请补充并完善银行信息，以便通过认证',
          })}
        />
      }
      foot={
        <form.Submit
          onSubmit={certify}
          busyText={formatMessage({ id: 'member.recruit.verifying', defaultMessage: '认证中' })}
        >
          {formatMessage({ id: 'member.recruit.join', defaultMessage: '成为认证会员' })}
        </form.Submit>
      }
    >
      <form.Card labelWidth={88}>
        <FormattedMessage
          id="member.recruit.bank"
          defaultMessage="银行信息"
          role="heading"
          style={styles.caption}
        />
        <BankCardRows numberFirst />
        <FormattedMessage
          id="member.recruit.person"
          defaultMessage="会员信息"
          role="heading"
          style={styles.caption}
        />
        <form.Text
          name="userName"
          label={{ id: 'member.recruit.fullName', defaultMessage: '姓名' }}
          placeholder={placeholder}
          required={{ id: 'member.recruit.fullNameMissing', defaultMessage: '请输入姓名' }}
        />
        <IdentityRow name="idNo" />
        <form.Text
          name="mobile"
          label={{ id: 'member.certification.mobile', defaultMessage: '手机号' }}
          required={{ id: 'user.forgetPassword.pleaseEnterPhoneNumber', defaultMessage: '请输入手机号' }}
          fieldProps={{ disabled: true }}
        />
      </form.Card>
      <Agreement checked={isAgreed} onChange={agree} />
    </FormPage>
  );
}

const styles = createStyle({ caption: { text: 'title', padding: 12 } });
