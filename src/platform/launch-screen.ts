import * as SplashScreen from 'expo-splash-screen';

/** The splash screen. Each screen that the app can start with hides it, once it has rendered. */
export const launchScreen = {
  keep: () => SplashScreen.preventAutoHideAsync().catch(() => {}),
  hide() {
    SplashScreen.hideAsync().catch(() => {});
  },
};
