import { recordRequests } from '@test/record-requests';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { addMinutes } from 'date-fns/addMinutes';
import { format } from 'date-fns/format';
import { Text } from 'react-native';
import { Portal } from '@/kit/portal/portal';
import type { AnclOrderLine } from '@/services/types/flight/orders';
import { OrderAnclActions } from './order-ancl-actions';
import { OrderFlightActions } from './order-flight-actions';
import { useAnclRefundModal } from './use-ancl-refund-modal';

type Order = Omit<Parameters<typeof OrderFlightActions>[0], 'orderNo' | 'itemId'>;

test.each<[string, Order]>([
  ['取消订单 立即支付', { orderStatus: 'BOOKED', payStatus: '0' }],
  ['取消订单', { orderStatus: 'BOOKED', payStatus: 1 }],
  ['', { orderStatus: 'PAID' }],
  ['取消候补', { orderStatus: 'PAID', orderType: 'ORDER_WAIT' }],
  ['申请退款', { orderStatus: 'ISSUE_FAILED' }],
  ['改期 退票', { orderStatus: 'TICKETED' }],
  ['改期 退票', { orderStatus: 'TICKETED', isTransferOrReturn: true, opChangeType: '1' }],
  ['退票', { orderStatus: 'TICKETED', isTransferOrReturn: true }],
  ['退票', { orderStatus: 'TICKETED', opChangeType: 2 }],
  ['退票', { orderStatus: 'TICKETED', orderType: 'DQ' }],
  ['退票', { orderStatus: 'TICKETED', createReason: 'EXCHANGE' }],
  ['', { orderStatus: 'TICKETED', orderType: 'PNR_NO_ISSUE' }],
  ['', { orderStatus: 'PARTCHANGED', passengers: [{ tickets: [{ status: 'REFUND' }] }] } as Order],
  ['', { orderStatus: 'CANCELLED' }],
])('offers "%s" for %j', (labels, order) => {
  render(<OrderFlightActions orderNo="KV1" itemId="101" {...order} />, { wrapper: Portal.Host });
  const shown = screen.queryAllByTestId('button-text').map(({ props }) => props.children);
  expect(shown.join(' ')).toBe(labels);
});

test('hides the pay button when the time to pay runs out', async () => {
  const payValidityTime = format(Date.now() + 2000, "yyyy-MM-dd'T'HH:mm:ss");
  const order = { orderStatus: 'BOOKED', payStatus: 0, payValidityTime } as const;
  render(<OrderFlightActions orderNo="KV1" itemId="101" {...order} />, { wrapper: Portal.Host });
  screen.getByText('立即支付');
  await waitFor(() => expect(screen.queryByText('立即支付')).toBeNull());
});

test('refunds only the remaining extras at their own price, and only once', async () => {
  const { sent } = recordRequests();
  const line = (anclProductNo: string, anclProductStatus: AnclOrderLine['anclProductStatus']) => ({
    anclProductNo,
    anclProductStatus,
    productType: 'XXS' as const,
    salePrice: 50.1,
    productCount: 2,
  });
  const anclProducts = [line('1', 'TICKETED'), line('2', 'REFUND')];
  const order = { orderNo: 'KV1', anclOrderId: '9', payInfo: { total: 200.4 }, anclProducts };
  render(<OrderAnclActions order={order} orderStatus="TICKETED" />, { wrapper: Portal.Host });
  fireEvent.press(screen.getByText('单独退订'));
  const confirm = await screen.findByText('确定');
  fireEvent.press(confirm);
  fireEvent.press(confirm);
  await waitFor(() => expect(screen.queryByText('确定')).toBeNull());
  expect(sent.map(({ body }) => (body as { reqData: object }).reqData)).toEqual([
    { orderNo: 'KV1', totalPrice: 100.2, refundAnclProducts: [{ subOrderId: '1', quantity: 2 }] },
  ]);
});

test('allows to refund a meal without flight data', () => {
  const order = { orderNo: 'KV1', anclOrderId: '9', anclProducts: [{ productType: 'CS' as const }] };
  render(<OrderAnclActions order={order} orderStatus="TICKETED" />, { wrapper: Portal.Host });
  screen.getByText('单独退订');
});

test.each([
  ['CS', 14, true],
  ['CS', 12, false],
  ['XL', 5, true],
  ['XL', 3, false],
  ['JHSC', 99, false],
  ['XLJS', 1, true],
] as const)('an order of the type %s, %i hours before departure, can be refunded: %s', (...given) => {
  const [productType, hours, isOffered] = given;
  const departureTime = format(addMinutes(new Date(), hours * 60 + 10), "yyyy-MM-dd'T'HH:mm:ss");
  const order = {
    orderNo: 'KV1',
    anclOrderId: '9',
    anclProducts: [{ productType, journey: { departureTime } }],
  };
  render(<OrderAnclActions order={order} orderStatus="TICKETED" />, { wrapper: Portal.Host });
  expect(screen.queryAllByText('单独退订')).toHaveLength(Number(isOffered));
});

test('refunds the whole quantity of an extra', async () => {
  const { sent } = recordRequests();
  const item = { productType: 'XL' as const, productCode: 'XL20', subOrderId: '7', salePrice: 88, count: 2 };
  const GiveBack = () => {
    const { openModal } = useAnclRefundModal();
    return <Text onPress={() => openModal({ item, orderNo: 'KV1' })}>退</Text>;
  };
  render(<GiveBack />, { wrapper: Portal.Host });
  fireEvent.press(screen.getByText('退'));
  fireEvent.press(await screen.findByText('确定'));
  await waitFor(() =>
    expect(sent).toMatchObject([
      { body: { reqData: { refundAnclProducts: [{ subOrderId: '7', quantity: 2 }] } } },
    ]),
  );
});
