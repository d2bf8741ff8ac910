import type { World } from '@backend/world';
import { expectScreen, press } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { standIns } from '@test/stand-ins';
import { watch } from '@test/watch';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import '@/platform/location'; // with its stand-in

beforeEach(() => {
  // The last test withdraws the permission, so it is granted again before each test.
  standIns.location.allowed = true;
});

test('shows the distance from the selected delivery address to the shops', async () => {
  await renderApp({
    loggedIn: true,
    prepare({ accounts: [lin] }) {
      const airport = lin?.addresses.find(({ type }) => type === 'o2o');
      const lake = { ...airport, id: 1, poi: '翠湖公园', addressLatitude: 25.05, addressLongitude: 102.7 };
      // The lake comes first in the list, but the test selects the airport. The distance must
      // follow the selected address, not the first one.
      lin?.addresses.unshift(lake);
    },
  });
  await open('Search', { sortType: 'shop', shopType: 'O2O' });
  await screen.findByText('距离我 23.413 km');
  await open('PoiPicker');
  fireEvent.press(await screen.findByText('云南省昆明市官渡区昆明长水国际机场到达层 3 号门'));
  await screen.findByText('距离我 23.847 km');
  await open('PoiPicker');
  await press('重新定位');
  // Locating again closes the page by itself, and the distance returns to its first value.
  await expectScreen('Search');
  await screen.findByText('距离我 23.413 km');
});

test('shows the first two addresses, all after a press, and lets the user add one', async () => {
  const copy = ({ accounts: [lin] }: World) => {
    const airport = lin?.addresses.find(({ type }) => type === 'o2o');
    const districtList = [{ id: 530111, level: 3, name: '官渡区' }];
    lin?.addresses.push(
      { ...airport, id: 1, detail: 'A 座', districtList },
      { ...airport, id: 2, detail: 'B 座' },
    );
  };
  await renderApp({ loggedIn: true, prepare: copy });
  // Addresses for nearby shops may use another field for the region's name.
  watch('/address/list', {
    change: async answer =>
      new Response((await answer.text()).replaceAll('"name"', '"districtName"'), answer),
  });
  await open('PoiPicker');
  await screen.findByText(/官渡区.*A 座/);
  // The airport and its first copy fill the two visible places, so the second copy appears only
  // after expanding.
  expect(screen.queryByText(/B 座/)).toBeNull();
  await press('展开全部地址');
  await screen.findByText(/B 座/);
  await press('新建地址');
  await expectScreen('CreateAddress', { addressType: 'o2o' });
});

test('lets the user select an address if the phone can’t be located', async () => {
  standIns.location.allowed = false;
  await renderApp();
  await open('PoiPicker');
  await screen.findByText('无法获取您的位置');
  await press('重新定位');
  // The text now appears twice: in the section for nearby places and in the toast of the failed
  // attempt.
  await waitFor(() => expect(screen.getAllByText('无法获取您的位置')).toHaveLength(2));
  await expectScreen('PoiPicker');
});
