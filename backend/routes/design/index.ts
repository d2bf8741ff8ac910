import type { Backend } from '../../answers';
import { pageRoutes } from './pages';

export function designRoutes(backend: Backend) {
  pageRoutes(backend);
}
