import { Dimensions, StatusBar } from 'react-native';

/** Measured once, when the app starts: the app stays upright. */
export const { width: deviceWidth, height: deviceHeight } = Dimensions.get('window');

/** The room that a page keeps free at its top: the status bar's height, none in a browser. */
export const SafeTopInset = StatusBar.currentHeight ?? 0;
