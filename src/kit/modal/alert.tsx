import type { ReactNode, Ref } from 'react';
import { ScrollView, type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { useComponentLocale } from '../locale/use-component-locale';
import { DialogBox } from '../overlay/dialog-box';
import { Overlay, type OverlayHandle, type OverlayProps } from '../overlay/overlay';
import { PressArea } from '../press-area';
import { useStyles } from '../theme/use-styles';
import { dialogStyleSheet } from './style';

/** One button of a dialog. The dialogs that are opened by a call hand its `onPress` the function that closes them. */
export interface AlertAction<Arguments extends unknown[] = []> {
  text: string;
  /** In the grey of a way out. */
  cancel?: boolean;
  /** Bold, in the primary colour. */
  confirm?: boolean;
  /** Of the label. */
  style?: StyleProp<TextStyle>;
  onPress?: (...args: Arguments) => void;
}

export interface AlertProps extends Pick<OverlayProps, 'visible' | 'animation' | 'height' | 'allowGoBack'> {
  /** A text, or an element that takes its place. */
  title?: ReactNode;
  /** Only a text is shown; null or an empty text for none. */
  remark?: ReactNode;
  remarkAlign?: TextStyle['textAlign'];
  /** By default the kit's "取消" and "确定", which both call `onDefaultPress`. */
  actions?: AlertAction[];
  onDefaultPress?: () => void;
  direction?: 'row' | 'column';
  /** A list of buttons and nothing else. */
  operation?: boolean;
  /** Draws something else in place of the buttons. */
  render?: () => ReactNode;
  /** Replaces texts of the kit one by one. */
  locale?: { title?: string; remark?: string; cancel?: string; confirm?: string };
  onMaskPress?: () => void;
  /** Back, which leaves a question unanswered. What has a single button isn't one: Back presses that. */
  onBack?: () => void;
  /** A question all the same. */
  isQuestion?: boolean;
  maskStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  ref?: Ref<OverlayHandle>;
  /** Under the remark. */
  children?: ReactNode;
}

/** A dialog with a title, a remark and buttons. */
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
