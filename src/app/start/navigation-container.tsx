import '@/platform/back'; // hears of the browser's Back button before the container does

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
import { NavigationService } from '@/platform/navigation';
import { appStorage } from '@/platform/storage';
import { Navigator } from '@/router/navigator';
import { getPathFromState, getStateFromLink } from '@/router/path-router';
import { linkConfig } from '@/router/route-table';
import { untilAnswered } from '@/services/changes';
import { renewShown } from '@/utils/hooks/use-renewal';
import { personStorage } from '@/utils/person-storage';

/** The app's screens. A link that started the app opens its own screen, else the start route shows. */
export async function navigationContainer(host: Wendle, startRoute?: string): Promise<ReactNode> {
  await appStorage.remove('previousRouteName').catch(() => {});
  const env = await getEnvAsync();
  // A browser always has an address. The bare one is no link: the start decision holds there.
  let isStart = Platform.OS === 'web' && ['/', '/index'].includes(window.location.pathname);
  // The certification that asked for this way back has ended with the app. A browser that reloads shows it again.
  if (isStart || Platform.OS !== 'web')
    await personStorage()
      .remove('certification_from')
      .catch(() => {});

  return (
    <NavigationContainer<ParamListBase>
      ref={container => {
        if (!container) return;
        host.trigger('useNavigator', () => container);
        NavigationService.setTopLevelNavigator(container);
      }}
      documentTitle={{ enabled: false }}
      // A route name that no navigator knows opens nothing.
      onUnhandledAction={action => console.log('Nothing to open for', action.type)}
      linking={{
        prefixes: env.prefixes,
        config: linkConfig,
        subscribe(open) {
          const links = Linking.addEventListener('url', async ({ url }) => {
            await untilAnswered();
            open(url);
            // It may tell of something new about the very page that is open.
            renewShown({ isPulled: true });
          });
          return () => links.remove();
        },
        getPathFromState,
        getStateFromPath(path) {
          if (!isStart) return getStateFromLink(path);
          isStart = false;
          return undefined;
        },
        // A link opens above what people are filling in, but not twice. Open tabs only change.
        getActionFromState(state, options) {
          const action = getActionFromState(state, options);
          if (action?.type !== 'NAVIGATE') return action;
          const { name, params } = action.payload;
          const isOpen = !!state.routes.at(-1)?.state || NavigationService.shows(name, params);
          if (isOpen) return CommonActions.navigate(name, params);
          // The stack knows this action, although the type of what is given back doesn't.
          return StackActions.push(name, params) as unknown as typeof action;
        },
      }}
    >
      <Navigator startRoute={startRoute} />
    </NavigationContainer>
  );
}
