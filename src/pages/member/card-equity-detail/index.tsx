/*
 * Takes a list of benefits and an index from the route params and hands both to RightsView. If the
 * list is missing, StartOver offers the way to Card instead.
 */
import { PageContainer } from '@/app/shell/page-container';
import { handedOver, needed, number, useRouteParams } from '@/app/shell/route-params';
import { StartOver } from '@/app/shell/start-over';
import { useIntl } from '@/i18n/intl';
import type { RightItem } from '../rights';
import { RightsView } from '../rights-view';

/**
 * useRouteParams reads the route by these keys, so callers have to pass `rights` and `index`.
 */
export const params = { rights: needed(handedOver<RightItem[]>()), index: number };

/** Explains the benefits of a card, one at a time. */
export default function CardEquityDetail() {
  const { formatMessage } = useIntl();
  const { rights, index } = useRouteParams(params);
  return (
    <PageContainer
      title={formatMessage({ id: 'member.card.rightsOf', defaultMessage: 'PLUS卡权益' })}
      trackTitle="plus-member-rights"
      forceInset={{ bottom: 'never' }}
    >
      {rights ? <RightsView rights={rights} index={index} /> : <StartOver to="Card" />}
    </PageContainer>
  );
}
