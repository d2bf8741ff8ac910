import { Text, View } from 'react-native';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { useCommonRecord } from '@/app/shell/common-data/use-common-record';
import { RecordView } from '@/app/shell/record-view';
import { Icon } from '@/components/icon/icon';
import { Avatar } from '@/components/image/avatar';
import { Wrapper } from '@/components/layout/wrapper';
import { useAssets } from '@/design/components/member-card/use-assets';
import { UserImgList } from '@/design/components/member-card/user-img-list';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { NavigationService, type PlainRouteName } from '@/platform/navigation';
import { createStyle, themes } from '@/utils/theme';

export function MemberInfoCard() {
  const { formatMessage } = useIntl();
  const { user } = useCommonData();
  const member = useCommonRecord('memberInfo');
  const { points, coupons } = useAssets();
  const { memberVerifyDO, memberMobile, memberCode } = member.answer ?? {};
  const name = memberVerifyDO?.userName || memberMobile || user?.nickname || user?.mobile;
  return (
    <View style={styles.card}>
      <RecordView record={member} inline={{ color: themes.$white }} style={styles.placeholder}>
        {({ verifyStatus }) =>
          verifyStatus === 'SUCCESS' ? (
            <UserImgList avatarBg={themes.$white} name={name} color={themes.$white} />
          ) : (
            <View style={styles.uncertified}>
              <Avatar src={user?.avatar} size={44} style={styles.avatar} />
              <View style={styles.texts}>
                <Text numberOfLines={1} style={styles.name}>
                  {name}
                </Text>
                {memberCode ? (
                  <FormattedMessage
                    id="app.member.number"
                    defaultMessage="会员卡号：{number}"
                    values={{ number: memberCode }}
                    style={styles.note}
                  />
                ) : null}
                <FormattedMessage
                  id="app.member.notCertified"
                  defaultMessage="您尚未认证会员"
                  style={styles.note}
                />
              </View>
              <PressArea onPress={() => NavigationService.navigate('CreateCertification')}>
                <Wrapper start={themes.$goldStart} end={themes.$goldEnd} style={styles.certify}>
                  <Icon type="icon-huiyuanzhongxin" size={16} color={themes.$vipTextColor} />
                  <FormattedMessage
                    id="app.member.certify"
                    defaultMessage="去认证"
                    style={styles.certifyText}
                  />
                </Wrapper>
              </PressArea>
            </View>
          )
        }
      </RecordView>
      <View style={styles.amounts}>
        <Amount
          label={formatMessage({ id: 'user.userCenter.points', defaultMessage: '积分' })}
          value={points}
          route="PointsRecordPage"
        />
        <View style={styles.line} />
        <Amount
          label={formatMessage({ id: 'distribution.common.coupon', defaultMessage: '优惠券' })}
          value={coupons}
          route="MyCoupon"
        />
      </View>
    </View>
  );
}

const Amount = ({
  label,
  value,
  route,
}: {
  label: string;
  value: number | string;
  route: PlainRouteName;
}) => (
  <PressArea onPress={() => NavigationService.navigate(route)} style={styles.amount}>
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.value}>{value}</Text>
  </PressArea>
);

const styles = createStyle({
  placeholder: { height: 60 },
  card: { paddingTop: 12 },
  uncertified: { flexDirection: 'row', alignItems: 'center', marginLeft: 12 },
  avatar: { borderRadius: 22, backgroundColor: '$white' },
  texts: { flex: 1, marginLeft: 8 },
  name: { text: 'heading', color: '$white' },
  note: { text: 'small', color: '$whiteNote' },
  certify: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 32,
    paddingHorizontal: 12,
    borderTopLeftRadius: 16,
    borderBottomLeftRadius: 16,
  },
  certifyText: { text: 'small', color: '$vipTextColor', fontWeight: '600' },
  amounts: { flexDirection: 'row', alignItems: 'center', marginTop: 16 },
  amount: { flex: 1, alignItems: 'center' },
  label: { text: 'small', color: '$whiteNote' },
  value: { text: 'display', color: '$goldStart' },
  line: { width: 1, height: 46, backgroundColor: '$whiteLine' },
});
