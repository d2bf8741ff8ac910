/*
 * Builds the head of the user centre: a background picture with the settings row, the person and
 * two figures on it. The login state comes from the user record, the certification from the member
 * record, and together they choose which header the person sees and whether the distributor button
 * appears. Points and coupons come from useAssets and go to two Nav buttons, which open the
 * matching lists.
 */
import { Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { useCommonRecord } from '@/app/shell/common-data/use-common-record';
import { OnlineChat } from '@/app/shell/online-chat';
import { RecordView } from '@/app/shell/record-view';
import { CommonImageBackground } from '@/components/image/common-image-background';
import { LinkItem } from '@/components/link-item/link-item';
import { useAssets } from '@/design/components/member-card/use-assets';
import { UserImgList } from '@/design/components/member-card/user-img-list';
import { useThemes } from '@/design/themes';
import { useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { NavigationService, type PlainRouteName } from '@/platform/navigation';
import { useOneTap } from '@/utils/hooks/use-one-tap';
import { createStyle, themes } from '@/utils/theme';
import { AvatarStatus } from './avatar-status';
import { DistributeEnter } from './distribute-enter';

/** Shows the user with points and coupons, and buttons for the settings and customer service. */
export function TopArea() {
  const { formatMessage } = useIntl();
  const { top } = useSafeAreaInsets();
  const { distributorInfo } = useCommonData();
  const user = useCommonRecord('user');
  const member = useCommonRecord('memberInfo');
  const { myBgUrl } = useThemes();
  const { points, coupons } = useAssets();
  // Both variants of the header use this one handler, so they lead to the same profile page.
  const openProfile = useOneTap(() => NavigationService.navigate('UserInfo'));
  // A user record without an answer, and an answer without an id, both count as not logged in.
  const isLoggedIn = !!user.answer?.id;
  // The inset is added to the height and the padding: with a top of 47, the area is at least 287
  // high and its content starts at 47, while the picture still reaches the screen's upper edge.
  // RecordView follows the user record until that has an answer, and the member record from then
  // on. A verifyStatus other than SUCCESS, even a missing one, keeps the plain avatar and moves
  // the distributor button down.
  return (
    <CommonImageBackground
      source={{ uri: myBgUrl }}
      contentFit="cover"
      style={[styles.area, { minHeight: 240 + top, paddingTop: top }]}
    >
      <View style={styles.settings}>
        <OnlineChat />
        <LinkItem
          icon="icon-shezhi"
          label={formatMessage({ id: 'user.userSetting.setting', defaultMessage: '设置' })}
          iconColor={themes.$primaryColor}
          to="UserSetting"
          style={styles.gear}
        />
      </View>
      <View style={styles.user}>
        <View style={styles.person}>
          <RecordView record={user.answer ? member : user} inline>
            {({ verifyStatus }) =>
              isLoggedIn && verifyStatus === 'SUCCESS' ? (
                <UserImgList gotoUserInfo={openProfile} />
              ) : (
                <AvatarStatus onPress={openProfile} />
              )
            }
          </RecordView>
        </View>
        {/* Uncertified members have another button at the same edge, so this one moves down. */}
        {isLoggedIn && distributorInfo?.id ? (
          <DistributeEnter isMovedDown={member.answer?.verifyStatus !== 'SUCCESS'} />
        ) : null}
      </View>
      <View style={styles.numbers}>
        <Nav
          label={formatMessage({ id: 'user.userCenter.points', defaultMessage: '积分' })}
          count={points}
          to="PointsRecordPage"
        />
        <Nav
          label={formatMessage({ id: 'distribution.common.coupon', defaultMessage: '优惠券' })}
          count={coupons}
          to="MyCoupon"
        />
      </View>
    </CommonImageBackground>
  );
}

/**
 * The figure and its label share one press area, so a press on either opens the page. The call
 * passes no parameters, which is why the target is limited to PlainRouteName.
 */
const Nav = ({ label, count, to }: { label: string; count: number | string; to: PlainRouteName }) => (
  <PressArea onPress={() => NavigationService.navigate(to)} style={styles.nav}>
    <Text style={styles.count}>{count}</Text>
    <Text style={styles.label}>{label}</Text>
  </PressArea>
);

/**
 * The person takes the width that the distributor button leaves, and the two figures split their
 * row evenly.
 */
const styles = createStyle({
  // The orders panel overlaps the bottom edge.
  area: { width: '100%', paddingBottom: 36 },
  settings: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    height: 36,
    paddingRight: 12,
  },
  gear: { flexGrow: 0, marginVertical: 0 },
  user: { flexDirection: 'row', alignItems: 'center', minHeight: 72 },
  person: { flex: 1 },
  numbers: { flexDirection: 'row', marginTop: 24, paddingHorizontal: 12 },
  nav: { flex: 1, alignItems: 'center' },
  count: { text: 'figure', marginBottom: 4 },
  label: { text: 'small', lineHeight: 16 },
});
