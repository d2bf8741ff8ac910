import type { ReactNode, Ref } from 'react';
import { ScrollView, type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { useComponentLocale } from '../locale/use-component-locale';
import { DialogBox } from '../overlay/dialog-box';
import { Overlay, type OverlayHandle, type OverlayProps } from '../overlay/overlay';
import { PressArea } from '../press-area';
import { useStyles } from '../theme/use-styles';
import { dialogStyleSheet } from './style';

/**
 * A button of a dialog. In dialogs opened by `Modal.alert` and `Modal.prompt`, `onPress` gets the function that
 * closes the dialog.
 */
export interface AlertAction<Arguments extends unknown[] = []> {
  text: string;
  /** Grey label. */
  cancel?: boolean;
  /** Bold label in the primary colour. */
  confirm?: boolean;
  /** Style of the label. */
  style?: StyleProp<TextStyle>;
  onPress?: (...args: Arguments) => void;
}

export interface AlertProps extends Pick<OverlayProps, 'visible' | 'animation' | 'height' | 'allowGoBack'> {
  title?: ReactNode;
  /** Only strings are shown. Use null or "" for no remark. */
  remark?: ReactNode;
  remarkAlign?: TextStyle['textAlign'];
  /** By default "取消" and "确定", which call `onDefaultPress`. */
  actions?: AlertAction[];
  onDefaultPress?: () => void;
  direction?: 'row' | 'column';
  /** Shows only the buttons. */
  operation?: boolean;
  /** Replaces the buttons. */
  render?: () => ReactNode;
  locale?: { title?: string; remark?: string; cancel?: string; confirm?: string };
  onMaskPress?: () => void;
  /** Called by the back button. If the dialog has a single button, Back presses that instead. */
  onBack?: () => void;
  /** Calls `onBack` even if there is a single button. */
  isQuestion?: boolean;
  maskStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  ref?: Ref<OverlayHandle>;
  /** Shown below the remark. */
  children?: ReactNode;
}

export function Alert({
  title = '警报标题',
  remark = '警报文字内容说明',
  remarkAlign = 'center',
  actions,
  onDefaultPress,
  direction = 'row',
  operation = false,
  render,
  locale,
  onMaskPress,
  onBack,
  isQuestion = false,
  maskStyle,
  style,
  testID,
  children,
  ...overlay
}: AlertProps) {
  const styles = useStyles(dialogStyleSheet);
  const texts = useComponentLocale('Modal', locale);
  const buttons: AlertAction[] = actions ?? [
    { text: texts.cancel, cancel: true, onPress: onDefaultPress },
    { text: texts.confirm, confirm: true, onPress: onDefaultPress },
  ];
  const [first, ...others] = buttons;
  const isNotice = !isQuestion && !render && others.length === 0;
  const column = operation || direction === 'column';

  return (
    <Overlay
      {...overlay}
      style={[styles.outer, maskStyle]}
      onPress={onMaskPress}
      onBack={isNotice ? () => first?.onPress?.() : onBack}
    >
      <DialogBox
        testID={testID}
        aria-label={typeof title === 'string' ? title : undefined}
        style={[styles.container, style]}
      >
        {operation ? null : (
          <ScrollView
            style={styles.scroll}
            contentContainerStyle={styles.header}
            keyboardShouldPersistTaps="handled"
            alwaysBounceVertical={false}
          >
            {typeof title === 'string' && title ? <Text style={styles.title}>{title}</Text> : title || null}
            {typeof remark === 'string' && remark !== '' ? (
              <Text style={[styles.remark, { textAlign: remarkAlign }]}>{remark}</Text>
            ) : null}
            {children}
          </ScrollView>
        )}
        {render ? (
          render()
        ) : (
          <View style={[!operation && styles.strip, { flexDirection: column ? 'column' : 'row' }]}>
            {buttons.map((action, index) => (
              <PressArea
                key={index}
                onPress={() => action.onPress?.()}
                style={({ pressed }) => [
                  styles.action,
                  !column && { flex: 1 },
                  index < buttons.length - 1 && (column ? styles.dividerColumn : styles.dividerRow),
                  pressed && styles.actionPressed,
                ]}
              >
                <Text
                  style={[
                    styles.button,
                    action.confirm && styles.confirm,
                    action.cancel && styles.cancel,
                    action.style,
                  ]}
                >
                  {action.text}
                </Text>
              </PressArea>
            ))}
          </View>
        )}
      </DialogBox>
    </Overlay>
  );
}
