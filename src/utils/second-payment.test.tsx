import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Portal } from '@/kit/portal/portal';
import { NavigationService } from '@/platform/navigation';
import { initRequestConfig } from '@/services/request';
import { secondaryHelper } from './second-payment';

const order = { contractId: 3, tradeId: 7 };
const navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation();
const backend = jest.spyOn(globalThis, 'fetch');
const answer = (body: object, status = 200) =>
  backend.mockResolvedValueOnce(new Response(JSON.stringify(body), { status }));

initRequestConfig({
  beforeSend: (url, options) => ({ url: `https://korvana.test${url}`, options }),
  onReceive(body, { status }) {
    if (status !== 200) throw body;
  },
  convertData: body => body,
  onError() {},
  isUnauthorized: () => false,
  onUnauthorized: async () => {},
});

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
  render(<Portal.Host />);
});

it.each([
  [{ paymentRecordStatus: 'PAY_SUCCESS' }, ['Checkout', { ...order, status: 'success' }]],
  [{ paymentRecordStatus: 'PAY_CLOSED' }, ['Cashier', order]],
  [{}, ['Cashier', order]],
])('after the earlier payment %j goes to %j', async (earlier, move) => {
  answer(earlier);
  await secondaryHelper(order);
  expect(backend).toHaveBeenCalledTimes(1);
  expect(navigate.mock.calls).toEqual([move]);
});

it.each([
  [200, [['Cashier', order]]],
  [500, []],
])('opens the cashier over a pending payment only when that was closed: %i', async (status, moves) => {
  answer({ paymentRecordStatus: 'PAY_PENDING', paymentRecordId: 11 });
  answer({}, status);
  await secondaryHelper(order);
  await act(() => jest.advanceTimersByTimeAsync(0));
  fireEvent.press(screen.getByText('确定'));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(backend.mock.calls[1]?.[1]?.body).toBe('{"paymentRecordId":11,"tradeContractId":3}');
  expect(navigate.mock.calls).toEqual(moves);
});

it('opens nothing when nobody knows of an earlier payment', async () => {
  answer({ message: '系统繁忙' }, 500);
  await expect(secondaryHelper(order)).rejects.toThrow('系统繁忙');
  expect(navigate).not.toHaveBeenCalled();
});
