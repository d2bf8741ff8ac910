/*
 * Plays withdrawals through the pages against a simulated server: applying, saving and removing
 * accounts, browsing the list, and checking amounts. The tests read and change the world that
 * renderApp returns, to compare what the user sees with what the server has stored. `watch`
 * collects the requests to a path and can lose the response, while `world.mood` delays requests or
 * makes them fail. Several tests make sure that something happens once, although a button was
 * pressed twice or a response got lost.
 */
import type { World } from '@backend/world';
import { expectScreen, press, pressNth, pressTwice, pressUntil, type } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { rewrite, watch } from '@test/watch';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { findAmountError } from './distribution-withdraw/amount-error';

/** Logs in as Zhou, who has income from recommendations. */
const asZhou = { prepare: ({ accounts }: World) => accounts.reverse(), loggedIn: true };
/**
 * Gives each withdrawal as cents and account number, the newest first: ¥12.5 to 13900001003
 * becomes [1250, '13900001003']. The first account is Zhou's, because asZhou reverses them.
 */
const withdrawalsIn = ({ accounts }: World) =>
  accounts[0]?.withdrawals.map(({ cents, receiver }) => [cents, receiver.account]);

/**
 * Collects the strings of nested texts, since an amount can be spread over several elements.
 */
const textOf = ({ children }: ReactTestInstance): string =>
  children.map(child => (typeof child === 'string' ? child : textOf(child))).join('');

/**
 * Finds the field by ¥0 even if it already holds another amount, so it can be called repeatedly.
 */
const enter = (amount: string) => type('¥0', `¥${amount}`);

/** Selects the next or the previous type of account. */
async function chooseType(actionName: 'increment' | 'decrement') {
  // The lookahead skips 提现方式设置, which starts with the same words but opens the settings.
  await press(/^提现方式(?!设置)/);
  // Moves the picker by one step, as a screen reader does, so no scrolling has to be simulated.
  fireEvent(await screen.findByRole('adjustable'), 'accessibilityAction', { nativeEvent: { actionName } });
  await press('确定');
}

it('withdraws an amount once, and updates the balance', async () => {
  const world = await renderApp(asZhou);
  // `map` makes a new array, so later withdrawals don't change this one.
  const before = withdrawalsIn(world) ?? [];
  await open('DistributionWithdraw');
  // Reads the number at the end of the line, to calculate the new balance from what the page
  // showed.
  const [, left = ''] = /([\d.]+)$/.exec((await screen.findByText(/^当前可提余额/)).children.join('')) ?? [];
  expect(screen.getByRole('button', { name: '立即提现' })).toBeDisabled();
  // The wide yen sign and the space at the end are accepted: the server gets 1250 cents, and the
  // field then shows ¥12.5.
  await type('¥0', '￥12.5 ');
  // Keeps the request running, so that the second press and the back button arrive before the
  // answer.
  world.mood.delay = 300;
  await pressTwice('立即提现');
  await act(async () => void DeviceEventEmitter.emit('hardwareBackPress'));
  await screen.findByText('提现申请成功');
  await screen.findByText(`当前可提余额：¥${(Number(left) - 12.5).toFixed(2)}`);
  // Two presses have added a single withdrawal.
  expect(withdrawalsIn(world)).toEqual([[1250, '13900001003'], ...before]);
  // Withdrawals have a limit, so the amount stays for another one.
  expect(screen.getByLabelText('提现金额')).toHaveDisplayValue('¥12.5');

  // Without the new balance the button is disabled, but the withdrawal doesn't seem to have failed.
  world.mood.failing = 'assets-account';
  // Two more than at the start, because the first withdrawal of this test counts too.
  await pressUntil('立即提现', () => expect(withdrawalsIn(world)).toHaveLength(before.length + 2));
  await screen.findByText('系统繁忙，请稍后重试');
  expect(screen.getByRole('button', { name: '立即提现' })).toBeDisabled();
});

