/*
 * Offers one card for each kind of discount, and looks up the user's participation only when a
 * card is pressed. The status of that record decides the outcome: the flight search for an active
 * discount, an offer to activate a joined one, or a message that there is nothing to use. The
 * cards share one handler and differ only in the promo code they pass to it, which ends up in the
 * flight search.
 */
import { Text } from 'react-native';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { PageContainer } from '@/app/shell/page-container';
import { CommonImageBackground } from '@/components/image/common-image-background';
import { PageScroll } from '@/components/scroll/page-scroll';
import { FormattedMessage, type MessageDescriptor, useIntl } from '@/i18n/intl';
import { Loading } from '@/kit/loading/loading';
import { PressArea } from '@/kit/press-area';
import { NavigationService, useFrontCheck } from '@/platform/navigation';
import { errorModal, showConfirmDialog } from '@/utils/dialogs';
import { useSubmit } from '@/utils/hooks/use-submit';
import { createStyle } from '@/utils/theme';
import { getParticipation, joinedRoute } from '../region';

/**
 * `promoCode` is both the key of the card and the value for the flight search, so it has to be
 * unique in this list.
 */
const RA_DISCOUNT_KINDS: { promoCode: string; name: MessageDescriptor }[] = [
  { promoCode: 'AREAPKX50', name: { id: 'coupons.region.half', defaultMessage: '国内-5折票' } },
  { promoCode: 'AREAPKX25', name: { id: 'coupons.region.quarter', defaultMessage: '国内-2.5折票' } },
];

/** Opens the flight search for the user's route with the activated discount. */
export default function RAbuy() {
  const { formatMessage } = useIntl();
  const { getOrFetch } = useCommonData();
  const tip = formatMessage({ id: 'common.modal.tipTitle', defaultMessage: '提示' });

  const isInFront = useFrontCheck();
  // One submit hook serves all cards, so `isLoading` shows the same toast whichever card was
  // pressed.
  const [buy, isLoading] = useSubmit(async (promoCode: string) => {
    const user = await getOrFetch('user');
    // Without a user the press ends here, with no message from this screen.
    if (!user) return;
    // No campaign is given, because this screen has no route parameters. A user without an id gets
    // an empty record, whose missing status leads to the last branch below. A rejected request
    // leaves the handler instead, so that a failure isn't reported as a missing participation.
    const record = user.id ? await getParticipation({}) : {};
    // The user may have gone back meanwhile.
    if (!isInFront()) return;
    // The ids come from the record, since the activation screen needs them and this screen wasn't
    // opened with any.
    const { status, marketingCampaignId: campaignId, playInstanceId } = record;
    // The search needs the codes of cities, while the record may contain an airport's code: for a
    // record with SYA as its arrival, the search still gets SYX.
    const route = joinedRoute(record);
    if (status === 'ACTIVE') {
      const { depCityCode, arrCityCode, depCityName, arrCityName } = route;
      NavigationService.navigate('FlightSearch', {
        ticketType: 'QYZK',
        promoCode,
        depCityCode,
        arrCityCode,
        depCityName,
        arrCityName,
      });
    } else if (status === 'JOINED') {
      // Hands over the ids without the route.
      showConfirmDialog(
        tip,
        formatMessage({
          id: 'coupons.region.activateFirst',
          defaultMessage: '您未激活区域航线权益，请先激活权益',
        }),
        () => NavigationService.navigate('RAactivate', { campaignId, playInstanceId }),
        { okText: formatMessage({ id: 'coupons.region.activate', defaultMessage: '去激活' }) },
      );
    } else {
      // Catches each remaining status, also an undefined one.
      errorModal(
        tip,
        formatMessage({
          id: 'coupons.region.notJoined',
          defaultMessage: '您没有参与区域航线折扣机票活动或该活动已结束',
        }),
      );
    }
  });

  return (
    <PageContainer
      title={formatMessage({ id: 'coupons.region.buyTitle', defaultMessage: '优惠机票' })}
      forceInset={{ bottom: 'never' }}
    >
      <PageScroll contentStyle={styles.content}>
        {RA_DISCOUNT_KINDS.map(({ promoCode, name }) => (
          <PressArea key={promoCode} onPress={() => buy(promoCode)}>
            <CommonImageBackground
              source={require('@/images/regional-airline/item-bg.png')}
              contentFit="fill"
              style={styles.card}
            >
              <Text style={styles.name}>{formatMessage(name)}</Text>
              <FormattedMessage
                id="coupons.region.enter"
                defaultMessage="点击进入购票 >"
                style={styles.enter}
              />
            </CommonImageBackground>
          </PressArea>
        ))}
      </PageScroll>
      <Loading toast visible={isLoading} />
    </PageContainer>
  );
}

const styles = createStyle({
  content: { gap: 12, padding: 12 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    minHeight: 90,
    paddingRight: 16,
    borderRadius: 3,
    backgroundColor: '#5B82E4',
    overflow: 'hidden',
  },
  name: {
    text: 'title',
    flexShrink: 1,
    minWidth: 117,
    paddingHorizontal: 12,
    paddingVertical: 2,
    borderTopRightRadius: 12,
    borderBottomRightRadius: 12,
    color: '$white',
    backgroundColor: '$primaryColorRed',
    overflow: 'hidden',
  },
  enter: { text: 'body', color: '$white' },
});
