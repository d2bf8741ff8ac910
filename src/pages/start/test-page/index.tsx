import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import { View } from 'react-native';
import { certificationIntercept } from '@/app/shell/certification-intercept';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { PageContainer } from '@/app/shell/page-container';
import { FlightProvider, useFlightBooking } from '@/components/flight/flight-context';
import { sampleShares } from '@/components/gallery/share';
import { useOpenShareModal } from '@/components/share/use-open-share-modal';
import { Button } from '@/kit/button/button';
import { Loading } from '@/kit/loading/loading';
import { chinaDate } from '@/platform/china-time';
import { NavigationService } from '@/platform/navigation';
import type { FlightQueryParams } from '@/services/types/flight/search';
import { FORMAT } from '@/utils/constants/formats';
import { useOneTap } from '@/utils/hooks/use-one-tap';
import { createStyle } from '@/utils/theme';

/** For developers: opens screens and dialogs that nothing else links to yet. */
export default function TestPage() {
  const { openShareModal } = useOpenShareModal();
  const { memberInfo } = useCommonData();
  const certify = () => certificationIntercept({ idNumber: '123456789012345678', userName: '测试' });
  return (
    <PageContainer title="测试航班列表页面">
      <View style={styles.buttons}>
        <FlightProvider>
          <FlightListButton />
        </FlightProvider>
        <Button type="primary" onPress={() => memberInfo?.verifyStatus !== 'SUCCESS' && certify()}>
          跳转认证页面
        </Button>
        {Object.entries(sampleShares).map(([name, share]) => (
          <Button key={name} type="primary" onPress={() => openShareModal(share)}>
            {`Share: ${name}`}
          </Button>
        ))}
      </View>
    </PageContainer>
  );
}

const QUERY: FlightQueryParams = {
  depDate: format(addDays(chinaDate(), 1), FORMAT.dDate),
  tripType: 'OW',
  backDate: null,
  orgIsAirport: false,
  dstIsAirport: false,
  org: 'BJS',
  dst: 'SHA',
  orgCity: '北京',
  dstCity: '上海',
  adult: 1,
  child: 0,
  infant: 0,
  refreshDetail: true,
  ticketType: 'memberActive',
  promoCodes: [],
  flyType: null,
};

function FlightListButton() {
  const { fetchFlight, getBooking, loading } = useFlightBooking();
  const search = useOneTap(async () => {
    await fetchFlight(QUERY);
    NavigationService.push('FlightList', {
      booking: getBooking(),
      ticketType: 'memberActive',
      tripType: 'OW',
      voyageType: 'go',
    });
  });
  return (
    <>
      <Button type="primary" onPress={search}>
        跳转到航班列表
      </Button>
      <Loading toast visible={loading} />
    </>
  );
}

const styles = createStyle({
  buttons: { gap: 12, padding: 16 },
});
