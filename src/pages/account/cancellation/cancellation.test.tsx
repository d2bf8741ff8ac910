/*
 * Walks through the first step of closing an account: the start button depends on the checklist,
 * and the reason is checked when it is pressed. The parameters handed to `RiskConsent` are
 * compared for a fixed reason and for a free-text one.
 */
import { pressUntil } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { NavigationService } from '@/platform/navigation';

const start = () => screen.getByRole('button', { name: '开始注销' });
const tick = (name: string | RegExp) => fireEvent.press(screen.getByRole('checkbox', { name }));

test('requires every confirmation and a reason before the consent form', async () => {
  await renderApp({ loggedIn: true });
  await open('Cancellation');
  await screen.findByText('注销原因');
  const points = [/订单均已完成/, /权益、积分、卡券/, /财产已结清/, /联名信用卡/, /手机号确认/];
  for (const point of points) {
    // Checked before each tick, so the button has to stay disabled through the first four.
    expect(start()).toBeDisabled();
    tick(point);
  }
  // Unticking a single point must disable the button again, even after the list was complete.
  tick(/财产已结清/);
  expect(start()).toBeDisabled();
  tick(/财产已结清/);
  fireEvent.press(start());
  await screen.findByText('请选择注销原因');

  tick('想删除所有记录');
  await pressUntil('开始注销', () =>
    expect(NavigationService.getCurrentNav()).toMatchObject({
      name: 'RiskConsent',
      params: { cancelReason: '', reasonType: ['DELETE_ALL'] },
    }),
  );
  // Goes back to the same form, where the checklist is still ticked.
  await act(async () => NavigationService.pop());

  tick('其他');
  await pressUntil('开始注销', () => screen.getByText('请填写其他原因'));
  fireEvent.changeText(screen.getByPlaceholderText('请输入'), '移居国外');
  // Choosing another reason clears the earlier one, yet the typed text survives: choosing "其他"
  // again sends it without retyping.
  tick('想删除所有记录');
  expect(screen.getByRole('checkbox', { name: '其他' })).not.toBeChecked();
  tick('其他');
  fireEvent.press(start());
  await waitFor(() =>
    expect(NavigationService.getCurrentNav()).toMatchObject({
      name: 'RiskConsent',
      params: { cancelReason: '移居国外', reasonType: ['OTHER'] },
    }),
  );
  expect(await screen.findByRole('button', { name: '我已阅读同意' })).toBeDisabled();
});
