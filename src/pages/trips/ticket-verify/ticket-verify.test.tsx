import { expectScreen, press, pressUntil, type } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { watch } from '@test/watch';
import { screen, waitFor } from '@testing-library/react-native';

const NUMBER = '请输入乘机人电子客票号';
const NAME = '请输入乘机人姓名';
const FAKE = '输入的信息不匹配，可能为假票，请检查输入内容';

test('shows a ticket as fake only after an answer, and as genuine only after a check', async () => {
  const world = await renderApp();
  await open('TicketVerifyResult');
  await press('重新开始');
  await expectScreen('TicketVerify');

  const passenger = world.accounts[0]?.ticketOrders.find(({ orderNo }) => orderNo === 'KV7019')
    ?.passengers[0];
  const [ticket] = passenger?.tickets ?? [];
  await type(NUMBER, `${ticket?.ticketNo?.replace('-', '')}1`);
  await type(NAME, '林建国');
  world.mood.failing = 'trip/check';
  await pressUntil('验真', () => screen.getByText('系统繁忙，请稍后重试'));
  expect(screen.queryByText(FAKE)).toBeNull();

  world.mood.failing = '';
  const send = global.fetch;
  watch('trip/check', { change: () => new Response('{"resultCode":500,"msg":"客票不存在"}') });
  await pressUntil('验真', () => screen.getByText(FAKE));
  await press('取消');
  await waitFor(() => expect(screen.queryByText(FAKE)).toBeNull());
  global.fetch = send;
  await type(NAME, '林建');
  await pressUntil('验真', () => screen.getByText(FAKE));
  await press('去检查');
  await waitFor(() => expect(screen.queryByText(FAKE)).toBeNull());
  expect(screen.getByPlaceholderText(NAME).props.value).toBe('林建');

  await type(NAME, '林建国');
  await pressUntil('验真', () => screen.getByText('验真结果：真票'));
  screen.getByText(`电子票号：${ticket?.ticketNo}`);
  // The passenger has checked in.
  screen.getByText('已值机');
});
