import { NavigationContainer } from '@react-navigation/native';
import { press } from '@test/person';
import { renderInShell } from '@test/render-in-shell';
import { fireEvent, screen } from '@testing-library/react-native';
import type { PassengerFarePrice } from '@/services/types/flight/search';
import type { ShownFlight } from '../journey';
import { FlightInfo } from './flight-info';

const leg = (flightNo: string, from: string, to: string): ShownFlight => ({
  flightNo,
  orgAirport: { cityName: from, airportName: `${from}机场` },
  dstAirport: { cityName: to, airportName: `${to}机场` },
  arrTerminal: '--',
  departDate: '2026-12-31',
  departTime: '08:00',
  arrivalDate: '2026-12-31',
  arrivalTime: '10:00',
});

test('a connection shows its first and last leg with their fares, and all legs after a press', async () => {
  const goFlightDetail = {
    ...leg('QZ1', '昆明', '成都'),
    moreFlights: [leg('QZ2', '成都', '西安'), leg('QZ3', '西安', '北京')],
  };
  const goBrand = [
    { cabinCode: 'Y', salePrices: [{ psgType: 'ADT' as const, price: 610 }] },
    { cabinCode: 'M', isInter: true, salePrices: [{ psgType: 'ADT' as const, price: 320, yq: 20 }] },
    {
      cabinCode: 'C',
      salePrices: [{} as PassengerFarePrice],
      salePrice: { price: 980 },
      refundRuleText: '公务舱免费退改',
    },
  ];
  await renderInShell(
    <NavigationContainer>
      <FlightInfo
        flightStore={{ goFlightDetail, backFlightDetail: leg('QZ4', '北京', '昆明') }}
        brands={{ goBrand }}
        tripType="OW"
      />
    </NavigationContainer>,
  );
  screen.getByText('单程');
  screen.getByText('昆明 昆明机场 - 成都 成都机场');
  screen.getByText('西安 西安机场 - 北京 北京机场');
  expect(screen.queryByText('¥320')).toBeNull();
  fireEvent.press(screen.getByText('¥980'));
  await screen.findByText('公务舱免费退改');
  await press('关闭');
  fireEvent.press(screen.getByText('08:00-10:00'));
  await screen.findByText('QZ1 / QZ2 / QZ3');
  screen.getByText('¥320');
  expect(screen.getAllByText('¥980')).toHaveLength(1);
});

test('a stop of unknown duration shows only its place', async () => {
  const goFlightDetail = {
    ...leg('QZ1', '昆明', '北京'),
    stopInfos: [{ cityName: '郑州', airportName: '新郑机场' }],
  };
  await renderInShell(
    <NavigationContainer>
      <FlightInfo flightStore={{ goFlightDetail }} brands={{ goBrand: [] }} tripType="OW" />
    </NavigationContainer>,
  );
  screen.getByText('经停 郑州 新郑机场');
  fireEvent.press(screen.getByText('08:00-10:00'));
  await screen.findByText('经停');
  expect(screen.queryByText(/停留/)).toBeNull();
});
