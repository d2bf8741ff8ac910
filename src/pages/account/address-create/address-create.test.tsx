/*
 * Drives the address form through the rendered app against a simulated back end: the tests open a
 * route, press and type as a user would, and then check `world.accounts[0].addresses` or the
 * request that was sent. The first tests cover prefilling and validation, the later ones editing,
 * the map picker and failing requests. Saved addresses are changed in place in `world`, so a test
 * that compares before and after must clone them first.
 */
import type { World } from '@backend/world';
import { advanceMinutes } from '@test/backend';
import { expectScreen, press, pressUntil, returnToApp, type, wait } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { holdBack, watch } from '@test/watch';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

/**
 * Chooses one level after another. Each name is awaited before its press, because the options of a
 * level can appear only after the level above is chosen.
 */
const choose = async (...names: string[]) => {
  for (const name of names) fireEvent.press(await screen.findByRole('radio', { name }));
};

// Both rows expect the type "bbc": the first passes it, and the second relies on the fallback to
// it in `save`.
test.each([{ addressType: 'bbc' }, {}] as const)(
  'fills in a verified member’s name and number for a new address: %p',
  async params => {
    const world = await renderApp({ loggedIn: true });
    await open('CreateAddress', params);
    await press('请选择所在地区');
    await choose('安徽省', '合肥市', '包河区', '和平街道');
    await type('详细地址', '徽州大道 1 号\n2 单元');
    await press('保存');
    await expectScreen('Home');
    expect(world.accounts[0]?.addresses.at(-1)).toMatchObject({
      type: 'bbc',
      isDefault: false,
      receiverName: '林晓航',
      receiverPhone: '13900001001',
      detail: '徽州大道 1 号\n2 单元',
      districtList: [{ name: '安徽省' }, { name: '合肥市' }, { name: '包河区' }, { name: '和平街道' }],
    });
  },
);

// The order matters here: the name is typed while the profile request is still held back, and the
// answer arrives afterwards. The effect in the form then finds a name but no number, so it fills
// in only the number.
test('a member who loads late fills in the number, but doesn’t replace the typed name', async () => {
  const { mood } = await renderApp({
    loggedIn: true,
    prepare: ({ mood }) => Object.assign(mood, { failing: 'profile/get' }),
  });
  // Failing during the start leaves the app without a member. From here on the request may
  // succeed, but `holdBack` delays its answer until `answer()` is called.
  mood.failing = '';
  const answer = holdBack('profile/get');
  await open('CreateAddress', { addressType: 'bbc' });
  await type('姓名', '周明');
  await answer();
  await screen.findByDisplayValue('13900001001');
  screen.getByDisplayValue('周明');
});

test('an uncertified member enters the receiver', async () => {
  // Any `verifyStatus` other than "SUCCESS" turns prefilling off, so saving the untouched form
  // stops at the missing name.
  const prepare = ({ accounts: [lin] }: World) =>
    Object.assign(lin?.member ?? {}, { verifyStatus: 'UNVERIFIED' });
  await renderApp({ loggedIn: true, prepare });
  await open('CreateAddress', { addressType: 'bbc' });
  await press('保存');
  await screen.findByText('请输入收货人姓名');
});

// Each row gets one check further than the row before: no name, a name of one character, a number
// starting with 128, and finally valid texts without a region. The typed values replace the
// prefilled ones, which would otherwise pass.
test.each([
  ['', '13812345678', '请输入收货人姓名'],
  ['周', '13812345678', '请输入正确的收货人姓名'],
  ['周明', '12812345678', '请输入正确的联系方式'],
  ['周明', '13812345678', '请选择完整的行政区划信息'],
])('name "%s" and number %s: %s', async (name, number, message) => {
  await renderApp({ loggedIn: true });
  await open('CreateAddress', { addressType: 'bbc' });
  await type('姓名', name);
  await type('手机号', number);
  await press('保存');
  await screen.findByText(message);
});

test('a shipping address needs a street, and keeps the rest when it gets one', async () => {
  const world = await renderApp({ loggedIn: true });
  const address = world.accounts[0]?.addresses[1];
  // Removes the street before the snapshot below, so `second` describes an address with only three
  // levels. The form has to reject it although the user changed nothing.
  address?.districtList?.pop();
  // A deep copy is needed, since saving changes the objects in `world` and the comparison at the
  // end would otherwise compare them with themselves.
  const [first, second, third] = structuredClone(world.accounts[0]?.addresses ?? []);
  await open('CreateAddress', { addressId: 40002 });
  await press('保存');
  await screen.findByText('请选择完整的行政区划信息');

  await press(/^所在地区/);
  // Only the street is chosen, because the picker starts from the three levels that are already
  // saved.
  await choose('华山街道');
  await pressUntil('保存', () => screen.getByText('更新成功'));
  const districtList = ['云南省', '昆明市', '五华区', '华山街道'].map(name =>
    expect.objectContaining({ name }),
  );
  // The neighbours must be untouched, and in the edited address only `districtList` may differ.
  expect(world.accounts[0]?.addresses).toEqual([first, { ...second, districtList }, third]);
});

