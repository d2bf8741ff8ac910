import { getAppVersionName } from '@/utils/app-info';

/** Stored as "1" once this version of the app was entered through the consent screen or the guide. */
export const versionEntryKey = () => `version${getAppVersionName()}isEnter` as const;
