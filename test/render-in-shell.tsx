import { render } from '@testing-library/react-native';
import type { ReactElement, ReactNode } from 'react';
import { getEnvAsync } from '@/app/env/get-env';
import { Container } from '@/app/shell/common-data/common-data';
import type { CommonData } from '@/app/shell/common-data/items';
import { appConfigPlugin, envPlugin, PortalPlugin } from '@/app/shell/contexts';
import { plugin, Wendle } from '@/app/shell/wendle';
import { installRequests } from '@/app/start/request-config';
import type { AppConfig } from '@/services/types/app';
import { startBackend } from './backend';
import { clearLayers } from './clear-layers';
import { printOnlyTexts } from './screen-texts';

interface Options {
  appConfig?: AppConfig;
  commonData?: Partial<CommonData>;
}

/**
 * Renders a part of the app with the contexts that every screen has (environment, remote settings, common data, dialogs),
 * but without the app's screens.
 */
export async function renderInShell(element: ReactNode, { appConfig, commonData = {} }: Options = {}) {
  const world = startBackend();
  Object.assign(world.appConfig, appConfig);
  await installRequests();
  const host = new Wendle()
    .plugin(envPlugin(getEnvAsync))
    .plugin(appConfigPlugin())
    .plugin(plugin(Container, { initialState: commonData }))
    .plugin(plugin(PortalPlugin));
  // biome-ignore lint/correctness/useHookAtTopLevel: not a hook
  host.useApp(element);
  clearLayers();
  printOnlyTexts(render((await host.render()) as ReactElement));
  return world;
}
