// biome-ignore-all format: a table reads best with a line for each address
import { get } from './endpoint';
import type { DesignDataAnswer, DesignDataQuery, DesignPageInfo, LaunchPlanInfo } from './types/design';
import type { ItemSummary } from './types/item';
import type { Id } from './types/query';

/** Without a toast: the design page shows the error itself. */
const DESIGN = { quiet: true, headers: { 'with-wrapper': '1' } };

export const getDesignPages = get('/api/design/page/list').query<{ host: string }, DesignPageInfo[]>(DESIGN);
export const getDesignData = get('/api/design/page/design-data').query<DesignDataQuery, DesignDataAnswer>(DESIGN);
export const getLaunchSchedule = get('/api/drovel/placementPlan/info').query<{ launchScheduleId: Id }, LaunchPlanInfo>();
export const getRecommendItemsById = get('/api/drovel/recommend-items').query<{ recommendId: string; itemSize?: number; longitude: number; latitude: number }, ItemSummary[]>();
