import { PageContainer } from '@/app/shell/page-container';
import { StartOver } from '@/app/shell/start-over';
import { useIntl } from '@/i18n/intl';
import { NavigationService, type Routes } from '@/platform/navigation';

interface NoFlightProps {
  trackTitle: string;
  /** What the search then is for. */
  search?: Routes['FlightSearch'];
}

/** In place of a screen that lacks what was chosen before it. */
export function NoFlight({ trackTitle, search }: NoFlightProps) {
  const { formatMessage } = useIntl();
  return (
    <PageContainer
      title={formatMessage({ id: 'flights.confirm.tickets', defaultMessage: '机票' })}
      trackTitle={trackTitle}
    >
      <StartOver onPress={() => NavigationService.returnTo('FlightSearch', search)} />
    </PageContainer>
  );
}
