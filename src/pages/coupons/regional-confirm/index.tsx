/*
 * Asks the user to confirm the campaign's route and joins with it. The outer component loads the
 * offer and settles the names of the cities, or shows `NoRoute` if a selection is still due. The
 * inner one adds the member's data and the number of flights already taken on the route, then
 * sends the join request after the certification check. Success replaces the finished steps with
 * the activation, while an unclear result leads back to the campaign, where the participation is
 * looked up again.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useCommonRecord } from '@/app/shell/common-data/use-common-record';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { useRouteParams } from '@/app/shell/route-params';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { FootBar } from '@/components/page/foot-bar';
import { Fact, Section } from '@/components/page/section';
import { PageScroll } from '@/components/scroll/page-scroll';
import { useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { NavigationService, useLeave } from '@/platform/navigation';
import { fetchFlights, fetchJoin, fetchTripbyFlight } from '@/services/regional';
import type { RegionRoute } from '@/services/types/regional';
import { useRecord } from '@/utils/hooks/use-record';
import { useSubmit } from '@/utils/hooks/use-submit';
import { hideCertificate, hideNameKeyword } from '@/utils/identity';
import { sendOnce } from '@/utils/send-once';
import { createStyle } from '@/utils/theme';
import { NoRoute } from '../no-route';
import { CERTIFY_FIRST, regionParams } from '../region';
import { useCertificationCheck } from '../use-certification-check';

export const params = regionParams;

/** Returns the selected route, and whether the campaign offers a selection. */
async function getOffer({ flightDep, flightArr, ...play }: Parameters<typeof fetchFlights>[0] & RegionRoute) {
  // `flightDep` and `flightArr` are split off above, so the request only contains the fields of
  // the campaign's play.
  const { canChooseFlight, flightInfos = [] } = await fetchFlights(play);
  // Matches by codes, not names, and needs both directions to fit. A link with KMG and LJG but a
  // wrong city name still finds the offered flight and its real names. Without a match, `chosen`
  // is undefined and the names from the link remain.
  const chosen = flightInfos.find(
    ({ orgCityCode, dstCityCode }) => orgCityCode === flightDep && dstCityCode === flightArr,
  );
  // Uses the same condition as the campaign's screen, which sends the user to the selection if it
  // holds. The double negation turns a missing flag into false.
  return { chosen, hasChoice: !!canChooseFlight && flightInfos.length > 0 };
}

/** Shows the user and the route before they join. Without a selection, the campaign's link may contain the route. */
export default function RAconfirm() {
  useLoginOnly();
  const { formatMessage } = useIntl();
  const { playInstanceId, executeType, depCode, arrCode, depCityName, arrCityName } = useRouteParams(params);
  // Either value is enough: a link with only a departure code still needs an answer, because the
  // confirmation is rendered from it. With neither, `undefined` takes the place of the arguments.
  const offer = useRecord(
    getOffer,
    playInstanceId || depCode
      ? { playInstanceId, executeType, flightDep: depCode, flightArr: arrCode }
      : undefined,
  );
  // A campaign with a selection needs a departure code, so opening this screen with just the ids
  // gives `NoRoute`. If the routes are fixed, the confirmation appears even without a code. Names
  // from the offer win over those in the link.
  return (
    <PageContainer title={formatMessage({ id: 'coupons.region.about', defaultMessage: '活动说明' })}>
      <RecordView record={offer} empty={<NoRoute />}>
        {({ chosen, hasChoice }) =>
          hasChoice && !depCode ? (
            <NoRoute />
          ) : (
            <Confirmation from={chosen?.orgCityName ?? depCityName} to={chosen?.dstCityName ?? arrCityName} />
          )
        }
      </RecordView>
    </PageContainer>
  );
}

/**
 * The empty defaults keep the row with the route hidden until both names are known.
 */
