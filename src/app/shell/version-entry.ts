import { getAppVersionName } from '@/utils/app-info';

/** Key that is "1" after the user has passed the consent screen or the guide of this app version. */
export const versionEntryKey = () => `version${getAppVersionName()}isEnter` as const;
