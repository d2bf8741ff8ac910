/*
 * Shows messages about the user's posts under three tabs, one for each business type. The selected
 * type is state of the page and goes into the paged request of the list below. The type is also
 * the list's key, so a switch starts a new list at its first page. Each row leaves the reading of
 * its message, the unread state and the target of a press to `useLetter`.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { Empty } from '@/app/shell/empty';
import { PageContainer } from '@/app/shell/page-container';
import { Avatar } from '@/components/image/avatar';
import { ProductImage } from '@/components/image/product-image';
import { PagedList } from '@/components/list/paged-list';
import { FormattedMessage, type MessageDescriptor, useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { Tabs } from '@/kit/tabs/tabs';
import { getApiBasicNoticeStationLetterPage } from '@/services/basic';
import type { StationLetter } from '@/services/types/basic';
import { MESSAGE_BUSINESS_TYPE } from '@/utils/constants/content';
import { formatDate } from '@/utils/dates';
import { usePagination } from '@/utils/hooks/use-pagination';
import { createStyle } from '@/utils/theme';
import { UnreadDot } from '../unread-dot';
import { useLetter } from '../use-letter';

const { comment, like, official } = MESSAGE_BUSINESS_TYPE;
/**
 * Titles are descriptors and not texts, because `formatMessage` comes from a hook and exists only
 * inside a component. They are translated on each render. The other properties of an entry survive
 * that step, so `onChange` can read `businessType` from the tab it receives.
 */
const TABS: { businessType: string; title: MessageDescriptor }[] = [
  { businessType: comment, title: { id: 'ugc.message.tab.comment', defaultMessage: '评论' } },
  { businessType: like, title: { id: 'ugc.message.tab.like', defaultMessage: '喜欢' } },
  { businessType: official, title: { id: 'ugc.message.tab.official', defaultMessage: '官方' } },
];

/**
 * The arguments in the form that `usePagination` supplies them, plus the filter from `initArgs`.
 */
interface NoticePage {
  businessType: string;
  pageNo: number;
  pageSize: number;
}
/**
 * Translates the names of the paging values: `pageNo: 2, pageSize: 10` is sent as `no: 2, size:
 * 10`. It is defined outside the components, so the function stays the same between renders.
 */
const getNotices = ({ businessType, pageNo, pageSize }: NoticePage) =>
  getApiBasicNoticeStationLetterPage({ businessType, no: pageNo, size: pageSize });

/** Lists reactions to the user's posts. */
export default function NoticeCenter() {
  const { formatMessage } = useIntl();
  // Starts with the type of the first entry in `TABS`. The tabs aren't told which page is
  // selected, so this value and the order of the entries have to agree.
  const [businessType, setBusinessType] = useState<string>(comment);
  return (
    <PageContainer title={formatMessage({ id: 'ugc.center.message', defaultMessage: '互动消息' })}>
      <Tabs
        tabs={TABS.map(tab => ({ ...tab, title: formatMessage(tab.title) }))}
        onChange={(_, tab) => setBusinessType(tab.businessType)}
        style={styles.tabs}
      />
      <Notices key={businessType} businessType={businessType} />
    </PageContainer>
  );
}

/**
 * Holds the messages of one type. `isOnShow` lets the list follow changes that happen while a
 * message's target is open.
 */
function Notices({ businessType }: { businessType: string }) {
  const notices = usePagination({ getData: getNotices, initArgs: { businessType }, isOnShow: true });
  return (
    <PagedList
      pages={notices}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <Notice letter={item} />}
      empty={
        <Empty
          imgOpt={{ img: require('@/images/empty/message.png'), width: 160, height: 160 }}
          emptyLabel={<FormattedMessage id="ugc.content.message.noMessage" defaultMessage="暂无消息" />}
          style={styles.empty}
        />
      }
      contentContainerStyle={styles.list}
    />
  );
}

/**
 * Draws one message. The avatar, the name and the picture of the post aren't fields of the letter
 * but values looked up in its template data by name.
 */
function Notice({ letter }: { letter: StationLetter }) {
  // `isNotice` is set because this screen requests no other types than those about posts. The hook
  // then needn't check the business type.
  const { content, valueFor, isRead, open } = useLetter(letter, { isNotice: true });
  // `open` may be undefined for a message that leads nowhere, and the row is then disabled. The
  // dot disappears as soon as `isRead` changes, without loading the list again.
  return (
    <PressArea disabled={!open} onPress={open} style={styles.row}>
      <Avatar src={valueFor('AVATAR')} size={36} />
      <View style={styles.texts}>
        <View style={styles.head}>
          <Text numberOfLines={1} style={styles.name}>
            {valueFor('NICK_NAME')}
          </Text>
          {isRead ? null : <UnreadDot />}
        </View>
        <Text style={styles.text}>{content}</Text>
        <Text style={styles.time}>{formatDate(letter.updatedAt)}</Text>
      </View>
      <ProductImage src={valueFor('POST_IMAGE')} size={68} resizeMode="cover" style={styles.picture} />
    </PressArea>
  );
}

/**
 * `flexShrink` lets a long name give way, so that the unread dot beside it stays in the row.
 */
const styles = createStyle({
  tabs: { backgroundColor: '$white' },
  list: { paddingHorizontal: 12, paddingTop: 12 },
  empty: { justifyContent: 'flex-start', marginTop: -4 },
  row: {
    flexDirection: 'row',
    gap: 12,
    marginBottom: 8,
    padding: 12,
    borderRadius: '$radius_common',
    backgroundColor: '$white',
  },
  texts: { flex: 1, gap: 4 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { text: 'title', flexShrink: 1 },
  text: { text: 'note', lineHeight: 20 },
  time: { text: 'hint' },
  picture: { borderRadius: 4 },
});