it('shows why a withdrawal was refused, and lets the user try again', async () => {
  const world = await renderApp(asZhou);
  const [zhou] = world.accounts;
  const before = withdrawalsIn(world) ?? [];
  await open('DistributionWithdraw');
  await screen.findByText(/^当前可提余额/);
  await enter('20');
  // Only the server knows about this, so the page learns of it from the refusal.
  Object.assign(zhou?.distributor ?? {}, { status: 'DISABLED' });
  await press('立即提现');
  await screen.findByText('您不是分销员，或权限已冻结');
  expect(screen.queryByText('提现申请成功')).toBeNull();
  expect(withdrawalsIn(world)).toEqual(before);
  Object.assign(zhou?.distributor ?? {}, { status: 'ENABLED' });
  // 9.99 is just below the minimum of 10.00, and 99999 is more than the balance. Neither adds a
  // withdrawal, as the count after the next attempt shows.
  for (const [amount, problem] of [
    ['9.99', '单次提现不可低于10.00元'],
    ['99999', '提现金额不可超过可提现金额'],
  ] as const) {
    await enter(amount);
    await pressUntil('立即提现', () => screen.getByText(problem));
  }
  await enter('20');
  await pressUntil('立即提现', () => expect(withdrawalsIn(world)).toHaveLength(before.length + 1));
  expect(withdrawalsIn(world)).toEqual([[2000, '13900001003'], ...before]);
});

it('opens the list of withdrawals if the response is lost', async () => {
  const world = await renderApp(asZhou);
  const count = withdrawalsIn(world)?.length ?? 0;
  // The server carries out the withdrawal, but the app never gets the answer and can't tell
  // whether it worked.
  const applied = watch('/withdraw/apply', { lost: true });
  await open('DistributionWithdraw');
  await screen.findByText(/^当前可提余额/);
  await enter('20');
  await pressTwice('立即提现');
  // The app offers the list instead of another attempt, which could withdraw the amount twice.
  await press('查看提现明细');
  await expectScreen('DistributionWithdrawDetail');
  await screen.findByText('¥20.00');
  expect(screen.queryByRole('button', { name: '立即提现' })).toBeNull();
  expect(applied).toHaveLength(1);
  expect(withdrawalsIn(world)).toHaveLength(count + 1);
  await press(/^¥20.00/);
  await expectScreen('DistributionWithdrawInfo');
  await screen.findByText('13900001003');
  expect(screen.queryByText('提现时间')).toBeNull();
  await press('返回');
  await expectScreen('DistributionWithdrawDetail');
  // Going back from the list skips the form, where the same amount could be sent again.
  await press('返回');
  await expectScreen('Home');
});

it('shows no balance if it can’t be loaded', async () => {
  const world = await renderApp(asZhou);
  world.mood.failing = 'assets-account';
  await open('DistributionWithdraw');
  await screen.findByRole('button', { name: '重试' });
  // The line has to be absent, rather than show a balance that wasn't loaded.
  expect(screen.queryByText(/^当前可提余额/)).toBeNull();
});

it('requires an account, and pays to the one that was saved last', async () => {
  const world = await renderApp(asZhou);
  const [zhou] = world.accounts;
  Object.assign(zhou ?? {}, { receivers: [] });
  await open('DistributionWithdraw');
  await screen.findByText('您未设置提现方式');
  await enter('10');
  await press('立即提现');
  await press('立即设置');
  await expectScreen('DistributionWithdrawSetting');
  // The settings start with 支付宝, and one step up is the bank card.
  await chooseType('increment');
  await type('请输入开户银行', '中国银行');
  await type('请输入开户支行', '昆明护国支行');
  // Has only 8 digits, so saving is refused. The other fields keep their values, and only the
  // number is entered again below.
  await type('请输入银行卡号', '6217 0000');
  await type('请输入户名', '周以安');
  await press('保存');
  await screen.findByText('请输入12-19个数字的银行卡号');
  await type('请输入银行卡号', '6217000012345678');
  await pressUntil('保存', () => expect(zhou?.receivers).toHaveLength(1));
  await expectScreen('DistributionWithdraw');
  await screen.findByText('银行卡转账 6217000012345678');

  await press(/^提现方式设置/);
  await expectScreen('DistributionWithdrawSetting');
  await chooseType('decrement');
  await type('请输入提现账号', '13900001003');
  await type('请输入姓名', '周以安');
  await pressTwice('保存');
  await expectScreen('DistributionWithdraw');
  await screen.findByText('支付宝 13900001003');
  const alipay = { receiverType: 'ALIPAY', account: '13900001003', holderName: '周以安' };
  const card = {
    receiverType: 'BANK_CARD',
    account: '6217000012345678',
    holderName: '周以安',
    bankName: '中国银行',
    bankBranchName: '昆明护国支行',
  };
  // The account saved last comes first in the list, and withdrawals go to the first one.
  expect(zhou?.receivers.map(({ receiverInfo }) => receiverInfo)).toEqual([alipay, card]);
  const applied = watch('/withdraw/apply');
  const application = { withdrawAmt: '10', withdrawAddress: zhou?.receivers[0]?.id };
  await pressUntil('立即提现', () => expect(applied[0]).toEqual(application));
  await screen.findByText('提现申请成功');
  expect(zhou?.withdrawals[0]).toMatchObject({ cents: 1000, receiver: alipay });

  // The page keeps this type selected. Otherwise another attempt would remove the other account.
  await press(/^提现方式设置/);
  await press('清除并解绑');
  // The account is removed although the response is lost. The page has to find that out, and then
  // hides the button for removing it.
  watch('/withdraw-address/delete', { lost: true });
  await press('确认清空');
  await waitFor(() => expect(screen.queryByText('清除并解绑')).toBeNull());
  expect(zhou?.receivers.map(({ receiverType }) => receiverType)).toEqual(['BANK_CARD']);
  await screen.findByPlaceholderText('请输入提现账号');
  await press('返回');
  await expectScreen('DistributionWithdraw');
  await screen.findByText('银行卡转账 6217000012345678');
  // The card is the only account left, so the second application carries its id. The amount of 10
  // is still in the form.
  await pressUntil('立即提现', () => expect(applied).toHaveLength(2));
  expect(applied[1]).toEqual({ withdrawAmt: '10', withdrawAddress: zhou?.receivers[0]?.id });
});

