/*
 * Sets up the shared `CodeOrder` screen for codes that turn into a flight pass. `receive` trades
 * the entered code for a coupon and hands back the product together with a coupon choice, so that
 * the order can be paid with that coupon. No `channel` or `maxCodes` is passed, unlike in the
 * Douyin variant.
 */
import { useIntl } from '@/i18n/intl';
import { postApiCouponWebCouponReceiveInstances } from '@/services/coupon';
import { ITEM_BUSINESS_TYPE_DICT } from '@/utils/constants/items';
import { CodeOrder, type Received } from '../code-order/code-order';

/** Exchanges the code for a coupon, which pays for the flight pass. */
async function receive(couponCodes: string[]): Promise<Received> {
  const received = await postApiCouponWebCouponReceiveInstances({
    couponCodes,
    bizType: 'FLY_FREELY_RECEIVE',
  });
  // `?? {}` keeps the destructuring from throwing when the answer is an empty array; `product` is
  // then undefined. The owner's id of the coupon is renamed, because the coupon choice below
  // expects it as `couponId`.
  const { couponOwnerInfoId: couponId, couponEffectScopeSku } = received[0] ?? {};
  return {
    product: couponEffectScopeSku?.skus?.[0],
    coupons: {
      chosenShopCouponList: [],
      chosenPlatformCoupon: [{ couponId }],
      noUsePlatformCoupon: false,
    },
  };
}

/** Exchanges a code for the order of a flight pass. */
export default function CouponExchangeFlyfreely() {
  const { formatMessage } = useIntl();
  // Serves both as the placeholder and as the message for an invalid code.
  const enter = formatMessage({ id: 'member.code.invalid', defaultMessage: '请输入有效的券码' });
  return (
    <CodeOrder
      title={formatMessage({ id: 'member.code.title', defaultMessage: '券码兑换' })}
      picture={require('@/images/coupon/flyfreely-bg.png')}
      notice={formatMessage({
        id: 'member.code.pass.notice',
        defaultMessage: '券码仅支持证件为身份证的乘机人使用，生成订单后不得更改姓名及转让。',
      })}
      placeholder={enter}
      invalid={enter}
      tips={[
        formatMessage({ id: 'member.code.pass.tip1', defaultMessage: '1.一次仅支持一张券码使用。' }),
        formatMessage({
          id: 'member.code.pass.tip2',
          defaultMessage:
            '2.随心飞或次卡订单出票前，如在购买订单中申请退款，该订单将作废；产品到期仍未出票的，系统自动退款。此规则仅适用于出票前可随时退款的产品。',
        }),
      ]}
      receive={receive}
      businessType={ITEM_BUSINESS_TYPE_DICT.flyFreely}
      saleType="DIRECT_SALE"
    />
  );
}
