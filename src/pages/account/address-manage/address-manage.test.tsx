/*
 * Tests the address list both as an editable list and as a selection for another screen, by
 * pressing through the rendered app and comparing the simulated back end. Tests of a selection
 * create their `choice` outside the app with `renderHook`, so `onChosen` records what the screen
 * hands back. Addresses are removed or requests made to fail only after the list has loaded, so
 * that the screen works with rows that are already shown.
 */
import { expectScreen, press, pressNth, type } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { watch } from '@test/watch';
import { fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native';
import { useChoice } from '@/app/shell/choice';

/**
 * Finds the receivers by their first character, so every receiver in these tests has to start with
 * 林. The result follows the order of the elements, not their position on the screen.
 */
const names = () => screen.getAllByText(/^林/).map(({ props }) => props.children);

test('makes the chosen address the default one, and deletes the chosen one after a confirmation', async () => {
  const world = await renderApp({
    loggedIn: true,
    // Adds a third address that isn't the default. With only two, there would be no choice between
    // several that can become the default.
    prepare({ accounts: [lin] }) {
      lin?.addresses.push({ ...lin.addresses[0], id: 40004, receiverName: '林小满' });
    },
  });
  const before = structuredClone(world.accounts[0]?.addresses ?? []);
  await open('AddressManage');
  await screen.findAllByText('139****1001');
  expect(names()).toEqual(['林建国', '林晓航', '林小满']);
  // Three addresses but two delete buttons: the default one can't be deleted.
  expect(screen.getAllByText('删除')).toHaveLength(2);

  // Only two boxes are unchecked, 林晓航 and 林小满, so index 1 is 林小满 with the id 40004. Among all
  // three boxes it has index 2, which is the one checked below.
  fireEvent.press(screen.getAllByRole('checkbox', { checked: false })[1] as never);
  // The list positions its rows absolutely, so the order of the elements doesn't change.
  await waitFor(() => expect(screen.getAllByRole('checkbox')[2]).toBeChecked());
  // Exactly one address may be the default: 40004 gains the mark and 40002 loses it.
  const after = before.map(address => ({ ...address, isDefault: address.id === 40004 }));
  expect(world.accounts[0]?.addresses).toEqual(after);

  // The former default address. In the list it is now below the other one that can be deleted.
  await waitFor(() => expect(screen.getAllByText('删除')).toHaveLength(2));
  // The first delete button in the order of the elements still belongs to 林建国, the address 40002,
  // although its row has moved.
  await pressNth('删除', 0);
  await press('确定');
  await waitFor(() => expect(names()).toEqual(['林晓航', '林小满']));
  expect(world.accounts[0]?.addresses).toEqual(after.filter(({ id }) => id !== 40002));
});

test('an address that can’t be deleted stays', async () => {
  const world = await renderApp({ loggedIn: true });
  await open('AddressManage');
  // Set after opening the page, so the list itself is there and only the deletion fails.
  world.mood.failing = 'delete';
  await press('删除');
  await press('确定');
  await screen.findByText('系统繁忙，请稍后重试');
  expect(names()).toHaveLength(2);
});

test('an address that was deleted on another phone leaves the list instead of becoming the default', async () => {
  const world = await renderApp({ loggedIn: true });
  const lin = world.accounts[0];
  await open('AddressManage');
  const [, second] = await screen.findAllByRole('checkbox');
  // Removes 林晓航 behind the app's back. The row is still shown, so the press below asks for an
  // address that the back end no longer has.
  lin?.addresses.shift();
  fireEvent.press(second as never);
  await screen.findByText('该地址不存在或已删除');
  await waitFor(() => expect(names()).toEqual(['林建国']));
  // The refused request must not have taken the mark from the previous default address.
  expect(lin?.addresses.filter(({ isDefault }) => isDefault)).toMatchObject([{ receiverName: '林建国' }]);
});

test('edits the chosen address, and adds one of the listed type', async () => {
  await renderApp({ loggedIn: true });
  await open('AddressManage');
  await screen.findByText('139****1001');
  // The index starts at 0, so this is the second row, which belongs to 40001 because the default
  // address comes first.
  await pressNth('编辑', 1);
  await expectScreen('CreateAddress', { addressId: 40001 });

  await open('AddressManage', { addressType: 'o2o' });
  await waitFor(() => expect(names()).toEqual(['林晓航']));
  await press('新建地址');
  await expectScreen('CreateAddress', { addressType: 'o2o' });
});

test('goes back from editing to the selection first', async () => {
  await renderApp({ loggedIn: true });
  // A `selectedId` without the `routeName` "SelectAddress" opens the editable list first. The
  // first press on Back switches to the selection, and only the second one leaves the page.
  await open('SelectAddress', { selectedId: '40001' });
  await screen.findByText('选择收货地址');
  await press('返回');
  expect(await screen.findByRole('radio', { checked: true })).toHaveAccessibleName(/林晓航/);
  fireEvent.press(screen.getByLabelText('返回'));
  await expectScreen('Home');
});

test('returns the chosen address with all its fields', async () => {
  const onChosen = jest.fn();
  const choice = renderHook(() => useChoice(onChosen)).result.current;
  await renderApp({ loggedIn: true });
  const listed = {
    id: 40002,
    personName: '林建国',
    poiName: '滨湖国际',
    detailAddress: '8栋1002室',
    districtList: [{ id: 340000, level: 1, districtName: '安徽省', districtLevel: 1 }],
  };
  const other = { ...listed, id: 40001, personName: '林晓航' };
  watch('address/list', {
    // The chosen row has an empty `receiverName`, so its label must come from `personName`. The
    // other row differs in name and id, which shows that the pressed one is returned.
    change: () => Response.json({ success: true, data: [other, { ...listed, receiverName: '' }] }),
  });
  await open('SelectAddress', { routeName: 'SelectAddress', choice });
  await press('林建国 安徽省滨湖国际8栋1002室');
  await expectScreen('Home');
  // One call with one record, including the fields that the list doesn't show, such as the levels
  // of the district.
  expect(onChosen.mock.calls).toMatchObject([[listed]]);
});

test('an address that was created during the selection can be chosen', async () => {
  const onChosen = jest.fn();
  const choice = renderHook(() => useChoice(onChosen)).result.current;
  await renderApp({ loggedIn: true });
  // A `choice` alone also makes the page a selection, but it still starts as the editable list,
  // where the button for a new address is.
  await open('AddressManage', { choice, addressType: 'o2o' });
  await press('新建地址');
  await type('姓名', '林小满');
  await type('详细地址', '东门');
  await press(/^街道信息/);
  await press('翠湖南路24号');
  await expectScreen('CreateAddress');
  await press('保存');
  await expectScreen('AddressManage');
  await screen.findByText('林小满');
  // The first press on Back shows the selection.
  await press('返回');
  await press(/^林小满/);
  await expectScreen('Home');
  // The record comes from the reloaded list, so the address that was just created can be handed
  // back like any other.
  expect(onChosen.mock.calls).toMatchObject([[{ type: 'o2o', detail: '东门', poiName: '石屏会馆' }]]);
});
