import { StartOver } from '@/app/shell/start-over';

/** Replaces the user's own shop if they aren't a distributor. */
export const NoShop = () => (
  <StartOver
    to="DistributionAudit"
    text={{ id: 'distribution.shop.none', defaultMessage: '成为分销员后，您就能开设自己的店铺' }}
    action={{ id: 'distribution.apply.immediatelyToJoin', defaultMessage: '立即加入' }}
  />
);
