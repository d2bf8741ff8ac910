import { Text } from 'react-native';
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
import { fetchJoin, fetchTripbyFlight } from '@/services/regional';
import { useRecord } from '@/utils/hooks/use-record';
import { useSubmit } from '@/utils/hooks/use-submit';
import { hideCertificate, hideNameKeyword } from '@/utils/identity';
import { sendOnce } from '@/utils/send-once';
import { createStyle } from '@/utils/theme';
import { NoRoute } from '../no-route';
import { regionParams } from '../region';

export const params = regionParams;

/** Who joins the campaign, and with which route. */
export default function RAconfirm() {
  useLoginOnly();
  const { formatMessage } = useIntl();
  const leave = useLeave();
  const route = useRouteParams(params);
  const { campaignId, playInstanceId, depCode, arrCode, depCityName, arrCityName } = route;
  const member = useCommonRecord('memberInfo');
  // Asked for from the other end: the first count then is that of the flights there.
  const question = depCode && arrCode ? { flightDep: arrCode, flightArr: depCode } : undefined;
  const flown = useRecord(fetchTripbyFlight, question);
  const { arrDepCount = 0, depArrCount = 0 } = flown.answer ?? {};
  const trips = [
    [depCityName, arrCityName, arrDepCount],
    [arrCityName, depCityName, depArrCount],
  ] as const;

  const [join, isJoining] = useSubmit(async () => {
    await sendOnce(() => fetchJoin({ campaignId, playInstanceId, flightDep: depCode, flightArr: arrCode }), {
      text: formatMessage({ id: 'coupons.region.look', defaultMessage: '查看活动' }),
      show: () => NavigationService.replaceFlow(['RAactivity', 'RAselect', 'RAconfirm'], 'RAactivity', route),
    });
    leave(() => NavigationService.replaceFlow(['RAselect', 'RAconfirm'], 'RAactivate', route));
  });

  const title = formatMessage({ id: 'coupons.region.about', defaultMessage: '活动说明' });
  if (!question) return <NoRoute title={title} />;
  return (
    <PageContainer title={title}>
      <PageScroll contentStyle={styles.content}>
        <Section title={formatMessage({ id: 'coupons.region.member', defaultMessage: '会员信息' })}>
          <RecordView record={member} inline>
            {({ memberVerifyDO = {} }) => (
              <>
                <Fact label={formatMessage({ id: 'coupons.region.name', defaultMessage: '姓名' })}>
                  {hideNameKeyword(memberVerifyDO.userName ?? '')}
                </Fact>
                <Fact label={formatMessage({ id: 'coupons.region.document', defaultMessage: '身份证' })}>
                  {hideCertificate(memberVerifyDO.idNumber ?? '')}
                </Fact>
              </>
            )}
          </RecordView>
          <Fact label={formatMessage({ id: 'coupons.region.route', defaultMessage: '所选航线' })}>
            {`${depCityName ?? ''} - ${arrCityName ?? ''}`}
          </Fact>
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
    </PageContainer>
  );
}

const styles = createStyle({ content: { gap: 12, padding: 12 }, tip: { text: 'quiet' } });
