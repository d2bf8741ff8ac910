// biome-ignore-all format: a table reads best with a line for each address
import { get } from './endpoint';
import type { AppConfig } from './types/app';

export const getAppConfig = get('/api/drovel/app/config').none<AppConfig>({ quiet: true, timeout: 5_000, keepsNull: ['flyHomeConfig'] });
