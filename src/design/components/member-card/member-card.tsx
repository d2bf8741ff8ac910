/*
 * Shows either the member's details or an invitation to log in, on a background picture from the
 * theme. The user record decides between the two, and the member's own hooks run only once that
 * record has an id. The member part then combines the member record for name and card number with
 * points and coupons from useAssets. Each amount leads to its own page, while the visitor's part
 * is a single press area that opens the login.
 */
import { Text, View } from 'react-native';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { useCommonRecord } from '@/app/shell/common-data/use-common-record';
import { openLogin } from '@/app/shell/login-intercept';
import { RecordView } from '@/app/shell/record-view';
import { Avatar } from '@/components/image/avatar';
import { CommonImageBackground } from '@/components/image/common-image-background';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { NavigationService } from '@/platform/navigation';
import { createStyle, themes } from '@/utils/theme';
import { useThemes } from '../../themes';
import { useAssets } from './use-assets';
import { UserImgList } from './user-img-list';

const ON_DARK = { color: themes.$white };

/** Shows the member's card with points and coupons, or an invitation to log in. */
export function MemberCard() {
  // This record is the only switch between the two versions. Member mounts when an id appears and
  // unmounts when it goes away, so neither version has to check the login itself.
  const user = useCommonRecord('user');
  const { memberBgUrl } = useThemes();
  return (
    <CommonImageBackground source={{ uri: memberBgUrl }} contentFit="cover" style={styles.card}>
      <RecordView record={user} inline={ON_DARK} style={styles.unknown}>
        {({ id }) => (id ? <Member /> : <Visitor />)}
      </RecordView>
    </CommonImageBackground>
  );
}

function Member() {
  const { formatMessage } = useIntl();
  // The record is used twice. RecordView wraps the identity, while the card number reads the
  // answer directly and is simply left out as long as there is no memberCode, so the rest of the
  // card does not wait for it.
  const member = useCommonRecord('memberInfo');
  const { points, coupons } = useAssets();
  // The verification hint appears for every status other than SUCCESS, including a missing one.
  return (
    <>
      <View style={styles.identity}>
        <RecordView record={member} inline={ON_DARK}>
          {({ verifyStatus }) => (
            <UserImgList
              isShowId={false}
              isShowVerify={verifyStatus !== 'SUCCESS'}
              color={themes.$white}
              avatarBg={themes.$white}
            />
          )}
        </RecordView>
      </View>
      {member.answer?.memberCode ? (
        <FormattedMessage
          id="app.member.number"
          defaultMessage="会员卡号：{number}"
          values={{ number: member.answer.memberCode }}
          maxFontSizeMultiplier={1.3}
          style={styles.number}
        />
      ) : null}
      <View style={styles.line} />
      <View style={styles.halves}>
        <Amount
          label={formatMessage({ id: 'user.userCenter.points', defaultMessage: '积分' })}
          value={points}
          route="PointsRecordPage"
        />
        <Amount
          label={formatMessage({ id: 'distribution.common.coupon', defaultMessage: '优惠券' })}
          value={coupons}
          route="MyCoupon"
        />
      </View>
    </>
  );
}

interface AmountProps {
  label: string;
  value: number | string;
  /**
   * Restricted to the two routes used here, so that a misspelt name fails at compile time.
   */
  route: 'PointsRecordPage' | 'MyCoupon';
}

/**
 * The value is displayed exactly as it is passed, so formatting has to happen before this point.
 * Each amount takes half of the row through its flex style.
 */
const Amount = ({ label, value, route }: AmountProps) => (
  <PressArea onPress={() => NavigationService.navigate(route)} style={styles.half}>
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.value}>{value}</Text>
  </PressArea>
);

function Visitor() {
  // Read without a RecordView, so the avatar has to cope with a missing memberInfo. Its src is
  // then undefined.
  const { memberInfo } = useCommonData();
  // The whole area opens the login, and the line at the bottom is plain text. A press handler
  // there would compete with this one.
  return (
    <PressArea onPress={() => openLogin()}>
      <View style={[styles.identity, styles.visitor]}>
        <Avatar src={memberInfo?.memberAvatar} size={44} style={styles.avatar} />
        <View>
          <FormattedMessage id="app.login.none" defaultMessage="未登录" style={styles.title} />
          <FormattedMessage id="app.login.forMore" defaultMessage="登录后解锁更多服务" style={styles.hint} />
        </View>
      </View>
      <View style={styles.line} />
      <View style={styles.half}>
        <FormattedMessage id="app.login.now" defaultMessage="立即登录" style={styles.login} />
      </View>
    </PressArea>
  );
}

/**
 * The minimum heights add up to that of the card: 22 margin + 50 identity + 1 line + 64 lower half
 * = 137. Changing one of them means adjusting minHeight of the card too. The number is taken out
 * of the flow and sits in the top right corner, 24 high. The avatar's radius is half its size of
 * 44, which makes it a circle.
 */
const styles = createStyle({
  unknown: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  card: { width: '100%', minHeight: 137, borderRadius: 8, overflow: 'hidden' },
  // Below the number, which would cover the end of a long name.
  identity: { justifyContent: 'center', minHeight: 50, marginTop: 22, paddingBottom: 4 },
  visitor: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-start',
    gap: 8,
    marginLeft: 12,
  },
  number: {
    text: 'tiny',
    position: 'absolute',
    top: 0,
    right: 0,
    paddingHorizontal: 12,
    borderBottomLeftRadius: 8,
    backgroundColor: '$primaryColorRed',
    color: '$white',
    lineHeight: 24,
  },
  line: { height: 1, marginHorizontal: 14, backgroundColor: '$whiteLine' },
  halves: { flexDirection: 'row' },
  half: { flex: 1, alignItems: 'center', justifyContent: 'center', minHeight: 64 },
  label: { text: 'small', color: '$whiteNote', lineHeight: 16 },
  value: { text: 'figure', color: '$white' },
  avatar: { borderRadius: 22, backgroundColor: '$white' },
  title: { text: 'heading', color: '$white' },
  hint: { text: 'tiny', marginTop: 2, color: '$whiteNote' },
  login: { text: 'body', color: '$white' },
});
