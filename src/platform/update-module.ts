import { nativeModule } from './native-module';

export interface UpdateConfigure {
  forceUpdate: boolean;
  silentDownload: boolean;
  forceReDownload: boolean;
  /** Shows the progress in the app. */
  showDownloading: boolean;
  /** Shows the progress as a notification. */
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

/** The native module that installs app updates. Missing in Expo Go. */
export const updateModule = () => nativeModule<UpdateModule>('PXRBAppUpdateModule');
