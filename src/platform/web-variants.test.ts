import { readdirSync } from 'node:fs';

/** A type check: the browser's module must export the same types as the phone's. */
const fits = <Phone, _Browser extends Phone>() => true;

const pairs = {
  back: fits<typeof import('./back'), typeof import('./back.web')>(),
  'compress-picture': fits<typeof import('./compress-picture'), typeof import('./compress-picture.web')>(),
  'device-language': fits<typeof import('./device-language'), typeof import('./device-language.web')>(),
  drawing: fits<typeof import('./drawing'), typeof import('./drawing.web')>(),
  exposure: fits<typeof import('./exposure'), typeof import('./exposure.web')>(),
  files: fits<typeof import('./files'), typeof import('./files.web')>(),
  'form-file': fits<typeof import('./form-file'), typeof import('./form-file.web')>(),
  'html-view': fits<typeof import('./html-view'), typeof import('./html-view.web')>(),
  'key-store': fits<typeof import('./key-store'), typeof import('./key-store.web')>(),
  landscape: fits<typeof import('./landscape'), typeof import('./landscape.web')>(),
  'launch-screen': fits<typeof import('./launch-screen'), typeof import('./launch-screen.web')>(),
  'page-sdk': fits<typeof import('./page-sdk'), typeof import('./page-sdk.web')>(),
  'payment-app': fits<typeof import('./payment-app'), typeof import('./payment-app.web')>(),
  'photo-album': fits<typeof import('./photo-album'), typeof import('./photo-album.web')>(),
  picture: fits<typeof import('./picture'), typeof import('./picture.web')>(),
  'scan-picture': fits<typeof import('./scan-picture'), typeof import('./scan-picture.web')>(),
  'screen-info': fits<typeof import('./screen-info'), typeof import('./screen-info.web')>(),
  system: fits<typeof import('./system'), typeof import('./system.web')>(),
  'uncaught-errors': fits<typeof import('./uncaught-errors'), typeof import('./uncaught-errors.web')>(),
  'update-module': fits<typeof import('./update-module'), typeof import('./update-module.web')>(),
  'web-view': fits<typeof import('./web-view'), typeof import('./web-view.web')>(),
};

it('checks every service that has a browser variant', () => {
  const variants = readdirSync(__dirname).flatMap(file => /^(.*)\.web\.tsx?$/.exec(file)?.[1] ?? []);
  expect(variants.sort()).toEqual(Object.keys(pairs).sort());
});
