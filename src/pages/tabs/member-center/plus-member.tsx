import { Text, useWindowDimensions, View } from 'react-native';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { CommonImageBackground } from '@/components/image/common-image-background';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { Toast } from '@/kit/toast/toast';
import { NavigationService } from '@/platform/navigation';
import type { MemberProfile } from '@/services/types/account';
import { useOneTap } from '@/utils/hooks/use-one-tap';
import { imageCdn } from '@/utils/image-cdn';
import { createStyle } from '@/utils/theme';

const isPlus = ({ plusMemberRecordList = [] }: MemberProfile) => plusMemberRecordList.length > 0;

/** Opens the paid membership, or the certification that it requires. */
export function PlusMember() {
  const { formatMessage } = useIntl();
  const { width } = useWindowDimensions();
  const { memberInfo = {}, getOrFetch } = useCommonData();
  const open = useOneTap(async () => {
    const member = await getOrFetch('memberInfo');
    if (!member) return;
    if (member.memberVerifyDO?.verifyStatus === 'CANCELING') {
      Toast.info(
        formatMessage({
          id: 'app.member.withdrawing',
          defaultMessage: '取消认证中，请联系客服撤销申请',
        }),
        2,
      );
    } else if (member.verifyStatus === 'SUCCESS') {
      NavigationService.navigate(isPlus(member) ? 'PlusMemberCenter' : 'PlusMemberBuy');
    } else NavigationService.navigate('UserCertification', { from: 'PlusMemberBuy' });
  });
  return (
    <PressArea onPress={open}>
      <CommonImageBackground
        source={{ uri: `${imageCdn}/images/plus-member/plus-banner.png` }}
        contentFit="cover"
        style={[styles.banner, { minHeight: width * 0.267 }]}
      >
        <FormattedMessage id="app.plus.title" defaultMessage="PLUS会员专区" style={styles.title} />
        <FormattedMessage id="app.plus.text" defaultMessage="拥特权 享特价" style={styles.text} />
        <View style={styles.pill}>
          <Text style={styles.pillText}>
            {isPlus(memberInfo)
              ? formatMessage({ id: 'app.plus.open', defaultMessage: '立即前往 >' })
              : formatMessage({ id: 'app.plus.buy', defaultMessage: '立即购买 >' })}
          </Text>
        </View>
      </CommonImageBackground>
    </PressArea>
  );
}

const styles = createStyle({
  banner: {
    justifyContent: 'center',
    margin: 12,
    paddingVertical: 8,
    paddingLeft: 16,
    borderRadius: 8,
    backgroundColor: '$goldStart',
    overflow: 'hidden',
  },
  title: { text: 'figure', color: '$vipTextColor' },
  text: { text: 'small', color: '$vipTextColor' },
  pill: {
    alignSelf: 'flex-start',
    marginTop: 4,
    paddingHorizontal: 8,
    borderRadius: 8,
    backgroundColor: 'rgba(66, 45, 11, 0.6)',
  },
  pillText: { text: 'tiny', color: '$white' },
});
