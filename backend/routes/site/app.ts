import type { Backend } from '../../answers';

/** Settings, updates and the launch advertisement. */
export function appRoutes({ answer, world }: Backend) {
  answer('GET /api/drovel/app/config', ({ c }) => ({
    oldSystemDomain: new URL(c.req.url).origin,
    ...world.appConfig,
  }));
  answer('GET /api/basic/mobile-app/version', ({ payload }) =>
    world.appVersion.num === payload.num ? {} : world.appVersion,
  );
  // Logs are ignored here.
  answer('POST /api/operation-log/record-v2', () => true);
  answer('GET /api/basic/mobile-app/startup', ({ c }) => {
    const { url, ...advertisement } = world.advertisement;
    return advertisement.image ? { ...advertisement, url: url && new URL(c.req.url).origin + url } : {};
  });
}
