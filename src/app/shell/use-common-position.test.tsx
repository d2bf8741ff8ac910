import { placeRoutes } from '@backend/routes/site/places';
import { standIns } from '@test/stand-ins';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { transChosenPoi } from '@/utils/location';
import { Container, useCommonData } from './common-data/common-data';
import { useCommonPosition } from './use-common-position';

const places = placeRoutes();
global.fetch = async input => places.request(String(input).split('/stand-in/places')[1] ?? '');

const beside = { latitude: 25.0486, longitude: 102.7042, allowed: true };
beforeEach(() => Object.assign(standIns.location, beside));

/** Opens a screen that needs the position. */
function open(initialState = {}) {
  const { result } = renderHook(() => ({ ...useCommonPosition(), setItem: useCommonData().refresh }), {
    wrapper: ({ children }) => <Container initialState={initialState}>{children}</Container>,
  });
  return result;
}
const settle = (screen: ReturnType<typeof open>) => waitFor(() => expect(screen.current.loading).toBe(false));

test('locates the phone once', async () => {
  const screen = open();
  expect(screen.current.loading).toBe(true);
  await settle(screen);
  const { location, autoPosition, loading } = screen.current;
  expect(location).toMatchObject({
    latitude: 25.0486,
    address: '云南省昆明市五华区翠湖南路67号',
    addressComponent: { adcode: '530102', city: '昆明市', citycode: '0871' },
    poi: { name: '翠湖公园' },
  });
  expect([autoPosition, loading]).toEqual([location, false]);

  Object.assign(standIns.location, { latitude: 39.91, longitude: 116.46 });
  const next = open({ autoPosition, changedPosition: location });
  expect(next.current.loading).toBe(false);
  await settle(next);
  expect(next.current.location).toBe(location);
  await act(() => next.current.refresh());
  expect(next.current.location?.poi.name).toBe('国贸地铁站');
});

test.each([{ allowed: false }, { latitude: undefined }])('has no position after %j', async failure => {
  Object.assign(standIns.location, failure);
  const screen = open();
  await settle(screen);
  expect(screen.current).toMatchObject({ loading: false, location: undefined, autoPosition: undefined });
});

test('a place that the user chooses while the phone is being located is kept', async () => {
  const chosen = await transChosenPoi({
    name: '日坛公园',
    address: '日坛北路6号',
    latitude: 39.9158,
    longitude: 116.444,
    adcode: '110101',
  });
  expect(chosen.addressComponent).toMatchObject({
    adcode: '110101',
    district: '朝阳区',
    streetNumber: '6号',
  });

  const screen = open();
  await act(() => screen.current.setItem('changedPosition', chosen));
  await settle(screen);
  expect(screen.current.location?.poi.name).toBe('日坛公园');
  expect(screen.current.autoPosition?.poi.name).toBe('翠湖公园');
});

test('a place that the user chose before the phone was located is kept', async () => {
  const chosen = { latitude: 39.9158, longitude: 116.444 };
  const screen = open({ changedPosition: chosen });
  await settle(screen);
  expect(screen.current.location).toBe(chosen);
  expect(screen.current.autoPosition?.poi.name).toBe('翠湖公园');
});
