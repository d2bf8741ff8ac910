import { StartOver } from '@/app/shell/start-over';

/** Where a link names a shop that the mall doesn't have. */
export const LostShop = ({ reason }: { reason?: string }) => (
  <StartOver to="Market" text={reason} action={{ id: 'common.empty.text', defaultMessage: '去购物' }} />
);
