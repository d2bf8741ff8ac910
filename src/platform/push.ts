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

/** Key of the alias that identifies the user to the push service. */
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

/** Push notifications. */
export const push = {
  /** Initialises the phone manufacturer's push channel. */
  async lazyInit() {
    await nativeModule<ChannelModule>('ChannelManager')?.lazyInit?.();
  },
  /** Starts the push service. Can be called repeatedly. */
  async initPush() {
    sdk.initPush();
  },
  /** Returns the push service's id of this phone. */
  clientId: () => new Promise<string>(resolve => sdk.clientId(resolve)),
  /** Subscribes the phone to the user's notifications. Never rejects, since a login must succeed without them. */
  async bindAlias(userId: string) {
    try {
      await sdk.bindAlias(ALIAS, userId);
    } catch (error) {
      console.warn('Push notifications: binding the user failed', error);
    }
  },
  /** Unsubscribes the phone from the user's notifications. Never rejects. */
  async unbindAlias() {
    try {
      await sdk.unbindAlias(ALIAS, '0');
    } catch (error) {
      console.warn('Push notifications: unbinding the user failed', error);
    }
  },
  /** Calls back with the payload of each notification that the user taps. */
  async onNotification(listener: (payload: unknown) => void) {
    onAppEvent(NOTIFICATION, listener);
    // On iOS a native module only sends events after `addListener`.
    sdk.addListener?.(NOTIFICATION);
  },
};
