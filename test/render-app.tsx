import type { World } from '@backend/world';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { versionEntryKey } from '@/app/shell/version-entry';
import { App } from '@/app/start/app';
import { start } from '@/app/start/entry';
import { NavigationService } from '@/platform/navigation';
import { storageOf } from '@/platform/storage';
import { logIn, startBackend } from './backend';
import { clearLayers } from './clear-layers';
import { printOnlyTexts } from './screen-texts';

let started = false;

interface Options {
  /** Changes the back end's data before the app starts. */
  prepare?: (world: World) => void;
  loggedIn?: boolean;
  /** More storage entries, besides the consent and the finished guide. */
  stored?: Record<string, string>;
}

/**
 * Renders the whole app against a new back end in this process. The phone has already been set up. Returns the back end's
 * world; use `screen` to query the app.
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
  printOnlyTexts(render(<App />));
  await waitFor(() => expect(NavigationService.getCurrentNav()).toBeTruthy());
  return world;
}

/** Navigates to a screen and waits until it has rendered. */
export async function open(...target: Parameters<typeof NavigationService.navigate>) {
  await act(async () => NavigationService.navigate(...target));
  return screen;
}
