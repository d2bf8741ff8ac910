import { now } from '@/platform/china-time';
import { uuidV4 } from '@/platform/random';

const SESSION_LASTS = 60 * 60_000;

/** Type and position of a product card. */
export interface ElementRecord {
  Um_Key_ComponentType?: string;
  Um_Key_ElementInfo?: string;
}

let expireTime = 0;

/** Groups tracked events by session (an active user) and scene (one visit of a page). */
export const SessionManage = {
  sessionId: '',
  sceneId: '',
  /** The product card tapped last. Tells the item page where the user came from. */
  element: {} as ElementRecord,

  /** Extends the session by 60 minutes, or starts a new one if it has expired. */
  updateSessionId() {
    if (now() >= expireTime) this.sessionId = uuidV4();
    expireTime = now() + SESSION_LASTS;
  },
  updateSceneId() {
    this.sceneId = uuidV4();
  },
  updateElement(element: ElementRecord) {
    if (Object.keys(element).length > 0) this.element = { ...element };
  },
  clearElement() {
    this.element = {};
  },
};

SessionManage.updateSessionId();
SessionManage.updateSceneId();
