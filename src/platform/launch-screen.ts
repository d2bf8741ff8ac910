import * as SplashScreen from 'expo-splash-screen';

/** The picture that the phone shows until the app has something to show. */
export const launchScreen = {
  keep: () => SplashScreen.preventAutoHideAsync().catch(() => {}),
  hide: () => SplashScreen.hideAsync().catch(() => {}),
};
