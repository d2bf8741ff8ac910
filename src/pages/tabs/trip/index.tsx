import { useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useCommonRecord } from '@/app/shell/common-data/use-common-record';
import { Empty } from '@/app/shell/empty';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { TopImgBg } from '@/app/shell/top-img-bg';
import { PagedList } from '@/components/list/paged-list';
import { useThemes } from '@/design/themes';
import { FormattedMessage, type MessageDescriptor, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { PressArea } from '@/kit/press-area';
import { Tabs } from '@/kit/tabs/tabs';
import { NavigationService } from '@/platform/navigation';
import { getItineraryTrips } from '@/services/flight/flight';
import type { TripListType } from '@/services/types/flight/trips';
import type { PageQuery } from '@/services/types/query';
import { useFixedTop } from '@/utils/hooks/use-fixed-top';
import { usePagination } from '@/utils/hooks/use-pagination';
import { createStyle } from '@/utils/theme';
import { LoginPrompt } from '../login-prompt';
import { TopTitle } from './top-title';
import { TripItem } from './trip-item';

const LISTS: { type: TripListType; title: MessageDescriptor; none: MessageDescriptor }[] = [
  {
    type: 'UPCOMING',
    title: { id: 'app.trip.upcoming', defaultMessage: '待出行' },
    none: { id: 'app.trip.noUpcoming', defaultMessage: '您暂时没有待出行的行程，您可以' },
  },
  {
    type: 'HISTORY',
    title: { id: 'app.trip.past', defaultMessage: '历史行程' },
    none: { id: 'app.trip.noHistory', defaultMessage: '您暂时没有历史行程，您可以' },
  },
];

interface TripQuery extends PageQuery {
  couponStatus: TripListType;
}

export default function Trip() {
  const { formatMessage } = useIntl();
  const { top } = useSafeAreaInsets();
  const user = useCommonRecord('user');
  const { baseBgUrl } = useThemes();
  const isTopFixed = useFixedTop();
  const [tab, setTab] = useState(0);
  const list = LISTS[tab];
  return (
    <PageContainer trackTitle="行程" forceInset={{ bottom: 'never' }}>
      <TopImgBg source={{ uri: baseBgUrl }} />
      <FormattedMessage
        id="app.tab.trip"
        defaultMessage="行程"
        role="heading"
        style={[styles.title, { marginTop: top }]}
      />
      <RecordView record={user}>
        {({ id }) =>
          id ? (
            <>
              {isTopFixed ? <TopTitle /> : null}
              <Tabs
                tabs={LISTS.map(({ title }) => ({ title: formatMessage(title) }))}
                // The tabs remount after a login, but the selected list stays.
                initialPage={tab}
                onChange={setTab}
                tabsBarWrapStyle={styles.tabs}
                tabsBarStyle={styles.tabs}
                tabTextStyle={styles.tabText}
                tabActiveTextStyle={styles.activeTab}
                tabLineStyle={styles.tabLine}
                style={styles.bar}
              />
              {list ? <Trips key={`${id}${list.type}`} {...list} /> : null}
            </>
          ) : (
            <LoginPrompt
              size="large"
              text={
                <FormattedMessage id="app.login.forTrips" defaultMessage="您尚未登录，登录后开启全新旅程" />
              }
            />
          )
        }
      </RecordView>
    </PageContainer>
  );
}

async function getTrips({ pageNo = 1, pageSize = 10, couponStatus }: TripQuery) {
  const { data } = await getItineraryTrips({ pageNo, pageSize, reqData: { couponStatus } });
  // The back end sends no total. After a full page there may be another one.
  const total = (pageNo - 1) * pageSize + data.length + (data.length === pageSize ? 1 : 0);
  return { data, total };
}

function Trips({ type, none }: { type: TripListType; none: MessageDescriptor }) {
  const isTopFixed = useFixedTop();
  const trips = usePagination({
    getData: getTrips,
    initArgs: { couponStatus: type },
    isOnShow: true,
    showsCached: true,
  });
  return (
    <PagedList
      pages={trips}
      ending="records"
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item }) => <TripItem data={item} type={type} />}
      ListHeaderComponent={
        isTopFixed ? null : (
          <View style={styles.greeting}>
            <TopTitle />
          </View>
        )
      }
      empty={<NoTrips text={none} />}
      contentContainerStyle={styles.list}
    />
  );
}

const openDocuments = () => NavigationService.navigate('MyCertificates');

const NoTrips = ({ text }: { text: MessageDescriptor }) => (
  <Empty
    imgOpt={{ img: require('@/images/empty/orders.png'), width: 160, height: 160 }}
    render={() => (
      <>
        <FormattedMessage {...text} style={styles.hint} />
        <PressArea role="link" onPress={openDocuments}>
          <FormattedMessage
            id="app.trip.findByDocuments"
            defaultMessage="1.点击这里补全我的证件，如身份证、护照等添加后将自动为您查询行程"
            style={styles.hint}
          />
        </PressArea>
        <FormattedMessage
          id="app.trip.addSelf"
          defaultMessage="2.通过以下方式手动添加行程"
          style={styles.hint}
        />
        <Button type="primary" capsule onPress={openDocuments} style={styles.complete}>
          <FormattedMessage id="app.trip.addDocuments" defaultMessage="完善证件信息" />
        </Button>
      </>
    )}
  />
);

const styles = createStyle({
  title: { text: 'display', paddingHorizontal: 12, color: '$primaryColor', lineHeight: 44 },
  bar: { marginTop: 18 },
  tabs: { backgroundColor: 'transparent' },
  tabText: { size: 'large' },
  activeTab: { color: '$primaryColor', fontWeight: '600' },
  tabLine: { width: 24, height: 4, borderRadius: 2, backgroundColor: '$primaryColor' },
  list: { padding: 12 },
  greeting: { marginHorizontal: -12, marginBottom: 12 },
  hint: { text: 'quiet', marginTop: 8, paddingHorizontal: 32, textAlign: 'center' },
  complete: { marginTop: 20, paddingHorizontal: 20 },
});
