import { EnvRegister } from '@/platform/environment-registry';
import { type EnvironmentId, type EnvRecord, envConfigsMap, environments } from './environments';

let current: EnvRecord | undefined;
let registration: Promise<EnvRecord> | undefined;

const hostOf = (url: string) => /^https?:\/\/([\w\-.]+)/.exec(url)?.[1] ?? '';

/** The environment in force. The first call asks the registry; every call of a run gives the same record. */
export function getEnvAsync(): Promise<EnvRecord> {
  if (current) return Promise.resolve(current);
  registration ??= new Promise(resolve => {
    EnvRegister(environments, ({ id }) => {
      const config = envConfigsMap[id as EnvironmentId];
      current = { ...config, host: hostOf(config.url) };
      resolve({ ...current });
    });
  });
  return registration;
}
