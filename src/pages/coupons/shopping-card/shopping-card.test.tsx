/*
 * Walks through the gift card page once: checks both tabs, cancels a binding, then confirms it.
 * The steps share one rendered app, so each relies on the state left by the one before.
 */
import { press, pressUntil, type } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { watch } from '@test/watch';
import { screen, waitFor } from '@testing-library/react-native';

const CODE = '请输入卡密绑定礼品卡';
const numbers = () => screen.getAllByText(/^卡号/).map(({ props }) => props.children);
/**
 * Compares the whole list in order, so it keeps waiting while cards of the other tab are still
 * there.
 */
const expectCards = (...ids: string[]) =>
  waitFor(() => expect(numbers()).toEqual(ids.map(id => `卡号 8866 0005 ${id}`)));

test('a gift card is only added after a confirmation, and then listed with the usable ones', async () => {
  await renderApp({ loggedIn: true });
  await open('ShoppingCard');
  await expectCards('7001', '7002');
  for (const amount of ['面值 ¥500.00', '余额 ¥36.00']) screen.getByText(amount);
  await press('不可使用(2)');
  await expectCards('7003', '7004');

  // Starts before the first attempt, so the empty list after cancelling covers both the rejected
  // code and the cancelled one.
  const sent = watch('card/exchange');
  await type(CODE, 'KORVANA');
  await press('绑定');
  await screen.findByText('请输入长度为20的绑定码');
  await type(CODE, 'KORVANA2026');
  await pressUntil('绑定', () => screen.getByText(/^是否将当前礼品卡绑定到本账户/));
  await press('取消');
  await waitFor(() => expect(screen.queryByText(/^是否将当前礼品卡绑定到本账户/)).toBeNull());
  expect(sent).toEqual([]);
  screen.getByDisplayValue('KORVANA2026');

  await pressUntil('绑定', () => screen.getByText(/^是否将当前礼品卡绑定到本账户/));
  await press('确定');
  await screen.findByText(/^绑定成功/);
  expect(await screen.findByRole('tab', { name: '可使用(3)' })).toBeSelected();
  await expectCards('7001', '7002', '7005');
  expect(screen.getByPlaceholderText(CODE)).toHaveDisplayValue('');
  expect(sent).toEqual([{ resourceCode: 'KORVANA2026' }]);
});
