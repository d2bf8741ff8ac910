/*
 * Adds a row to an order that leads to its trade snapshots. Pressing the row loads the list, and
 * its length decides what follows: a toast for none, the snapshot screen for one, or a sheet to
 * choose from for several. Both the direct path and the sheet end in open, which does the
 * navigation.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { CommonModal } from '@/app/shell/common-modal';
import { FormattedMessage, translate, useIntl } from '@/i18n/intl';
import { Loading } from '@/kit/loading/loading';
import { Toast } from '@/kit/toast/toast';
import { NavigationService, useLeave } from '@/platform/navigation';
import { postApiTradeCartSnapshot } from '@/services/trade';
import type { Id } from '@/services/types/query';
import type { TradeSnapshot } from '@/services/types/trade/orders';
import { useSubmit } from '@/utils/hooks/use-submit';
import { createStyle } from '@/utils/theme';
import { ProductImage } from '../image/product-image';
import { Fact } from '../page/section';
import { SmallButton } from './small-button';

/**
 * A function, so that the text is looked up at render time and not once when the module loads. The
 * row and the buttons in the sheet share it.
 */
const title = () => translate('orders.snapshot.title', '交易快照');

/** Opens the description that an item had at the time of purchase. */
export function TradeSnapshotEntry({ tradeOrderId }: { tradeOrderId: Id }) {
  const { formatMessage } = useIntl();
  // Filled only when there are several snapshots. Closing the sheet keeps them, and the next load
  // that finds several replaces them.
  const [choices, setChoices] = useState<TradeSnapshot[]>([]);
  const [isOpen, setIsOpen] = useState(false);
  const leave = useLeave();
  // Closes the sheet before navigating, so that it isn't left open over the new screen. When there
  // is a single snapshot the sheet was never open, and the first step changes nothing.
  const open = ({ id }: TradeSnapshot) => {
    setIsOpen(false);
    leave(() => NavigationService.push('TradeSnapshot', { tradeOrderId, snapshotId: id }));
  };
  const [loadSnapshots, isLoading] = useSubmit(async () => {
    const snapshots = await postApiTradeCartSnapshot({ tradeOrderId });
    // Splits the list to tell the three cases apart: [] leaves only undefined, [a] leaves others
    // empty, and [a, b] puts b into others.
    const [only, ...others] = snapshots;
    if (!only) {
      Toast.info(formatMessage({ id: 'orders.snapshot.none', defaultMessage: '暂无交易快照' }));
    } else if (others.length) {
      setChoices(snapshots);
      setIsOpen(true);
    } else open(only);
  });

  // Each press on the row requests the list again; nothing is cached here. The loading toast sits
  // outside the sheet because loading happens before the sheet opens.
  return (
    <>
      <Fact label={title()} onPress={loadSnapshots}>
        <FormattedMessage
          id="orders.snapshot.purpose"
          defaultMessage="发生交易争议时，可做为判断依据"
          style={styles.purpose}
        />
      </Fact>
      <CommonModal
        visible={isOpen}
        title={formatMessage({ id: 'orders.snapshot.choose', defaultMessage: '查看交易快照' })}
        onClose={() => setIsOpen(false)}
        bodyStyle={styles.sheet}
      >
        <FormattedMessage
          id="orders.snapshot.hint"
          defaultMessage="订单包含多件商品，请选择单一商品查看"
          style={styles.hint}
        />
        {choices.map(snapshot => (
          <View key={snapshot.id} style={styles.item}>
            <ProductImage src={snapshot.mainImage} size={96} style={styles.picture} />
            <View style={styles.words}>
              <Text numberOfLines={2} style={styles.name}>
                {snapshot.itemName}
              </Text>
              <Text style={styles.attribute}>{snapshot.attributes?.[0]?.attrVal}</Text>
            </View>
            <SmallButton label={title()} onPress={() => open(snapshot)} />
          </View>
        ))}
      </CommonModal>
      <Loading toast visible={isLoading} />
    </>
  );
}

const styles = createStyle({
  purpose: { text: 'hint' },
  sheet: { paddingHorizontal: 16 },
  hint: { text: 'small', paddingBottom: 4, color: '$noticeText' },
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 12,
    borderBottomWidth: 0.5,
    borderColor: '$colorBorder',
  },
  picture: { borderWidth: 1, borderColor: '$colorBorder', borderRadius: 4 },
  words: { flex: 1, gap: 4 },
  name: { text: 'body' },
  attribute: { text: 'hint' },
});
