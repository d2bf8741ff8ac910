import type { World } from '@backend/world';
import { advanceMinutes } from '@test/backend';
import { expectScreen, press, pressNth, pressUntil, wait } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { REFUSAL, refuseRequests } from '@test/watch';
import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native';
import { NavigationService } from '@/platform/navigation';
import { DAY } from '@/utils/constants/durations';
import { useSelection } from './use-selection';

const left = ({ accounts }: World, opType: string) =>
  accounts[0]?.operations.filter(each => each.opType === opType).map(({ targetId }) => targetId);

test('"select all" includes rows that load later, but no deselected ones', () => {
  const { result, rerender } = renderHook((rows: number[]) => useSelection(rows, row => row), {
    initialProps: [1, 2, 3],
  });
  act(() => result.current.toggle(1));
  act(() => result.current.selectAll(true));
  act(() => result.current.toggle(2));
  rerender([1, 2, 3, 4]);
  expect(result.current.selected).toEqual([1, 3, 4]);
});

test('the headings "today" and "yesterday" change after midnight, and the selected items are deleted', async () => {
  const prepare = ({ accounts: [account] }: World) =>
    account?.operations.forEach((each, index) => {
      each.updatedAt = Date.now() - index * DAY;
    });
  const world = await renderApp({ loggedIn: true, prepare });
  await open('BrowseRecord');
  const headings = () => screen.getAllByRole('heading').map(({ props }) => props.children);
  await screen.findByText('今天');
  expect(headings().slice(1, 4)).toEqual(['今天', '昨天', expect.stringMatching(/^\d{4}-\d\d-\d\d$/)]);

  advanceMinutes(24 * 60);
  await press('编辑');
  expect(headings()[1]).toBe('昨天');

  const [first, , , ...others] = left(world, 'LOOK') ?? [];
  for (const index of [1, 2]) fireEvent.press(screen.getAllByRole('checkbox')[index] as never);
  await press('删除(2)');
  await waitFor(() => expect(left(world, 'LOOK')).toEqual([first, ...others]));
});

test('opens a favourite, deletes one, then a selected one, then all others', async () => {
  const world = await renderApp({ loggedIn: true });
  await open('MyCollection');
  await press(/飞机模型/);
  await expectScreen('ItemDetail');
  expect(NavigationService.getParams()).toEqual({ shopItemId: 30004, shopId: 5001 });
  await act(async () => NavigationService.pop());

  await pressNth('删除', 0);
  await waitFor(() => expect(screen.queryByText(/飞机模型/)).toBeNull());
  expect(left(world, 'FAVORITES')).toEqual([30001, 30012, 30006]);

  await press('编辑');
  fireEvent.press(screen.getAllByRole('checkbox')[1] as never);
  await pressUntil('删除(1)', () => expect(left(world, 'FAVORITES')).toEqual([30001, 30006]));
  await press('全选');
  await pressUntil('删除(2)', () => screen.getByText('收藏为空'));
  expect(left(world, 'FAVORITES')).toEqual([]);
  expect(left(world, 'LOOK')).toHaveLength(12);
  expect(screen.queryByText('完成')).toBeNull();
});

test('opens the second viewed item, a flight product, which then moves to today', async () => {
  const world = await renderApp({
    loggedIn: true,
    prepare({ accounts: [lin] }) {
      const viewed = lin?.operations.filter(({ opType }) => opType === 'LOOK').slice(0, 2) ?? [];
      for (const each of viewed) each.updatedAt = Date.now() - 3 * DAY;
      Object.assign(viewed[1] ?? {}, { targetId: 30805 });
      Object.assign(lin ?? {}, { operations: viewed });
    },
  });
  await open('BrowseRecord');
  await press(/^出行福袋/);
  await expectScreen('RandomItemDetail');
  expect(NavigationService.getParams()).toEqual({ shopItemId: 30805, shopId: 5001 });
  await waitFor(() => expect(left(world, 'LOOK')).toEqual([30805, 30001]));
  await act(async () => NavigationService.pop());
  await screen.findByText('今天');
  expect(screen.getAllByText(/^(出行福袋|云岭小粒咖啡)/)).toHaveLength(2);
});

test('a new selection starts empty, and survives a refused deletion', async () => {
  const world = await renderApp({ loggedIn: true });
  const before = left(world, 'FAVORITES');
  await open('MyCollection');
  await press('编辑');
  fireEvent.press(screen.getAllByRole('checkbox')[0] as never);
  await press('完成');
  await press('编辑');
  // A press on the item selects it, too.
  fireEvent.press(screen.getByText(/^云岭小粒咖啡/));
  fireEvent.press(screen.getAllByRole('checkbox')[2] as never);
  const accept = refuseRequests('batch-cancel');
  await press('删除(2)');
  await screen.findByText(REFUSAL);
  expect(left(world, 'FAVORITES')).toEqual(before);
  accept();
  await pressUntil('删除(2)', () => expect(left(world, 'FAVORITES')).toEqual([30004, 30006]));
  await waitFor(() => expect(screen.getAllByRole('checkbox')).toHaveLength(3));
});

test('deleted favourites stay hidden if the refetch fails', async () => {
  const world = await renderApp({ loggedIn: true });
  await open('MyCollection');
  await screen.findByText(/飞机模型/);
  world.mood.failing = 'page-UP-item';
  for (const remaining of [3, 2]) {
    await pressNth('删除', 0);
    await waitFor(() => expect(screen.getAllByText('删除')).toHaveLength(remaining));
    // The page ignores a second tap within that time.
    await wait(600);
  }
});
