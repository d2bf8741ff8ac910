import { AccessibilityInfo, type StyleProp, type ViewStyle } from 'react-native';
import { whenInForeground } from '@/platform/app-return';
import type { OverlayHandle } from '../overlay/overlay';
import { isIOS } from '../platform';
import { Portal } from '../portal/portal';
import { type ToastIcon, ToastView } from './toast-view';

const config = {
  content: '',
  /** In seconds. With 0 the toast stays open until it is closed. */
  duration: 3,
  numberOfLines: 2,
  /** Called when the toast closes by itself. */
  onClose: () => {},
  /** Shows a dark mask and blocks the page. */
  mask: false,
  maskStyle: {} as StyleProp<ViewStyle>,
  successIcon: '' as ToastIcon,
  failIcon: '' as ToastIcon,
  /** In milliseconds. The toast is removed after half of this time. */
  animateDuration: 300,
};

/** The `close` functions of the open toasts, in the order of opening. */
const openToasts = new Set<() => void>();

/** Creates `Toast.info` and similar functions. Missing arguments come from `config`. */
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
    // VoiceOver doesn't announce new elements.
    if (isIOS && content) AccessibilityInfo.announceForAccessibility(content);
    const close = () => {
      if (!openToasts.delete(close)) return;
      view?.close();
      setTimeout(() => Portal.remove(key), animateDuration / 2);
    };
    openToasts.add(close);
    const closeLater = () =>
      setTimeout(() => {
        close();
        onClose();
      }, duration * 1000);
    // The response to a slow request may arrive while the user is in another app.
    if (duration > 0) whenInForeground(closeLater);
    return close;
  };

/**
 * Shows short messages in the centre of the window. Also works outside components. Each function returns one that
 * closes the toast.
 */
export const Toast = {
  info: show(),
  success: show(() => config.successIcon || 'tick'),
  fail: show(() => config.failIcon || 'close'),
  offline: show(),
  loading: show(() => 'loading'),
  /** Closes all open toasts. */
  hide() {
    for (const close of openToasts) close();
  },
  configs(changes: Partial<typeof config>) {
    Object.assign(config, changes);
  },
};
