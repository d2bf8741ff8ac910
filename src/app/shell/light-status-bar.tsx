import { StatusBar } from 'react-native';
import { useIsInFront } from '@/platform/navigation';

/** Shows the time and the icons of the phone's status bar in white, for pages with a dark top. */
export const LightStatusBar = () => (useIsInFront() ? <StatusBar barStyle="light-content" /> : null);
