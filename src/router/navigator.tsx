import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import { useEffect, useMemo } from 'react';
import { getAdvertisement } from '@/app/shell/advertisement';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { useAppConfig, useEnv } from '@/app/shell/contexts';
import { isAndroid, isNative } from '@/platform/flags';
import { lazyScreen } from '@/platform/lazy-screen';
import { ScreenInfo } from '@/platform/screen-info';
import { supportPathRouter } from './path-router';
import { authRouterArray, businessRouterArray } from './route-table';
import { AliasMainTab, MainTab } from './tabs-navigator';
import { waitingAbove } from './waiting';

const Stack = createNativeStackNavigator();
const AuthStack = createNativeStackNavigator();

const screenOptions: NativeStackNavigationOptions = {
  headerShown: false,
  // Some pages turn the phone; the others turn it back.
  orientation: 'portrait',
  animation: 'slide_from_right',
  animationTypeForReplace: 'push',
};
const businessOptions: NativeStackNavigationOptions = isAndroid ? { animation: 'none' } : {};

function Auth() {
  return (
    <AuthStack.Navigator screenOptions={screenOptions}>
      {authRouterArray.map(({ routeName, screen }) => (
        <AuthStack.Screen key={routeName} name={routeName} component={lazyScreen(screen, waitingAbove)} />
      ))}
    </AuthStack.Navigator>
  );
}

/** The root stack: the tab bars, the login and every business screen. */
export function Navigator({ startRoute }: { startRoute?: string }) {
  const { user } = useCommonData();
  const { host = '' } = useEnv();
  const { openGrayMode } = useAppConfig();
  supportPathRouter(host, user?.id);

  // It is for another start: this one needn't wait for it.
  useEffect(getAdvertisement, []);

  useEffect(() => {
    if (isNative) ScreenInfo.openGrayMode(openGrayMode === true || openGrayMode === 'true');
  }, [openGrayMode]);

  // 236 screens: their description is kept between renders.
  return useMemo(
    () => (
      <Stack.Navigator initialRouteName={startRoute || 'Main'} screenOptions={screenOptions}>
        <Stack.Screen name="Main" component={MainTab} />
        <Stack.Screen name="AliasMain" component={AliasMainTab} />
        <Stack.Screen name="Auth" component={Auth} />
        {businessRouterArray.map(({ routeName, screen }) => (
          <Stack.Screen
            key={routeName}
            name={routeName}
            component={lazyScreen(screen, waitingAbove)}
            options={businessOptions}
          />
        ))}
      </Stack.Navigator>
    ),
    [startRoute],
  );
}
