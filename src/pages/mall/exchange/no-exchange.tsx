import { useRouteParams } from '@/app/shell/route-params';
import { StartOver } from '@/app/shell/start-over';
import { params, showProduct } from './exchange';

/** Leads to the order that was being exchanged. */
export function NoExchange() {
  const { orderId } = useRouteParams(params);
  return <StartOver onPress={() => showProduct(orderId)} />;
}
