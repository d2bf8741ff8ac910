import { Text, View } from 'react-native';
import { certificationIntercept } from '@/app/shell/certification-intercept';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { PageContainer } from '@/app/shell/page-container';
import { handedOver, needed, useRouteParams } from '@/app/shell/route-params';
import { StartOver } from '@/app/shell/start-over';
import { CommonImageBackground } from '@/components/image/common-image-background';
import { PureImage } from '@/components/image/pure-image';
import { ScrollView } from '@/components/layout/scroll-view';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { Loading } from '@/kit/loading/loading';
import { Toast } from '@/kit/toast/toast';
import { getCompensateMess } from '@/services/compensation';
import type { CompensationOffer } from '@/services/types/compensation';
import { useSubmit } from '@/utils/hooks/use-submit';
import { createStyle } from '@/utils/theme';

export const params = { ticketInfoList: needed(handedOver<CompensationOffer>()) };

/**
 * Shows the compensation that a member is offered for a flight. The offer comes only from the check before
 * it, never from a link.
 */
export default function FingerCoupon() {
  const { formatMessage } = useIntl();
  const { ticketInfoList: offer } = useRouteParams(params);
  return (
    <PageContainer title={formatMessage({ id: 'trips.compensation.title', defaultMessage: '补偿列表' })}>
      {offer ? <Offer offer={offer} /> : <StartOver to="FingerUserCertification" />}
    </PageContainer>
  );
}

function Offer({ offer }: { offer: CompensationOffer }) {
  const { formatMessage } = useIntl();
  const { getOrFetch } = useCommonData();
  const [claim, isClaiming] = useSubmit(async () => {
    const member = await getOrFetch('memberInfo');
    if (!member) return;
    const { userName, userMobile, idNumber } = member.memberVerifyDO ?? {};
    if (!idNumber) return certificationIntercept();
    await getCompensateMess({
      uniqueNo: offer.uniqueNo,
      receiveCompType: offer.compTypeCode,
      targetName: userName,
      targetPhone: userMobile,
      targetCardNo: idNumber,
    });
    Toast.info(formatMessage({ id: 'trips.compensation.claimed', defaultMessage: '领取成功' }));
  });
  return (
    <View style={styles.page}>
      <PureImage source={require('@/images/fingertip/fingertipbj3.png')} style={styles.sky} />
      <CommonImageBackground
        source={require('@/images/fingertip/milld.png')}
        contentFit="fill"
        style={styles.ground}
      >
        <ScrollView contentContainerStyle={styles.content}>
          <View style={styles.flight}>
            <FormattedMessage
              id="trips.compensation.flight"
              defaultMessage="航班号:{number}"
              values={{ number: offer.flightNo }}
              style={styles.fact}
            />
            <FormattedMessage
              id="trips.compensation.date"
              defaultMessage="起飞日期:{date}"
              values={{ date: offer.takeOffDate }}
              style={styles.fact}
            />
          </View>
          <CommonImageBackground source={require('@/images/fingertip/coupon.png')} style={styles.coupon}>
            <Text numberOfLines={3} style={styles.name}>
              {offer.couponName}
            </Text>
          </CommonImageBackground>
          <Button type="primary" size="large" capsule onPress={claim} style={styles.button}>
            {formatMessage({ id: 'member.coupon.toGetCoupon', defaultMessage: '领取' })}
          </Button>
        </ScrollView>
      </CommonImageBackground>
      <Loading toast visible={isClaiming} />
    </View>
  );
}

const styles = createStyle({
  page: { flex: 1, justifyContent: 'flex-end' },
  sky: { position: 'absolute', top: 0, width: '100%', aspectRatio: 1.17 },
  ground: { height: '67%' },
  content: { alignItems: 'center', gap: 24, paddingHorizontal: 24, paddingTop: 48, paddingBottom: 32 },
  flight: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: 20, rowGap: 4 },
  fact: { text: 'body', color: '$white' },
  coupon: { width: 250, height: 80, justifyContent: 'center', paddingLeft: 74, paddingRight: 12 },
  name: { text: 'heading', lineHeight: 22 },
  button: { alignSelf: 'stretch' },
});
