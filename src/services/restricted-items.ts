import { get, post } from './endpoint';
import type { DocumentHolder, FiledNotice, NoticeFiling } from './types/restricted-items';

export const openIdFor = post('/api/user/web/third-part/app/wx-app/open-id').body<
  { code: string; isApp: true },
  { openId?: string }
>();
/** Exchanges the login code of a mini program for the user's id. */
export const getOpenId = ({ code }: { code: string }) => openIdFor({ code, isApp: true });

/** Returns the declaration that this user has submitted. */
export const getWxloginInfo = get('/zjdf/zjdf-server/zjdf/wec/p/xljxd/search').query<
  { openId: string },
  FiledNotice | undefined
>();
/** Returns the flight number of the user's next flight. */
export const getJourneyToNext = post('/zjdf/zjdf-server/zjdf/wec/p/xljxd/verify', 'readOnly').body<
  DocumentHolder,
  string | undefined
>();
/** Submits the declaration and returns its time. */
export const getXljxdImport = post('/zjdf/zjdf-server/zjdf/wec/p/xljxd/import').body<
  NoticeFiling,
  string | undefined
>();
