import { type ReactNode, useState } from 'react';
import { RecordView } from '@/app/shell/record-view';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { FormPage } from '@/components/form/form-page';
import { Notice } from '@/components/notice/notice';
import { useIntl } from '@/i18n/intl';
import { CertificationForm, type CertificationFormProps } from './certification-form';

interface CertificationPageProps
  extends Omit<CertificationFormProps, 'mobile' | 'withBankCard' | 'onRefused'> {
  /** Above the form. */
  head?: ReactNode;
  /** Below it. */
  children?: ReactNode;
}

/** The page on which a member is certified. Where the person isn't enough, it asks for a bank card, too. */
export function CertificationPage({ head, children, ...form }: CertificationPageProps) {
  const { formatMessage } = useIntl();
  const user = useLoginOnly();
  const [withBankCard, setWithBankCard] = useState(false);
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
      <RecordView record={user}>
        {({ mobile }) => (
          <CertificationForm
            {...form}
            mobile={form.agreement ? undefined : mobile}
            withBankCard={withBankCard}
            onRefused={() => setWithBankCard(true)}
          />
        )}
      </RecordView>
      {children}
    </FormPage>
  );
}
