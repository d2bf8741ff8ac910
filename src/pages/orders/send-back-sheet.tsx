/*
 * Offers a single way to return goods, sending them back oneself, and opens ReturnDelivery for the
 * given roid. The row is never shown as chosen, because a press acts at once instead of selecting.
 * The sheet has no state of its own and is visible as long as it is rendered, so the parent must
 * stop rendering it in onClose.
 */
import { Text } from 'react-native';
import { CommonModal } from '@/app/shell/common-modal';
import { RadioRow } from '@/components/form/radio-row';
import { useIntl } from '@/i18n/intl';
import { NavigationService } from '@/platform/navigation';
import type { Id } from '@/services/types/query';
import { createStyle } from '@/utils/theme';

/** Sheet to choose how goods are returned to the seller. */
export function SendBackSheet({ roid, onClose }: { roid: Id; onClose: () => void }) {
  const { formatMessage } = useIntl();
  return (
    <CommonModal
      visible
      title={formatMessage({ id: 'trade.order.selectShippingMethod', defaultMessage: '选择寄件方式' })}
      onClose={onClose}
      style={styles.sheet}
    >
      <RadioRow
        isChosen={false}
        onPress={() => {
          // Closes before navigating, so the sheet isn't waiting when the user comes back.
          onClose();
          NavigationService.navigate('ReturnDelivery', { roid });
        }}
        style={styles.row}
      >
        <Text style={styles.name}>
          {formatMessage({ id: 'trade.afterSales.sendItBackYourself', defaultMessage: '自行寄回' })}
        </Text>
      </RadioRow>
    </CommonModal>
  );
}

const styles = createStyle({
  sheet: { height: 'auto', minHeight: 196 },
  row: { marginHorizontal: 16 },
  name: { text: 'body' },
});
