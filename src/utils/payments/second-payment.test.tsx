import { recordRequests } from '@test/record-requests';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Portal } from '@/kit/portal/portal';
import { NavigationService } from '@/platform/navigation';
import { secondaryHelper } from './second-payment';

const order = { contractId: 3, tradeId: 7 };
const navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation();
const { sent, answers } = recordRequests();
const loseNetwork = () => jest.spyOn(global, 'fetch').mockRejectedValueOnce(new TypeError());

beforeEach(() => {
  sent.length = 0;
  navigate.mockClear();
  jest.useFakeTimers();
  render(<Portal.Host />);
});

it.each([
  [{ paymentRecordStatus: 'PAY_SUCCESS' }, ['Checkout', order]],
  [{ paymentRecordStatus: 'PAY_CLOSED' }, ['Cashier', order]],
  [{}, ['Cashier', order]],
])('after the earlier payment %j goes to %j', async (earlier, move) => {
  answers.push(earlier);
  await secondaryHelper(order);
  expect(sent).toHaveLength(1);
  expect(navigate.mock.calls).toEqual([move]);
});

it('opens the cashier only after a pending payment was closed', async () => {
  answers.push({ paymentRecordStatus: 'PAY_PENDING', paymentRecordId: 11 });
  answers.push({ paymentRecordStatus: 'PAY_PENDING', paymentRecordId: 12 });
  async function payAgain() {
    await secondaryHelper(order);
    await act(() => jest.advanceTimersByTimeAsync(0));
  }
  async function confirm() {
    fireEvent.press(screen.getByText('确定'));
    await act(() => jest.advanceTimersByTimeAsync(1000));
  }

  await payAgain();
  loseNetwork();
  await confirm();
  expect(navigate).not.toHaveBeenCalled();

  await payAgain();
  await confirm();
  expect(sent.at(-1)?.body).toEqual({ paymentRecordId: 12, tradeContractId: 3 });
  expect(navigate.mock.calls).toEqual([['Cashier', order]]);
});

it('shows that the pending payment is being closed, and opens nothing if the user leaves meanwhile', async () => {
  const showScreen = (key: string) =>
    jest.spyOn(NavigationService, 'getCurrentNav').mockReturnValue({ name: 'OrderDetail', key });
  showScreen('orders');
  answers.push({ paymentRecordStatus: 'PAY_PENDING' });
  await secondaryHelper(order);
  await act(() => jest.advanceTimersByTimeAsync(0));
  fireEvent.press(screen.getByText('确定'));
  screen.getByText('正在加载...');
  showScreen('other');
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(screen.queryByText('正在加载...')).toBeNull();
  expect(navigate).not.toHaveBeenCalled();
});

it('opens nothing when the request for the earlier payment fails', async () => {
  loseNetwork();
  await expect(secondaryHelper(order)).rejects.toThrow('网络连接失败');
  expect(navigate).not.toHaveBeenCalled();
});
