import { Text, View } from 'react-native';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { useRouteParams } from '@/app/shell/route-params';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { CommonImage } from '@/components/image/common-image';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { NavigationService } from '@/platform/navigation';
import { fetchActivityInfo } from '@/services/regional';
import { useRecord } from '@/utils/hooks/use-record';
import { createStyle } from '@/utils/theme';
import { NoRoute } from '../no-route';
import { joinedRoute, regionParams } from '../region';

export const params = regionParams;

/** The discount is there, if the back end says so. */
export default function RAresult() {
  useLoginOnly();
  const { formatMessage } = useIntl();
  const campaign = useRouteParams(params);
  const { campaignId, playInstanceId } = campaign;
  const joined = useRecord(fetchActivityInfo, { campaignId, playInstanceId });
  const { depCityName: from, arrCityName: to } = joinedRoute(joined.answer ?? {}, campaign);
  return (
    <PageContainer
      title={formatMessage({ id: 'coupons.region.activateTitle', defaultMessage: '激活优惠机票' })}
    >
      <RecordView record={joined} empty={<NoRoute />}>
        {({ status }) =>
          status === 'ACTIVE' ? (
            <View style={styles.card}>
              <CommonImage source={require('@/images/pay/success.png')} style={styles.picture} />
              <FormattedMessage
                id="coupons.region.activated"
                defaultMessage="优惠机票激活成功"
                role="heading"
                style={styles.title}
              />
              <Text style={styles.note}>
                {formatMessage(
                  { id: 'coupons.region.activatedFor', defaultMessage: '您的{from}-{to}的优惠机票激活成功' },
                  { from, to },
                )}
              </Text>
              <Button capsule onPress={() => NavigationService.returnTo('Home')} style={styles.button}>
                {formatMessage({ id: 'coupons.region.home', defaultMessage: '去首页看看' })}
              </Button>
            </View>
          ) : (
            <NoRoute />
          )
        }
      </RecordView>
    </PageContainer>
  );
}

const styles = createStyle({
  card: {
    alignItems: 'center',
    gap: 14,
    margin: 12,
    paddingVertical: 40,
    borderRadius: '$radius_common',
    backgroundColor: '$white',
  },
  picture: { width: 120, height: 120 },
  title: { text: 'heading' },
  note: { text: 'quiet', paddingHorizontal: 12, textAlign: 'center' },
  button: { minWidth: 160 },
});
