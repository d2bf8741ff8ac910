/*
 * Turns the environment chosen through `EnvRegister` into one record. The first call registers,
 * and later ones share its promise, even while the choice is pending.
 */
import { EnvRegister } from '@/platform/environment-registry';
import { type EnvironmentId, type EnvRecord, envConfigsMap, environments } from './environments';

let registration: Promise<EnvRecord> | undefined;

const hostOf = (url: string) => /^https?:\/\/([\w\-.]+)/.exec(url)?.[1] ?? '';

/** Returns the current environment. It stays the same until the app restarts. */
export function getEnvAsync(): Promise<EnvRecord> {
  registration ??= new Promise(resolve => {
    EnvRegister(environments, ({ id }) => {
      const config = envConfigsMap[id as EnvironmentId];
      resolve({ ...config, host: hostOf(config.url) });
    });
  });
  return registration;
}
