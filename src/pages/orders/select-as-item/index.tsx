/*
 * Lets the user tick lines of an order and passes their ids to the AsApply page. The page loads
 * the order, linesFor narrows its lines to those that allow the requested type, and Choice keeps
 * the ticks until they are submitted. Choice reads the route parameters again by itself, so it
 * needs only the lines as a prop. If no line is left, the page shows the same view as for an order
 * that wasn't found.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { needed, oneOf, text, useRouteParams } from '@/app/shell/route-params';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { ScrollView } from '@/components/layout/scroll-view';
import { OrderLineContent } from '@/components/order/order-line-item';
import { FootBar } from '@/components/page/foot-bar';
import { Section } from '@/components/page/section';
import { useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { Checkbox } from '@/kit/checkbox/checkbox';
import { inert } from '@/kit/inert';
import { PressArea } from '@/kit/press-area';
import { Toast } from '@/kit/toast/toast';
import { NavigationService } from '@/platform/navigation';
import { postApiTradeOrderDetail } from '@/services/trade';
import type { ApplyType } from '@/services/types/trade/after-sales';
import type { TradeOrderLine } from '@/services/types/trade/orders';
import { ORDER_LINE_BIZ_TYPE } from '@/utils/constants/trade';
import { useRecord } from '@/utils/hooks/use-record';
import { createStyle } from '@/utils/theme';
import { NoAfterSales } from '../no-after-sales';

export const params = {
  tradeOrderId: needed(text),
  asType: needed(oneOf('SALE_REFUND', 'SALE_RETURN', 'SALE_EXCHANGE', 'SALE_CANCEL_BEFORE_SHIP')),
  reverseReason: text,
};

/** Lets the user choose the items of an application. */
export default function SelectASItem() {
  const { formatMessage } = useIntl();
  useLoginOnly();
  const { tradeOrderId, asType } = useRouteParams(params);
  const none = (reason?: string) => (
    <NoAfterSales
      reason={
        reason ??
        formatMessage({ id: 'trade.asApply.noSelectSalesGoods', defaultMessage: '暂无法选择售后商品。' })
      }
    />
  );
  // The query stays undefined until both parameters are there, because the lines can't be narrowed
  // without a type. With isOnShow the order is fetched again on return, so the lines may change
  // while the user is in the middle of an application.
  const order = useRecord(postApiTradeOrderDetail, tradeOrderId && asType ? { tradeOrderId } : undefined, {
    isOnShow: true,
  });
  return (
    <PageContainer
      title={formatMessage({ id: 'trade.asApply.selectSalesGoods', defaultMessage: '选择售后商品' })}
    >
      <RecordView record={order} notFound={none}>
        {({ tradeOrderLineList }) => {
          // Lines are narrowed on each render, so a refetched order takes effect at once. The
          // check of asType also narrows its type for linesFor.
          const lines = asType ? linesFor(asType, tradeOrderLineList) : [];
          return lines.length ? <Choice lines={lines} /> : none();
        }}
      </RecordView>
    </PageContainer>
  );
}

/** Returns the lines that allow this type of application. Items that weren't sent can be refunded, too. */
const linesFor = (asType: ApplyType, lines: TradeOrderLine[] = []) =>
  lines.flatMap((line): TradeOrderLine[] => {
    const { availableReverseTypes, canCancelQty = 0, canReverseQty = 0, groupType } = line;
    // The copy of the line carries the quantity that is still open for this type instead of the
    // ordered one. With canCancelQty 2 and canReverseQty 1, SALE_CANCEL_BEFORE_SHIP gives 2 and
    // SALE_REFUND gives 1.
    const tradeQty = asType === 'SALE_CANCEL_BEFORE_SHIP' ? canCancelQty : canReverseQty;
    // A line without a list of types counts as allowing all of them, while an empty list allows
    // none.
    const isPossible = availableReverseTypes?.includes(asType) ?? true;
    // One of the two quantities is enough: a line with canReverseQty 0 and canCancelQty 2 stays in
    // the list.
    const isLeft = canReverseQty > 0 || canCancelQty > 0;
    // An array of one or no entries lets flatMap filter and convert in one pass. The spread leaves
    // the line of the loaded order unchanged.
    return isPossible && isLeft && groupType !== 'GROUP_MAIN' ? [{ ...line, tradeQty }] : [];
  });

function Choice({ lines }: { lines: TradeOrderLine[] }) {
  const { formatMessage } = useIntl();
  const { tradeOrderId = '', asType, reverseReason } = useRouteParams(params);
  const [ticked, setTicked] = useState<number[]>([]);
  const chosen = ticked.filter(id => lines.some(line => line.id === id));

  function submit() {
    // The button can be pressed without a choice, so this check keeps an empty id list from
    // reaching AsApply.
    if (!chosen.length) {
      Toast.fail(formatMessage({ id: 'orders.choose.none', defaultMessage: '请选择售后商品后再提交' }));
      return;
    }
    // The ids travel as one string in the order of ticking: ticking 12 and then 11 gives "12,11".
    const tradeOrderLineId = chosen.join(',');
    NavigationService.navigate('AsApply', { tradeOrderId, tradeOrderLineId, asType, reverseReason });
  }
  return (
    <>
      <ScrollView contentContainerStyle={styles.content}>
        <Section isFull>
          {lines.map((line, index) => {
            const { id, shopSku, businessType, priceInfo } = line;
            const isChosen = chosen.includes(id);
            // A gift is shown with a price of 0, whatever its priceInfo says. This affects the
            // display only, as submit sends no prices.
            const price = businessType === ORDER_LINE_BIZ_TYPE.gift ? { displayUnitAmt: 0 } : priceInfo;
            return (
              <PressArea
                key={id}
                role="checkbox"
                aria-checked={isChosen}
                aria-label={shopSku?.skuName}
                onPress={() => setTicked(isChosen ? chosen.filter(each => each !== id) : [...chosen, id])}
                style={styles.row}
              >
                <View {...inert(true)}>
                  <Checkbox checked={isChosen} accessibilityLabel={undefined} />
                </View>
                <View style={[styles.line, index > 0 && styles.rule]}>
                  <OrderLineContent line={{ ...line, priceInfo: price }} separator="/" timesWeight />
                </View>
              </PressArea>
            );
          })}
        </Section>
      </ScrollView>
      <FootBar>
        <Button type="primary" onPress={submit}>
          {formatMessage({ id: 'trade.asApply.submit', defaultMessage: '提交' })}
        </Button>
      </FootBar>
    </>
  );
}

const styles = createStyle({
  content: { paddingHorizontal: 12, paddingTop: 8, paddingBottom: 24 },
  row: { flexDirection: 'row', alignItems: 'center', paddingLeft: 12 },
  line: { flex: 1 },
  rule: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: '$colorBorder' },
});
