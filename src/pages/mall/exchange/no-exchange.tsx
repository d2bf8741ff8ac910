import { useRouteParams } from '@/app/shell/route-params';
import { StartOver } from '@/app/shell/start-over';
import { params, showProduct } from './exchange';

/** Shown if the exchange is missing, for example after a reload. Leads to the order. */
export function NoExchange() {
  const { orderId } = useRouteParams(params);
  return <StartOver onPress={() => showProduct(orderId)} />;
}
