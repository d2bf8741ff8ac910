/*
 * Loads one PLUS card by the id in the route and shows its benefits, starting at the index in the
 * route. getRights turns the card's benefit list into rights, which RecordView passes on to
 * RightsView.
 */
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { number, text, useRouteParams } from '@/app/shell/route-params';
import { useIntl } from '@/i18n/intl';
import { getPlusCardDetail } from '@/services/member-cards';
import type { ById } from '@/services/types/query';
import { useRecord } from '@/utils/hooks/use-record';
import { toCardRight } from '../rights';
import { RightsView } from '../rights-view';

export const params = { id: text, index: number };

/**
 * A missing card or a card without benefits gives an empty list, so map has an array to work on.
 */
const getRights = async (query: ById) =>
  ((await getPlusCardDetail(query))?.benefitDescList ?? []).map(toCardRight);

/** Explains the benefits of a PLUS membership, one at a time. */
export default function PlusMemberRights() {
  const { formatMessage } = useIntl();
  const { id, index } = useRouteParams(params);
  const rights = useRecord(getRights, id ? { id } : undefined);
  // The key joins id and index, so new route parameters mount a fresh RightsView.
  return (
    <PageContainer
      title={formatMessage({ id: 'member.card.rightsOf', defaultMessage: 'PLUS卡权益' })}
      trackTitle="plus-member-rights"
      forceInset={{ bottom: 'never' }}
    >
      <RecordView record={rights} empty={<RightsView rights={[]} />}>
        {found => <RightsView key={`${id} ${index}`} rights={found} index={index} />}
      </RecordView>
    </PageContainer>
  );
}
