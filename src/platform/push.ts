import { emitAppEvent, onAppEvent } from './events';
import { nativeModule, nativeModuleOr } from './native-module';
import { registerStandIn } from './stand-ins';

interface PushModule {
  initPush(): void;
  clientId(callback: (id: string) => void): void;
  bindAlias(alias: string, value: string): unknown;
  unbindAlias(alias: string, value: string): unknown;
  addListener?(event: string): void;
}
interface ChannelModule {
  lazyInit(): Promise<void>;
}

const NOTIFICATION = 'GeTuiSdkDidReceiveNotification';

/** Under which the back end reaches the user of this phone. */
const ALIAS = 'aliasName';

function createStandIn(): PushModule {
  const aliases: Record<string, string> = {};
  registerStandIn('push', { deliver: payload => emitAppEvent(NOTIFICATION, payload), aliases });
  return {
    initPush() {},
    clientId: callback => callback('stand-in'),
    bindAlias(alias, value) {
      aliases[alias] = value;
    },
    unbindAlias(alias) {
      delete aliases[alias];
    },
  };
}

const sdk = nativeModuleOr('GetuiBridgeTools', createStandIn);

/** The channel on which notifications reach the phone. */
export const push = {
  /** Prepares what the phone's maker wants for it. */
  async lazyInit() {
    await nativeModule<ChannelModule>('ChannelManager')?.lazyInit?.();
  },
  /** Opens the channel. Safe to call again. */
  async initPush() {
    sdk.initPush();
  },
  /** The name under which the back end reaches this phone. */
  clientId: () => new Promise<string>(resolve => sdk.clientId(resolve)),
  /** From now on the phone gets this user's notifications. A login goes on without them, so this never fails. */
  async bindAlias(userId: string) {
    try {
      await sdk.bindAlias(ALIAS, userId);
    } catch (error) {
      console.warn('Push notifications: binding the user failed', error);
    }
  },
  /** From now on the phone gets nobody's notifications. Never fails either. */
  async unbindAlias() {
    try {
      await sdk.unbindAlias(ALIAS, '0');
    } catch (error) {
      console.warn('Push notifications: unbinding the user failed', error);
    }
  },
  /** Calls with the payload of each notification that the user taps. */
  async onNotification(listener: (payload: unknown) => void) {
    onAppEvent(NOTIFICATION, listener);
    // On iOS a module sends nothing before it knows of a listener.
    sdk.addListener?.(NOTIFICATION);
  },
};
