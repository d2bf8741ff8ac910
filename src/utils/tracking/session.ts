import { now } from '@/platform/china-time';
import { uuidV4 } from '@/platform/random';

const SESSION_LASTS = 60 * 60_000;

/** What tells the kind and the place of a product card. */
export interface ElementRecord {
  Um_Key_ComponentType?: string;
  Um_Key_ElementInfo?: string;
}

let expireTime = 0;

/** What joins the tracked events: the session of an active user, and the scene, one visit of a page. */
export const SessionManage = {
  sessionId: '',
  sceneId: '',
  /** Of the product card last tapped, so that the item's page can tell where its buyer came from. */
  element: {} as ElementRecord,

  /** Something happened: the session goes on for 60 minutes, or a new one starts when it had run out. */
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
