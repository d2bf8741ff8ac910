import { Dimensions, StatusBar } from 'react-native';

/** Measured once at startup, because the app is portrait only. */
export const { width: deviceWidth, height: deviceHeight } = Dimensions.get('window');

/** Height of the status bar. 0 in a browser. */
export const SafeTopInset = StatusBar.currentHeight ?? 0;
