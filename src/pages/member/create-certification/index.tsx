import { handedOver, text, useRouteParams } from '@/app/shell/route-params';
import { BusinessDesignPage } from '@/design/business-design-page';
import { CertificationPage } from '../certification/certification-page';

/** Personal data known from another screen. */
interface KnownPerson {
  idNumber?: string;
  userName?: string;
}

export const params = {
  from: text,
  memberId: text,
  // Not read from links. Otherwise a link could verify the member under another name.
  person: handedOver<KnownPerson>(),
};

/** Identity check of a member. Returns to the screen that asked for it. */
export default function CreateCertification() {
  const { from, memberId, person } = useRouteParams(params);
  return (
    <CertificationPage
      from={from}
      userName={person?.userName}
      idNumber={person?.idNumber}
      inviterMemberId={memberId}
    >
      {memberId ? null : (
        <BusinessDesignPage path="/certification-create" currentPageName="会员认证" isBlock />
      )}
    </CertificationPage>
  );
}
