import { ordersOf } from '@test/ordered';
import { expectScreen, press, pressNth, pressUntil, type } from '@test/person';
import { buy, openPurchase } from '@test/purchase';
import { REFUSAL, refuseRequests, watch } from '@test/watch';
import { screen, waitFor } from '@testing-library/react-native';

test('refused gift cards aren’t used, and the second one pays once it is accepted', async () => {
  const world = await openPurchase(buy({ shopSkuId: 3_010_201 }));
  await press(/^礼品卡/);
  const accept = refuseRequests('order/render');
  await pressNth(/^卡号/, 0, 'checkbox');
  await screen.findByText(REFUSAL);
  accept();
  await type('请输入卡密绑定礼品卡', 'KORVANA2025');
  await press('绑定');
  await screen.findByText(/^是否将当前礼品卡绑定到本账户/);
  await pressNth('确定', -1);
  await screen.findByText('卡密错误，请核对后重试');
  expect(screen.queryByText(/^绑定成功/)).toBeNull();
  screen.getByDisplayValue('KORVANA2025');

  await pressNth(/^卡号/, 1, 'checkbox');
  await screen.findByText('本次使用：¥36.00');
  const sent = watch('order/create');
  await pressUntil('确定', () => screen.getByText('已选1张'));
  await press('提交订单');
  await expectScreen('Cashier');
  expect(sent).toMatchObject([{ benefitParams: [{ benefitId: 57_002 }] }]);
  await waitFor(() => expect(ordersOf(world)).toHaveLength(1));
  expect(world.giftCards.slice(0, 2).map(({ left }) => left)).toEqual([10_000, 0]);
});
