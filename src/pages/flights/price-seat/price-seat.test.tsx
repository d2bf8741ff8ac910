/*
 * Runs the seat page in the whole app, with one outbound flight and a fixed price of 536.8 for the
 * cabins.
 */
import { press } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { rewrite } from '@test/watch';
import { fireEvent, screen, within } from '@testing-library/react-native';
import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import { createBooking } from '@/components/flight/booking';
import type { FlightJourney } from '@/services/types/flight/search';

/**
 * The flight goes into a booking first, since the page shows no map without a chosen flight. The
 * price is rewritten before the page opens and requests it.
 */
async function openSeatMap() {
  await renderApp({ loggedIn: true });
  const flight = {
    flightNo: 'QZ5107',
    flightInfoKey: `QZ5107.${format(addDays(new Date(), 1), 'yyyy-MM-dd')}`,
  };
  const { updateFlightDetail, getBooking } = createBooking(undefined, () => {});
  updateFlightDetail(flight as FlightJourney, 'go');
  rewrite('search/cabins', { price: 536.8 });
  await open('PriceSeat', { booking: getBooking(), tripType: 'OW', voyageType: 'go', ...flight });
  await press('选择座位');
}

test('a press on a price selects it', async () => {
  await openSeatMap();
  const price = within(screen.getByRole('button', { name: '经济舱·随机座 ¥536.8' }));
  fireEvent.press(price.getByText('¥536.8'));
  await screen.findByText('继续');
});

// In floating point, 3 × 536.8 gives 1610.3999999999999, which the closing `$` of the pattern
// would reject.
test('the total of several seats is exact to the cent', async () => {
  await openSeatMap();
  // Matches free seats in rows 50 to 59 at the rewritten price.
  const free = screen.getAllByRole('checkbox', { name: /^5\d[A-F] ¥536.8$/, checked: false });
  for (const seat of free.slice(0, 3)) fireEvent.press(seat);
  await screen.findByText(/^共3人，总价 ¥1610.4$/);
});
