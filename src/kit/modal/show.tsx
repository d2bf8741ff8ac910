import type { ReactElement, Ref } from 'react';
import type { OverlayHandle } from '../overlay/overlay';
import { Portal } from '../portal/portal';
import { Alert, type AlertAction, type AlertProps } from './alert';
import { Open, type OpenProps } from './open';
import { Prompt, type PromptProps } from './prompt';

type Close = () => void;

interface ShowOptions {
  /** Lets a press on the mask close the dialog. */
  maskClosable?: boolean;
  /** In milliseconds; the dialog is gone half of it after it was closed. */
  duration?: number;
}

/** Shows a dialog above all screens on the next turn, so that a screen may ask for it while it renders. */
function show(draw: (close: Close, ref: Ref<OverlayHandle>) => ReactElement, duration = 500): Close {
  let dialog: OverlayHandle | null = null;
  let key: number | undefined;
  const close = () => {
    clearTimeout(opening);
    dialog?.close();
    setTimeout(() => Portal.remove(key), duration / 2);
  };
  const opening = setTimeout(() => {
    const ref = (handle: OverlayHandle | null) => {
      dialog = handle;
    };
    key = Portal.add(draw(close, ref));
  });
  return close;
}

interface DialogOptions<Arguments extends unknown[]> extends ShowOptions {
  /** A press closes nothing by itself: the handler calls the function that it gets. */
  actions?: AlertAction<Arguments>[];
  /** Called after a press on the mask closed the dialog. */
  onClose?: () => void;
}

/** What makes an alert closable: its handlers get `args`. */
function controls<Arguments extends unknown[]>(
  { actions, maskClosable, onClose }: DialogOptions<Arguments>,
  close: Close,
  args: Arguments,
) {
  return {
    visible: true,
    actions: Array.isArray(actions)
      ? actions.map(action => ({ ...action, onPress: () => action.onPress?.(...args) }))
      : undefined,
    onDefaultPress: close,
    onMaskPress: () => {
      if (!maskClosable) return;
      close();
      onClose?.();
    },
  };
}

type Options<Props, Arguments extends unknown[]> = Omit<
  Props,
  'actions' | 'visible' | 'ref' | 'onMaskPress'
> &
  DialogOptions<Arguments>;

/** `Modal.alert({ title: '提示', remark: '发送成功', actions: [{ text: '确定', onPress: close => close() }] })` */
export const alert = (options: Options<AlertProps, [close: Close]> = {}) =>
  show(
    (close, ref) => <Alert {...options} {...controls(options, close, [close])} ref={ref} />,
    options.duration,
  );

/** An alert with text inputs, whose actions also get what was typed, by field name. */
export const prompt = (options: Options<PromptProps, [close: Close, values: Record<string, string>]>) => {
  const values: Record<string, string> = {};
  const onChangeValue = (name: string, text: string) => {
    values[name] = text;
  };
  return show(
    (close, ref) => (
      <Prompt
        {...options}
        {...controls(options, close, [close, values])}
        onChangeValue={onChangeValue}
        ref={ref}
      />
    ),
    options.duration,
  );
};

/** A dialog whose whole content `render` draws. */
export const open = ({
  maskClosable,
  duration,
  ...options
}: Omit<OpenProps, 'ref' | 'onMaskPress'> & ShowOptions = {}) =>
  show(
    (close, ref) => <Open {...options} onMaskPress={maskClosable ? close : undefined} ref={ref} />,
    duration,
  );
