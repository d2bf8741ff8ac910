import type { Backend } from '../../answers';
import { articleRoutes } from './articles';
import { commentRoutes } from './comments';
import { launchPlanRoutes } from './launch-plans';
import { letterRoutes } from './letters';

export function contentRoutes(backend: Backend) {
  articleRoutes(backend);
  commentRoutes(backend);
  launchPlanRoutes(backend);
  letterRoutes(backend);
}
