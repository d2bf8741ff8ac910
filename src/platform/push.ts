import { emitAppEvent, onAppEvent } from './events';
import { nativeModule } from './native-module';
import { registerStandIn } from './stand-ins';

interface PushModule {
  initPush(): void;
  clientId(callback: (id: string) => void): void;
  addListener?(event: string): void;
}
interface ChannelModule {
  lazyInit(): Promise<void>;
}

const NOTIFICATION = 'GeTuiSdkDidReceiveNotification';

function createStandIn(): PushModule {
  registerStandIn('push', { deliver: payload => emitAppEvent(NOTIFICATION, payload) });
  return { initPush() {}, clientId: callback => callback('stand-in') };
}

const sdk = (nativeModule<PushModule>('GetuiBridgeTools') as PushModule) ?? createStandIn();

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
  /** Calls with the payload of each notification that the user taps. */
  onNotification(listener: (payload: unknown) => void) {
    onAppEvent(NOTIFICATION, listener);
    // On iOS a module sends nothing before it knows of a listener.
    sdk.addListener?.(NOTIFICATION);
  },
};
