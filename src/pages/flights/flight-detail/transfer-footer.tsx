/*
 * Draws the foot bar of a connection, whose button stays disabled until the shared booking holds
 * as many fares as there are legs.
 */
import { useFlightBooking } from '@/components/flight/flight-context';
import { FootBar } from '@/components/page/foot-bar';
import { useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { useDetailParams } from './detail-params';

interface TransferFooterProps {
  /** Number of flights. Each needs a fare. */
  legs: number;
  handleSubmit: () => void;
}

/** The button that continues once every flight has a fare. */
export function TransferFooter({ legs, handleSubmit }: TransferFooterProps) {
  const { formatMessage } = useIntl();
  const { brands } = useFlightBooking();
  const { tripType, voyageType } = useDetailParams();
  // Picks the fares of the direction on screen, so outbound fares don't enable the button on the
  // way back.
  const chosen = voyageType === 'go' ? brands.goBrand : brands.backBrand;
  // With two legs and one fare, 1 < 2 disables the button; the second fare enables it. The label
  // announces the return flights on the way out of a round trip.
  return (
    <FootBar>
      <Button type="primary" disabled={chosen.length < legs} onPress={handleSubmit}>
        {tripType === 'RT' && voyageType === 'go'
          ? formatMessage({ id: 'flights.detail.chooseReturn', defaultMessage: '选择返程' })
          : formatMessage({ id: 'flights.detail.next', defaultMessage: '下一步' })}
      </Button>
    </FootBar>
  );
}
