/*
 * Shows an item's comments below a row of filter tabs. The pagination's arguments hold the chosen
 * filter, and the active tab is derived from them, so there is no second state to keep in step.
 * Pressing a tab sets new arguments, which select both the tab and the pages given to CommentList.
 * The counts in the tab labels come from a separate request. Leaving sets the context's
 * showComments to false.
 */
import { ScrollView, Text, View } from 'react-native';
import { Header } from '@/app/shell/header';
import { CommentList } from '@/components/comment/comment-list';
import { useIntl } from '@/i18n/intl';
import { useBack } from '@/kit/overlay/use-back';
import { PressArea } from '@/kit/press-area';
import { useIsInFront } from '@/platform/navigation';
import { usePagination } from '@/utils/hooks/use-pagination';
import { useRecord } from '@/utils/hooks/use-record';
import { createStyle } from '@/utils/theme';
import { type CommentFilter, getCommentList, getCommentStaticInfo } from './item-comments';
import { useItemDetail } from './item-context';

type TabKey = 'all' | CommentFilter;
/**
 * The key order is the order of the tabs. Apart from all, the keys are also the names of the
 * filter arguments and of the counts.
 */
const TABS = {
  all: { id: 'trade.itemDetail.all', defaultMessage: '全部' },
  hasImage: { id: 'trade.itemDetail.withImage', defaultMessage: '带图({num})' },
  hasReview: { id: 'trade.itemDetail.afterEvaluation', defaultMessage: '追评({num})' },
  isFeature: { id: 'trade.itemDetail.featureEvaluation', defaultMessage: '精选评价({num})' },
} as const;

/** Lists all comments. Replaces the content of the item's page. */
export function CommentLayout() {
  const { formatMessage } = useIntl();
  const { staticData, showComments } = useItemDetail();
  const skuIds = staticData.shopSkuList.map(({ id }) => id);
  // Joins the ids with commas, so the SKUs 11 and 12 become "11,12".
  const assistTargetId = skuIds.join();
  const comments = usePagination({ getData: getCommentList, initArgs: { assistTargetId } });
  const counts = useRecord(getCommentStaticInfo, skuIds, { hasToast: true });
  // No filter in the arguments means the tab all. With { hasImage: true } the result is hasImage.
  const tabKey = (Object.keys(TABS) as TabKey[]).find(key => key !== 'all' && comments.args[key]) ?? 'all';
  const leave = () => showComments(false);
  const isInFront = useIsInFront();
  // The header's arrow and the back action share leave. The handler is hidden while another page
  // is in front.
  useBack(leave, { isHidden: !isInFront });

  return (
    <>
      <Header
        title={formatMessage({ id: 'trade.itemDetail.evaluation', defaultMessage: '评价' })}
        onLeftClick={leave}
      />
      <View role="tablist" style={styles.bar}>
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.tabs}>
          {(Object.keys(TABS) as TabKey[]).map(key => {
            const isActive = key === tabKey;
            // The label of all has no {num}, so its 0 is never seen. The others show 0 until the
            // counts have arrived.
            const num = key === 'all' ? 0 : (counts.answer?.[key] ?? 0);
            return (
              <PressArea
                key={key}
                role="tab"
                aria-selected={isActive}
                hitSlop={4}
                onPress={() => {
                  if (isActive) return;
                  // Passes the ids again with at most one filter. For all, the spread of false
                  // adds nothing.
                  comments.setArgs({ assistTargetId, ...(key !== 'all' && { [key]: true }) });
                }}
                style={[styles.tab, isActive && styles.activeTab]}
              >
                <Text style={[styles.text, isActive && styles.activeText]}>
                  {formatMessage(TABS[key], { num })}
                </Text>
              </PressArea>
            );
          })}
        </ScrollView>
      </View>
      <CommentList pages={comments} ending="comments" source="item-detail" tabKey={tabKey} />
    </>
  );
}

const styles = createStyle({
  bar: { backgroundColor: '$white' },
  tabs: { gap: 8, paddingHorizontal: 12, paddingVertical: 10 },
  tab: {
    minHeight: 26,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: '$colorBackground',
    borderRadius: 13,
    backgroundColor: '$colorBackground',
  },
  activeTab: { borderColor: '$colorLink', backgroundColor: '$badgeBackgroundLighter' },
  text: { text: 'small' },
  activeText: { color: '$colorLink', fontWeight: '500' },
});
