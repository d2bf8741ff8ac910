import type { Backend } from '../../answers';
import { articleRoutes } from './articles';
import { launchPlanRoutes } from './launch-plans';
import { letterRoutes } from './letters';

export function contentRoutes(backend: Backend) {
  articleRoutes(backend);
  launchPlanRoutes(backend);
  letterRoutes(backend);
}
