import { nativeModuleOr } from './native-module';
import { registerStandIn } from './stand-ins';

type Fields = Record<string, unknown>;

interface AnalyticsSdk {
  trackWithArgs(event: string, args: Fields): void;
  /** Links the events of this device to the member. */
  alias(memberId: string): void;
  /** Unlinks later events from the member. */
  reset?(): void;
  profileSet(properties: Fields): void;
}

/** Records the events, so that end-to-end tests can check them. */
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
