import { PageContainer } from '@/app/shell/page-container';
import { flag, handedOver, text, useRouteParams } from '@/app/shell/route-params';
import { useIntl } from '@/i18n/intl';
import type { CouponChoices } from '@/services/types/trade/checkout';
import type { Purchase } from '@/utils/purchase';
import { ToCart } from '../to-cart';
import { PeopleOrder } from './people-order';
import { useCertificationGate } from './use-certification-gate';

export const params = {
  purchase: handedOver<Purchase>(),
  /** The coupons that a code was exchanged for. */
  coupons: handedOver<CouponChoices>(),
  /** The buyer can say where the flight should go. */
  isWish: flag,
  /** "COUPON_EXCHANGE" is paid with coupons alone. */
  saleType: text,
  /** Of a pre-sale whose balance is to be paid. It takes the place of a purchase. */
  tradeContractId: text,
};

/** Where flights that are drawn or chosen later, and the paid membership, are confirmed before they are ordered. */
export default function PreOrderV2() {
  const { formatMessage } = useIntl();
  const { purchase, tradeContractId, isWish, coupons, saleType } = useRouteParams(params);
  useCertificationGate();
  return (
    <PageContainer title={formatMessage({ id: 'trade.preorder.pageTitle', defaultMessage: '确认订单' })}>
      {purchase || tradeContractId ? (
        <PeopleOrder
          // Another purchase begins anew, also when this screen was still open.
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
