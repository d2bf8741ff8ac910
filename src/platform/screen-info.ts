import { nativeModule } from './native-module';

interface ScreenInfoModule {
  openGrayMode(on: boolean): void;
}

/** Settings of the whole display. */
export const ScreenInfo: ScreenInfoModule = {
  openGrayMode(on) {
    nativeModule<ScreenInfoModule>('ScreenInfo')?.openGrayMode?.(on);
  },
};
