import { isIOS } from './flags';
import { openAddress } from './system';
import { type UpdateConfigure, updateModule } from './update-module';

export const getVersionCode = () => updateModule()?.versionCode || '1';
export const getVersionName = () => updateModule()?.versionName || '0.0.1';

interface Update {
  downloadUrl?: string;
  /** Downloads in the browser instead. */
  isJumpToBrowser?: boolean;
  customNotification?: object;
}

/** Downloads and installs a new version of the app. On iOS it opens the app's page in the store instead. */
export function gotAppUpdatePager({
  downloadUrl = '',
  isJumpToBrowser,
  configure,
  customNotification,
}: Update & { configure: UpdateConfigure }) {
  if (!downloadUrl) return;
  const install = updateModule()?.gotAppUpdatePager;
  // A build without the module can't install updates, but a forced update can't be skipped: open the browser.
  if (isIOS || isJumpToBrowser || !install) {
    openAddress(downloadUrl).catch(error => console.error('An error occurred', error));
  } else install(configure, downloadUrl, customNotification);
}

/** Like `gotAppUpdatePager`, with default settings. Shows the progress in the app or as a notification. */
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
