import { Icon } from '../icon/icon';
import { useComponentLocale } from '../locale/use-component-locale';
import { useWords } from '../locale/use-words';
import { DialogBox } from '../overlay/dialog-box';
import { Overlay } from '../overlay/overlay';
import { PressArea } from '../press-area';
import { type StyleOverrides, useStyles } from '../theme/use-styles';
import { Alert, type AlertProps } from './alert';
import { Open } from './open';
import { Prompt } from './prompt';
import { alert, open, prompt } from './show';
import { modalStyleSheet } from './style';

interface ModalProps extends Omit<AlertProps, 'onMaskPress' | 'onBack' | 'ref'> {
  /** Called by the back button, the mask and the close button. The modal stays open until `visible` is false. */
  onClose?: () => void;
  maskClosable?: boolean;
  /** Adds a close button to a centred dialog. */
  closable?: boolean;
  /** Shows a sheet at the edge set by `placement`. */
  popup?: boolean;
  placement?: 'bottom' | 'top' | 'left' | 'right';
  /** Shows a dialog with title, remark and buttons. */
  alert?: boolean;
  /** Hides the dark mask. */
  transparent?: boolean;
  styles?: StyleOverrides<typeof modalStyleSheet>;
}

/**
 * Shows a sheet (`popup`), an alert (`alert`) or a centred dialog while `visible`. `Modal.alert`, `Modal.prompt` and
 * `Modal.open` also work outside components.
 */
export function Modal({ popup, alert: isAlert, ...props }: ModalProps) {
  if (popup) return <Sheet {...props} />;
  return isAlert ? <AlertModal {...props} /> : <CentredModal {...props} />;
}

Modal.Alert = Alert;
Modal.Prompt = Prompt;
Modal.Open = Open;
Modal.alert = alert;
Modal.prompt = prompt;
Modal.open = open;

type FormProps = Omit<ModalProps, 'popup' | 'alert'>;

const maskPress = ({ maskClosable = true, onClose }: FormProps) => (maskClosable ? onClose : undefined);

const overlayProps = (props: FormProps) => ({
  visible: props.visible,
  height: props.height,
  allowGoBack: props.allowGoBack,
  opacity: props.transparent ? 0 : 0.7,
  onPress: maskPress(props),
  onBack: props.onClose,
});

function Sheet({ placement = 'bottom', animation = 'slideInUp', ...props }: FormProps) {
  const styles = useStyles(modalStyleSheet, props.styles);
  return (
    <Overlay {...overlayProps(props)} animation={animation} style={props.maskStyle}>
      <DialogBox testID={props.testID} style={[styles.popup, styles[placement], props.style]}>
        {props.children}
      </DialogBox>
    </Overlay>
  );
}

function AlertModal(props: FormProps) {
  const texts = useComponentLocale('Modal', props.locale);
  const { title = texts.title, remark = texts.remark, maskStyle, height, onClose, ...alert } = props;
  return <Alert {...alert} title={title} remark={remark} onMaskPress={maskPress(props)} onBack={onClose} />;
}

function CentredModal(props: FormProps) {
  const word = useWords();
  const styles = useStyles(modalStyleSheet, props.styles);
  return (
    <Overlay
      {...overlayProps(props)}
      testID="modal-overlay"
      animation={props.animation}
      style={[styles.normalWrap, props.maskStyle]}
    >
      <DialogBox testID={props.testID} style={props.style}>
        {props.closable ? (
          <PressArea
            testID="modal-close"
            aria-label={word('close')}
            onPress={() => props.onClose?.()}
            style={({ pressed }) => [styles.close, pressed && styles.closePressed]}
          >
            <Icon name="close" size={20} />
          </PressArea>
        ) : null}
        {props.children}
      </DialogBox>
    </Overlay>
  );
}
