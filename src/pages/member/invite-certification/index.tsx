import { useState } from 'react';
import { text, useRouteParams } from '@/app/shell/route-params';
import { CommonImage } from '@/components/image/common-image';
import { useIntl } from '@/i18n/intl';
import { NavigationService, useLeave } from '@/platform/navigation';
import { RECRUITMENT_RESULT } from '@/utils/constants/member';
import { createStyle } from '@/utils/theme';
import { CertificationPage } from '../certification/certification-page';

/** Id of the member who sent the invitation. */
export const params = { memberId: text };

/** Identity check of an invited user. */
export default function InviteCertification() {
  const { formatMessage } = useIntl();
  const { memberId } = useRouteParams(params);
  const leave = useLeave();
  const [isAgreed, agree] = useState(false);
  const succeeded = {
    optResult: RECRUITMENT_RESULT.VERIFY_SUCCESS,
    optMsg: formatMessage({ id: 'member.certification.succeeded', defaultMessage: '认证成功' }),
  };
  return (
    <CertificationPage
      head={<CommonImage source={require('@/images/logo.png')} style={styles.logo} />}
      isInvited
      inviterMemberId={memberId}
      agreement={{ isAgreed, onChange: agree }}
      onCertified={() => leave(() => NavigationService.replace('RecruitmentResult', { result: succeeded }))}
    />
  );
}

const styles = createStyle({ logo: { alignSelf: 'center', width: 195, height: 42, marginVertical: 16 } });
