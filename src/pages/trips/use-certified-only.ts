import { useEffect } from 'react';
import { certificationIntercept } from '@/app/shell/certification-intercept';
import { useCommonRecord } from '@/app/shell/common-data/use-common-record';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { useLeave } from '@/platform/navigation';
import { usePersistFn } from '@/platform/use-persist-fn';

/**
 * For screens that serve certified members alone: others are certified first, and then come back. Gives the member as
 * a record, around all that there is to fill in.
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
