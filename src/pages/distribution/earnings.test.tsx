/*
 * Tests the screens for a distributor's income, orders and customers through the rendered app.
 * Each test starts the app with the same prepared user, opens a screen by its route name and
 * checks the texts a person would see. Tests that need special data rewrite an answer after the
 * app has started but before the screen that requests it is opened.
 */
import type { World } from '@backend/world';
import { advanceMinutes } from '@test/backend';
import { expectScreen, press, returnToApp, type } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { rewrite } from '@test/watch';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { NavigationService } from '@/platform/navigation';
import { DAY } from '@/utils/constants/durations';
import { formatDate } from '@/utils/dates';
import { userStorage } from '@/utils/user-storage';

/**
 * Array.reverse works in place, so this changes the order of the accounts in the test world itself
 * before the app is used.
 */
const asZhou = { prepare: ({ accounts }: World) => accounts.reverse(), loggedIn: true };
/**
 * Collects the text of nested elements too. An element with the children '+' and a nested text
 * '12积分' gives '+12积分'.
 */
const textOf = ({ children }: ReactTestInstance): string =>
  children.map(child => (typeof child === 'string' ? child : textOf(child))).join('');

// Restores what jest.spyOn has replaced, so that a mock can't reach the next test.
afterEach(() => jest.restoreAllMocks());

it('shows the total income of the selected period and status', async () => {
  await renderApp(asZhou);
  await open('DistributionIncome', { status: 'settled' });
  await screen.findAllByText('已结算');
  expect(screen.getByRole('tab', { name: '实际收益' })).toBeSelected();
  expect(screen.queryByText('未结算')).toBeNull();
  await press('预计收益');
  await press('近七天');
  await press('昨天');
  await screen.findAllByText('未结算');
  expect(screen.queryByText('已结算')).toBeNull();
  expect(screen.getByRole('tab', { name: '预计收益' })).toBeSelected();
  const yesterday = formatDate(Date.now() - DAY, 'day');
  // toMatch with a string looks for it anywhere in the text, so a time after the date does no
  // harm.
  for (const day of screen.getAllByText(/^\d{4}-/)) expect(textOf(day)).toMatch(yesterday);
  // Waits for the end of the list. Rows of a page that is still missing would make the sum below
  // too small.
  await screen.findByText('没有更多啦！');
  // Matches come in the order of the screen, so the total at the top is the first and the rows
  // follow. parseInt reads '+12积分' as 12 and ignores the unit.
  const [subtotal, ...rows] = screen
    .getAllByText(/^\+\d+积分$/)
    .map(text => Number.parseInt(textOf(text), 10));
  expect(rows.reduce((sum, points) => sum + points, 0)).toBe(subtotal);
});

it('refetches today’s income after midnight', async () => {
  await renderApp(asZhou);
  await open('DistributionIncome', { tab: 1 });
  await screen.findAllByText(/^\+\d+积分$/);
  // A full day crosses midnight whatever the hour at which the test runs.
  advanceMinutes(24 * 60);
  await returnToApp();
  await screen.findByText('暂无收益明细');
  screen.getByText('+0积分');
});

it('shows a total of 0 without any income', async () => {
  await renderApp(asZhou);
  // An answer without a summary has to read as a total of 0.
  rewrite('page-with-summary', { summary: null });
  await open('DistributionIncome');
  await screen.findByText('+0积分');
});

it.each([
  ['DistributionIncome', 'page-with-summary', '+179.7积分'],
  ['DistributionOrders', 'distribute/order/page', '179.7积分'],
] as const)('%s doesn’t round rewards', async (name, address, points) => {
  await renderApp(asZhou);
  // A reward of 1.797 is displayed as 179.7 points. Rounding to whole points would show 180 and
  // fail.
  rewrite(address, { reward: 1.797 });
  await open(name);
  await screen.findAllByText(points);
});

it('shows the customer and the reward of the order with a number', async () => {
  const { pastSales } = await renderApp(asZhou);
  for (const [sellerId, skuId, customer, reward] of [
    [66_003, 3000101, '客户: 138****0633(一级)', '784积分'],
    [66_003, 3010201, '客户: 138****1899(一级)', '2188积分'],
    [66_003, 3000301, '客户: 138****0422(一级)', '优惠券'],
    // A distributor whom the user has invited sold this one.
    [66_211, 3000101, /\(二级\)$/, '118积分'],
  ] as const) {
    // Takes the order code from the test data, so that it needn't be written down here.
    const sale = pastSales.find(each => each.sellerId === sellerId && each.skuId === skuId);
    await open('Home');
    await open('DistributionOrders', { keyword: sale?.orderCode });
    await screen.findByText(customer);
    screen.getByText(reward);
  }
  await open('Home');
  await open('DistributionOrders', { tab: 'finished' });
  expect(screen.getByRole('tab', { name: '已完成' })).toBeSelected();
});

it('finds the orders of an item, and keeps the search history', async () => {
  await renderApp(asZhou);
  await open('DistributionOrders');
  await screen.findAllByText(/^云岭小粒咖啡/);
  await press('搜索');
  await type('订单编号、商品名称', '颈枕');
  fireEvent(screen.getByPlaceholderText('订单编号、商品名称'), 'submitEditing');
  await expectScreen('DistributionOrders', { keyword: '颈枕' });
  await screen.findAllByText(/颈枕/);
  // Rows of the previous search may remain until the new ones arrive, hence the wait. queryByText
  // returns null for no match, where getByText would throw.
  await waitFor(() => expect(screen.queryByText(/^云岭小粒咖啡/)).toBeNull());
  expect(await userStorage().getRecord('distribution-order-search-his')).toEqual(['颈枕']);
  // The tabs keep the keyword.
  await press('已完成');
  await screen.findByText('暂无推荐订单');
  await press('未完成');
  await screen.findAllByText(/颈枕/);
  await press('不再搜索“颈枕”');
  await screen.findAllByText(/^云岭小粒咖啡/);
  // A single step back must leave the orders, so neither the search nor the tabs may have stacked
  // another copy of the screen.
  NavigationService.goBack();
  await waitFor(() => expect(NavigationService.getCurrentNav()?.name).not.toBe('DistributionOrders'));
});

// Each tab is checked with a customer who belongs there and one who doesn't. The wait for the
// first has to come before the check for absence, which would also pass on a list that is still
// loading.
it('lists direct and indirect customers', async () => {
  await renderApp(asZhou);
  await open('DistributionCustomer');
  await screen.findByText(/花市书店$/);
  await press('直接');
  await screen.findByText(/阿雅$/);
  expect(screen.queryByText(/花市书店$/)).toBeNull();
  await press('间接');
  await screen.findByText(/花市书店$/);
  expect(screen.queryByText(/一碗米线$/)).toBeNull();
  await open('DistributionMySubordinate');
  for (const recruit of ['秦朗', '古丽娜尔·买买提艾力江', '章鱼小姐']) await screen.findByText(recruit);
  expect(screen.queryByText('沈知夏')).toBeNull();
});
