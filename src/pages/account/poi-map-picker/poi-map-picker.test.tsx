/*
 * Opens the map picker by a link, so no other screen waits for the place, and both tests end in
 * the address form. The first moves the map with its locate button, the second calls the map's
 * handler and holds back answers to see what can be chosen meanwhile.
 */
import { expectScreen, press } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { holdBack } from '@test/watch';
import { act, screen } from '@testing-library/react-native';
import { MapView } from '@/platform/map-view';

test('offers the places at the new position after the map has moved', async () => {
  await renderApp({ loggedIn: true });
  await open({ path: '/poi/map-picker?addressId=40003&center=116.3975,39.909' });
  await screen.findByText('中华路4号');
  await press('我的位置');
  await press('翠湖南路67号');
  await expectScreen('CreateAddress', { addressId: 40003 });
  await screen.findByText(/翠湖公园/);
});

test('on a slow network only a place at the current position can be chosen, and only one', async () => {
  await renderApp({ loggedIn: true });
  await open({ path: '/poi/map-picker?center=116.3975,39.909' });
  await screen.findByText('中华路4号');
  const showPlaces = holdBack('places/near');
  const { onStatusChangeComplete } = screen.UNSAFE_getByType(MapView).props;
  act(() => void onStatusChangeComplete?.({ latitude: 25.0486, longitude: 102.7042 }));
  // The old place must vanish at once, before the new answer is let through.
  expect(screen.queryByText('中华路4号')).toBeNull();
  await showPlaces();
  await screen.findByText('翠湖南路67号');

  // Holds back the requests after the choice, so that the overlay stays long enough to be seen.
  const choose = holdBack('places/near');
  await press('翠湖南路67号');
  await screen.findByTestId('loading-overlay');
  await choose();
  await expectScreen('CreateAddress');
});
