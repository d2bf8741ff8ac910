import { useEffect } from 'react';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { text, useRouteParams } from '@/app/shell/route-params';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { useIntl } from '@/i18n/intl';
import { NavigationService, useLeave } from '@/platform/navigation';
import { usePersistFn } from '@/platform/use-persist-fn';
import { postApiMemberVerifyResult } from '@/services/certification';
import { useRecord } from '@/utils/hooks/use-record';
import { IdentityRecord } from '../identity-record';

export const params = { from: text };

/** Shows the member's verified identity. Without one, it opens the identity check. */
export default function UserCertification() {
  const { formatMessage } = useIntl();
  const { from } = useRouteParams(params);
  const user = useLoginOnly();
  const leave = useLeave();
  const result = useRecord(postApiMemberVerifyResult, user.answer && {});
  const isMissing = !!user.answer && !result.loading && !result.error && !result.answer?.passed;
  const certify = usePersistFn(() => leave(() => NavigationService.replace('CreateCertification', { from })));
  useEffect(() => {
    if (isMissing) certify();
  }, [isMissing]);
  return (
    <PageContainer title={formatMessage({ id: 'member.certification.title', defaultMessage: '会员认证' })}>
      <RecordView record={user.answer ? result : { ...user, answer: undefined }} empty={null}>
        {({ passed, userName, idNumber, userMobile }) =>
          passed ? (
            <IdentityRecord
              state={formatMessage({ id: 'member.certification.certified', defaultMessage: '已认证' })}
              name={userName}
              idNumber={idNumber}
              mobile={userMobile}
            />
          ) : null
        }
      </RecordView>
    </PageContainer>
  );
}
