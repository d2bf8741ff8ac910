import { StatusBar } from 'react-native';

/** Height of the status bar. 0 in a browser. */
export const SafeTopInset = StatusBar.currentHeight ?? 0;
