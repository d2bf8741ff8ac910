import { useEffect } from 'react';
import { certificationIntercept } from '@/app/shell/certification-intercept';
import { useCommonRecord } from '@/app/shell/common-data/use-common-record';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { useLeave } from '@/platform/navigation';
import { usePersistFn } from '@/platform/use-persist-fn';

/**
 * For screens that only verified members can use. Others are sent to the identity check, and return
 * afterwards. Returns the member as a record, to render the screen with.
 */
export function useCertifiedOnly() {
  const user = useLoginOnly();
  const member = useCommonRecord('memberInfo');
  const leave = useLeave();
  const { verifyStatus = 'SUCCESS' } = member.answer ?? {};
  const isUncertified = !!user.answer && verifyStatus !== 'SUCCESS';
  const certify = usePersistFn(() => leave(certificationIntercept));
  useEffect(() => {
    if (isUncertified) certify();
  }, [isUncertified]);
  return user.answer ? member : { ...user, answer: undefined };
}
