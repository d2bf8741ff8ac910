import { Platform } from 'react-native';
import { appStorage } from './storage';

/** In milliseconds. After a longer time, the user no longer expects the photo. */
const MAX_AGE = 10 * 60_000;

/** Opens the phone's camera app. Android may end this app meanwhile to free memory. */
export async function duringCamera<Result>(open: () => Promise<Result>): Promise<Result> {
  // Many browsers don't report that the user has cancelled. It would count as a lost photo.
  if (Platform.OS === 'web') return open();
  await appStorage.set('cameraOpened', String(Date.now())).catch(() => {});
  try {
    return await open();
  } finally {
    await appStorage.remove('cameraOpened').catch(() => {});
  }
}

/** Returns whether Android ended the app while the camera was open. Then the photo is lost. */
export async function wasEndedByCamera(): Promise<boolean> {
  const openedAt = Number(await appStorage.get('cameraOpened').catch(() => null));
  if (openedAt) await appStorage.remove('cameraOpened').catch(() => {});
  return Date.now() - openedAt < MAX_AGE;
}
