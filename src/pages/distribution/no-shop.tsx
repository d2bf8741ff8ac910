import { StartOver } from '@/app/shell/start-over';

/** In place of their own shop, for people who aren't distributors. */
export const NoShop = () => (
  <StartOver
    to="DistributionAudit"
    text={{ id: 'distribution.shop.none', defaultMessage: '成为分销员后，您就能开设自己的店铺' }}
    action={{ id: 'distribution.apply.immediatelyToJoin', defaultMessage: '立即加入' }}
  />
);
