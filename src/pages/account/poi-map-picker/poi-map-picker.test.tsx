import { expectScreen, press } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { screen } from '@testing-library/react-native';

test('offers the places at the new position after the map has moved', async () => {
  await renderApp({ loggedIn: true });
  await open({ path: '/poi/map-picker?addressId=40003&center=116.3975,39.909' });
  await screen.findByText('中华路4号');
  await press('我的位置');
  await press('翠湖南路67号');
  await expectScreen('CreateAddress', { addressId: 40003 });
  await screen.findByText(/翠湖公园/);
});
