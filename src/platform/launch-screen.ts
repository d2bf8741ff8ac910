import * as SplashScreen from 'expo-splash-screen';

/** The splash screen. */
export const launchScreen = {
  keep: () => SplashScreen.preventAutoHideAsync().catch(() => {}),
  hide: () => SplashScreen.hideAsync().catch(() => {}),
};
