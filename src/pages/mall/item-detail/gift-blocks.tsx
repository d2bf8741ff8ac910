import { FormattedMessage } from '@/i18n/intl';
import { BarComment } from './bar-comment';
import { BaseInfo } from './base-info';
import { Images } from './images';

/** Content of a gift's page. Gifts can't be bought separately. */
export const GiftBlocks = () => (
  <>
    <Images />
    <BaseInfo
      nameExtra={<FormattedMessage id="trade.payResult.giftsProduct" defaultMessage="「赠品商品」" />}
    />
    <BarComment />
  </>
);
