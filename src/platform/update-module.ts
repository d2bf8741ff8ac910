import { nativeModule } from './native-module';

/** How the new package is downloaded and what the user sees of it. */
export interface UpdateConfigure {
  forceUpdate: boolean;
  silentDownload: boolean;
  forceReDownload: boolean;
  /** Progress inside the app. */
  showDownloading: boolean;
  /** Progress in the notification area. */
  showNotification: boolean;
  showDownloadFailed: boolean;
  directDownload: boolean;
  useInternalStorage: boolean;
}

export interface UpdateModule {
  versionCode: string;
  versionName: string;
  /** Downloads the package and installs it. */
  gotAppUpdatePager(configure: UpdateConfigure, downloadUrl: string, customNotification?: object): void;
}

/** The native part that replaces the app by a newer one. Expo Go has none. */
export const updateModule = () => nativeModule<UpdateModule>('PXRBAppUpdateModule');
