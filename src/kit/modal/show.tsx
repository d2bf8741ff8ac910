import { NavigationRouteContext } from '@react-navigation/native';
import type { ReactElement, Ref } from 'react';
import { attachToScreen } from '@/platform/navigation';
import { ignoreSecondTap } from '../double-tap';
import type { OverlayHandle } from '../overlay/overlay';
import { Portal } from '../portal/portal';
import { Alert, type AlertAction, type AlertProps } from './alert';
import { Open, type OpenProps } from './open';
import { Prompt, type PromptProps } from './prompt';

type Close = () => void;

interface ShowOptions {
  maskClosable?: boolean;
  /** In milliseconds. The dialog is removed after half of this time. */
  duration?: number;
  /** Called when the dialog closes without an answer: by the back button, the mask or when its screen closes. */
  onClose?: () => void;
}

interface Controls {
  /** Taps can still arrive after the dialog was closed. */
  isClosed: () => boolean;
  close: Close;
  /** Closes the dialog and calls `onClose`. */
  dismiss: Close;
  ref: Ref<OverlayHandle>;
}

/**
 * Shows a dialog above all screens. It opens asynchronously, so that it can be called during rendering. A question
 * closes with its screen, a notice stays.
 */
function show(
  draw: (controls: Controls) => ReactElement,
  { duration = 500, onClose }: ShowOptions,
  isQuestion = true,
): Close {
  ignoreSecondTap();
  let dialog: OverlayHandle | null = null;
  let key: number | undefined;
  let leaveScreen = () => {};
  let isClosed = false;
  const close = () => {
    isClosed = true;
    clearTimeout(opening);
    leaveScreen();
    dialog?.close();
    setTimeout(() => Portal.remove(key), duration / 2);
  };
  const dismiss = () => {
    if (isClosed) return;
    close();
    onClose?.();
  };
  const ref = (handle: OverlayHandle | null) => {
    dialog = handle;
  };
  const opening = setTimeout(() => {
    const element = draw({ isClosed: () => isClosed, close, dismiss, ref });
    const screen = isQuestion ? attachToScreen(dismiss) : undefined;
    leaveScreen = screen?.leave ?? leaveScreen;
    key = Portal.add(<NavigationRouteContext value={screen?.route}>{element}</NavigationRouteContext>);
  });
  return close;
}

interface DialogOptions<Arguments extends unknown[]> extends ShowOptions {
  /** Buttons don't close the dialog. Their `onPress` gets a function that does. */
  actions?: AlertAction<Arguments>[];
}

/** Props that let an alert close itself. The buttons' handlers get `args`. */
function controls<Arguments extends unknown[]>(
  { actions, maskClosable }: DialogOptions<Arguments>,
  { isClosed, close, dismiss, ref }: Controls,
  args: Arguments,
) {
  return {
    visible: true,
    actions: Array.isArray(actions)
      ? actions.map(action => ({
          ...action,
          onPress() {
            if (!isClosed()) action.onPress?.(...args);
          },
        }))
      : undefined,
    onDefaultPress: close,
    onMaskPress: maskClosable ? dismiss : undefined,
    onBack: dismiss,
    ref,
  };
}

type Options<Props, Arguments extends unknown[]> = Omit<
  Props,
  'actions' | 'visible' | 'ref' | 'onMaskPress' | 'onBack'
> &
  DialogOptions<Arguments>;

/** `Modal.alert({ title: '提示', remark: '发送成功', actions: [{ text: '确定', onPress: close => close() }] })` */
export const alert = (options: Options<AlertProps, [close: Close]> = {}) =>
  show(
    dialog => <Alert {...options} {...controls(options, dialog, [dialog.close])} />,
    options,
    options.actions?.length !== 1,
  );

/** An alert with text inputs. Its buttons' handlers also get the values by field name. */
export const prompt = (options: Options<PromptProps, [close: Close, values: Record<string, string>]>) => {
  const values: Record<string, string> = {};
  const onChangeValue = (name: string, text: string) => {
    values[name] = text;
  };
  return show(
    dialog => (
      <Prompt
        {...options}
        {...controls(options, dialog, [dialog.close, values])}
        onChangeValue={onChangeValue}
      />
    ),
    options,
  );
};

/** A dialog with custom content. */
export const open = ({
  maskClosable,
  duration,
  onClose,
  ...options
}: Omit<OpenProps, 'ref' | 'onMaskPress' | 'onBack'> & ShowOptions = {}) =>
  show(
    ({ dismiss, ref }) => (
      <Open {...options} onMaskPress={maskClosable ? dismiss : undefined} onBack={dismiss} ref={ref} />
    ),
    { duration, onClose },
  );
