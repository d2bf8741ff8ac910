import {
  cloneElement,
  isValidElement,
  type ReactElement,
  type ReactNode,
  useContext,
  useRef,
  useState,
} from 'react';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import type { ComponentLocale } from '../locale/component-locale';
import { useComponentLocale } from '../locale/use-component-locale';
import { DialogBox } from '../overlay/dialog-box';
import { Overlay, type OverlayProps } from '../overlay/overlay';
import { PressArea } from '../press-area';
import { type StyleOverrides, useStyles } from '../theme/use-styles';
import { useControllableState } from '../use-controllable-state';
import { align, type Wheels } from './selection';
import { styleSheet } from './style';
import { type WheelHandle, WheelView } from './wheel';

/** Props that the trigger of a picker gets. */
export interface PickerTriggerProps {
  /** Labels of the selected options. */
  result?: string;
  /** The same or the picker's own `extra`. */
  extra?: ReactNode;
  onPress?: () => void;
}

export interface PickerPanelProps {
  /** Opens or closes the sheet when it changes. */
  visible?: boolean;
  title?: ReactNode;
  cancelText?: string;
  titleStyle?: StyleProp<TextStyle>;
  cancelStyle?: StyleProp<TextStyle>;
  confirmStyle?: StyleProp<TextStyle>;
  overlayStyle?: StyleProp<ViewStyle>;
  animation?: OverlayProps['animation'];
  maskClosable?: boolean;
  autoCloseAfterConfirm?: boolean;
  onCancel?: () => void;
  styles?: StyleOverrides<typeof styleSheet>;
  /** The trigger that opens the sheet. */
  children?: ReactNode;
}

interface PickerSheetProps extends PickerPanelProps {
  wheels: Wheels;
  /** Confirmed selection. The wheels return to it when the user cancels. */
  held: unknown[];
  result: string;
  extra?: ReactNode;
  /** Shown in the trigger if nothing is selected and it has no `extra`. */
  placeholder?: string;
  confirmText?: string;
  locale?: ComponentLocale<'Picker'>;
  onChange?: (selection: unknown[]) => void;
  onConfirm: (selection: unknown[], close: () => void) => void;
}

/** A trigger that opens a bottom sheet with wheels. */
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
  const [open, setOpen] = useControllableState(visible, visible);
  /** Selection since the sheet opened. Discarded if `held` changes. */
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
  // Most triggers are already buttons.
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
