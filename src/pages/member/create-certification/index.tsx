import { handedOver, text, useRouteParams } from '@/app/shell/route-params';
import { BusinessDesignPage } from '@/design/business-design-page';
import { CertificationPage } from '../certification/certification-page';

/** What is known of the person from another screen. */
interface KnownPerson {
  idNumber?: string;
  userName?: string;
}

export const params = {
  from: text,
  memberId: text,
  // Only from another screen: by a link, the member would be certified as whoever the link names.
  person: handedOver<KnownPerson>(),
};

/** Certifies that a member is who the identity card names, and leads back to the screen that asked for it. */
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
