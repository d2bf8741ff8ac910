import { useState } from 'react';
import { useIntl } from '@/i18n/intl';
import { Button, type ButtonProps } from '@/kit/button/button';
import { Loading } from '@/kit/loading/loading';
import { fetchFlightEbp } from '@/services/flight/check-in';
import type { CheckInTicket, EBoardingPass } from '@/services/types/flight/check-in';
import { useSubmit } from '@/utils/hooks/use-submit';
import { BoardingPass } from './boarding-pass';
import { digits, flightOf } from './check-in-ticket';

interface PassButtonProps extends Omit<ButtonProps, 'onPress' | 'children'> {
  ticket: CheckInTicket;
}

/** Shows the boarding pass of who is checked in. */
export function PassButton({ ticket, ...button }: PassButtonProps) {
  const { formatMessage } = useIntl();
  const [pass, setPass] = useState<EBoardingPass>({});
  const [isOpen, setIsOpen] = useState(false);
  const [show, isLoading] = useSubmit(async () => {
    setPass((await fetchFlightEbp({ ...flightOf(ticket), etCode: digits(ticket.ticketNo) })) ?? {});
    setIsOpen(true);
  });
  return (
    <>
      <Button {...button} onPress={show}>
        {formatMessage({ id: 'tickets.pass.title', defaultMessage: '电子登机牌' })}
      </Button>
      <BoardingPass pass={pass} visible={isOpen} onClose={() => setIsOpen(false)} />
      <Loading toast visible={isLoading} />
    </>
  );
}