function Confirmation({ from = '', to = '' }: { from?: string; to?: string }) {
  const { formatMessage } = useIntl();
  const leave = useLeave();
  const isCertified = useCertificationCheck();
  const campaign = useRouteParams(params);
  const { campaignId, playInstanceId, depCode, arrCode } = campaign;
  const member = useCommonRecord('memberInfo');
  // Swaps the airports, so that `arrDepCount` is the number of outbound flights.
  const flown = useRecord(fetchTripbyFlight, { flightDep: arrCode, flightArr: depCode }, { hasToast: true });
  // Both counts stay 0 while the answer is pending or absent, which hides the tip about earlier
  // flights but doesn't block joining.
  const { arrDepCount = 0, depArrCount = 0 } = flown.answer ?? {};
  // Follows from the swapped request: `arrDepCount` belongs to the way there. With counts of 1 and
  // 2 for 昆明 and 丽江, the tip lists one flight from 昆明 and two back. A direction with 0 is filtered
  // out below.
  const trips = [
    [from, to, arrDepCount],
    [to, from, depArrCount],
  ] as const;

  const [join, isJoining] = useSubmit(async () => {
    // Nothing has been sent yet at this point, so a failed check leaves the user's participation
    // as it was.
    if (!(await isCertified(formatMessage(CERTIFY_FIRST)))) return;
    const task = { campaignId, playInstanceId, flightDep: depCode, flightArr: arrCode };
    // If the response is lost, the user may have joined already, and a second request would be
    // wrong. The dialog's button therefore opens the campaign, whose next press reads the real
    // status. `RAactivity` is in the list too, so the old campaign screen is replaced along with
    // the steps after it.
    await sendOnce(() => fetchJoin(task), {
      text: formatMessage({ id: 'coupons.region.look', defaultMessage: '查看活动' }),
      show: () =>
        NavigationService.replaceFlow(['RAactivity', 'RAselect', 'RAconfirm'], 'RAactivity', campaign),
    });
    // The link may only contain the codes of the cities.
    const joined = { ...campaign, depCityName: from, arrCityName: to };
    // Drops the selection and the confirmation, so that going back from the activation leads to
    // the campaign and not to a form that was already sent.
    leave(() => NavigationService.replaceFlow(['RAselect', 'RAconfirm'], 'RAactivate', joined));
  });

  // The button stands outside the member's `RecordView` and doesn't depend on that record. The sum
  // of the counts decides about the tip: 1 + 2 shows it, 0 + 0 renders null.
  return (
    <>
      <PageScroll contentStyle={styles.content}>
        <Section title={formatMessage({ id: 'coupons.region.member', defaultMessage: '会员信息' })}>
          <RecordView record={member} inline>
            {({ memberVerifyDO = {} }) => (
              <>
                <Fact label={formatMessage({ id: 'coupons.region.name', defaultMessage: '姓名' })}>
                  {hideNameKeyword(memberVerifyDO.userName ?? '')}
                </Fact>
                <View style={styles.line}>
                  <Fact label={formatMessage({ id: 'coupons.region.document', defaultMessage: '身份证' })}>
                    {hideCertificate(memberVerifyDO.idNumber ?? '')}
                  </Fact>
                </View>
              </>
            )}
          </RecordView>
          {from && to ? (
            <View style={styles.line}>
              <Fact label={formatMessage({ id: 'coupons.region.route', defaultMessage: '所选航线' })}>
                {`${from} - ${to}`}
              </Fact>
            </View>
          ) : null}
        </Section>
        {arrDepCount + depArrCount ? (
          <Text style={styles.tip}>
            {formatMessage(
              {
                id: 'coupons.region.flown',
                defaultMessage:
                  '近一年，您已乘坐Korvana实际承运航班的行程。具有 {trips}。参与后可立即激活优惠。',
              },
              {
                trips: trips
                  .filter(([, , count]) => count)
                  .map(([from, to, count]) =>
                    formatMessage(
                      { id: 'coupons.region.trips', defaultMessage: '{from}-{to} 航班{count}段' },
                      { from, to, count },
                    ),
                  )
                  .join(formatMessage({ id: 'coupons.region.and', defaultMessage: '，' })),
              },
            )}
          </Text>
        ) : null}
      </PageScroll>
      <FootBar>
        <Button type="primary" capsule loading={isJoining} onPress={join}>
          {formatMessage({ id: 'coupons.region.join', defaultMessage: '立即参与' })}
        </Button>
      </FootBar>
    </>
  );
}

const styles = createStyle({
  content: { gap: 12, padding: 12 },
  line: { paddingTop: 12, borderTopWidth: StyleSheet.hairlineWidth, borderColor: '$colorBorder' },
  tip: { text: 'quiet' },
});
