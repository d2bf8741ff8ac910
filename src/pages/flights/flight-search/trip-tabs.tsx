import { PanelTabs } from '@/components/flight/panel-tabs';
import { useIntl } from '@/i18n/intl';
import type { TripType } from '@/services/types/flight/search';

interface TripTabsProps {
  value: TripType;
  onChange: (value: TripType) => void;
}

export function TripTabs(props: TripTabsProps) {
  const { formatMessage } = useIntl();
  return (
    <PanelTabs
      {...props}
      tabs={[
        ['OW', formatMessage({ id: 'flights.search.oneWay', defaultMessage: '单程' })],
        ['RT', formatMessage({ id: 'flights.search.roundTrip', defaultMessage: '往返' })],
      ]}
    />
  );
}
