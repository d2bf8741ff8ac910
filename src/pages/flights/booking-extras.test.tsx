/*
 * Checks how insurance, delivery, certificates, seats, meals and baggage end up in the order held
 * by the flight context. `show` renders one component inside `FlightProvider` with a fixed round
 * trip, and `Part` copies the context's value into the module variable `booking` whenever it
 * renders. The tests press and type, then read the order through `order` or pass it to the request
 * builders through `filled`. As the variable is shared and set by rendering, a test has to call
 * `show` before it reads anything.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { press, pressNth, type } from '@test/person';
import { renderInShell } from '@test/render-in-shell';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { useChoice } from '@/app/shell/choice';
import type { Booking, ChosenPassenger, FillinOrder } from '@/components/flight/booking-records';
import { FlightProvider, useFlightBooking } from '@/components/flight/flight-context';
import type { ExtraType } from '@/services/types/codes';
import type { AnclProduct, ChosenExtra } from '@/services/types/flight/ancillaries';
import type { FlightBrand, FlightJourney } from '@/services/types/flight/search';
import CheckedBaggage from './checked-baggage';
import { toBookRequest, toInsuredFlights } from './fillin-order/booking-request';
import { BaggageDeliveryItem } from './fillin-order/extras/baggage-delivery-item';
import { MilitaryPoliceDisabled } from './fillin-order/extras/military-police-disabled';
import { SeatSelect } from './fillin-order/extras/seat-select';
import { TravelInsuranceCard } from './fillin-order/extras/travel-insurance-card';
import Meal from './meal';

/**
 * The key equals the flight number here, which keeps expectations such as 'QZ1 1A' short.
 */
const flight = (flightNo: string) =>
  ({
    flightNo,
    flightInfoKey: flightNo,
    departDate: '2027-03-07',
    orgAirport: { cityName: '北京' },
    dstAirport: { cityName: '上海' },
  }) as FlightJourney;
/**
 * Neither adult has a `passengerType`, while the baby is marked INF. The insurance and seat tests
 * rely on that difference: the baby ends up with neither.
 */
const LIN: ChosenPassenger = { id: 1, lastName: '林', firstName: '晓航', birthday: '1992-05-18' };
const ZHOU: ChosenPassenger = { id: 2, lastName: '周', firstName: '屿', birthday: '1990-11-02' };
const BABY: ChosenPassenger = { id: 3, lastName: '林', firstName: '小满', passengerType: 'INF' };

/**
 * The code doubles as the name, so tests can press a product by its code. `others` is spread last
 * and can override the fields before it.
 */
const product = (
  productType: ExtraType,
  productCode: string,
  salePrice: number,
  others?: AnclProduct,
): AnclProduct => ({
  productType,
  productCode,
  productName: productCode,
  salePrice,
  ...others,
});
/**
 * The dearer offer comes first, so a switch to the cheapest one shows as a change from 50 to 30.
 */
const BAGGAGE = [product('XL', 'bag', 50), product('XL', 'cheap bag', 30)];

const Stack = createNativeStackNavigator();
let booking: ReturnType<typeof useFlightBooking>;
/**
 * A function instead of a value, so that a repeated read inside `waitFor` sees the order of the
 * latest render.
 */
const order = () => booking.order;
const filled = () => ({ ...booking, tripType: 'RT' as const });

interface PartProps {
  component: ComponentType;
  handedOver: Booking;
}

/**
 * The choice is tied to `updatePassengers`, so a screen that answers with a passenger list changes
 * the same order that the tests read.
 */
function Part({ component, handedOver }: PartProps) {
  booking = useFlightBooking();
  const choice = useChoice(booking.updatePassengers);
  const initialParams = { tripType: 'RT', booking: handedOver, choice };
  return (
    <Stack.Navigator>
      <Stack.Screen name="Part" component={component} initialParams={initialParams} />
    </Stack.Navigator>
  );
}

