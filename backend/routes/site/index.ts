import type { Backend } from '../../answers';
import { appRoutes } from './app';
import { controlRoutes } from './controls';
import { pictureRoutes } from './pictures';
import { placeRoutes } from './places';
import { sharePosterRoutes } from './share-posters';
import { uploadRoutes } from './uploads';
import { webPageRoutes } from './web-pages';

export function siteRoutes(backend: Backend) {
  const { app } = backend;
  appRoutes(backend);
  sharePosterRoutes(backend);
  uploadRoutes(backend);
  controlRoutes(backend);
  app.route('/stand-in/places', placeRoutes());
  app.route('/', pictureRoutes());
  app.route('/', webPageRoutes());
}
