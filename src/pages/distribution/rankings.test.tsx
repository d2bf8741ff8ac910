/*
 * Opens the ranking page as a logged-in user, switches the period and then the ranking, and checks
 * that the list changes. With customer binding off, the income ranking remains as plain text and
 * can't be pressed.
 */
import { press } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { screen } from '@testing-library/react-native';
import { getStartEndDate } from './distribution-rank-list/periods';

it('ranks distributors by income or by customers, with the user at the top', async () => {
  await renderApp({ prepare: ({ accounts }) => accounts.reverse(), loggedIn: true });
  await open('DistributionRankList');
  await press('上周');
  await screen.findByText(/^排名：第\d+名$/);
  expect(screen.getAllByText(/^¥[\d.]+$/).length).toBeGreaterThan(3);
  await press('收益排行');
  await press('客户排行');
  await screen.findAllByText(/^\d+人$/);
  // A leftover amount in yuan would mean that the income list is still shown.
  expect(screen.queryByText(/^¥/)).toBeNull();
  expect(screen.getAllByText(/^.\*{3}$/).length).toBeGreaterThan(3);
  // The period stays.
  screen.getByText(getStartEndDate('LAST_WEEK'), { exact: false });
  await open('Home');
  await open('DistributionRankList', { customerBindingEnable: 'OFF' });
  await screen.findByText('收益排行');
  expect(screen.queryByRole('button', { name: '收益排行' })).toBeNull();
});
