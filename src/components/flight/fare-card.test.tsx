import { NavigationContainer } from '@react-navigation/native';
import { renderInShell } from '@test/render-in-shell';
import { screen } from '@testing-library/react-native';
import type { FlightBrand } from '@/services/types/flight/search';
import { createBooking } from './booking';
import { FareCard } from './fare-card';
import { FlightProvider } from './flight-context';

const fare: FlightBrand = { pricePointUUID: 'Y1', price: 500, priceIncludeTax: 620, cabinCode: 'Y' };

test.each<[Partial<FlightBrand>, shown: RegExp[], hidden: RegExp[]]>([
  [{ remaindNum: '10' }, [/^座位充足$/, /^无餐食$/], [/手提行李/]],
  [{ remaindNum: '3', oriPrice: 500 }, [/^剩3张$/], [/折$/]],
  [{ oriPrice: 1000, discount: '5.0' }, [/^¥1000$/, /^5.0折$/], []],
  [{ isInter: true, point: 80 }, [/^¥620$/], [/积分/]],
  [{ isInter: true, oriPrice: 600 }, [/^¥620$/], [/^¥600$/]],
  [{ point: 80, salePrices: [{ psgType: 'CHD', price: 250 }] }, [/^¥500$/, /^积分80（预估）$/], []],
  [{ handBaggage: { quantity: 1 }, checkedBaggage: { quantity: 0 } }, [/^手提行李1件$/], [/托运/]],
  [
    { rights: ['背包', '', '20公斤', '', '', '', '第七项'] },
    [/^背包$/, /^20公斤$/, /^退票¥0起$/],
    [/第七项/, /改期/],
  ],
  [
    { pricePointUUID: 'DQNHT1', promoCode: 'X', privilege: { memberName: 'PLUS' } },
    [/^机酒特惠$/, /^会员价$/, /^特惠价$/],
    [],
  ],
])('a fare card shows the details of a fare with %j', async (fields, shown, hidden) => {
  await renderInShell(
    <NavigationContainer>
      <FlightProvider>
        <FareCard {...fare} {...fields} />
      </FlightProvider>
    </NavigationContainer>,
  );
  for (const text of shown) expect(screen.getByText(text)).toBeTruthy();
  for (const text of hidden) expect(screen.queryByText(text)).toBeNull();
});

test('another fare for the first flight of a connection resets the later ones', () => {
  const { updateBrands, getBooking } = createBooking(undefined, () => {});
  for (const leg of [0, 1, 0]) updateBrands(fare, 'go', leg);
  expect(getBooking().brands.goBrand).toEqual([fare]);
});

test('only the picked seat product of a leg is ticked', async () => {
  const booking = createBooking(undefined, () => {});
  const seats = ['back', 'front'].map(seatProductCode => ({ ...fare, seatProductCode }));
  booking.updateBrands(seats[1] as FlightBrand, 'go');
  await renderInShell(
    <NavigationContainer>
      <FlightProvider booking={booking.getBooking()}>
        {seats.map(seat => (
          <FareCard key={seat.seatProductCode} {...seat} isTransfer voyageType="go" />
        ))}
      </FlightProvider>
    </NavigationContainer>,
  );
  expect(screen.getAllByLabelText('已选择')).toHaveLength(1);
});
