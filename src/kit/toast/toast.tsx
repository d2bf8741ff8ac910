import { AccessibilityInfo, type StyleProp, type ViewStyle } from 'react-native';
import type { OverlayHandle } from '../overlay/overlay';
import { isIOS } from '../platform';
import { Portal } from '../portal/portal';
import { type ToastIcon, ToastView } from './toast-view';

const config = {
  content: '',
  /** Seconds until a toast closes itself. With 0 it stays until it is closed. */
  duration: 3,
  numberOfLines: 2,
  /** Called when a toast's time is up. */
  onClose: () => {},
  /** A dark mask over the page, which then takes no taps. */
  mask: false,
  maskStyle: {} as StyleProp<ViewStyle>,
  successIcon: '' as ToastIcon,
  failIcon: '' as ToastIcon,
  /** In milliseconds; a toast is gone half of it after it was closed. */
  animateDuration: 300,
};

/** Closes the toasts that are open, in the order in which they were shown. */
const openToasts = new Set<() => void>();

/** What `Toast.info` and its siblings take. What is left out comes from the configuration. */
const show =
  (getIcon?: () => ToastIcon) =>
  (
    content = config.content,
    duration = config.duration,
    onClose = config.onClose,
    mask = config.mask,
    maskStyle = config.maskStyle,
    numberOfLines = config.numberOfLines,
    style?: StyleProp<ViewStyle>,
    animateDuration = config.animateDuration,
  ): (() => void) => {
    let view: OverlayHandle | null = null;
    const key = Portal.add(
      <ToastView
        ref={handle => {
          view = handle;
        }}
        icon={getIcon?.()}
        message={content}
        mask={mask}
        maskStyle={maskStyle}
        numberOfLines={numberOfLines}
        style={style}
      />,
      true,
    );
    // An iPhone doesn't read out by itself what appears.
    if (isIOS && content) AccessibilityInfo.announceForAccessibility(content);
    const close = () => {
      if (!openToasts.delete(close)) return;
      view?.close();
      setTimeout(() => Portal.remove(key), animateDuration / 2);
    };
    openToasts.add(close);
    if (duration > 0) {
      setTimeout(() => {
        close();
        onClose();
      }, duration * 1000);
    }
    return close;
  };

/** Short messages in the middle of the window, from any code. Each call gives back the function that closes its toast. */
export const Toast = {
  info: show(),
  success: show(() => config.successIcon || 'tick'),
  fail: show(() => config.failIcon || 'close'),
  offline: show(),
  loading: show(() => 'loading'),
  /** Closes the toasts that are open now. */
  hide() {
    for (const close of openToasts) close();
  },
  configs(changes: Partial<typeof config>) {
    Object.assign(config, changes);
  },
};
