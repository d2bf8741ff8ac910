import { useRef } from 'react';
import { useChoice } from '@/app/shell/choice';
import { trustAddress } from '@/app/shell/logged-in-pages';
import { useIntl } from '@/i18n/intl';
import { NavigationService, useLeave, useReturn } from '@/platform/navigation';
import { fetchInsuranceUrl } from '@/services/flight/flight';
import type { TicketBookRequest } from '@/services/types/flight/booking';
import { errorModal } from '@/utils/dialogs';
import { getQueryData } from '@/utils/url';
import { type FilledBooking, toInsuredFlights } from './booking-request';

/**
 * Opens the insurer's page. A return with a code books the trip. A return without one cancels the insurance.
 */
export function useInsurer(onInsured: (request: TicketBookRequest) => void) {
  const { formatMessage } = useIntl();
  const leave = useLeave();
  const insured = useRef<TicketBookRequest>(undefined);
  const insurer = useChoice((insuranceCode: string) => {
    const request = insured.current;
    insured.current = undefined;
    if (request) onInsured({ ...request, insuranceCode });
  });
  useReturn(() => {
    insured.current = undefined;
  });

  return async (request: TicketBookRequest, booking: FilledBooking) => {
    const { resultData } = await fetchInsuranceUrl({ passenger: toInsuredFlights(booking) });
    if (!resultData?.url) {
      errorModal(
        formatMessage({ id: 'common.modal.tipTitle', defaultMessage: '提示' }),
        formatMessage({ id: 'app.request.failed', defaultMessage: '操作未成功，请稍后重试' }),
      );
      return;
    }
    const { tripType, ticketType, flightStore } = booking;
    const trip = `tripType=${tripType}&shoppingKey=${flightStore.flightList?.shoppingKey}&ticketType=${ticketType}`;
    const returnPath = `/fillin-order?${trip}&state=${insurer.id}`;
    // The query may follow a "#".
    const [page, ...search] = resultData.url.split('?');
    const query = { ...getQueryData(`?${search.join('?')}`), redirect_uri: encodeURIComponent(returnPath) };
    const fields = Object.entries(query).map(
      ([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(value)}`,
    );
    const url = `${page}?${fields.join('&')}`;
    leave(() => {
      insured.current = request;
      NavigationService.push('WebPage', { url: trustAddress(url) });
    });
  };
}
