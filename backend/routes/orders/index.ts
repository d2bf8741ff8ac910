import type { Backend } from '../../answers';

export function ordersRoutes({ answer }: Backend) {
  answer('POST /api/trade/order/status/count', ({ account }) => account?.orderStats ?? []);
}
