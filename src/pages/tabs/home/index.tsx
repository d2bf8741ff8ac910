import { Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { PageContainer } from '@/app/shell/page-container';
import { Icon, type IconName } from '@/components/icon/icon';
import { CommonImage } from '@/components/image/common-image';
import { ScrollView } from '@/components/layout/scroll-view';
import { FormattedMessage, type MessageId, useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { NavigationService, type RouteName, useFocus } from '@/platform/navigation';
import { createStyle, themes } from '@/utils/theme';

const SERVICES: { icon: IconName; name: string; label: string; route: RouteName }[] = [
  { icon: 'feiji_airplane', name: 'flight', label: '机票预订', route: 'FlightSearch' },
  { icon: 'xuanzhong', name: 'checkIn', label: '值机选座', route: 'CheckSeatSelection' },
  { icon: 'shijian-xianxing', name: 'status', label: '航班动态', route: 'FlightStatusSearch' },
  { icon: 'notice', name: 'orders', label: '我的订单', route: 'Orders' },
  { icon: 'canshi', name: 'meal', label: '机上餐食', route: 'Meal' },
  { icon: 'hangli', name: 'baggage', label: '行李服务', route: 'CheckedBaggage' },
  { icon: 'spike', name: 'coupon', label: '领券中心', route: 'CouponCenter' },
  { icon: 'category', name: 'all', label: '全部服务', route: 'ServiceCenter' },
];

const DESTINATIONS = [
  { code: 'SYX', city: '三亚', picture: require('@/images/city/sanya.png') },
  { code: 'LJG', city: '丽江', picture: require('@/images/city/lijiang.png') },
  { code: 'KMG', city: '昆明', picture: require('@/images/city/kunming.png') },
  { code: 'CTU', city: '成都', picture: require('@/images/city/chengdu.png') },
  { code: 'BJS', city: '北京', picture: require('@/images/city/beijing.png') },
  { code: 'SHA', city: '上海', picture: require('@/images/city/shanghai.png') },
];

/** The home tab. */
export default function Home() {
  const { formatMessage } = useIntl();
  const { top } = useSafeAreaInsets();
  const { user, searchCommonWords, refresh } = useCommonData();
  // Each time, because the words come in the language in force.
  useFocus(() => refresh('searchCommonWords'));

  return (
    <PageContainer trackTitle="首页" forceInset={{ bottom: 'never' }}>
      <ScrollView contentContainerStyle={styles.content}>
        <CommonImage source={require('@/images/home/hero.png')} resizeMode="cover" style={styles.hero} />
        <Text style={[styles.greeting, { marginTop: top + 36 }]}>
          {user?.nickname
            ? formatMessage(
                { id: 'app.home.greeting', defaultMessage: '{name}，您好' },
                { name: user.nickname },
              )
            : formatMessage({ id: 'app.home.welcome', defaultMessage: '您好，想去哪里？' })}
        </Text>
        <PressArea
          aria-label={formatMessage({ id: 'member.search.trackTitle', defaultMessage: '搜索' })}
          onPress={() => NavigationService.navigate('SearchPop')}
          style={({ pressed }) => [styles.search, pressed && styles.pressed]}
        >
          <Icon type="search" size={16} color={themes.$colorTextNote} />
          <Text style={styles.searchWord}>{searchCommonWords?.defaultWord}</Text>
        </PressArea>

        <View style={styles.services}>
          {SERVICES.map(({ icon, name, label, route }) => (
            <PressArea
              key={name}
              onPress={() => NavigationService.navigate(route)}
              style={({ pressed }) => [styles.service, pressed && styles.pressed]}
            >
              <Icon type={icon} size={28} color={themes.$primaryColor} />
              <FormattedMessage
                id={`app.home.service.${name}` as MessageId}
                defaultMessage={label}
                numberOfLines={1}
                style={styles.serviceName}
              />
            </PressArea>
          ))}
        </View>

        <FormattedMessage id="app.home.destinations" defaultMessage="热门目的地" style={styles.heading} />
        <View style={styles.destinations}>
          {DESTINATIONS.map(({ code, city, picture }) => (
            <PressArea
              key={code}
              onPress={() => NavigationService.navigate({ path: `/flight-search?dst=${code}` })}
              style={({ pressed }) => [styles.destination, pressed && styles.pressed]}
            >
              <CommonImage source={picture} resizeMode="cover" style={styles.picture} />
              <FormattedMessage
                id={`app.city.${code}` as MessageId}
                defaultMessage={city}
                style={styles.city}
              />
            </PressArea>
          ))}
        </View>
      </ScrollView>
    </PageContainer>
  );
}

const card = { backgroundColor: '$white', borderRadius: '$radius_common' } as const;

const styles = createStyle({
  content: { paddingBottom: 24 },
  hero: { position: 'absolute', top: 0, left: 0, right: 0, width: 'auto', height: 300 },
  greeting: { marginHorizontal: 20, color: '$primaryColor', fontSize: 24, fontWeight: 'bold' },
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 40,
    marginTop: 84,
    marginHorizontal: 12,
    paddingHorizontal: 16,
    borderRadius: 20,
    backgroundColor: '$white',
  },
  searchWord: { color: '$colorTextNote', fontSize: 14 },
  services: { ...card, flexDirection: 'row', flexWrap: 'wrap', margin: 12, paddingVertical: 8 },
  service: { width: '25%', alignItems: 'center', gap: 8, paddingVertical: 12 },
  serviceName: { color: '$colorText', fontSize: 12 },
  heading: { marginTop: 8, marginHorizontal: 16, color: '$colorTextBase', fontSize: 17, fontWeight: 'bold' },
  destinations: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, padding: 12 },
  destination: { ...card, flexGrow: 1, flexBasis: '45%', overflow: 'hidden' },
  picture: { width: '100%', aspectRatio: 1.5 },
  city: { padding: 12, color: '$colorText', fontSize: 14 },
  pressed: { opacity: 0.6 },
});
