import { useState } from 'react';
import { RecordView } from '@/app/shell/record-view';
import { handedOver, text, useRouteParams } from '@/app/shell/route-params';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { FormPage } from '@/components/form/form-page';
import { Notice } from '@/components/notice/notice';
import { BusinessDesignPage } from '@/design/business-design-page';
import { useIntl } from '@/i18n/intl';
import { CertificationForm } from './certification-form';

/** Whom somebody is taken for. */
interface KnownPerson {
  idNumber?: string;
  userName?: string;
}

export const params = {
  from: text,
  memberId: text,
  // Only from a screen that knows it: with a link's, the member would be certified as whoever the link names.
  person: handedOver<KnownPerson>(),
};

/** Certifies that a member is who the identity card names. Who asked for it gets the member back. */
export default function CreateCertification() {
  const { formatMessage } = useIntl();
  const { from, memberId, person } = useRouteParams(params);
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
      <RecordView record={user}>
        {({ mobile }) => (
          <CertificationForm
            from={from}
            userName={person?.userName}
            idNumber={person?.idNumber}
            mobile={mobile}
            inviterMemberId={memberId}
            withBankCard={withBankCard}
            onRefused={() => setWithBankCard(true)}
          />
        )}
      </RecordView>
      {memberId ? null : (
        <BusinessDesignPage path="/certification-create" currentPageName="会员认证" isBlock />
      )}
    </FormPage>
  );
}
