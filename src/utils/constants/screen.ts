import { Dimensions, Platform, StatusBar } from 'react-native';

/** Tablets may ignore that the app is portrait only. Phones are narrower than this. */
const TABLET_WIDTH = 600;

const { width, height } = Dimensions.get('window');
/** A phone in landscape mode may still report its old size while the app starts. */
const isTurned = Platform.OS !== 'web' && height < width && height < TABLET_WIDTH;

/** Measured once at startup, because the app is portrait only. */
export const [deviceWidth, deviceHeight] = isTurned ? [height, width] : [width, height];

/** Height of the status bar. 0 in a browser. */
export const SafeTopInset = StatusBar.currentHeight ?? 0;
