import { get, post } from './endpoint';
import type { DocumentHolder, FiledNotice, NoticeFiling } from './types/restricted-items';

export const openIdFor = post('/api/user/web/third-part/app/wx-app/open-id').body<
  { code: string; isApp: true },
  { openId?: string }
>();
/** Names the user of a mini program by the code of its login. */
export const getOpenId = ({ code }: { code: string }) => openIdFor({ code, isApp: true });

/** The notice that was filed under the id. */
export const getWxloginInfo = get('/zjdf/zjdf-server/zjdf/wec/p/xljxd/search').query<
  { openId: string },
  FiledNotice | undefined
>();
/** The number of the traveller's next flight. */
export const getJourneyToNext = post('/zjdf/zjdf-server/zjdf/wec/p/xljxd/verify', 'asks').body<
  DocumentHolder,
  string | undefined
>();
/** Files the notice and tells when. */
export const getXljxdImport = post('/zjdf/zjdf-server/zjdf/wec/p/xljxd/import').body<
  NoticeFiling,
  string | undefined
>();
