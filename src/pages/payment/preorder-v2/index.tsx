import { PageContainer } from '@/app/shell/page-container';
import { flag, handedOver, text, useRouteParams } from '@/app/shell/route-params';
import { useIntl } from '@/i18n/intl';
import type { CouponChoices } from '@/services/types/trade/checkout';
import type { Purchase } from '@/utils/purchase';
import { ToCart } from '../to-cart';
import { PassengerOrder } from './passenger-order';
import { useCertificationGate } from './use-certification-gate';

export const params = {
  purchase: handedOver<Purchase>(),
  /** The coupons received for an exchange code. */
  coupons: handedOver<CouponChoices>(),
  /** The buyer can name a destination that they would like. */
  isWish: flag,
  /** "COUPON_EXCHANGE" can be paid only with coupons. */
  saleType: text,
  /** The contract of a pre-sale whose balance is to be paid. Replaces `purchase`. */
  tradeContractId: text,
};

/** Confirms a flight product, whose flight is drawn or chosen later, or the paid membership. */
export default function PreOrderV2() {
  const { formatMessage } = useIntl();
  const { purchase, tradeContractId, isWish, coupons, saleType } = useRouteParams(params);
  useCertificationGate(purchase);
  return (
    <PageContainer title={formatMessage({ id: 'trade.preorder.pageTitle', defaultMessage: '确认订单' })}>
      {purchase || tradeContractId ? (
        <PassengerOrder
          // Remounts if the open screen gets another purchase.
          key={JSON.stringify([purchase, tradeContractId, coupons])}
          subject={{ purchase, tradeContractId, people: { isWish } }}
          coupons={coupons}
          saleType={saleType}
        />
      ) : (
        <ToCart />
      )}
    </PageContainer>
  );
}
