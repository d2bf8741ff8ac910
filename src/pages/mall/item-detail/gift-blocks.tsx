import { FormattedMessage } from '@/i18n/intl';
import { BarComment } from './bar-comment';
import { BaseInfo } from './base-info';
import { Images } from './images';

/** What the page of a gift says of it. Nobody buys one alone. */
export const GiftBlocks = () => (
  <>
    <Images />
    <BaseInfo
      nameExtra={<FormattedMessage id="trade.payResult.giftsProduct" defaultMessage="「赠品商品」" />}
    />
    <BarComment />
  </>
);