test('ignores a place on the map that comes from a link', async () => {
  const world = await renderApp({ loggedIn: true });
  // The link carries the place as `poi`, which isn't among the route's `params`. The form
  // therefore starts from the saved place, and the saved region survives as well.
  const theirs = JSON.stringify({ name: '别处', latitude: 25, longitude: 102 });
  await open({ path: `/address/create?addressId=40003&poi=${encodeURIComponent(theirs)}` });
  await press('保存');
  await screen.findByText('更新成功');
  expect(world.accounts[0]?.addresses[2]).toMatchObject({
    poi: '昆明长水国际机场',
    districtList: [{ name: '云南省' }, { name: '昆明市' }, { name: '官渡区' }],
  });
});

test('changes an address and its point on the map, and keeps what the form doesn’t show', async () => {
  const world = await renderApp({ loggedIn: true });
  const address = world.accounts[0]?.addresses[2];
  // The form has no field for `isDefault`. Starting from true shows that `save` passes the saved
  // value on instead of resetting it to false.
  Object.assign(address ?? {}, { isDefault: true });
  // The id is a string here, as it would be in a link, and must still find the address.
  await open('CreateAddress', { addressId: '40003' });
  await type('姓名', '林晓');
  await press('定位');
  await press('长水路1号');
  await expectScreen('CreateAddress');
  await screen.findByDisplayValue('林晓');
  await press('保存');
  await screen.findByText('更新成功');
  // The new point on the map clears `districtList`, since the old region belonged to the previous
  // place. The detail wasn't typed again and has to stay.
  expect(address).toMatchObject({
    type: 'o2o',
    isDefault: true,
    receiverName: '林晓',
    detail: '到达层 3 号门',
    poi: '昆明长水国际机场',
    districtList: [],
    addressLatitude: 25.1019,
    addressLongitude: 102.9292,
  });
});

test.each([
  ['after a refused action', () => press('保存')],
  [
    'when the user returns to the app later',
    () => {
      advanceMinutes(15);
      return returnToApp();
    },
  ],
])('keeps the input if the back end refuses everything for a moment %s', async (_, act) => {
  await renderApp({ loggedIn: true });
  await open('CreateAddress', { addressId: 40002 });
  await type('姓名', '林晓');
  // Replaces `fetch` itself, so every request from here on gets this refusal, both the save and
  // the reload of the address.
  const refusal = { success: false, message: '操作太频繁' };
  const send = jest.spyOn(global, 'fetch').mockImplementation(async () => Response.json(refusal));
  await act();
  // In both cases the address is requested again. The short wait after this gives the refused
  // answer time to reach the screen. Without it, the check could pass before the form had a chance
  // to disappear.
  await waitFor(() => expect(send.mock.lastCall?.[0]).toMatch('address/list'));
  await wait(50);
  expect(screen.getByDisplayValue('林晓')).toBeTruthy();
});

test.each([
  ['an address', '?addressId=40003', '更新成功', 2],
  ['a new address', '', '创建成功', 3],
])('saves a place that was chosen on the map after a reload for %s', async (_, query, message, index) => {
  const world = await renderApp({ loggedIn: true });
  // Opens the picker directly by its path, so there is no form underneath that waits for a choice.
  // The picked place has to reach a newly opened form instead.
  await open({ path: `/poi/map-picker${query}` });
  await type('请输入收货地址', '翠湖');
  await press(/翠湖公园/);
  await expectScreen('CreateAddress');
  await type('详细地址', '东门');
  await press('保存');
  await screen.findByText(message);
  // The account starts with three addresses. Editing the one at index 2 leaves max(3, 3) = 3 of
  // them, while a new one at index 3 makes max(3, 4) = 4.
  expect(world.accounts[0]?.addresses).toHaveLength(Math.max(3, index + 1));
  expect(world.accounts[0]?.addresses[index]).toMatchObject({
    type: 'o2o',
    poi: '翠湖公园',
    detail: '东门',
    receiverName: '林晓航',
  });
});

test('a new address for local deliveries keeps the input while the user selects its place, and is listed', async () => {
  await renderApp({ loggedIn: true });
  await open('AddressManage', { addressType: 'o2o' });
  await press('新建地址');
  await type('姓名', '周明');
  await type('详细地址', '东门');
  await press(/^街道信息/);
  await press('翠湖南路24号');
  await expectScreen('CreateAddress');
  // Watches only from here, after the map has been used, to collect the body of the save.
  const sent = watch('address/save');
  await press('保存');
  await expectScreen('AddressManage');
  await screen.findByText('周明');
  // Compares the whole body: the typed name replaced the prefilled one, the number is still the
  // member's, the coordinates are renamed to `lat` and `lon`, and a place from the map has no
  // districts.
  expect(sent).toEqual([
    {
      type: 'o2o',
      isDefault: false,
      receiverName: '周明',
      receiverPhone: '13900001001',
      poi: '石屏会馆',
      location: { lat: 25.0465, lon: 102.7047 },
      detail: '东门',
      districtList: [],
    },
  ]);
});
