/*
 * Sets up the shared `CodeOrder` screen for codes of the channel DOUYIN, at most four at a time,
 * which lead to an order of the random product type. Texts, limits and the sale type go in as
 * props, and `receive` is the call through which the entered codes become a product. No state is
 * kept here.
 */
import { useIntl } from '@/i18n/intl';
import { postApiCouponWebCouponReceiveCouponBatch } from '@/services/coupon';
import { ITEM_BUSINESS_TYPE_DICT } from '@/utils/constants/items';
import { CodeOrder } from '../code-order/code-order';

async function receive(couponCodes: string[]) {
  // All codes travel in a single batch request, and the first product of the answer stands for all
  // of them. An empty array gives `product: undefined`. Unlike the flight pass variant, no
  // `coupons` are returned here.
  const [product] = await postApiCouponWebCouponReceiveCouponBatch({ couponCodes });
  return { product };
}

/** Exchanges codes from Douyin for the order of a random flight. Each passenger needs a code. */
export default function CouponExchangeDouyin() {
  const { formatMessage } = useIntl();
  return (
    <CodeOrder
      title={formatMessage({ id: 'member.code.douyin', defaultMessage: '抖音券码兑换' })}
      picture={require('@/images/coupon/douyin-bg.png')}
      notice={formatMessage({
        id: 'member.code.douyin.notice',
        defaultMessage: '多张兑换请确保输入券码出发地相同，单人/多人券码不可混用，券码不可重复',
      })}
      placeholder={formatMessage({
        id: 'member.code.douyin.placeholder',
        defaultMessage: '请输入抖音发放的券码',
      })}
      invalid={formatMessage({
        id: 'member.code.douyin.invalid',
        defaultMessage: '请输入有效的抖音发放的券码',
      })}
      from={formatMessage({ id: 'member.code.from', defaultMessage: '始发地：' })}
      channel="DOUYIN"
      wrongChannel={formatMessage({
        id: 'member.code.douyin.others',
        defaultMessage: '券码不是抖音发放的券码',
      })}
      maxCodes={4}
      tips={[
        formatMessage({
          id: 'member.code.douyin.tip1',
          defaultMessage: '1.一张券码限一人使用，如多人一同出行请输入多张券码。',
        }),
        formatMessage({
          id: 'member.code.douyin.tip2',
          defaultMessage: '2.生成同一订单的多个券码需始发地相同。',
        }),
        formatMessage({
          id: 'member.code.douyin.tip3',
          defaultMessage:
            '3.订单生成后、出票前，如在购买券码的抖音订单中申请退款，随机产品订单将作废；多人订单需在抖音订单中逐一申请。如未申请，产品到期后系统自动退款。',
        }),
      ]}
      receive={receive}
      businessType={ITEM_BUSINESS_TYPE_DICT.random}
      saleType="COUPON_EXCHANGE"
    />
  );
}
