import { Text, View } from 'react-native';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { keepReturnRoute } from '@/app/shell/login-intercept';
import { useRouteParams } from '@/app/shell/route-params';
import { useWithLogin } from '@/app/shell/use-with-login';
import { CommonImageBackground } from '@/components/image/common-image-background';
import { useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { NavigationService, useLeave } from '@/platform/navigation';
import { useOneTap } from '@/utils/hooks/use-one-tap';
import { createStyle } from '@/utils/theme';

/** Offers the identity check to members who aren't verified. The ticket stays open below it. */
export function CertificationBanner({ userName }: { userName?: string }) {
  const { formatMessage } = useIntl();
  const { memberInfo } = useCommonData();
  const withLogin = useWithLogin();
  const params = useRouteParams();
  const leave = useLeave();
  // After the login, the member may turn out to be verified.
  const certify = useOneTap(
    withLogin(async () => {
      await keepReturnRoute({ routeName: 'TicketInfo', params }, 'certification_from');
      leave(() => NavigationService.navigate('CreateCertification', { person: { userName } }));
    }),
  );
  if (memberInfo?.verifyStatus === 'SUCCESS') return null;
  return (
    <PressArea onPress={certify}>
      <CommonImageBackground
        source={require('@/images/ticket-info/MemberAuthentication.png')}
        style={styles.banner}
      >
        <View style={styles.words}>
          <Text style={styles.title}>
            {formatMessage({ id: 'trips.ticket.certify', defaultMessage: '会员认证' })}
          </Text>
          <Text style={styles.text}>
            {formatMessage({ id: 'trips.ticket.certifyWhy', defaultMessage: '认证后享会员票价与积分' })}
          </Text>
        </View>
      </CommonImageBackground>
    </PressArea>
  );
}

const styles = createStyle({
  banner: { minHeight: 84, justifyContent: 'center', borderRadius: '$radius_common', overflow: 'hidden' },
  words: { width: '64%', gap: 4, paddingVertical: 12, paddingLeft: 16 },
  title: { text: 'figure', color: '$white' },
  text: { text: 'small', color: '$primaryBackground', lineHeight: 16 },
});
