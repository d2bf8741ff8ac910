import { isIOS } from './flags';
import { openAddress } from './system';
import { type UpdateConfigure, updateModule } from './update-module';

export const getVersionCode = () => updateModule()?.versionCode || '1';
export const getVersionName = () => updateModule()?.versionName || '0.0.1';

interface Update {
  downloadUrl?: string;
  /** Leaves the download to the browser. */
  isJumpToBrowser?: boolean;
  customNotification?: object;
}

/** Downloads and installs a new version of the app; on iOS its page in the store opens instead. */
export function gotAppUpdatePager({
  downloadUrl = '',
  isJumpToBrowser,
  configure,
  customNotification,
}: Update & { configure: UpdateConfigure }) {
  if (!downloadUrl) return;
  const install = updateModule()?.gotAppUpdatePager;
  // A build without the module can't install anything, and its user may have no way around the update.
  if (isIOS || isJumpToBrowser || !install) {
    openAddress(downloadUrl).catch(error => console.error('An error occurred', error));
  } else install(configure, downloadUrl, customNotification);
}

/** The same with the usual settings: progress inside the app, or in the notification area. */
export function gotAppUpdatePagerDefault({
  isUpdateInNotify = false,
  useInternalStorage = false,
  customNotification,
  ...update
}: Update & { isUpdateInNotify?: boolean; useInternalStorage?: boolean }) {
  gotAppUpdatePager({
    ...update,
    customNotification: isUpdateInNotify ? customNotification : undefined,
    configure: {
      forceUpdate: false,
      silentDownload: false,
      forceReDownload: false,
      showDownloading: !isUpdateInNotify,
      showNotification: isUpdateInNotify,
      showDownloadFailed: true,
      directDownload: true,
      useInternalStorage,
    },
  });
}
