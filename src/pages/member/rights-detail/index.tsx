import { useState } from 'react';
import { useCommonRecord } from '@/app/shell/common-data/use-common-record';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { number, text, useRouteParams } from '@/app/shell/route-params';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { useIntl } from '@/i18n/intl';
import { useReturn } from '@/platform/navigation';
import type { BenefitQuery } from '@/services/types/member';
import { useRecord } from '@/utils/hooks/use-record';
import { createStyle } from '@/utils/theme';
import { getRights } from '../rights';
import { RightsView } from '../rights-view';

/** Without `levelId`, the page shows the benefits of the paid membership. */
export const params = { levelId: text, index: number };

/** Explains the benefits of a level, one at a time. */
export default function RightsDetailPage() {
  useLoginOnly();
  const { formatMessage } = useIntl();
  const profile = useCommonRecord('memberInfo');
  const { answer: member } = profile;
  const { levelId, index } = useRouteParams(params);
  const owner: Pick<BenefitQuery, 'ownerId' | 'ownerTypeDict'> | undefined = levelId
    ? { ownerId: levelId, ownerTypeDict: 'LEVEL' }
    : member?.id
      ? { ownerId: member.id, ownerTypeDict: 'PAID_SERVICE' }
      : undefined;
  const rights = useRecord(getRights, owner && { retailFormatId: member?.retailFormatId, ...owner }, {
    isOnShow: true,
  });
  // A return to the screen selects the initial benefit again.
  const [returns, setReturns] = useState(0);
  useReturn(() => setReturns(returns + 1));
  return (
    <PageContainer
      title={formatMessage({ id: 'user.member.rightsDetail', defaultMessage: '会员权益' })}
      style={styles.white}
      headerStyle={styles.white}
      titleStyle={styles.dark}
      iconStyle={styles.dark}
    >
      <RecordView
        record={owner ? rights : { ...profile, answer: undefined }}
        empty={<RightsView rights={[]} />}
      >
        {found => <RightsView key={returns} rights={found} index={index} />}
      </RecordView>
    </PageContainer>
  );
}

const styles = createStyle({
  white: { backgroundColor: '$white' },
  dark: { color: '#222222' },
});
