/*
 * Draws the header of the user's own posts: a bar with Back and messages, then the avatar, the
 * name and the number of likes. The user comes from the shared data, while the likes and the
 * unread messages are two independent requests. If one of them has no answer, the rest of the
 * header still appears. Both requests use `isOnShow`, since the numbers can change while another
 * screen is in front.
 */
import { Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { IconButton } from '@/components/icon/icon-button';
import { Avatar } from '@/components/image/avatar';
import { CommonImageBackground } from '@/components/image/common-image-background';
import { useThemes } from '@/design/themes';
import { useIntl } from '@/i18n/intl';
import { Badge } from '@/kit/badge/badge';
import { NavigationService } from '@/platform/navigation';
import { getApiBasicNoticeStationLetterCount } from '@/services/basic';
import { getApiItemContentUpPersonalStatistics } from '@/services/item';
import { useRecord } from '@/utils/hooks/use-record';
import { createStyle } from '@/utils/theme';

/** Shows the user with the number of likes, and a button for reactions to the posts. */
export function TopArea() {
  const { formatMessage } = useIntl();
  // Added as padding inside the background, so that the picture reaches the top edge of the screen
  // while the bar stays below the status bar.
  const { top } = useSafeAreaInsets();
  const { myBgUrl } = useThemes();
  // The user can be missing here, hence the optional access below. An empty nickname also falls
  // back to the username, which `??` wouldn't do.
  const { user } = useCommonData();
  // Without an answer the line of likes holds a single space, which keeps its height, so the
  // header doesn't jump when the number arrives. An answer without `articleLikedCount` is shown as
  // 0 likes.
  const statistics = useRecord(
    getApiItemContentUpPersonalStatistics,
    {},
    { isOnShow: true, showsCached: true, hasToast: true },
  );
  // Supplies the number on the message button. The count is passed on as it is, undefined before
  // an answer, so the badge has to cope with a missing text.
  const letters = useRecord(
    getApiBasicNoticeStationLetterCount,
    {},
    { isOnShow: true, showsCached: true, hasToast: true },
  );
  return (
    <CommonImageBackground
      source={{ uri: myBgUrl }}
      contentFit="cover"
      contentPosition="top"
      style={[styles.area, { paddingTop: top }]}
    >
      <View style={styles.bar}>
        <IconButton
          icon="left"
          label={formatMessage({ id: 'common.modal.backBtn', defaultMessage: '返回' })}
          onPress={() => NavigationService.pop()}
          iconStyle={styles.icon}
        />
        <Badge text={letters.answer?.unReadCount} containerStyle={styles.count} textStyle={styles.countText}>
          <IconButton
            icon="message"
            size={22}
            label={formatMessage({ id: 'ugc.center.message', defaultMessage: '互动消息' })}
            onPress={() => NavigationService.navigate('NoticeCenter')}
            iconStyle={styles.icon}
          />
        </Badge>
      </View>
      <View style={styles.user}>
        <Avatar src={user?.avatar} size={64} />
        <View style={styles.texts}>
          <Text role="heading" numberOfLines={1} style={styles.name}>
            {user?.nickname || user?.username}
          </Text>
          <Text style={styles.likes}>
            {statistics.answer
              ? formatMessage(
                  { id: 'ugc.center.likedTimes', defaultMessage: '你的文章被喜欢了 {likedTime} 次' },
                  { likedTime: statistics.answer.articleLikedCount ?? 0 },
                )
              : ' '}
          </Text>
        </View>
      </View>
    </CommonImageBackground>
  );
}

/**
 * The tabs below the header overlap it by 12, so 20 of these 32 remain visible under the user.
 * Change both values together.
 */
const styles = createStyle({
  area: { paddingBottom: 32 },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 58,
    paddingRight: 12,
  },
  icon: { color: '$primaryColor' },
  count: { top: 2, right: 8, backgroundColor: '$white' },
  countText: { color: '$primaryColor' },
  user: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16 },
  texts: { flex: 1, gap: 4 },
  name: { text: 'heading' },
  likes: { text: 'note' },
});
