import type { World } from '@backend/world';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { versionEntryKey } from '@/app/shell/version-entry';
import { App } from '@/app/start/app';
import { start } from '@/app/start/entry';
import { NavigationService } from '@/platform/navigation';
import { storageOf } from '@/platform/storage';
import { logIn, startBackend } from './backend';
import { clearLayers } from './clear-layers';
import { tellTexts } from './screen-texts';

let started = false;

interface Options {
  /** Changes the back end's world before the app asks it anything. */
  prepare?: (world: World) => void;
  loggedIn?: boolean;
  /** What the phone remembers beside the consent and the finished guide. */
  stored?: Record<string, string>;
}

/**
 * The whole app on a phone that has been set up, against a fresh back end in this process. Gives back the
 * back end's world; the app is found on `screen`.
 */
export async function renderApp({ prepare, loggedIn, stored }: Options = {}) {
  const world = startBackend();
  prepare?.(world);
  if (loggedIn) await logIn(world.accounts[0]?.user.mobile);
  const remembered = {
    agreePrivacy: '1',
    finishGuide: '1',
    [versionEntryKey()]: '1',
    ...stored,
  };
  await storageOf<string>().setMultiple(Object.entries(remembered));
  if (!started) start();
  started = true;
  clearLayers();
  tellTexts(render(<App />));
  await waitFor(() => expect(NavigationService.getCurrentNav()).toBeTruthy());
  return world;
}

/** Opens a screen as the app's own code does and waits until it shows. */
export async function open(...target: Parameters<typeof NavigationService.navigate>) {
  await act(async () => NavigationService.navigate(...target));
  return screen;
}
