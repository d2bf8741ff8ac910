import { translate } from '@/i18n/intl';
import { anclRefund } from '@/services/flight/orders';
import type { AnclOrder, AnclOrderLine, AnclRefund, OrderAnclProduct } from '@/services/types/flight/orders';
import { ANCL_TYPE, ORDER_ANCL_PRODUCT_MAP } from '@/utils/constants/ancillaries';
import { round } from '@/utils/numbers';
import { inOrders, sendOnce } from '@/utils/send-once';
import { useOrderChange } from '../order/use-order-change';

interface RefundRequest {
  /** Order of extras, or one extra of a ticket order. */
  item: AnclOrder | OrderAnclProduct;
  orderNo: string;
  /** Refetches the caller's data. */
  refresh?: () => void;
}

const isWholeOrder = (item: RefundRequest['item']): item is AnclOrder => 'anclProducts' in item;

/** Refunds extras after a confirmation dialog. Show a loading toast while `isRefunding`. */
export function useAnclRefundModal() {
  const [change, isRefunding] = useOrderChange({ staysOpenOnFailure: true });
  const openModal = ({ item, orderNo, refresh }: RefundRequest) =>
    change({
      question: translate('common.modal.tipTitle', '提示'),
      remark: isWholeOrder(item) ? confirmationForAll(item) : confirmationForOne(item),
      yes: translate('tickets.ask.refund', '确定'),
      reload: refresh,
      async send() {
        const refund = isWholeOrder(item) ? refundOfAll(item) : refundOfOne(item);
        await sendOnce(() => anclRefund({ orderNo, ...refund }), inOrders('extraService'), {
          getResult: ({ resultCode }) => resultCode,
        });
        return { isDone: true };
      },
    });
  return { openModal, isRefunding };
}

const confirmationForAll = ({ anclProducts = [] }: AnclOrder) =>
  anclProducts[0]?.productType === ANCL_TYPE.XL
    ? translate(
        'tickets.ask.refundBaggage',
        '提退成功后，将在7个工作日退款至原支付渠道，是否确认退订托运行李',
      )
    : translate('tickets.ask.refundExtras', '确定要退订附加服务吗？');

const confirmationForOne = ({ productType }: OrderAnclProduct) =>
  translate('tickets.ask.refundOne', '确定要单独退{extra}吗？', {
    extra: ORDER_ANCL_PRODUCT_MAP[productType ?? '']?.() ?? '',
  });

type Refund = Omit<AnclRefund, 'orderNo'>;

const priceOf = ({ salePrice = 0, productCount = 0 }: AnclOrderLine) => salePrice * productCount;

/** Returns the request for all extras that aren't refunded yet. */
function refundOfAll({ anclProducts = [], payInfo }: AnclOrder): Refund {
  const left = anclProducts.filter(({ anclProductStatus }) => anclProductStatus === 'TICKETED');
  const isComplete = left.length === anclProducts.length;
  const ownPrice = left.reduce((total, line) => total + priceOf(line), 0);
  return {
    totalPrice: isComplete ? (payInfo?.total ?? 0) : round(ownPrice, 2),
    refundAnclProducts: left.map(({ anclProductNo, productCount }) => ({
      subOrderId: anclProductNo,
      quantity: productCount,
    })),
  };
}

/** Returns the request for a single extra. The back end knows its price. */
const refundOfOne = ({ subOrderId, count }: OrderAnclProduct): Refund => ({
  totalPrice: 0,
  refundAnclProducts: [{ subOrderId, quantity: count }],
});
