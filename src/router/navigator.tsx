/*
 * Builds the root stack from the route tables and installs the navigation interceptor with the
 * current host and user. The tab navigators, the login stack and the other screens are siblings,
 * so any of them can open above another. Effects prepare the next start's advertisement, warm up
 * the path parser and pass the gray mode on to the phone. Only the start route rebuilds the
 * memoized stack; the route tables are constant.
 */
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
import { getStateFromPath, supportPathRouter } from './path-router';
import { authRouterArray, businessRouterArray } from './route-table';
import { screenFallbacks } from './screen-fallbacks';
import { AliasMainTab, MainTab } from './tabs-navigator';

const Stack = createNativeStackNavigator();
const AuthStack = createNativeStackNavigator();

const screenOptions: NativeStackNavigationOptions = {
  headerShown: false,
  // Overridden by pages in landscape.
  orientation: 'portrait',
  animation: 'slide_from_right',
  animationTypeForReplace: 'push',
};
/**
 * Overrides the slide animation for the screens of the route table only. The tabs and the login
 * keep it on Android too.
 */
const businessOptions: NativeStackNavigationOptions = isAndroid ? { animation: 'none' } : {};

/**
 * A stack of its own, so a login screen is opened as `Auth` with the name of the inner screen as a
 * parameter.
 */
function Auth() {
  return (
    <AuthStack.Navigator screenOptions={screenOptions}>
      {authRouterArray.map(({ routeName, screen }) => (
        <AuthStack.Screen key={routeName} name={routeName} component={lazyScreen(screen, screenFallbacks)} />
      ))}
    </AuthStack.Navigator>
  );
}

/** The root stack: the tab navigators, the login and all other screens. */
export function Navigator({ startRoute }: { startRoute?: string }) {
  const { user } = useCommonData();
  const { host = '' } = useEnv();
  const { openGrayMode } = useAppConfig();
  // Called on each render, because the interceptor keeps the host and user id that it was given.
  // After a login or logout it has to be replaced by one with the new id.
  supportPathRouter(host, user?.id);

  // Fetched in the background for the next start.
  useEffect(getAdvertisement, []);

  // The first path takes a slow phone 0.2 s, because it compiles the patterns of all routes. Later ones are fast.
  useEffect(() => {
    // The timer passes "/" to the parser. The result is dropped, as only the compiled patterns
    // matter.
    const timer = setTimeout(getStateFromPath, 2000, '/');
    return () => clearTimeout(timer);
  }, []);

  // The setting may be a boolean or a text. Comparing with "true" keeps the text "false" from
  // turning gray mode on.
  useEffect(() => {
    if (isNative) ScreenInfo.openGrayMode(openGrayMode === true || openGrayMode === 'true');
  }, [openGrayMode]);

  // Memoized, since there are over 200 screens.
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
            component={lazyScreen(screen, screenFallbacks)}
            options={businessOptions}
          />
        ))}
      </Stack.Navigator>
    ),
    [startRoute],
  );
}
