import type { Backend } from '../../answers';
import { certificationRoutes } from './certification';
import { chatRoutes } from './chat';
import { couponRoutes } from './coupons';
import { levelRoutes } from './levels';
import { pointRoutes } from './points';
import { profileRoutes } from './profile';

export function memberRoutes(backend: Backend) {
  profileRoutes(backend);
  certificationRoutes(backend);
  levelRoutes(backend);
  pointRoutes(backend);
  couponRoutes(backend);
  chatRoutes(backend);
}
