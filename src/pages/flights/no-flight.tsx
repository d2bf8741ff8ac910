import { PageContainer } from '@/app/shell/page-container';
import { StartOver } from '@/app/shell/start-over';
import { useIntl } from '@/i18n/intl';
import { NavigationService, type Routes } from '@/platform/navigation';

interface NoFlightProps {
  trackTitle: string;
  /** Route params of the new search. */
  search?: Routes['FlightSearch'];
}

/** Shown when a screen was opened without the flight chosen before it. */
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
