/*
 * Lists the routes that the campaign offers and lets the user pick one before the confirmation. A
 * press on a card only stores the flight in local state; the button below then passes its codes
 * and names on as route parameters. Nothing is sent to join here, so the user can change the
 * choice freely or go back.
 */
import { useState } from 'react';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { useRouteParams } from '@/app/shell/route-params';
import { TopImgBg } from '@/app/shell/top-img-bg';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { CommonImageBackground } from '@/components/image/common-image-background';
import { FootBar } from '@/components/page/foot-bar';
import { NoticeBox } from '@/components/page/notice-box';
import { PageScroll } from '@/components/scroll/page-scroll';
import { useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { PressArea } from '@/kit/press-area';
import { NavigationService } from '@/platform/navigation';
import { fetchFlights } from '@/services/regional';
import type { RegionFlightInfo } from '@/services/types/regional';
import { useRecord } from '@/utils/hooks/use-record';
import { createStyle } from '@/utils/theme';
import { regionParams } from '../region';
import { RouteLine } from '../route-line';

export const params = regionParams;

/** Selects the route for the discount. */
export default function RAselect() {
  useLoginOnly();
  const { formatMessage } = useIntl();
  const { campaignId, playInstanceId, executeType } = useRouteParams(params);
  // The offer belongs to a play instance, so without its id `undefined` replaces the arguments.
  // `campaignId` isn't part of this request and is only carried along for joining.
  const offer = useRecord(fetchFlights, playInstanceId ? { playInstanceId, executeType } : undefined);
  // Keeps the whole flight, since the next screen gets the names as well as the codes. It starts
  // undefined, which leaves the button disabled.
  const [chosen, choose] = useState<RegionFlightInfo>();
  // Does nothing without a choice. The flight's `org` and `dst` fields become the `dep` and `arr`
  // parameters here, and the next screen uses these codes to find the flight in the offer again.
  const confirm = () =>
    chosen &&
    NavigationService.navigate('RAconfirm', {
      campaignId,
      playInstanceId,
      executeType,
      depCode: chosen.orgCityCode,
      arrCode: chosen.dstCityCode,
      depCityName: chosen.orgCityName,
      arrCityName: chosen.dstCityName,
    });
  // The button is outside the `RecordView`, so it doesn't depend on the list being there. It asks
  // for a destination code and not just a choice, because a flight without one couldn't be matched
  // or joined later.
  return (
    <PageContainer
      title={formatMessage({ id: 'coupons.region.about', defaultMessage: '活动说明' })}
      headerStyle={styles.header}
    >
      <TopImgBg source={require('@/images/regional-airline/select-flight-bg.png')} />
      <NoticeBox icon="icon-tixingshixin">
        {formatMessage({
          id: 'coupons.region.choose',
          defaultMessage: '请选择一条航线做为您的优惠权益，点击即可参与',
        })}
      </NoticeBox>
      <RecordView record={offer}>
        {({ flightInfos = [] }) => (
          <PageScroll contentStyle={styles.content}>
            {flightInfos.map((flight, index) => {
              // Compares the codes instead of the objects, so the mark survives if the list is
              // loaded again with new objects. `!!chosen` makes the result false rather than
              // undefined, and `aria-checked` gets a real boolean.
              const isChosen =
                !!chosen &&
                flight.orgCityCode === chosen.orgCityCode &&
                flight.dstCityCode === chosen.dstCityCode;
              // The index is a sufficient key, as the cards keep no state of their own: the
              // selection lives in the page.
              return (
                <PressArea
                  key={index}
                  role="radio"
                  aria-checked={isChosen}
                  onPress={() => choose(flight)}
                  style={[styles.card, isChosen && styles.chosen]}
                >
                  <CommonImageBackground
                    source={require('@/images/regional-airline/flight-item.png')}
                    contentFit="fill"
                    style={styles.picture}
                  >
                    <RouteLine from={flight.orgCityName} to={flight.dstCityName} hasLocationIcons />
                  </CommonImageBackground>
                </PressArea>
              );
            })}
          </PageScroll>
        )}
      </RecordView>
      <FootBar>
        <Button type="primary" capsule disabled={!chosen?.dstCityCode} onPress={confirm}>
          {formatMessage({ id: 'coupons.region.join', defaultMessage: '立即参与' })}
        </Button>
      </FootBar>
    </PageContainer>
  );
}

/**
 * Each card has a border of 2 from the start, in the colour of its background. Choosing it only
 * changes the colour, so the list doesn't shift.
 */
const styles = createStyle({
  header: { backgroundColor: 'transparent' },
  content: { gap: 12, padding: 12 },
  card: {
    borderWidth: 2,
    borderColor: '$white',
    borderRadius: 12,
    backgroundColor: '$white',
    overflow: 'hidden',
  },
  chosen: { borderColor: '#8078E1' },
  picture: { justifyContent: 'center', minHeight: 68, paddingHorizontal: 12 },
});