/** Renders one part of a round trip's booking, with every type of extra on sale. */
async function show(component: ComponentType, filledIn: FillinOrder) {
  // Baggage and meals are on sale for QZ1 alone; QZ2 gets an empty list. Insurance and delivery
  // belong to the whole order instead of a flight.
  const anclProducts = [...BAGGAGE, product('CS', 'rice', 45), product('CS', 'noodles', 40)];
  const handedOver: Booking = {
    flightStore: { goFlightDetail: flight('QZ1'), backFlightDetail: flight('QZ2') },
    brands: { goBrand: [], backBrand: [] },
    onePriceSeats: { goSeatList: [], backSeatList: [] },
    ancilInfo: {
      flightProducts: [
        { flightNo: 'QZ1', anclProducts },
        { flightNo: 'QZ2', anclProducts: [] },
      ],
      orderProducts: [
        product('BX', 'cover', 30),
        product('BX', 'refund cover', 25, { insuranceType: 'REFUND' }),
        product('XLJS', 'delivery', 58),
      ],
    },
    order: filledIn,
  };
  await renderInShell(
    <NavigationContainer>
      <FlightProvider booking={handedOver}>
        <Part component={component} handedOver={handedOver} />
      </FlightProvider>
    </NavigationContainer>,
  );
}

test('an insurance covers the chosen passenger on all flights, and can be chosen for a new passenger', async () => {
  await show(TravelInsuranceCard, { passengers: [LIN, ZHOU] });
  await press('周屿');
  await press('cover');
  const insured = () =>
    order().passengers?.map(({ anclProducts = [] }) => anclProducts.map(({ flightNo }) => flightNo));
  // One press covers both flights for the second passenger, while the first, who was not pressed,
  // keeps an empty list.
  await waitFor(() => expect(insured()).toEqual([[], ['QZ1', 'QZ2']]));
  const insurances = toInsuredFlights(filled());
  expect(insurances.map(({ aviation, itemInfo }) => [aviation.flightNo, itemInfo.length])).toEqual([
    ['QZ1', 1],
    ['QZ2', 1],
  ]);

  // The insured passenger leaves and takes the cover along, so the next press has to start afresh.
  // It goes to the adult, and the infant stays without one.
  await act(() => booking.updatePassengers([LIN, BABY]));
  await press('cover');
  await waitFor(() => expect(insured()).toEqual([['QZ1', 'QZ2'], []]));
});

test('a delivery is booked beside other extras, with the typed mobile number and the last count', async () => {
  // An extra of another type is in the order beforehand, to show that adding a delivery does not
  // replace it.
  const itinerary = { productType: 'XCDJS', count: 1 } as const;
  await show(BaggageDeliveryItem, { anclProducts: [itinerary] });
  await press('行李寄送');
  await type('填写接收信息的手机号', '13800001111');
  // The count rises from 1 to 2 between two entries of the number. The second entry must replace
  // the first number without resetting the count.
  await press('增加');
  await type('填写接收信息的手机号', '13800002222');
  await waitFor(() =>
    expect(toBookRequest(filled(), { totalPrice: 0 }).anclProducts).toEqual([
      itinerary,
      { ...product('XLJS', 'delivery', 58), count: 2, contact: { mobile: '13800002222' } },
    ]),
  );
});

test('the number of a certificate stays when its type changes', async () => {
  await show(MilitaryPoliceDisabled, {});
  await type('证件号', '7');
  await press(/警残证/);
  await waitFor(() => expect(order().jjcInfo).toEqual({ type: 'JC', idNo: '7' }));
});

test('a seat belongs to one passenger, and is free once that passenger is removed', async () => {
  // Built anew on each call, so the outbound and return lists share no seat objects and an
  // assignment in one can't show up in the other.
  const seats = () => [
    { seatNo: '1A', seatValue: '*', passengerId: 1 },
    { seatNo: '1C', seatValue: '*' },
  ];
  const onePriceSeatInfo = { goSeatList: seats(), backSeatList: seats() };
  await show(SeatSelect, { passengers: [LIN, ZHOU, BABY], onePriceSeatInfo });
  const holders = () =>
    Object.values(order().onePriceSeatInfo ?? {}).map(list =>
      list.map(({ passengerId }: { passengerId?: unknown }) => passengerId),
    );
  // The first match is the outbound row. Seat 1A stays with passenger 1, who already holds it, and
  // the free 1C goes to passenger 2, hence [1, 2].
  await pressNth(/周屿/, 0);
  for (const name of ['1A', '1C']) fireEvent.press(await screen.findByRole('checkbox', { name }));
  await waitFor(() =>
    expect(holders()).toEqual([
      [1, 2],
      [1, undefined],
    ]),
  );
  // The second match is the return row. Passenger 1 moves from 1A to 1C there and gives up 1A, so
  // no passenger holds two seats on a flight.
  await pressNth(/林晓航/, 1);
  fireEvent.press(await screen.findByRole('checkbox', { name: '1C' }));
  await waitFor(() =>
    expect(holders()).toEqual([
      [1, 2],
      [undefined, 1],
    ]),
  );
  const fare = { pricePointUUID: 'p1' } as FlightBrand;
  const fares = { goBrand: [fare], backBrand: [fare] };
  const { passengers = [] } = toBookRequest({ ...filled(), brands: fares }, { totalPrice: 0 });
  // One line per passenger, in order: the second has 1C outbound and no seat on the return, and
  // the baby has a fare on both flights but no seat.
  const booked = passengers.map(({ goPriceInfo, backPriceInfo }) =>
    [goPriceInfo, backPriceInfo].map(info => `${info?.flightInfoKey} ${info?.pricePointUUIDs[0]?.seatNo}`),
  );
  expect(booked).toEqual([
    ['QZ1 1A', 'QZ2 1C'],
    ['QZ1 1C', 'QZ2 undefined'],
    ['QZ1 undefined', 'QZ2 undefined'],
  ]);

  // Dropping passenger 1 frees 1A outbound and 1C on the return; passenger 2 keeps the outbound
  // 1C.
  await act(() => booking.updatePassengers([ZHOU]));
  await waitFor(() =>
    expect(holders()).toEqual([
      [undefined, 2],
      [undefined, undefined],
    ]),
  );
});

