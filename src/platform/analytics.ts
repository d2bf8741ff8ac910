import { nativeModuleOr } from './native-module';
import { registerStandIn } from './stand-ins';

type Fields = Record<string, unknown>;

interface AnalyticsSdk {
  trackWithArgs(event: string, args: Fields): void;
  /** Joins the events of this device with the member. */
  alias(memberId: string): void;
  /** Parts what follows from the member. */
  reset?(): void;
  profileSet(properties: Fields): void;
}

/** Keeps what was sent, so that a journey can look at it. */
function createStandIn(): AnalyticsSdk {
  const sent: { events: { name: string; args: Fields }[]; profile: Fields } = { events: [], profile: {} };
  registerStandIn('analytics', sent);
  return {
    trackWithArgs(name, args) {
      sent.events = [...sent.events.slice(-199), { name, args }];
    },
    alias(memberId) {
      sent.profile.alias = memberId;
    },
    reset() {
      sent.profile = {};
    },
    profileSet(properties) {
      Object.assign(sent.profile, properties);
    },
  };
}

export const analytics = nativeModuleOr('RNAnalysysAgentModule', createStandIn);
