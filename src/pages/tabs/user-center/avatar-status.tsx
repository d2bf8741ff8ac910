import { Text, View } from 'react-native';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { Avatar } from '@/components/image/avatar';
import { Wrapper } from '@/components/layout/wrapper';
import { FormattedMessage } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { NavigationService } from '@/platform/navigation';
import { hasPaidMembership } from '@/utils/has-paid-membership';
import { useOneTap } from '@/utils/hooks/use-one-tap';
import { createStyle, themes } from '@/utils/theme';

/** Shows the avatar and name of an uncertified user, or invites a visitor to log in. */
export function AvatarStatus({ onPress }: { onPress: () => void }) {
  const { user, memberInfo = {} } = useCommonData();
  const { memberVerifyDO, memberName, memberMobile, memberCode } = memberInfo;
  const isLoggedIn = !!user?.id;
  const name = isLoggedIn && (memberVerifyDO?.userName || memberName || memberMobile);
  const certify = useOneTap(() => NavigationService.navigate({ path: '/certification/create' }));
  return (
    <View style={styles.row}>
      <PressArea onPress={onPress} style={styles.person}>
        <Avatar src={user?.avatar} size={44} style={styles.avatar} />
        <View style={styles.texts}>
          {name ? (
            <Text numberOfLines={1} style={[styles.name, hasPaidMembership(memberInfo) && styles.vip]}>
              {name}
            </Text>
          ) : (
            <FormattedMessage id="user.home.loginOrSignUp" defaultMessage="登录/注册" style={styles.name} />
          )}
          {isLoggedIn ? (
            <FormattedMessage
              id="app.member.certifyForService"
              defaultMessage="成为Korvana认证会员，享受更多服务"
              style={styles.note}
            />
          ) : (
            <FormattedMessage
              id="app.login.forMore"
              defaultMessage="登录后解锁更多服务"
              style={styles.note}
            />
          )}
          {isLoggedIn && memberCode ? (
            <FormattedMessage
              id="app.member.number"
              defaultMessage="会员卡号：{number}"
              values={{ number: memberCode }}
              style={styles.note}
            />
          ) : null}
        </View>
      </PressArea>
      {isLoggedIn ? (
        <PressArea hitSlop={10} onPress={certify}>
          <Wrapper start={themes.$goldStart} end={themes.$goldEnd} style={styles.certify}>
            <FormattedMessage id="app.member.certify" defaultMessage="去认证" style={styles.certifyText} />
          </Wrapper>
        </PressArea>
      ) : null}
    </View>
  );
}

const styles = createStyle({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 12 },
  person: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  avatar: { borderWidth: 2, borderColor: '$white', borderRadius: 22 },
  texts: { flex: 1, marginLeft: 8 },
  name: { text: 'heading', color: '$darkGray' },
  vip: { color: '$vipColorDark' },
  note: { text: 'note' },
  certify: { alignItems: 'center', justifyContent: 'center', width: 60, minHeight: 21, borderRadius: 11 },
  certifyText: { text: 'small', color: '$vipTextColor' },
});
