import type { Backend } from '../../answers';
import { cardRoutes } from './cards';
import { certificationRoutes } from './certification';
import { chatRoutes } from './chat';
import { levelRoutes } from './levels';
import { pointRoutes } from './points';
import { profileRoutes } from './profile';
import { recruitmentRoutes } from './recruitment';

export function memberRoutes(backend: Backend) {
  profileRoutes(backend);
  certificationRoutes(backend);
  levelRoutes(backend);
  cardRoutes(backend);
  pointRoutes(backend);
  recruitmentRoutes(backend);
  chatRoutes(backend);
}
