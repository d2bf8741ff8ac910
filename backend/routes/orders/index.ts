import type { Backend } from '../../answers';

export function ordersRoutes({ answer, answerUser }: Backend) {
  answer('POST /api/trade/order/status/count', ({ account }) => account?.orderStats ?? []);
  answerUser('POST /api/trade/order/page', () => ({ data: [], total: 0 }));
}
