/*
 * Shows one row for each group of messages, with its latest message and the number of unread ones,
 * and lets the user mark everything as read. The groups come from a single record; a press on a
 * row opens the list of that group by its id. Marking as read goes through a confirmation and then
 * loads the record again, as the rows take their counts from it.
 */
import { Text, View } from 'react-native';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { IconButton } from '@/components/icon/icon-button';
import { CommonImage } from '@/components/image/common-image';
import { Section } from '@/components/page/section';
import { PageScroll } from '@/components/scroll/page-scroll';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Loading } from '@/kit/loading/loading';
import { PressArea } from '@/kit/press-area';
import { NavigationService } from '@/platform/navigation';
import { getApiBasicNoticeStationLetterGroup, putApiBasicNoticeStationLetterReadAll } from '@/services/basic';
import type { StationLetterGroup } from '@/services/types/basic';
import { formatDate } from '@/utils/dates';
import { showConfirmDialog } from '@/utils/dialogs';
import { useRecord } from '@/utils/hooks/use-record';
import { useSubmit } from '@/utils/hooks/use-submit';
import { cdnPath } from '@/utils/image-address';
import { toPlainText } from '@/utils/rich-text';
import { formatMessageData } from '@/utils/templates';
import { createStyle } from '@/utils/theme';

/** Lists the groups of the user's messages. */
export default function MessageCenter() {
  const { formatMessage } = useIntl();
  const groups = useRecord(getApiBasicNoticeStationLetterGroup, {}, { isOnShow: true, showsCached: true });
  // The refresh comes after the request, since it would otherwise fetch the old counts. If the
  // request fails, the groups stay as they are.
  const [readAll, isReading] = useSubmit(async () => {
    await putApiBasicNoticeStationLetterReadAll();
    groups.refresh();
  });
  // Only asks; `readAll` is handed to the dialog as the action for its confirmation.
  const clear = () =>
    showConfirmDialog(
      formatMessage({ id: 'user.userCenter.hint', defaultMessage: '提示' }),
      formatMessage({ id: 'user.userCenter.confirmToDelete', defaultMessage: '清除未读记录？' }),
      readAll,
      { activeOk: true },
    );
  return (
    <PageContainer
      title={formatMessage({ id: 'trade.itemDetail.message', defaultMessage: '消息' })}
      rightContent={
        <IconButton
          icon="clear"
          label={formatMessage({ id: 'content.letters.readAll', defaultMessage: '全部标为已读' })}
          onPress={clear}
          iconStyle={styles.icon}
        />
      }
    >
      <RecordView
        record={groups}
        empty={null}
        loadingText={{ id: 'common.list.loading', defaultMessage: '正在加载...' }}
      >
        {found => (
          <PageScroll>
            <Section isFull style={styles.box}>
              {found.map((group, index) => (
                <Group key={group.id} group={group} isFirst={index === 0} />
              ))}
            </Section>
          </PageScroll>
        )}
      </RecordView>
      <Loading toast visible={isReading} />
    </PageContainer>
  );
}

/**
 * Used for the requested image as well as for the style, where half of it as radius makes the
 * picture round: 48 gives 24.
 */
const PICTURE = 48;
/**
 * The highest count that is written out: 99 appears as 99, and 100 as 99+.
 */
const MAX_COUNT = 99;

/**
 * Draws one row. The separator belongs to the texts and not to the row, so it starts to the right
 * of the picture, and the first row has none.
 */
function Group({ group, isFirst }: { group: StationLetterGroup; isFirst: boolean }) {
  // A missing count is treated as 0, and 0 shows no pill. The condition below ends in `null`
  // because a bare 0 inside a `View` would be rendered as text, which React Native doesn't allow
  // there.
  const { id, icon, name, unReadCount = 0, latest } = group;
  // A group may have no latest message. An object with just the group's id stands in for it, so
  // the fields can be read without a check; the row then falls back to the group's name if there
  // is no title, and leaves out the time if there is none.
  const { title, updatedAt, noticeTemplate } = formatMessageData(latest ?? { id }).message;
  // Trimmed, so that a message with nothing but white space counts as empty and the row shows 暂无消息
  // instead of a blank line.
  const preview = toPlainText(noticeTemplate?.content).trim();
  return (
    <PressArea onPress={() => NavigationService.navigate('MessageList', { id })} style={styles.row}>
      <CommonImage
        source={{ uri: cdnPath({ src: icon, width: PICTURE, height: PICTURE }) }}
        style={styles.picture}
      />
      <View style={[styles.texts, !isFirst && styles.line]}>
        <View style={styles.part}>
          <Text numberOfLines={1} style={styles.title}>
            {title || name}
          </Text>
          {updatedAt ? (
            <Text maxFontSizeMultiplier={1.3} style={styles.time}>
              {formatDate(updatedAt, 'custom', 'MM-dd HH:mm')}
            </Text>
          ) : null}
        </View>
        <View style={styles.part}>
          <Text numberOfLines={1} style={styles.preview}>
            {preview || <FormattedMessage id="user.userCenter.noMessage" defaultMessage="暂无消息" />}
          </Text>
          {unReadCount ? (
            <View style={styles.pill}>
              <Text maxFontSizeMultiplier={1.3} style={styles.count}>
                {unReadCount > MAX_COUNT ? `${MAX_COUNT}+` : unReadCount}
              </Text>
            </View>
          ) : null}
        </View>
      </View>
    </PressArea>
  );
}

/**
 * `flex: 1` gives the title and the preview the remaining width, so that long texts are cut off
 * while the time and the pill keep their size. The pill is at least 16 by 16 with a radius of 8,
 * which makes it a circle for a narrow digit; wider counts stretch it. The limit on font scaling
 * keeps large system fonts from blowing up these two.
 */
const styles = createStyle({
  icon: { color: '$colorIconBase' },
  box: { margin: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingLeft: 12 },
  picture: { width: PICTURE, height: PICTURE, borderRadius: PICTURE / 2 },
  texts: { flex: 1, gap: 6, paddingVertical: 16, paddingRight: 12 },
  line: { borderTopWidth: 1, borderColor: '$colorBorder' },
  part: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { text: 'title', flex: 1 },
  time: { text: 'hint' },
  preview: { text: 'note', flex: 1 },
  pill: {
    minWidth: 16,
    minHeight: 16,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderRadius: 8,
    backgroundColor: '$primaryColor',
  },
  count: { text: 'tiny', color: '$white' },
});
