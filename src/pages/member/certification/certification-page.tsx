import { type ReactNode, useEffect, useState } from 'react';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { RecordView } from '@/app/shell/record-view';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { FormPage } from '@/components/form/form-page';
import { Notice } from '@/components/notice/notice';
import { useIntl } from '@/i18n/intl';
import { usePersistFn } from '@/platform/use-persist-fn';
import { postApiMemberVerifyResult } from '@/services/certification';
import { emptyToUndefined } from '@/services/empty-to-undefined';
import { RequestError } from '@/services/request-error';
import type { MemberVerifyResult } from '@/services/types/certification';
import { useRecord } from '@/utils/hooks/use-record';
import { CertificationForm, type CertificationFormProps } from './certification-form';
import { useWayBack } from './use-way-back';

interface CertificationPageProps
  extends Omit<CertificationFormProps, 'mobile' | 'withBankCard' | 'onRefused' | 'onCertified'> {
  /** Route to return to. */
  from?: string;
  /** Called instead of returning. */
  onCertified?: () => void;
  /** Shown above the form. */
  head?: ReactNode;
  /** Shown below the form. */
  children?: ReactNode;
}

/** Loads the result of the identity check. If there is none, the back end may return nothing or refuse. */
async function getResult(): Promise<MemberVerifyResult> {
  try {
    return emptyToUndefined(await postApiMemberVerifyResult()) ?? {};
  } catch (error) {
    if (error instanceof RequestError && error.refusal === 'final') return {};
    throw error;
  }
}

/** Page of the identity check. It asks for a bank card if the personal data isn't sufficient. */
export function CertificationPage({ head, children, from, onCertified, ...form }: CertificationPageProps) {
  const { formatMessage } = useIntl();
  const user = useLoginOnly();
  const { forceRefresh } = useCommonData();
  const returnToScreen = useWayBack(from);
  const [withBankCard, setWithBankCard] = useState(false);
  const result = useRecord(getResult, user.answer && {});

  // The member may be verified already, possibly by a request whose response was lost.
  const isCertified = !!result.answer?.passed;
  const refreshAndReturn = usePersistFn(async () => {
    await forceRefresh(['memberInfo']);
    await returnToScreen();
  });
  useEffect(() => {
    if (isCertified) refreshAndReturn();
  }, [isCertified]);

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
      {head}
      <RecordView record={user.answer ? result : { ...user, answer: undefined }}>
        {({ passed }) =>
          passed ? null : (
            <CertificationForm
              {...form}
              mobile={form.agreement ? undefined : user.answer?.mobile}
              withBankCard={withBankCard}
              onRefused={() => setWithBankCard(true)}
              onCertified={onCertified ?? returnToScreen}
            />
          )
        }
      </RecordView>
      {children}
    </FormPage>
  );
}
