import { useEffect, useEffectEvent } from 'react';
import { certificationIntercept } from '@/app/shell/certification-intercept';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { useLeave } from '@/platform/navigation';

/** For screens that serve certified members alone: others are certified first, and then come back. */
export function useCertifiedOnly() {
  const { memberInfo } = useCommonData();
  const { answer: user } = useLoginOnly();
  const leave = useLeave();
  const { verifyStatus = 'SUCCESS' } = memberInfo ?? {};
  const isUncertified = !!user?.id && verifyStatus !== 'SUCCESS';
  const certify = useEffectEvent(() => leave(certificationIntercept));
  useEffect(() => {
    if (isUncertified) certify();
  }, [isUncertified]);
}
