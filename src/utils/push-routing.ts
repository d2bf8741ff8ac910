import { getEnvAsync } from '@/app/env/get-env';
import { analytics } from '@/platform/analytics';
import { onAppEvent } from '@/platform/events';
import { NavigationService } from '@/platform/navigation';
import { pause } from '@/platform/pause';
import { push } from '@/platform/push';
import { waitForOrders } from '@/services/changes';
import { refetchScreen } from './hooks/use-refetch';
import { jumpTo } from './link-navigation';

/** Emitted at the end of the launch advertisement. */
export const ADVERTISEMENT_EVENT_KEY = '_SKIP_ADVERTISEMENT_EVENT';

const advertisementOver = () =>
  new Promise<void>(resolve => {
    const stop = onAppEvent(ADVERTISEMENT_EVENT_KEY, () => {
      stop();
      resolve();
    });
  });

async function openNotification({ redirect }: { redirect?: unknown }) {
  const target: unknown = typeof redirect === 'string' ? JSON.parse(redirect) : redirect;
  if (target === undefined) return;
  const { host } = await getEnvAsync();
  await pause(200);
  const { url } = (target ?? {}) as { url?: unknown };
  if (Object.keys(target ?? {}).length === 0) NavigationService.navigate('MessageCenter');
  else if (typeof url === 'string' && url) jumpTo({ path: url, host });
}

async function onNotification(payload: unknown) {
  if (!payload) return;
  // The notification may have started the app. Waits for the first screen.
  do await pause(1000);
  while (!NavigationService.getCurrentNav());
  if (NavigationService.getCurrentNav()?.name === 'Advertisement') await advertisementOver();
  await waitForOrders();
  await openNotification(payload);
  // The notification may be about the screen that is already open.
  refetchScreen({ isPulled: true });
}

async function reportClientId() {
  const id = await push.clientId();
  analytics.profileSet({ getui_cid: id });
  if (__DEV__) console.log('获取cid成功:', id);
}

let isSubscribed = false;

/**
 * Starts push notifications. Call it only with the user's consent. Never rejects, because the app also works without
 * notifications.
 */
export async function initPushNotifications() {
  const failed = (step: string) => (error: unknown) =>
    console.warn(`Push notifications: ${step} failed`, error);

  await push.lazyInit().catch(failed('the preparation'));
  if (!isSubscribed) {
    isSubscribed = true;
    await push
      .onNotification(payload => {
        onNotification(payload).catch(failed('opening one'));
      })
      .catch(failed('listening'));
    setTimeout(() => reportClientId().catch(failed('the client id')), 5000);
  }
  await push.initPush().catch(failed('the start'));
}
