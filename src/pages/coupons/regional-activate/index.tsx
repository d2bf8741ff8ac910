/*
 * Activates a discount for the route that the user has joined with or that the link contains.
 * RAactivate fetches the participation, works out the route and shows either Activation or
 * NoRoute. Activation then requests the number of flights and the past trips separately: the
 * numbers alone decide whether the button works, and the trips are only for display. After a
 * successful activation, the result page replaces this one.
 */
import { StyleSheet, Text, View } from 'react-native';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { useRouteParams } from '@/app/shell/route-params';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { Icon } from '@/components/icon/icon';
import { FootBar } from '@/components/page/foot-bar';
import { Section } from '@/components/page/section';
import { PageScroll } from '@/components/scroll/page-scroll';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { NavigationService, useLeave } from '@/platform/navigation';
import { fetchActive, fetchActivityInfo, fetchTrip, fetchTripbyFlight } from '@/services/regional';
import type { RegionCampaignRecord, RegionTrip } from '@/services/types/regional';
import { dayText } from '@/utils/date-texts';
import { useRecord } from '@/utils/hooks/use-record';
import { useSubmit } from '@/utils/hooks/use-submit';
import { sendOnce } from '@/utils/send-once';
import { createStyle, themes } from '@/utils/theme';
import { NoRoute } from '../no-route';
import { joinedRoute, regionParams } from '../region';
import { RouteLine } from '../route-line';

export const params = regionParams;

/**
 * Upper limit for the history. A shorter list is shown in full.
 */
const SHOWN_TRIPS = 3;

/** Activates the discount for the user's route, if they have flown it. */
export default function RAactivate() {
  useLoginOnly();
  const { formatMessage } = useIntl();
  const campaign = useRouteParams(params);
  const { campaignId, playInstanceId } = campaign;
  const joined = useRecord(fetchActivityInfo, { campaignId, playInstanceId });
  // Serves RecordView in two ways: with the record, and without one if nothing was found. The
  // default then leaves only the link's values, so a link with a depCode still leads to the
  // activation for users without a participation.
  const show = (record: RegionCampaignRecord = {}) => {
    // Values of the record take precedence over the link. A record with a status is enough to show
    // the activation, even without a departure code.
    const route = joinedRoute(record, campaign);
    return record.status || route.depCode ? <Activation route={route} /> : <NoRoute />;
  };
  return (
    <PageContainer
      title={formatMessage({ id: 'coupons.region.activateTitle', defaultMessage: '激活优惠机票' })}
    >
      <RecordView record={joined} notFound={() => show()}>
        {show}
      </RecordView>
    </PageContainer>
  );
}

