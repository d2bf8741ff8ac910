import { Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { loginIntercept } from '@/app/shell/login-intercept';
import { OnlineChat } from '@/app/shell/online-chat';
import { PageContainer } from '@/app/shell/page-container';
import { TopImgBg } from '@/app/shell/top-img-bg';
import { CommonImage } from '@/components/image/common-image';
import { ScrollView } from '@/components/layout/scroll-view';
import { SectionItem } from '@/components/settings/section-item';
import { settingsStyle } from '@/components/settings/settings-style';
import { type MessageDescriptor, useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { NavigationService, type RouteName } from '@/platform/navigation';
import { createStyle } from '@/utils/theme';

const ENTRIES: { route: RouteName; title: MessageDescriptor }[] = [
  { route: 'Orders', title: { id: 'common.action.allOrders', defaultMessage: '所有订单' } },
  { route: 'AddressManage', title: { id: 'user.userSetting.addressManage', defaultMessage: '地址管理' } },
  { route: 'InvoiceList', title: { id: 'user.userSetting.invoiceManage', defaultMessage: '发票管理' } },
  { route: 'MyCollection', title: { id: 'member.myCollection.myCollection', defaultMessage: '我的收藏' } },
  { route: 'BrowseRecord', title: { id: 'member.browserRecord.browserLog', defaultMessage: '浏览记录' } },
  { route: 'UserSetting', title: { id: 'user.userSetting.setting', defaultMessage: '设置' } },
];

/** The user's own tab. */
export default function UserCenter() {
  const { formatMessage } = useIntl();
  const { top } = useSafeAreaInsets();
  const { user } = useCommonData();

  return (
    <PageContainer trackTitle="我的" forceInset={{ bottom: 'never' }}>
      <TopImgBg source={require('@/images/top-bg/sky.png')} />
      <ScrollView contentContainerStyle={[styles.content, { paddingTop: top + 12 }]}>
        <View style={styles.chat}>
          <OnlineChat />
        </View>
        <PressArea
          onPress={() => (user?.id ? NavigationService.navigate('UserInfo') : loginIntercept(true))}
          style={({ pressed }) => [styles.user, pressed && styles.pressed]}
        >
          <CommonImage
            source={user?.avatar ? { uri: user.avatar } : require('@/images/default-avatar.png')}
            style={styles.avatar}
          />
          <Text style={styles.name}>
            {user?.id
              ? user.nickname
              : formatMessage({ id: 'user.home.loginOrSignUp', defaultMessage: '登录/注册' })}
          </Text>
        </PressArea>
        <View style={settingsStyle.card}>
          {ENTRIES.map(({ route, title }, index) => (
            <SectionItem key={route} to={route} last={index === ENTRIES.length - 1}>
              {formatMessage(title)}
            </SectionItem>
          ))}
        </View>
      </ScrollView>
    </PageContainer>
  );
}

const styles = createStyle({
  content: { paddingHorizontal: 12, paddingBottom: 24 },
  chat: { alignItems: 'flex-end' },
  user: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingHorizontal: 8, paddingVertical: 24 },
  avatar: { width: 64, height: 64, borderRadius: 32 },
  name: { flexShrink: 1, color: '$primaryColor', fontSize: 20, fontWeight: 'bold' },
  pressed: { opacity: 0.6 },
});
