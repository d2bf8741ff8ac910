import type { Backend } from '../../answers';
import { LAUNCH_PLANS } from '../../seed/content/launch-plans';

export function launchPlanRoutes({ answer }: Backend) {
  answer(
    'GET /api/drovel/placementPlan/info',
    ({ payload }) => LAUNCH_PLANS[Number(payload.launchScheduleId)] ?? {},
  );
}
