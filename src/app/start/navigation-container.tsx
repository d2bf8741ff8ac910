import '@/platform/back'; // must listen to the browser's Back button before the container does

import {
  CommonActions,
  getActionFromState,
  NavigationContainer,
  type ParamListBase,
  StackActions,
} from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Linking, Platform } from 'react-native';
import { getEnvAsync } from '@/app/env/get-env';
import type { Wendle } from '@/app/shell/wendle';
import { launchScreen } from '@/platform/launch-screen';
import { NavigationService } from '@/platform/navigation';
import { appStorage } from '@/platform/storage';
import { Navigator } from '@/router/navigator';
import { getPathFromState, getStateFromLink } from '@/router/path-router';
import { linkConfig } from '@/router/route-table';
import { waitForOrders } from '@/services/changes';
import { refetchScreen } from '@/utils/hooks/use-refetch';
import { userStorage } from '@/utils/user-storage';

/** Creates the app's screens. Shows the screen of the link that started the app, or else `startRoute`. */
export async function navigationContainer(host: Wendle, startRoute?: string): Promise<ReactNode> {
  await appStorage.remove('previousRouteName').catch(() => {});
  const env = await getEnvAsync();
  // In a browser the root address isn't a link: there the app opens `startRoute`.
  let isStart = Platform.OS === 'web' && ['/', '/index'].includes(window.location.pathname);
  // Clears the return routes of a login and a certification that were open in the last run. After a browser reload they are
  // still open.
  if (isStart || Platform.OS !== 'web') {
    const { remove } = userStorage();
    await Promise.all([remove('authorized_from'), remove('certification_from')]).catch(() => {});
  }

  return (
    <NavigationContainer<ParamListBase>
      ref={container => {
        if (!container) return;
        host.trigger('useNavigator', () => container);
        NavigationService.setTopLevelNavigator(container);
      }}
      onReady={launchScreen.hide}
      documentTitle={{ enabled: false }}
      // Unknown route names are ignored.
      onUnhandledAction={action => console.log('Nothing to open for', action.type)}
      linking={{
        prefixes: env.prefixes,
        config: linkConfig,
        // By default the link is lost if the phone takes longer than 150 ms to return it.
        getInitialURL: () => Linking.getInitialURL(),
        subscribe(open) {
          const links = Linking.addEventListener('url', async ({ url }) => {
            await waitForOrders();
            open(url);
            // The link may be about a change on the open page.
            refetchScreen({ isPulled: true });
          });
          return () => links.remove();
        },
        getPathFromState,
        getStateFromPath(path) {
          if (!isStart) return getStateFromLink(path);
          isStart = false;
          return undefined;
        },
        // Opens the link above the current screen, so that no input is lost, but not twice. Tabs are only switched.
        getActionFromState(state, options) {
          const action = getActionFromState(state, options);
          if (action?.type !== 'NAVIGATE') return action;
          const { name, params } = action.payload;
          const isOpen = !!state.routes.at(-1)?.state || NavigationService.shows(name, params);
          if (isOpen) return CommonActions.navigate(name, params);
          // The stack supports this action, but the return type doesn't include it.
          return StackActions.push(name, params) as unknown as typeof action;
        },
      }}
    >
      <Navigator startRoute={startRoute} />
    </NavigationContainer>
  );
}
