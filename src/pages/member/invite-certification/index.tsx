import { useState } from 'react';
import { RecordView } from '@/app/shell/record-view';
import { text, useRouteParams } from '@/app/shell/route-params';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { FormPage } from '@/components/form/form-page';
import { CommonImage } from '@/components/image/common-image';
import { Notice } from '@/components/notice/notice';
import { useIntl } from '@/i18n/intl';
import { NavigationService, useLeave } from '@/platform/navigation';
import { RECRUITMENT_RESULT } from '@/utils/constants/member';
import { createStyle } from '@/utils/theme';
import { CertificationForm } from '../create-certification/certification-form';

/** Who has sent the invitation. */
export const params = { memberId: text };

/** Certifies somebody whom a member has invited. */
export default function InviteCertification() {
  const { formatMessage } = useIntl();
  const { memberId } = useRouteParams(params);
  const user = useLoginOnly();
  const leave = useLeave();
  const [isAgreed, agree] = useState(false);
  const [withBankCard, setWithBankCard] = useState(false);
  const succeeded = {
    optResult: RECRUITMENT_RESULT.VERIFY_SUCCESS,
    optMsg: formatMessage({ id: 'member.certification.succeeded', defaultMessage: '认证成功' }),
  };
  return (
    <FormPage
      title={formatMessage({ id: 'member.certification.title', defaultMessage: '会员认证' })}
      top={
        withBankCard ? (
          <Notice
            content={formatMessage({
              id: 'member.certification.needsBankCard',
              defaultMessage: '认证失败，须填写银行卡信息完成认证',
            })}
          />
        ) : null
      }
    >
      <CommonImage source={require('@/images/logo.png')} style={styles.logo} />
      <RecordView record={user}>
        {({ mobile }) => (
          <CertificationForm
            isInvited
            agreement={{ isAgreed, onChange: agree }}
            mobile={mobile}
            inviterMemberId={memberId}
            withBankCard={withBankCard}
            onRefused={() => setWithBankCard(true)}
            onCertified={() =>
              leave(() => NavigationService.replace('RecruitmentResult', { result: succeeded }))
            }
          />
        )}
      </RecordView>
    </FormPage>
  );
}

const styles = createStyle({ logo: { alignSelf: 'center', width: 195, height: 42, marginVertical: 16 } });
