/*
 * Shows why a shop can't be opened, and leads to Market.
 */
import { StartOver } from '@/app/shell/start-over';

export const ShopNotFound = ({ reason }: { reason?: string }) => (
  <StartOver to="Market" text={reason} action={{ id: 'common.empty.text', defaultMessage: '去购物' }} />
);
