import { EnvRegister } from '@/platform/environment-registry';
import { type EnvironmentId, type EnvRecord, envConfigsMap, environments } from './environments';

let registration: Promise<EnvRecord> | undefined;

const hostOf = (url: string) => /^https?:\/\/([\w\-.]+)/.exec(url)?.[1] ?? '';

/** The environment in force. The first call asks the registry; every call of a run gives the same record. */
export function getEnvAsync(): Promise<EnvRecord> {
  registration ??= new Promise(resolve => {
    EnvRegister(environments, ({ id }) => {
      const config = envConfigsMap[id as EnvironmentId];
      resolve({ ...config, host: hostOf(config.url) });
    });
  });
  return registration;
}