test('confirmed meals are added to each passenger’s other extras', async () => {
  const bag = { ...BAGGAGE[0], count: 1, flightNo: 'QZ1' };
  // The same dish as the one chosen below, but on the other flight, so a merge by product code
  // alone would lose it.
  const riceBack = { ...product('CS', 'rice', 45), count: 1, flightNo: 'QZ2' };
  await show(Meal, { passengers: [{ ...LIN, anclProducts: [bag, riceBack] }, ZHOU, BABY] });
  // The buttons run passenger by passenger, so the third one is the second passenger's first dish.
  const [rice, noodles, riceForZhou] = await screen.findAllByRole('button', { name: '增加' });
  for (const more of [rice, rice, noodles, riceForZhou]) fireEvent.press(more as never);
  await screen.findByText('已选：rice x2、noodles x1');
  // Until the meals are confirmed they live in the screen, and the order still holds what it had
  // before.
  expect(order().passengers?.[0]?.anclProducts).toEqual([bag, riceBack]);
  await press('确定');
  await waitFor(() =>
    expect(order().passengers?.[0]?.anclProducts).toMatchObject([
      bag,
      riceBack,
      { productCode: 'rice', count: 2, flightNo: 'QZ1' },
      { productCode: 'noodles', count: 1, flightNo: 'QZ1' },
    ]),
  );
  expect(order().passengers?.[1]?.anclProducts).toMatchObject([{ productCode: 'rice', count: 1 }]);
});

test('chosen baggage switches to the cheapest offer', async () => {
  const [bag] = BAGGAGE;
  await show(CheckedBaggage, {
    passengers: [{ ...LIN, anclProducts: [{ ...bag, count: 1, flightNo: 'QZ1' }] }],
  });
  // The order holds the offer at 50, yet the screen opens with the one at 30 ticked. Confirming
  // writes that one into the order.
  expect(await screen.findByRole('checkbox', { name: '林晓航 cheap bag' })).toBeChecked();
  await press('确定');
  await waitFor(() =>
    expect(order().passengers?.[0]?.anclProducts).toMatchObject([{ productCode: 'cheap bag', count: 1 }]),
  );
});

test('a passenger who becomes an infant loses meals and baggage', async () => {
  const bag = { ...BAGGAGE[0], count: 1, flightNo: 'QZ1' };
  const meal: ChosenExtra = {
    productType: 'CS',
    productCode: 'rice',
    salePrice: 45,
    count: 1,
    flightNo: 'QZ1',
  };
  const cover: ChosenExtra = { productType: 'BX', productCode: 'cover', count: 1, flightNo: 'QZ1' };
  const child: ChosenPassenger = { ...BABY, passengerType: 'CHD', anclProducts: [bag, meal, cover] };
  await show(SeatSelect, { passengers: [LIN, child] });
  // The type changes through `updatePassengers`, without a press on the screen. Baggage and meal
  // go, while the insurance stays.
  await act(async () => booking.updatePassengers([LIN, { ...child, passengerType: 'INF' }]));
  expect(order().passengers?.[1]?.anclProducts).toEqual([cover]);
});