function Activation({ route }: { route: ReturnType<typeof joinedRoute> }) {
  const { formatMessage } = useIntl();
  const leave = useLeave();
  const campaign = useRouteParams(params);
  const { campaignId, playInstanceId } = campaign;
  const { depCityName, arrCityName } = route;
  // The two lookups and the activation share this object, so the route that is checked is also the
  // one that is activated.
  const flight = { flightDep: route.depCode, flightArr: route.arrCode };
  const counts = useRecord(fetchTripbyFlight, flight);
  const trips = useRecord(fetchTrip, flight);
  // Flights in either direction count: 0 there and 1 back is enough. Until the numbers arrive, or
  // if they can't be loaded, both are 0 and the button stays disabled.
  const { arrDepCount = 0, depArrCount = 0 } = counts.answer ?? {};
  const hasFlown = arrDepCount + depArrCount > 0;

  // The page is left only after sendOnce has succeeded. If it throws, the step to the result is
  // skipped and the user stays here.
  const [activate, isActivating] = useSubmit(async () => {
    await sendOnce(() => fetchActive({ campaignId, playInstanceId, ...flight }), {
      text: formatMessage({ id: 'coupons.region.look', defaultMessage: '查看活动' }),
      // Passes on the parameters as they came, so that the campaign's page opens for the same
      // campaign.
      show: () => NavigationService.replaceFlow(['RAactivity', 'RAactivate'], 'RAactivity', campaign),
    });
    // campaign contains only the link's values, while the route may come from the record. The
    // result page therefore gets the route as well.
    leave(() => NavigationService.replace('RAresult', { ...campaign, activated: route }));
  });

  // The numbers and the trips each have their own RecordView, so a failure of one doesn't hide the
  // other. Without trips, the history section keeps its title and shows nothing below it. The
  // button is outside the scroll area and stays in reach.
  return (
    <>
      <PageScroll contentStyle={styles.content}>
        <Section title={formatMessage({ id: 'coupons.region.chosen', defaultMessage: '已选航线' })}>
          <RouteLine from={depCityName} to={arrCityName} />
          <RecordView record={counts} inline>
            {() => (
              <Text style={styles.note}>
                {hasFlown
                  ? formatMessage(
                      {
                        id: 'coupons.region.hasFlown',
                        defaultMessage: '您具有{from}一{to}的往返行程，可立即激活机票优惠!',
                      },
                      { from: depCityName, to: arrCityName },
                    )
                  : formatMessage(
                      {
                        id: 'coupons.region.hasNotFlown',
                        defaultMessage:
                          '近一年，您暂无已出行的Korvana实际承运的{from}一{to}行程，暂时无法激活机票特惠!',
                      },
                      { from: depCityName, to: arrCityName },
                    )}
              </Text>
            )}
          </RecordView>
        </Section>
        <Section title={formatMessage({ id: 'coupons.region.history', defaultMessage: '历史行程' })}>
          <RecordView record={trips} inline empty={null}>
            {found => found.slice(0, SHOWN_TRIPS).map((trip, index) => <Trip key={index} trip={trip} />)}
          </RecordView>
        </Section>
      </PageScroll>
      <FootBar>
        <Button type="primary" capsule disabled={!hasFlown} loading={isActivating} onPress={activate}>
          {formatMessage({ id: 'coupons.region.activateNow', defaultMessage: '立即激活' })}
        </Button>
      </FootBar>
    </>
  );
}

/**
 * The label that the trip has been flown is fixed and doesn't depend on the data, so pass only
 * past trips. The airline code and the flight number appear without a space, because JSX drops the
 * line break between them: 'AB' and '123' become 'AB123'.
 */
const Trip = ({ trip }: { trip: RegionTrip }) => (
  <View style={styles.trip}>
    <View style={styles.line}>
      <Text style={styles.small}>{dayText(trip.departDate)}</Text>
      <FormattedMessage id="coupons.region.over" defaultMessage="已成行" style={styles.over} />
    </View>
    <View style={styles.line}>
      <Text style={styles.time}>{trip.departTime}</Text>
      <Icon type="icon-feiji_airplane" size={22} color={themes.$primaryColor} />
      <Text style={styles.time}>{trip.arrivalTime}</Text>
    </View>
    <View style={[styles.line, styles.cities]}>
      <Text style={styles.city}>{trip.orgCityName}</Text>
      <Text style={styles.city}>{trip.dstCityName}</Text>
    </View>
    <View style={styles.line}>
      <Text style={styles.small}>
        {trip.airlineCode}
        {trip.flightNo}
      </Text>
      <Text style={styles.small}>{trip.ticketNo}</Text>
    </View>
  </View>
);

/**
 * cities is used on top of line and adds the divider between the route and the flight's details.
 */
const styles = createStyle({
  content: { gap: 12, padding: 12 },
  note: { text: 'small', padding: 10, borderRadius: 4, backgroundColor: '$panelBackground' },
  trip: { gap: 6, padding: 12, borderRadius: '$radius_sm', backgroundColor: '$panelBackground' },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  time: { text: 'figure' },
  cities: { paddingBottom: 8, borderBottomWidth: StyleSheet.hairlineWidth, borderColor: '$colorBorder' },
  city: { text: 'body' },
  small: { text: 'note' },
  over: { text: 'note', color: '$statusFinish' },
});
