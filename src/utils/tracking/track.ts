/*
 * Sends an event with the current scene and session if the environment enables tracking; failures
 * end in a warning.
 */
import { getEnvAsync } from '@/app/env/get-env';
import { analytics } from '@/platform/analytics';
import { now } from '@/platform/china-time';
import type { TrackEvent } from './events';
import { SessionManage } from './session';

/** Tracks an event. Never rejects. */
export async function trackEvent({ eventId, args }: TrackEvent) {
  try {
    const { enableTrack } = await getEnvAsync();
    if (enableTrack) {
      analytics.trackWithArgs(eventId, {
        scene_id: SessionManage.sceneId,
        event_timestamp: String(now()),
        session_id: SessionManage.sessionId,
        ...args,
      });
    }
  } catch (error) {
    console.warn('track event error', error);
  }
  // Runs after sending, so the first event after an expired session still carries the old ID.
  SessionManage.updateSessionId();
}
