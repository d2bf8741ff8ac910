import {
  cloneElement,
  isValidElement,
  type ReactElement,
  type ReactNode,
  useContext,
  useEffect,
  useRef,
  useState,
} from 'react';
import { Keyboard, type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import type { ComponentLocale } from '../locale/component-locale';
import { useComponentLocale } from '../locale/use-component-locale';
import { DialogBox } from '../overlay/dialog-box';
import { Overlay, type OverlayProps } from '../overlay/overlay';
import { PressArea } from '../press-area';
import { type StyleOverrides, useStyles } from '../theme/use-styles';
import { useSteeredState } from '../use-steered-state';
import { align, type Wheels } from './selection';
import { styleSheet } from './style';
import { type WheelHandle, WheelView } from './wheel';

/** What the trigger of a picker gets beside its own properties. */
export interface PickerTriggerProps {
  /** What is chosen, in words. */
  result?: string;
  /** The same, or what the picker shows in its place. */
  extra?: ReactNode;
  onPress?: () => void;
}

export interface PickerPanelProps {
  /** Opens and closes the panel whenever it changes. */
  visible?: boolean;
  title?: ReactNode;
  cancelText?: string;
  titleStyle?: StyleProp<TextStyle>;
  cancelStyle?: StyleProp<TextStyle>;
  confirmStyle?: StyleProp<TextStyle>;
  overlayStyle?: StyleProp<ViewStyle>;
  animation?: OverlayProps['animation'];
  /** A press beside the panel closes it. */
  maskClosable?: boolean;
  autoCloseAfterConfirm?: boolean;
  onCancel?: () => void;
  styles?: StyleOverrides<typeof styleSheet>;
  /** What opens the panel. */
  children?: ReactNode;
}

interface PickerSheetProps extends PickerPanelProps {
  wheels: Wheels;
  /** What is chosen; the wheels come back to it unless their turn is confirmed. */
  held: unknown[];
  result: string;
  extra?: ReactNode;
  /** Stands in the trigger while nothing is chosen and it has no `extra` of its own. */
  placeholder?: string;
  confirmText?: string;
  locale?: ComponentLocale<'Picker'>;
  onChange?: (selection: unknown[]) => void;
  onConfirm: (selection: unknown[], close: () => void) => void;
}

/** A trigger in the page and, after a press on it, a panel with wheels at the foot of the window. */
export function PickerSheet({
  wheels,
  held,
  result,
  extra,
  placeholder,
  visible = false,
  title,
  maskClosable = false,
  autoCloseAfterConfirm = true,
  animation = 'fadeInUp',
  overlayStyle,
  onChange,
  onConfirm,
  onCancel,
  children,
  ...props
}: PickerSheetProps) {
  const styles = useStyles(styleSheet, props.styles);
  const texts = useComponentLocale('Picker', props.locale);
  const insets = useContext(SafeAreaInsetsContext);
  const [open, setOpen] = useSteeredState(visible, visible);
  /** What the wheels were turned to since the panel opened. It counts until something else is held. */
  const [turned, setTurned] = useState<{ from: string; selection: unknown[] }>();
  if (!open && turned) setTurned(undefined);
  const from = JSON.stringify(held);
  const { selection } = align(wheels, turned?.from === from ? turned.selection : held);
  const wheel = useRef<WheelHandle>(null);
  const close = () => setOpen(false);
  const cancel = () => {
    close();
    onCancel?.();
  };

  useEffect(() => {
    // An open keyboard would hide the panel.
    if (open) Keyboard.dismiss();
  }, [open]);

  return (
    <>
      <Trigger
        result={result}
        extra={extra || result}
        placeholder={placeholder}
        onPress={() => setOpen(true)}
      >
        {children}
      </Trigger>
      <Overlay
        visible={open}
        animation={animation}
        style={overlayStyle}
        onPress={maskClosable ? close : undefined}
        onBack={cancel}
      >
        <View style={styles.pickerFlex}>
          <View style={styles.pickerWrap}>
            <DialogBox
              aria-label={typeof title === 'string' ? title : undefined}
              style={[styles.pickerOperation, { paddingBottom: insets?.bottom }]}
            >
              <View style={styles.pickerToolLine}>
                <PressArea
                  testID="picker-cancel"
                  onPress={cancel}
                  style={({ pressed }) => [styles.toolButton, pressed && styles.toolButtonPressed]}
                >
                  <Text style={[styles.cancelText, props.cancelStyle]}>
                    {props.cancelText ?? texts.cancel}
                  </Text>
                </PressArea>
                {isValidElement(title) ? (
                  title
                ) : (
                  <Text numberOfLines={1} style={[styles.titleText, props.titleStyle]}>
                    {title}
                  </Text>
                )}
                <PressArea
                  testID="picker-confirm"
                  onPress={() => {
                    if (autoCloseAfterConfirm) close();
                    onConfirm(wheel.current?.read() ?? selection, close);
                  }}
                  style={({ pressed }) => [styles.toolButton, pressed && styles.toolButtonPressed]}
                >
                  <Text style={[styles.sureText, props.confirmStyle]}>
                    {props.confirmText ?? texts.confirm}
                  </Text>
                </PressArea>
              </View>
              <WheelView
                ref={wheel}
                wheels={wheels}
                selection={selection}
                onChange={next => {
                  setTurned({ from, selection: next });
                  onChange?.(next);
                }}
              />
            </DialogBox>
          </View>
        </View>
      </Overlay>
    </>
  );
}

interface TriggerProps extends PickerTriggerProps {
  placeholder?: string;
  children?: ReactNode;
}

function Trigger({ result, extra, placeholder, onPress, children }: TriggerProps) {
  if (!isValidElement(children)) return null;
  const child = children as ReactElement<PickerTriggerProps>;
  const press = () => {
    onPress?.();
    child.props.onPress?.();
  };
  // Most triggers are buttons themselves.
  const plain = child.type === View;
  return (
    <PressArea
      role={plain ? 'button' : 'none'}
      accessible={plain}
      tabIndex={plain ? 0 : -1}
      dims={false}
      onPress={press}
      style={{ outlineWidth: 0 }}
    >
      {cloneElement(child, { result, extra: extra || child.props.extra || placeholder, onPress: press })}
    </PressArea>
  );
}
