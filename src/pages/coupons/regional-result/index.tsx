/*
 * Tells the user that the discount is active and names its route, with a button to the home
 * screen. Everything depends on the `activated` parameter, which the previous screen hands over;
 * without it the page shows `NoRoute`. No request is sent from here.
 */
import { Text, View } from 'react-native';
import { PageContainer } from '@/app/shell/page-container';
import { handedOver, useRouteParams } from '@/app/shell/route-params';
import { CommonImage } from '@/components/image/common-image';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { NavigationService } from '@/platform/navigation';
import { createStyle } from '@/utils/theme';
import { NoRoute } from '../no-route';
import { type joinedRoute, regionParams } from '../region';

/** The back end may return the discount with a delay, so the previous screen passes `activated`. */
export const params = { ...regionParams, activated: handedOver<ReturnType<typeof joinedRoute>>() };

/** Confirms the activated discount. */
export default function RAresult() {
  const { formatMessage } = useIntl();
  // The other route parameters aren't read. A link with the ids, codes and names of a complete
  // route still has no `activated`, so it can't produce the success message.
  const { activated } = useRouteParams(params);
  // Both names in the sentence come from `activated`, not from `depCityName` and `arrCityName` of
  // the campaign's link, because the user may have joined with another route than the linked one.
  return (
    <PageContainer
      title={formatMessage({ id: 'coupons.region.activateTitle', defaultMessage: '激活优惠机票' })}
    >
      {activated ? (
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
              { from: activated.depCityName, to: activated.arrCityName },
            )}
          </Text>
          <Button capsule onPress={() => NavigationService.returnTo('Home')} style={styles.button}>
            {formatMessage({ id: 'coupons.region.home', defaultMessage: '去首页看看' })}
          </Button>
        </View>
      ) : (
        <NoRoute />
      )}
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
  button: { minWidth: 100 },
});
