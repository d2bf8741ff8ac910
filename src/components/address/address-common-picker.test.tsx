/*
 * Tests the region picker through its rendered sheet, pressing what a user sees and awaiting each
 * list. A small parent component stores the confirmed region and passes it back, so a test can
 * close the sheet and open it again as a form would. A mock behind that parent records which
 * regions are handed out and how often. Some tests rewrite, watch or fail the district requests to
 * reach empty lists and errors.
 */
import { renderInShell } from '@test/render-in-shell';
import { rewrite, watch } from '@test/watch';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { type ComponentProps, useState } from 'react';
import { Text } from 'react-native';
import { userStorage } from '@/utils/user-storage';
import { AddressCommonPicker } from './address-common-picker';

type Props = Omit<ComponentProps<typeof AddressCommonPicker>, 'children'>;

/**
 * Its own `initAddress` and `handleOk` come after the spread, so they win over the props. The
 * state is set before the test's callback runs, and the next opening starts from the new region.
 */
function Region({ handleOk, ...props }: Props) {
  const [region, setRegion] = useState(props.initAddress);
  return (
    <AddressCommonPicker
      {...props}
      initAddress={region}
      handleOk={next => {
        setRegion(next);
        handleOk?.(next);
      }}
    >
      <Text>送至</Text>
    </AddressCommonPicker>
  );
}

async function openPicker(props: Props = {}) {
  const chosen = jest.fn();
  await renderInShell(<Region {...props} handleOk={chosen} />);
  fireEvent.press(screen.getByText('送至'));
  return chosen;
}
/**
 * One name after another, because the list of a level appears only after the level above was
 * pressed. `findByRole` waits for it.
 */
const choose = async (...names: string[]) => {
  for (const name of names) fireEvent.press(await screen.findByRole('radio', { name }));
};
const close = () => fireEvent.press(screen.getByLabelText('关闭'));
/**
 * Waits until the rows are gone. Otherwise the press could come before the sheet has closed, and
 * old rows could satisfy the next query.
 */
const reopen = async () => {
  await waitFor(() => expect(screen.queryByRole('radio')).toBeNull());
  fireEvent.press(screen.getByText('送至'));
};

const anhui = { province: '安徽省', provinceId: 340000, provinceCode: '340000' };
const hefei = { city: '合肥市', cityId: 340100, cityCode: '340100' };
const baohe = { region: '包河区', regionId: 340111, regionCode: '340111' };

test('calls handleOk only once, after the last level was selected', async () => {
  const chosen = await openPicker({ level: 3 });
  // The back end may leave out the level.
  rewrite('/api/basic/district/page', { level: null });
  await choose('安徽省', '合肥市', '包河区');
  // A second tap on the same county while the sheet closes. The picker must ignore it, or
  // `handleOk` would run twice.
  fireEvent.press(screen.getByRole('radio', { name: '包河区' }));
  await waitFor(() => expect(chosen).toHaveBeenCalledWith({ ...anhui, ...hefei, ...baohe }));

  await reopen();
  // With three stored levels and `level` 3 the sheet opens at index min(3, 2) = 2, the counties,
  // with the stored one checked.
  await screen.findByRole('radio', { name: '包河区', checked: true });
  close();
  expect(chosen).toHaveBeenCalledTimes(1);
});

test('a new selection on a higher level resets the levels below', async () => {
  const chosen = await openPicker({ initAddress: { ...anhui, ...hefei, ...baohe } });
  // Here `level` is 4 by default, so three known levels open the list of streets.
  await screen.findByRole('radio', { name: '和平街道' });
  fireEvent.press(screen.getByRole('button', { name: '安徽省' }));
  await choose('福建省');
  await screen.findByRole('radio', { name: '福州市' });
  // Selecting at index 0 keeps `chosen.slice(0, 0)`, nothing, plus the new province. The old city
  // and county must not survive.
  expect(screen.queryByText('合肥市')).toBeNull();
  close();
  await waitFor(() =>
    expect(chosen).toHaveBeenCalledWith({ province: '福建省', provinceId: 350000, provinceCode: '350000' }),
  );
});

test('an incomplete region doesn’t replace the stored one', async () => {
  const stored = async () => JSON.parse((await userStorage().get('addressObj')) ?? 'null');
  await userStorage().set('addressObj', JSON.stringify(anhui));
  const chosen = await openPicker({ level: 3, remembered: true, mustComplete: true });
  await choose('合肥市');
  close();
  // Closed with two of three levels, the picker neither saves nor reports. It still keeps both
  // selected, so the county can be chosen directly below.
  await reopen();
  expect(await stored()).toEqual(anhui);
  expect(chosen).not.toHaveBeenCalled();

  await choose('包河区');
  await waitFor(() => expect(chosen).toHaveBeenCalled());
  expect(await stored()).toEqual({ ...anhui, ...hefei, ...baohe });
});

test('the delivery region opens at once, without a request for the user’s addresses', async () => {
  await renderInShell(<Region remembered initAddress={anhui} />);
  // Watches only from here on, so requests made while the shell renders don't count.
  const requests = watch('/address/list');
  fireEvent.press(screen.getByText('送至'));
  await screen.findByRole('radio', { name: '合肥市' });
  expect(requests).toEqual([]);
});

test('a region without lower levels can be changed', async () => {
  const chosen = await openPicker();
  rewrite('parentId=340000', (_, value) => (Array.isArray(value) ? [] : value));
  await choose('安徽省');
  await waitFor(() => expect(chosen).toHaveBeenCalledWith(anhui));

  await reopen();
  // Opening asks for the cities first, gets none and steps back to the provinces instead of
  // closing.
  await screen.findByRole('radio', { name: '安徽省', checked: true });
  await choose('福建省', '福州市');
});

test('a region whose city no longer exists can be changed', async () => {
  const merged = { city: '巢湖市', cityId: 341400, region: '居巢区', regionId: 341402 };
  await openPicker({ initAddress: { ...anhui, ...merged } });
  // The prefix covers the parents 341400 and 341402. Opening therefore steps back twice, from the
  // streets over the counties to the cities of the province.
  rewrite('parentId=3414', (_, value) => (Array.isArray(value) ? [] : value));
  await choose('合肥市', '包河区');
  await screen.findByRole('radio', { name: '和平街道' });
});

test('without an initial region the sheet reopens with the last selection', async () => {
  await renderInShell(
    <AddressCommonPicker>
      <Text>送至</Text>
    </AddressCommonPicker>,
  );
  fireEvent.press(screen.getByText('送至'));
  await choose('安徽省', '合肥市');
  await screen.findByRole('radio', { name: '包河区' });
  close();
  await reopen();
  await screen.findByRole('radio', { name: '包河区' });
  screen.getByRole('button', { name: '合肥市' });
});

test('a list that failed to load offers a retry', async () => {
  const world = await renderInShell(<Region />);
  // Set before the press, because the list is requested when the sheet opens.
  world.mood.failing = 'district';
  fireEvent.press(screen.getByText('送至'));
  const retry = await screen.findByText('重试');
  world.mood.failing = '';
  fireEvent.press(retry);
  await screen.findByRole('radio', { name: '安徽省' });
});
