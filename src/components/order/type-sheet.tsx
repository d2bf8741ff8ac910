/*
 * Presents after-sales types as radio rows and holds the table of types that the app can label. It
 * keeps no selection of its own: the parent passes chosen and reacts to onChoose. Callers run raw
 * type names through applyTypesIn first, which drops unknown ones and puts the rest in table
 * order.
 */
import { Text } from 'react-native';
import { CommonModal } from '@/app/shell/common-modal';
import { translate, useIntl } from '@/i18n/intl';
import { Loading } from '@/kit/loading/loading';
import type { ApplyType } from '@/services/types/trade/after-sales';
import { createStyle } from '@/utils/theme';
import { RadioRow } from '../form/radio-row';

/** Labels of the after-sales types, in the order in which the sheet shows them. */
export const APPLY_TYPES: Record<ApplyType, () => string> = {
  // The key order is the display order: ['SALE_EXCHANGE', 'OTHER', 'SALE_REFUND'] becomes refund,
  // then exchange. The labels are functions so that they are translated when shown, and the Record
  // type demands one for each ApplyType.
  SALE_REFUND: () => translate('trade.afterSales.refundOnly', '仅退款'),
  SALE_RETURN: () => translate('trade.afterSales.returnRefund', '退货退款'),
  SALE_EXCHANGE: () => translate('trade.afterSales.exchangeGoods', '换货'),
  SALE_CANCEL_BEFORE_SHIP: () => translate('trade.afterSales.saleCancelBeforeDelivery', '发货前取消'),
};

/** Returns the types that the app knows, in display order. */
export const applyTypesIn = (types: readonly string[] = []) =>
  (Object.keys(APPLY_TYPES) as ApplyType[]).filter(type => types.includes(type));

interface TypeSheetProps {
  /**
   * If empty, the sheet says that no application is possible instead of showing rows.
   */
  types: ApplyType[];
  chosen?: ApplyType;
  onChoose: (type: ApplyType) => void;
  onClose: () => void;
  /** Shows a loading toast. */
  isLoading?: boolean;
}

/** Sheet to select an after-sales type. */
export function TypeSheet({ types, chosen, onChoose, onClose, isLoading = false }: TypeSheetProps) {
  const { formatMessage } = useIntl();
  return (
    <CommonModal
      visible
      title={formatMessage({ id: 'trade.order.aftersaleType', defaultMessage: '售后类型' })}
      onClose={onClose}
      style={styles.sheet}
    >
      {types.length ? (
        types.map(type => (
          <RadioRow key={type} isChosen={type === chosen} onPress={() => onChoose(type)} style={styles.row}>
            <Text style={styles.name}>{APPLY_TYPES[type]()}</Text>
          </RadioRow>
        ))
      ) : (
        <Text style={styles.none}>
          {formatMessage({ id: 'trade.asApply.noAfterSales', defaultMessage: '暂无法进行申请售后。' })}
        </Text>
      )}
      <Loading toast visible={isLoading} />
    </CommonModal>
  );
}

/**
 * Reversing the row swaps the sides of its contents, and space-between pushes them to opposite
 * edges.
 */
const styles = createStyle({
  sheet: { height: 'auto', minHeight: 196 },
  row: {
    flexDirection: 'row-reverse',
    justifyContent: 'space-between',
    minHeight: 44,
    marginHorizontal: 16,
  },
  name: { text: 'body' },
  none: { text: 'quiet', padding: 32, textAlign: 'center' },
});