it('changes the second account, and pays to it from then on', async () => {
  const world = await renderApp(asZhou);
  const [zhou] = world.accounts;
  const [alipay] = zhou?.receivers ?? [];
  const card = {
    receiverType: 'BANK_CARD',
    account: '6222021001116245703',
    holderName: '周以安',
    bankName: '中国工商银行',
    bankBranchName: '昆明翠湖支行',
  } as const;
  // Goes to the end of the list, so withdrawals would be paid to 支付宝 until the card is saved
  // again.
  zhou?.receivers.push({ id: 5, receiverType: 'BANK_CARD', receiverInfo: card });
  await open('DistributionWithdraw');
  await press(/^提现方式设置/);
  await screen.findByDisplayValue('13900001003');
  await chooseType('increment');
  await screen.findByDisplayValue('6222021001116245703');
  await type('请输入银行卡号', '6217000012345678');
  const sent = watch('/withdraw-address/update');
  await press('保存');
  await expectScreen('DistributionWithdraw');
  await screen.findByText('银行卡转账 6217000012345678');
  const changed = { ...card, account: '6217000012345678' };
  // The change refers to the existing id 5, so no further account is created.
  expect(sent).toEqual([{ id: 5, status: 'ENABLED', receiverInfo: changed }]);
  // Saving has moved the card from the second place to the first.
  expect(zhou?.receivers).toEqual([{ id: 5, receiverType: 'BANK_CARD', receiverInfo: changed }, alipay]);
});

it('filters the withdrawals, and shows to which account one failed', async () => {
  await renderApp(asZhou);
  // The status from the route selects the tab with failed withdrawals at the start.
  await open('DistributionWithdrawDetail', { status: 'withdraw_fail' });
  // Compares the whole list in order, so rows of the previous tab have to be gone as well.
  const expectAmounts = (...amounts: string[]) =>
    waitFor(() => expect(screen.queryAllByText(/^¥[\d.]+$/).map(textOf)).toEqual(amounts));
  await expectAmounts('¥150.50');
  await pressNth('已提现', 0, 'tab');
  await expectAmounts('¥120.00', '¥150.50', '¥200.00');
  await pressNth('申请中', 0, 'tab');
  await screen.findByText('暂无提现明细');
  await pressNth('全部', 0, 'tab');
  // Two withdrawals have the same amount.
  await expectAmounts('¥120.00', '¥150.50', '¥150.50', '¥200.00');
  // Index 1 takes the second of the two equal amounts, which is the one that failed.
  await pressNth('¥150.50', 1);
  await expectScreen('DistributionWithdrawInfo', { id: 66_402 });
  for (const text of [
    '¥150.50',
    '银行卡转账',
    '中国工商银行',
    '周建平',
    '6222021001116245703',
    '收款人姓名与分销员实名不一致，款项已退回可提现余额',
  ])
    await screen.findByText(text);
});

