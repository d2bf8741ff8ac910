/*
 * Draws a row with the state of a group purchase and the avatars of up to two members; pressing it
 * opens GroupDetail. It appears only if the order has a group status and at least one member is in
 * the state WORK, otherwise the result is null.
 */
import { Text, View } from 'react-native';
import { Icon } from '@/components/icon/icon';
import { Avatar } from '@/components/image/avatar';
import { translate } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { NavigationService } from '@/platform/navigation';
import type { TradeOrder } from '@/services/types/trade/orders';
import type { CodeTable } from '@/utils/constants/code-table';
import { createStyle, themes } from '@/utils/theme';

/**
 * Holds functions instead of texts, so that translation happens when the row is drawn and not when
 * the module loads.
 */
const STATES: CodeTable<() => string> = {
  PROCESS: () => translate('trade.order.groupProcess', '拼团中'),
  SUCCESS: () => translate('trade.order.groupSuccess', '拼团成功'),
  EXPIRED: () => translate('trade.order.groupCancel', '拼团失败'),
  CANCEL: () => '',
};

/** Row that opens the group purchase of an order. */
export function GroupRow({ order }: { order: TradeOrder }) {
  const { groupPurchasingStatus, groupPurchasingDetailList: members = [], tradeOrderLineList = [] } = order;
  // One such member is enough. The avatars are taken from the full list, so they can include
  // members in another state.
  const isGroup = members.some(({ groupPurchasingDetailStatus }) => groupPurchasingDetailStatus === 'WORK');
  if (!groupPurchasingStatus || !isGroup) return null;
  // Without aggregation info the id is undefined, and the page is opened with the id of the first
  // order line alone.
  const { groupId } = order.groupPurchasingAggregationInfo ?? {};
  return (
    <PressArea
      onPress={() =>
        NavigationService.navigate('GroupDetail', { orderLineId: tradeOrderLineList[0]?.id, groupId })
      }
      style={styles.row}
    >
      <Text style={styles.state}>{STATES[groupPurchasingStatus]?.()}</Text>
      {members.slice(0, 2).map(({ icon }, index) => (
        <View key={index} style={index ? styles.second : undefined}>
          <Avatar src={icon} size={28} />
        </View>
      ))}
      <Icon type="icon-right" size={12} color={themes.$colorTextNote} style={styles.arrow} />
    </PressArea>
  );
}

/**
 * The second avatar overlaps the first by 10, so two of 28 take up 46.
 */
const styles = createStyle({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    paddingHorizontal: 12,
    borderRadius: '$radius_common',
    backgroundColor: '$white',
  },
  state: { text: 'title', flex: 1 },
  second: { marginLeft: -10 },
  arrow: { marginLeft: 8 },
});
