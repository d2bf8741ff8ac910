/*
 * Shows the messages of one group as a scrollable list of cards. The route's `id` becomes the
 * `typeId` of the page requests, `usePagination` holds the pages loaded so far, and `PagedList`
 * draws a `LetterCard` for each message. What a card displays beyond the raw message, and what a
 * press does, comes from `useLetter`, so no read state is kept here.
 */
import { Text, View } from 'react-native';
import { PageContainer } from '@/app/shell/page-container';
import { needed, text, useRouteParams } from '@/app/shell/route-params';
import { CommonImage } from '@/components/image/common-image';
import { PagedList } from '@/components/list/paged-list';
import { useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { getApiBasicNoticeStationLetterPage } from '@/services/basic';
import type { StationLetter } from '@/services/types/basic';
import { formatDate } from '@/utils/dates';
import { usePagination } from '@/utils/hooks/use-pagination';
import { cdnPath } from '@/utils/image-address';
import { toPlainText } from '@/utils/rich-text';
import { createStyle } from '@/utils/theme';
import { UnreadDot } from '../unread-dot';
import { useLetter } from '../use-letter';

/** `id` of a group of messages. */
export const params = { id: needed(text) };

interface GroupPage {
  typeId: string;
  pageNo: number;
  pageSize: number;
}
/**
 * Maps the pagination's `pageNo` and `pageSize` to the `no` and `size` of the request. It stands
 * outside the component so that its identity doesn't change between renders.
 */
const getLetters = ({ typeId, pageNo, pageSize }: GroupPage) =>
  getApiBasicNoticeStationLetterPage({ typeId, no: pageNo, size: pageSize });

/** Lists the messages of a group. */
export default function MessageList() {
  const { formatMessage } = useIntl();
  const { id = '' } = useRouteParams(params);
  return (
    <PageContainer title={formatMessage({ id: 'user.userMessage.messageList', defaultMessage: '消息列表' })}>
      <Letters key={id} typeId={id} />
    </PageContainer>
  );
}

/**
 * Gets the group's id as its `key`, so a route change from group 1 to group 3 mounts a new
 * instance instead of mixing the pages of both groups.
 */
function Letters({ typeId }: { typeId: string }) {
  // `isOnShow` lets the list pick up messages that arrived while the user was away.
  const letters = usePagination({ getData: getLetters, initArgs: { typeId }, isOnShow: true });
  return (
    <PagedList
      loadingText={{ id: 'common.list.loading', defaultMessage: '正在加载...' }}
      pages={letters}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <LetterCard letter={item} />}
      empty={null}
      contentContainerStyle={styles.list}
    />
  );
}

/**
 * Side of the square thumbnail. The requested image size and the style share it, so both change
 * together.
 */
const PICTURE = 60;

/**
 * Leaves out the time, the unread dot and the picture when the message has no value for them.
 * Without an `open` handler the card still shows its text but can't be pressed.
 */
function LetterCard({ letter }: { letter: StationLetter }) {
  const { message, content, isRead, open } = useLetter(letter);
  const { title, image, updatedAt } = message;
  return (
    <>
      {updatedAt ? <Text style={styles.time}>{formatDate(updatedAt)}</Text> : null}
      <PressArea disabled={!open} onPress={open} style={styles.card}>
        <View style={styles.head}>
          <Text numberOfLines={1} style={styles.title}>
            {title}
          </Text>
          {isRead ? null : <UnreadDot />}
        </View>
        <View style={styles.body}>
          {image ? (
            <CommonImage
              source={{ uri: cdnPath({ src: image, width: PICTURE, height: PICTURE }) }}
              resizeMode="cover"
              style={styles.picture}
            />
          ) : null}
          <Text style={styles.text}>{toPlainText(content)}</Text>
        </View>
      </PressArea>
    </>
  );
}

/**
 * `flexShrink` cuts a long title short so that the unread dot keeps its place beside it.
 */
const styles = createStyle({
  list: { paddingHorizontal: 12 },
  time: { text: 'hint', marginTop: 16, marginBottom: 8, textAlign: 'center' },
  card: { gap: 8, padding: 12, borderRadius: '$radius_common', backgroundColor: '$white' },
  head: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  title: { text: 'title', flexShrink: 1 },
  body: {
    flexDirection: 'row',
    gap: 12,
    padding: 12,
    borderRadius: '$radius_common',
    backgroundColor: '$colorBackground',
  },
  picture: { width: PICTURE, height: PICTURE, borderRadius: 4 },
  text: { text: 'note', flex: 1, lineHeight: 20 },
});
