/*
 * Shows the open groups of a group purchase that has started, and nothing if there are none. The
 * promotion and the chosen variant select the groups to request. The answer fills both the short
 * card and the sheet, and a group whose time ends refreshes it for both.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { Icon } from '@/components/icon/icon';
import { FormattedMessage } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { postApiTradeMarketGroupProcessingGroupSearch } from '@/services/trade';
import { useRecord } from '@/utils/hooks/use-record';
import { createStyle, themes } from '@/utils/theme';
import { GroupItem } from './group-item';
import { GroupList } from './group-list';
import { useItemDetail } from './item-context';

/** Number of groups on the page. The sheet shows all. */
const PREVIEW_COUNT = 2;

/** Lists open groups that any user can join for a lower price. */
export function BarGrouping() {
  const { singlePromotion, sku } = useItemDetail().dynamicData;
  // All three conditions must hold. TypeScript carries the checks through this constant, so the
  // promotion's id can be read below without another test.
  const isForStrangers =
    singlePromotion?.promotionType === 'GROUP_PURCHASING' &&
    singlePromotion.isStart &&
    singlePromotion.activity.isPasserbyGroup;
  // The variant is part of the request, so choosing another one asks for its own groups.
  const groups = useRecord(
    postApiTradeMarketGroupProcessingGroupSearch,
    isForStrangers ? { promotionId: singlePromotion.activity.id, shopSkuId: sku.id } : undefined,
    { isOnShow: true, hasToast: true },
  );
  // One state says whether the sheet is open and for which group. Undefined is closed, {} is
  // opened from the heading without a group, and { groupId: 7 } is opened from the row of group 7.
  const [opened, setOpened] = useState<{ groupId?: number }>();
  const groupList = groups.answer ?? [];
  // The first group also supplies the number of people in the title, which the sheet shows as
  // well.
  const [first] = groupList;
  if (!first) return null;
  const title = (
    <FormattedMessage
      id="item.groupList.thresholdLabel"
      defaultMessage="{num}人成团，可直接参与"
      values={{ num: <Text style={styles.number}>{first.groupThreshold}</Text> }}
      style={styles.title}
    />
  );
  return (
    <View style={styles.card}>
      <PressArea onPress={() => setOpened({})} style={styles.head}>
        {title}
        <Icon type="right" size={12} color={themes.$colorTextNote} />
      </PressArea>
      {groupList.slice(0, PREVIEW_COUNT).map((group, index) => (
        <GroupItem
          key={group.id}
          item={group}
          hasLine={index > 0}
          onClick={({ id }) => setOpened({ groupId: id })}
          handleGroupTimeEnd={groups.refresh}
        />
      ))}
      {opened ? (
        <GroupList
          title={title}
          groupList={groupList}
          currentGroupId={opened.groupId}
          getData={groups.refresh}
          onHide={() => setOpened(undefined)}
        />
      ) : null}
    </View>
  );
}

const styles = createStyle({
  card: { marginTop: 8, paddingHorizontal: 12, backgroundColor: '$white' },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 44 },
  title: { text: 'title' },
  number: { color: '$primaryColor' },
});