it('can replace a removed account at once, even if the list can’t be refetched', async () => {
  const world = await renderApp(asZhou);
  const bank = { id: 1, receiverType: 'BANK_CARD', receiverInfo: { account: '6217000012345678' } } as const;
  // Comes first, so the page opens with the card, and a step back leads to 支付宝.
  world.accounts[0]?.receivers.unshift(bank);
  await open('DistributionWithdrawSetting');
  await screen.findByDisplayValue(bank.receiverInfo.account);
  await chooseType('decrement');
  await press('清除并解绑');
  await screen.findByText('确认清空？');
  // Set once the page has loaded, so the removal works but fetching the list again fails.
  world.mood.failing = 'withdraw-address/list';
  await press('确认清空');
  await screen.findByText('解绑成功');
  await type('请输入提现账号', 'zhou-yi@korvana.com');
  await type('请输入姓名', '周以安');
  world.mood.failing = '';
  await pressUntil('保存', () => screen.getByText('保存成功'));
  // The new account comes first and the card is unchanged, so saving didn't overwrite the card by
  // mistake.
  expect(world.accounts[0]?.receivers).toMatchObject([
    { receiverInfo: { account: 'zhou-yi@korvana.com' } },
    bank,
  ]);
});

it('treats an account of an unknown type as a bank card', async () => {
  await renderApp(asZhou);
  // Changes the type only in the response. The account itself stays as it was on the server.
  rewrite('withdraw-address/list', { receiverType: 'UNION_PAY' });
  await open('DistributionWithdraw');
  await screen.findByText('银行卡转账 13900001003');
  await press(/^提现方式设置/);
  // The settings have to agree with the page before, or the number would be missing from the
  // card's field.
  expect(await screen.findByPlaceholderText('请输入银行卡号')).toHaveDisplayValue('13900001003');
});

it('doesn’t create a second account if the response is lost', async () => {
  const world = await renderApp(asZhou);
  const [zhou] = world.accounts;
  Object.assign(zhou ?? {}, { receivers: [] });
  const lost = watch('/withdraw-address/create', { lost: true });
  await open('DistributionWithdrawSetting');
  // The prefix +86, the hyphens and the spaces are dropped, which leaves 13900001003.
  await type('请输入提现账号', '+86 139-0000-1003 ');
  // A name that consists of a space counts as empty.
  await type('请输入姓名', ' ');
  await press('保存');
  await screen.findByText('请输入姓名');
  await type('请输入姓名', ' 周以安');
  await pressUntil('保存', () => expect(lost).toHaveLength(1));
  expect(lost).toMatchObject([{ receiverInfo: { account: '13900001003', holderName: '周以安' } }]);
  // The page has found the new account.
  await screen.findByText('清除并解绑');
  // A foreign number keeps its prefix and its spaces. Saving it changes the account that the page
  // has found, so there is still only one.
  await type('请输入提现账号', '+1 650 253 0000');
  await pressUntil('保存', () => expect(screen.queryByText('保存成功')).toBeTruthy());
  expect(zhou?.receivers).toMatchObject([{ receiverInfo: { account: '+1 650 253 0000' } }]);
});

// `undefined` stands for an accepted amount. The format is checked before the limits: 1.234 is
// also below the minimum, but the message is about its decimals.
test.each([
  ['10', undefined],
  ['5000.', undefined],
  ['12.5', undefined],
  ['1.234', '请输入正确格式的数字，最多两位小数'],
  ['.5', '请输入正确格式的数字，最多两位小数'],
  ['1,000', '请输入正确格式的数字，最多两位小数'],
  ['20000', '提现金额不可超过可提现金额'],
  ['6000', '单次提现不可高于5,000.00元'],
  ['5', '单次提现不可低于10.00元'],
])('¥%s: %s', (amount, fault) => {
  // 20000 exceeds both the balance and the limit, and the balance is reported. 6000 equals the
  // balance, so only the limit of 5000 refuses it. 10 equals the minimum and passes.
  const limits = { availableAmt: 6000, withdrawLimit: 5000, withdrawThreshold: 10 };
  expect(findAmountError(amount, limits)).toBe(fault);
});
