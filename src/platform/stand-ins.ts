/**
 * Where the phone or another firm's SDK is missing, a stand-in takes its place. Each one registers here what
 * a person can do with it from outside the app (deliver a notification, let a payment fail), so that the
 * panel beside the browser's phone, a console and a journey all steer it in the same way:
 * `standIns.push.deliver({ redirect: { url: '/flight-search' } })`.
 */
export interface StandIns {
  /** Delivers a notification. `aliases` tells whose notifications the phone gets. */
  push?: { deliver(payload: unknown): void; aliases: Record<string, string> };
  /** The addresses from which new versions of the app were downloaded. `failing` breaks the next downloads off. */
  appUpdate?: { downloads: string[]; failing: boolean };
  /** Whether the user lets the app use the camera. */
  camera?: { allowed: boolean };
  /** Moves the phone, or forbids the app to locate it. */
  location?: { latitude: number; longitude: number; allowed: boolean };
  /**
   * The social channels that the phone's apps serve, and what was shared to them. `cancelling`: the user comes
   * back from them without sharing.
   */
  socialSharing?: { channels: string[]; cancelling: boolean; shared: object[] };
  /** The social channels whose apps say who their user is. `cancelling`: the user doesn't let them. */
  socialLogin?: { channels: string[]; cancelling: boolean };
  /** What the user does in the phone's payment apps, when they aren't to ask. */
  payment?: { pay(order: URLSearchParams): Promise<PaymentOutcome> };
  analytics?: { events: { name: string; args: Record<string, unknown> }[]; profile: Record<string, unknown> };
}

/** How the user comes back from a payment app. */
export type PaymentOutcome = 'paid' | 'cancelled' | 'failed';

const standIns: StandIns = {};
Object.assign(globalThis, { standIns });

export function registerStandIn<Name extends keyof StandIns>(
  name: Name,
  standIn: NonNullable<StandIns[Name]>,
) {
  standIns[name] = standIn;
}
