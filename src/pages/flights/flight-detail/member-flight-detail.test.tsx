import { expectScreen, press, wait } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { holdBack, rewrite } from '@test/watch';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import { DeviceEventEmitter } from 'react-native';
import { NavigationService } from '@/platform/navigation';
import { markOutdated } from '@/services/changes';
import type { FlightJourney } from '@/services/types/flight/search';
import { promoRules } from '../promo-rules';

const tomorrow = addDays(new Date(), 1);

/** Opens a flight from Beijing to Shanghai, as a member who isn't verified. */
async function openFlight(flightNo: string, prepareOffers = () => {}) {
  const world = await renderApp({
    loggedIn: true,
    prepare: ({ accounts: [lin] }) => Object.assign(lin?.member ?? {}, { verifyStatus: 'UNVERIFIED' }),
  });
  // Lists render only their first flights until they are scrolled.
  rewrite('search/list', (name, value) =>
    name === 'goJourney' ? (value as FlightJourney[]).filter(flight => flight.flightNo === flightNo) : value,
  );
  await open('FlightSearch');
  await press(/^去程/);
  await press(new RegExp(`^${format(tomorrow, 'yyyy年MM月d日')}( |$)`));
  await press('查询航班');
  prepareOffers();
  await press(new RegExp(flightNo));
  await expectScreen('FlightDetail');
  return world;
}

const pressFirst = async (name: string) => {
  const [first] = await screen.findAllByRole('button', { name });
  if (first) fireEvent.press(first);
};

test.each([
  ['QZ5105', '经济舱', '去认证', 'CreateCertification', {}],
  ['QZ5127', '月卡会员价', '开通月卡', 'PlusMemberBuy', { memberType: 'month' }],
  ['QZ5127', '优惠券价', '开通年卡', 'PlusMemberBuy', { memberType: 'year' }],
])(
  'a user who may not buy the fare of %s (%s) is led to where they can qualify',
  async (flight, tab, way, name, params) => {
    await openFlight(flight);
    await press(tab);
    await pressFirst('选购');
    await pressFirst('订票');
    await press(way);
    await expectScreen(name, params);
  },
);

test('a user who becomes a PLUS member after a refusal can buy the fare', async () => {
  const world = await openFlight('QZ5127');
  const buy = async () => {
    await press('月卡会员价');
    await pressFirst('选购');
    await pressFirst('订票');
  };
  await buy();
  await press('开通月卡');
  await expectScreen('PlusMemberBuy');
  Object.assign(world.accounts[0]?.member ?? {}, { plusMemberRecordList: [{}] });
  markOutdated();
  await act(async () => NavigationService.pop());
  await expectScreen('FlightDetail');
  // A toast covers the page during the refetch.
  await wait(500);
  await buy();
  await press('继续购买');
  await expectScreen('FlightSeatSelect');
});

test.each<[string, () => unknown]>([
  ['gone back to the flights', () => NavigationService.pop()],
  ['closed the fares', () => DeviceEventEmitter.emit('hardwareBackPress')],
])('the reason why a fare can’t be booked isn’t shown once the user has %s', async (_, leave) => {
  await openFlight('QZ5127');
  promoRules.responses.clear();
  const answer = holdBack('search/notice');
  await press('月卡会员价');
  await pressFirst('选购');
  await pressFirst('订票');
  await screen.findByTestId('loading-overlay');
  await act(async () => void leave());
  await answer();
  await wait(100);
  expect(screen.queryByText('开通月卡')).toBeNull();
});

test('a user who has closed the fares while the seats were loading stays on the page', async () => {
  await openFlight('QZ5119');
  const answer = holdBack('seat');
  await pressFirst('选购');
  await pressFirst('订票');
  await screen.findByTestId('loading-overlay');
  await act(async () => void DeviceEventEmitter.emit('hardwareBackPress'));
  await answer();
  await wait(300);
  await expectScreen('FlightDetail');
});

test('cabins without rows aren’t offered for the choice of seats', async () => {
  await openFlight('QZ5115', () => rewrite('flight/seatMap', { cabinModels: [{ rowInfo: [] }] }));
  await press('候补申请');
  await screen.findByText('暂无数据');
});

test('a request for the waiting list uses the fare shown on the card', async () => {
  await openFlight('QZ5115', () =>
    rewrite('detail.mulprice', (name, value) => (name === 'brands' ? (value as unknown[]).reverse() : value)),
  );
  await press('候补申请');
  await expectScreen('FlightSeatSelect', { pricePointUUID: `QZ5115.${format(tomorrow, 'yyyy-MM-dd')}.R` });
});

test('a cabin is selected only once its fares have loaded', async () => {
  await openFlight('QZ5119');
  rewrite('detail.mulprice', { resultData: undefined });
  await press('公务舱');
  await screen.findByText('该舱位暂无可售票价');
  expect(screen.getByRole('tab', { selected: true, name: '经济舱' })).toBeTruthy();
  expect(screen.getByText('轻享经济舱')).toBeTruthy();
});

test('an offer without fares is hidden', async () => {
  await openFlight('QZ5119', () =>
    rewrite('detail.mulprice', (name, value) =>
      name === 'journeys' ? [{ promoCode: 'UHT', canBook: true, brands: [] }, ...(value as object[])] : value,
    ),
  );
  expect(await screen.findAllByRole('button', { name: '选购' })).toHaveLength(1);
});
