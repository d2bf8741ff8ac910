/*
 * Lets the user pick a group from a sheet, look at it and go on to join it. GroupList holds the
 * chosen id, which decides between the list of GroupItem rows and GroupInfo with a single group.
 * GroupInfo loads the group by its id instead of taking the record from the list, so it also works
 * when the sheet opens directly on one group. Joining hands the loaded group to the SKU dialog of
 * the item context.
 */
import { type ReactNode, useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { CommonModal } from '@/app/shell/common-modal';
import { RecordView } from '@/app/shell/record-view';
import { Countdown } from '@/components/countdown/countdown';
import { Avatar } from '@/components/image/avatar';
import { Steps } from '@/components/steps/steps';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { useFocus } from '@/platform/navigation';
import { postApiTradeMarketGroupGroupDetailSearch } from '@/services/trade';
import type { GroupRecord } from '@/services/types/trade/orders';
import { useRecord } from '@/utils/hooks/use-record';
import { createStyle, themes } from '@/utils/theme';
import { GroupItem, placesLeft, sponsorOf } from './group-item';
import { useItemDetail } from './item-context';

interface GroupListProps {
  title: ReactNode;
  /**
   * Used for the list alone. The group in currentGroupId doesn't have to be in it, because
   * GroupInfo loads its own data.
   */
  groupList: GroupRecord[];
  /** Group to show first. Without it, the sheet lists all groups. */
  currentGroupId?: number;
  /**
   * Called when the countdown of a listed group ends, so that the parent can supply a new
   * groupList. The sheet itself removes no group.
   */
  getData: () => void;
  /**
   * Runs when the sheet is closed and also as the cleanup of useFocus, that is, when the page
   * loses focus. The parent has to stop rendering the sheet, as it is drawn with visible
   * permanently set.
   */
  onHide: () => void;
}

/** Sheet to choose and join a group. */
export function GroupList({ title, groupList, currentGroupId, getData, onHide }: GroupListProps) {
  const { formatMessage } = useIntl();
  // currentGroupId counts only at mounting; a later change of the prop has no effect while the
  // sheet is open. Once an id is set, nothing here clears it, so the list returns only when the
  // sheet is mounted again.
  const [chosenId, setChosenId] = useState(currentGroupId);
  // Closes the sheet when the user goes on to the order.
  useFocus(() => onHide);
  // The steps depend on chosenId. Without one, there is a single step, select, at index 0. With
  // one, there are two, selected and info, and index 1 marks info as the current step.
  const select = formatMessage({
    id: 'trade.itemDetail.pormotionDesc.selectGroup',
    defaultMessage: '选择团',
  });
  const selected = formatMessage({
    id: 'trade.itemDetail.pormotionDesc.selectedGroup',
    defaultMessage: '已选择团',
  });
  const info = formatMessage({ id: 'trade.itemDetail.pormotionDesc.groupInfo', defaultMessage: '团信息' });
  return (
    <CommonModal visible title={title} onClose={onHide} useScrollView={false}>
      <Steps
        vertical
        steps={chosenId ? [{ title: selected }, { title: info }] : [{ title: select }]}
        current={chosenId ? 1 : 0}
        styleOptions={{ activeColor: themes.$primaryColor, inactiveColor: themes.$colorBtnText }}
        style={styles.steps}
      />
      <ScrollView contentContainerStyle={styles.content}>
        {chosenId ? (
          <GroupInfo groupId={chosenId} />
        ) : (
          groupList.map((group, index) => (
            <GroupItem
              key={group.id}
              item={group}
              hasLine={index > 0}
              onClick={({ id }) => setChosenId(id)}
              handleGroupTimeEnd={getData}
            />
          ))
        )}
      </ScrollView>
    </CommonModal>
  );
}

/** Shows a group with a button to join it. */
function GroupInfo({ groupId }: { groupId: number }) {
  const { formatMessage } = useIntl();
  // The first argument of openSkuModal says that a group is already selected, and the second is
  // that group. Both are needed to join this group rather than open another.
  const { openSkuModal } = useItemDetail();
  // includePerson asks for the people in the group. Without them, sponsorOf finds nobody, and the
  // heading with the sponsor's name is missing.
  const detail = useRecord(
    postApiTradeMarketGroupGroupDetailSearch,
    { id: groupId, includePerson: true },
    { isOnShow: true },
  );
  // The content is a function, so it runs with the loaded group and needs no checks for a group
  // that is still loading.
  return (
    <RecordView record={detail}>
      {group => {
        // Undefined if nobody in the group is marked as sponsor. The title is then left out, and
        // an empty place stands in for the picture.
        const sponsor = sponsorOf(group);
        // The circles are a symbol, not a count: there are two, whatever the group's size. With 3
        // places left, the row still shows the sponsor and one question mark, and the text below
        // gives the 3 from placesLeft.
        return (
          <View style={styles.info}>
            {sponsor?.name ? (
              <FormattedMessage
                id="item.groupList.groupInfoName"
                defaultMessage="参与 {name} 的拼团"
                values={{ name: sponsor.name }}
                style={styles.title}
              />
            ) : null}
            <View style={styles.time}>
              <FormattedMessage
                id="item.groupList.groupPurchaseEndLabel"
                defaultMessage="距离拼团结束仅剩"
                style={styles.note}
              />
              {group.groupExpiredAt ? (
                <Countdown until={group.groupExpiredAt} boxColor={themes.$primaryColor} />
              ) : null}
            </View>
            <View style={styles.places}>
              {sponsor ? (
                <View>
                  <Avatar src={sponsor.icon} size={60} />
                  <View style={styles.badge}>
                    <FormattedMessage
                      id="item.groupList.groupInfoAvaLabel"
                      defaultMessage="拼主"
                      numberOfLines={1}
                      style={styles.sponsor}
                    />
                  </View>
                </View>
              ) : (
                <FreePlace />
              )}
              <FreePlace />
            </View>
            <FormattedMessage
              id="item.groupList.restCntLabel"
              defaultMessage="仅剩 {num} 个拼团名额"
              values={{ num: <Text style={styles.number}>{placesLeft(group)}</Text> }}
              style={styles.body}
            />
            <Button
              type="primary"
              size="large"
              capsule
              onPress={() => openSkuModal('group-purchase-selected', group)}
              style={styles.join}
            >
              {formatMessage({ id: 'item.groupList.joinGroup', defaultMessage: '参与拼团' })}
            </Button>
          </View>
        );
      }}
    </RecordView>
  );
}

/**
 * Dashed circle for a person still to come. Its width of 60 and radius of 30 match the sponsor's
 * picture of size 60 beside it, so change them together.
 */
const FreePlace = () => (
  <View style={styles.free}>
    <Text style={styles.question}>?</Text>
  </View>
);

/**
 * The list and the single group share content. Its flexGrow lets it fill the scroll area even when
 * there are few rows.
 */
const styles = createStyle({
  steps: {
    marginHorizontal: 16,
    paddingBottom: 12,
    borderBottomWidth: 0.5,
    borderColor: '$colorBorder',
  },
  content: { flexGrow: 1, paddingHorizontal: 16, paddingVertical: 8 },
  info: { alignItems: 'center', gap: 16, paddingVertical: 16 },
  title: { text: 'heading', textAlign: 'center' },
  time: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', gap: 6 },
  note: { text: 'note' },
  places: { flexDirection: 'row', gap: 24, marginVertical: 8 },
  // Wider than the picture, because phones would break a longer word.
  badge: { position: 'absolute', right: -20, bottom: -8, left: -20, alignItems: 'center' },
  sponsor: {
    text: 'tiny',
    paddingHorizontal: 6,
    borderRadius: 8,
    overflow: 'hidden',
    color: '$white',
    backgroundColor: '$primaryColorRed',
  },
  free: {
    width: 60,
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: '$colorBtnBorder',
    borderRadius: 30,
  },
  question: { text: 'display', color: '$colorBtnBorder' },
  body: { text: 'body' },
  number: { color: '$primaryColor', fontWeight: '500' },
  join: { alignSelf: 'stretch' },
});
