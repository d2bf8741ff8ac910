/**
 * Stand-ins replace native modules and third-party SDKs that a build lacks. Each registers its controls here, so that the
 * panel next to the app, the browser's console and end-to-end tests can use them, for example to deliver a notification:
 * `standIns.push.deliver({ redirect: { url: '/flight-search' } })`.
 */
export interface StandIns {
  /** Delivers a notification. `aliases` contains the user whose notifications the phone receives. */
  push?: { deliver(payload: unknown): void; aliases: Record<string, string> };
  /** URLs of downloaded app updates. `failing` makes the next downloads fail. */
  appUpdate?: { downloads: string[]; failing: boolean };
  /** Whether the camera permission is granted. */
  camera?: { allowed: boolean };
  /** The phone's position, and whether the location permission is granted. */
  location?: { latitude: number; longitude: number; allowed: boolean };
  /**
   * The available social channels and what was shared through them. With `cancelling` the user returns without sharing.
   */
  socialSharing?: { channels: string[]; cancelling: boolean; shared: object[] };
  /** The social channels with a login. With `cancelling` the user denies it. */
  socialLogin?: { channels: string[]; cancelling: boolean };
  /** Replaces the dialog of the payment stand-in. */
  payment?: { pay(order: URLSearchParams): Promise<PaymentOutcome> };
  analytics?: { events: { name: string; args: Record<string, unknown> }[]; profile: Record<string, unknown> };
}

export type PaymentOutcome = 'paid' | 'cancelled' | 'failed';

const standIns: StandIns = {};
Object.assign(globalThis, { standIns });

export function registerStandIn<Name extends keyof StandIns>(
  name: Name,
  standIn: NonNullable<StandIns[Name]>,
) {
  standIns[name] = standIn;
}
