/*
 * Lists the orders tied to one contract and asks the user to pay or cancel them as a group. The
 * purpose selects the wording and what the confirm button does: cancelling sends the request from
 * here, while paying is handed back to the parent through onPay. The sheet is always visible while
 * mounted, so the parent removes it in onClose. Each order is drawn by RelatedOrder as a small
 * card.
 */
import { Text, View } from 'react-native';
import { CommonModal } from '@/app/shell/common-modal';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { Loading } from '@/kit/loading/loading';
import { Toast } from '@/kit/toast/toast';
import { postApiTradeOrderCancel } from '@/services/trade';
import type { TradeOrder } from '@/services/types/trade/orders';
import { useSubmit } from '@/utils/hooks/use-submit';
import { inOrders, sendOnce } from '@/utils/send-once';
import { createStyle } from '@/utils/theme';
import { ProductImage } from '../image/product-image';

export interface Related {
  /**
   * Selects the texts and the action of the confirm button. A further purpose needs its own entry
   * in the texts and its own branch in confirm.
   */
  purpose: 'pay' | 'cancel';
  /**
   * While this is missing or empty, the sheet shows neither question nor total, but its buttons
   * remain.
   */
  tradeOrderList?: TradeOrder[];
  needPayAmt?: number;
}

interface RelatedOrdersProps extends Related {
  /**
   * The cancel request carries only this id, not the ids of the listed orders, so the list is
   * purely for display.
   */
  contractId: number;
  onPay: () => void;
  /**
   * Runs only after the cancel request has succeeded, and after onClose.
   */
  onCancelled: () => void;
  onClose: () => void;
}

/** Sheet that lists orders which are paid or cancelled together, and asks for confirmation. */
export function RelatedOrders({
  purpose,
  tradeOrderList = [],
  needPayAmt = 0,
  contractId,
  onPay,
  onCancelled,
  onClose,
}: RelatedOrdersProps) {
  const { formatMessage, formatPriceNumber } = useIntl();
  const [cancel, isCancelling] = useSubmit(async () => {
    // Everything below depends on this await: if it rejects, the sheet stays open, the parent
    // isn't told and no success message appears.
    await sendOnce(() => postApiTradeOrderCancel({ tradeContractId: contractId }), inOrders('shop'));
    onClose();
    onCancelled();
    Toast.success(
      formatMessage({ id: 'trade.order.OrderCanceledSuccessfully', defaultMessage: '订单取消成功' }),
    );
  });
  // Both sets of texts are built on each render, then the purpose picks one.
  const texts = {
    pay: {
      title: formatMessage({
        id: 'trade.order.relatedOrdersPaidTogether',
        defaultMessage: '以下订单为关联订单，需合并支付',
      }),
      no: formatMessage({ id: 'common.helper.cancel', defaultMessage: '取消' }),
      yes: formatMessage({ id: 'trade.order.consolidatedPayment', defaultMessage: '合并支付' }),
    },
    cancel: {
      title: formatMessage({
        id: 'trade.order.relatedOrdersCanceled',
        defaultMessage: '以下订单为关联订单，将同时被取消',
      }),
      no: formatMessage({ id: 'trade.order.thinkAgain', defaultMessage: '我再想想' }),
      yes: formatMessage({ id: 'trade.order.MergeCancel', defaultMessage: '合并取消' }),
    },
  }[purpose];
  function confirm() {
    if (purpose === 'cancel') cancel();
    else {
      // Closes this sheet before the parent starts the payment. No request is sent from here, so
      // the loading toast belongs to cancelling alone.
      onClose();
      onPay();
    }
  }

  return (
    <CommonModal
      visible
      title={texts.title}
      onClose={onClose}
      bodyStyle={styles.body}
      footerProps={{
        // The left button and the sheet's own close control both end in onClose, so backing out
        // never touches the orders.
        renderFooter: () => (
          <View style={styles.buttons}>
            <Button size="large" capsule onPress={onClose} style={styles.button}>
              {texts.no}
            </Button>
            <Button type="primary" size="large" capsule onPress={confirm} style={[styles.button, styles.yes]}>
              {texts.yes}
            </Button>
          </View>
        ),
      }}
    >
      {tradeOrderList.length ? (
        <>
          {purpose === 'cancel' ? (
            <FormattedMessage
              id="trade.order.mergeCancelTip"
              defaultMessage="确定要取消这{count}个订单吗？"
              values={{ count: tradeOrderList.length }}
              style={styles.question}
            />
          ) : null}
          {tradeOrderList.map(order => (
            <RelatedOrder key={order.id} order={order} />
          ))}
          <Text style={styles.total}>
            <FormattedMessage id="trade.order.ActualAmountPaid" defaultMessage="实付金额" hasColon />
            <Text style={styles.sum}>{formatPriceNumber({ price: needPayAmt })}</Text>
          </Text>
        </>
      ) : null}
      <Loading toast visible={isCancelling} />
    </CommonModal>
  );
}

/**
 * Most pictures shown per order. Four lines show four pictures; six lines show four and then
 * "...".
 */
const MAX_PICTURES = 4;

function RelatedOrder({ order }: { order: TradeOrder }) {
  const { formatPriceNumber } = useIntl();
  // The item count is the order's own total, not the number of lines, since one line can hold
  // several pieces.
  const { shop, orderCode, skuTotalCount = 0, needPayAmt = 0, tradeOrderLineList = [] } = order;
  return (
    <View style={styles.order}>
      <View style={styles.line}>
        <Text numberOfLines={1} style={[styles.shop, styles.name]}>
          {shop?.shopName}
        </Text>
        <Text numberOfLines={1} style={styles.number}>
          <FormattedMessage id="trade.pay.orderNumber" defaultMessage="订单号" hasColon />
          {orderCode}
        </Text>
      </View>
      <View style={styles.pictures}>
        {tradeOrderLineList.slice(0, MAX_PICTURES).map(({ id, shopSku }) => (
          <ProductImage key={id} src={shopSku?.image} size={60} style={styles.picture} />
        ))}
        {tradeOrderLineList.length > MAX_PICTURES ? <Text style={styles.number}>...</Text> : null}
      </View>
      <View style={styles.line}>
        <FormattedMessage
          id="trade.order.Total"
          defaultMessage="共{total}件"
          values={{ total: skuTotalCount }}
          style={styles.number}
        />
        <Text style={styles.shop}>
          <FormattedMessage id="trade.order.totalSummary" defaultMessage="合计" hasColon />
          {formatPriceNumber({ price: needPayAmt })}
        </Text>
      </View>
    </View>
  );
}

/**
 * Shared by the sheet and its cards. The shop name may shrink, so that a long one is cut off
 * instead of pushing the order number out of the row.
 */
const styles = createStyle({
  body: { paddingHorizontal: 16 },
  question: { text: 'quiet', paddingBottom: 12, textAlign: 'center' },
  order: {
    gap: 4,
    marginBottom: 12,
    padding: 12,
    borderRadius: '$radius_common',
    backgroundColor: '$panelBackground',
  },
  shop: { text: 'title' },
  number: { text: 'note' },
  pictures: { flexDirection: 'row', alignItems: 'center', gap: 8, marginVertical: 4 },
  picture: { borderRadius: 4 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  name: { flexShrink: 1 },
  total: { text: 'body', paddingBottom: 8, textAlign: 'right' },
  sum: { text: 'figure', color: '$primaryColorRed' },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
  yes: { borderColor: '$red', backgroundColor: '$red' },
});
