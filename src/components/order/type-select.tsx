import { useState } from 'react';
import { Text } from 'react-native';
import { CommonModal } from '@/app/shell/common-modal';
import { RadioRow } from '@/components/form/radio-row';
import { translate, useIntl } from '@/i18n/intl';
import { Loading } from '@/kit/loading/loading';
import { NavigationService, useLeave } from '@/platform/navigation';
import { postApiTradeReverseBuyerRender } from '@/services/trade';
import type { TradeOrder } from '@/services/types/trade/orders';
import { ITEM_BUSINESS_TYPE_DICT } from '@/utils/constants/items';
import { useSubmit } from '@/utils/hooks/use-submit';
import { createStyle } from '@/utils/theme';

const TYPES = {
  SALE_REFUND: () => translate('trade.afterSales.refundOnly', '仅退款'),
  SALE_RETURN: () => translate('trade.afterSales.returnRefund', '退货退款'),
  SALE_EXCHANGE: () => translate('trade.afterSales.exchangeGoods', '换货'),
  SALE_CANCEL_BEFORE_SHIP: () => translate('trade.afterSales.saleCancelBeforeDelivery', '发货前取消'),
};
type ReverseType = keyof typeof TYPES;

/** The reason that an application for such an order begins with. */
const REASONS: Record<string, string | undefined> = {
  [ITEM_BUSINESS_TYPE_DICT.newRandom]: 'REFUND_WITHIN_EXCHANGE_PERIOD',
  PLUS_MEMBER: 'REFUND_ONLY',
};

/** Asks what the buyer wants done about an order, and leads on to the application for it. */
export function TypeSelect({ order, onClose }: { order: TradeOrder; onClose: () => void }) {
  const { formatMessage } = useIntl();
  const { id, itemBusinessType = '', availableReverseTypes = [], tradeOrderLineList = [] } = order;
  const [chosen, setChosen] = useState<ReverseType>();
  const leave = useLeave();
  // A membership can't be returned.
  const possible = itemBusinessType === 'PLUS_MEMBER' ? ['SALE_REFUND'] : availableReverseTypes;
  const types = (Object.keys(TYPES) as ReverseType[]).filter(type => possible.includes(type));

  const [choose, isAsking] = useSubmit(async (asType: ReverseType) => {
    setChosen(asType);
    const tradeOrderLineId = tradeOrderLineList[0]?.id;
    const application = {
      ...{ tradeOrderId: id, tradeOrderLineId, availableReverseTypes, asType },
      reverseReason: REASONS[itemBusinessType] ?? '',
    };
    try {
      if (tradeOrderLineList.length > 1) NavigationService.navigate('SelectASItem', application);
      else {
        const reverseTradeOrderLineList = [{ tradeOrderLineId }];
        await postApiTradeReverseBuyerRender({
          reverseTradeOrder: { reverseTradeOrderType: asType, tradeOrderId: id, reverseTradeOrderLineList },
        });
        leave(() => NavigationService.navigate('AsApply', application));
      }
    } finally {
      onClose();
    }
  });

  return (
    <CommonModal
      visible
      title={formatMessage({ id: 'trade.order.aftersaleType', defaultMessage: '售后类型' })}
      onClose={onClose}
      style={styles.sheet}
    >
      {types.length ? (
        types.map(type => (
          <RadioRow key={type} isChosen={type === chosen} onPress={() => choose(type)} style={styles.row}>
            <Text style={styles.name}>{TYPES[type]()}</Text>
          </RadioRow>
        ))
      ) : (
        <Text style={styles.none}>
          {formatMessage({ id: 'trade.asApply.noAfterSales', defaultMessage: '当前订单暂不支持售后' })}
        </Text>
      )}
      <Loading toast visible={isAsking} />
    </CommonModal>
  );
}

const styles = createStyle({
  sheet: { height: 'auto', minHeight: 196 },
  row: { marginHorizontal: 16 },
  name: { text: 'body' },
  none: { text: 'quiet', padding: 32, textAlign: 'center' },
});
