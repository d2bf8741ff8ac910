/*
 * Makes its children pressable and copies the given text on a press. The toast and the callback
 * follow only after the copying has succeeded.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { ComponentLocale } from '@/kit/locale/component-locale';
import { useComponentLocale } from '@/kit/locale/use-component-locale';
import { PressArea } from '@/kit/press-area';
import { Toast } from '@/kit/toast/toast';
import { copyText } from '@/platform/clipboard';

interface PelsaClipboardProps {
  text: string;
  /**
   * Receives the copied text, after the toast was requested. It isn't called if copying failed.
   */
  onCopy?: (text: string) => void;
  locale?: ComponentLocale<'Clipboard'>;
  testID?: string;
  style?: StyleProp<ViewStyle>;
  /** Pressable content. */
  children?: ReactNode;
}

/** Copies a text and shows a toast: `<PelsaClipboard text={orderCode}><Text>复制</Text></PelsaClipboard>`. */
export function PelsaClipboard({ text, onCopy, locale, testID, style, children }: PelsaClipboardProps) {
  const { copied } = useComponentLocale('Clipboard', locale);
  async function copy() {
    // Copying is asynchronous and reports failure by a falsy result, which ends the press without
    // a message from here.
    if (!(await copyText(text))) return;
    Toast.success(copied, 1);
    onCopy?.(text);
  }
  return (
    <PressArea testID={testID} hitSlop={8} onPress={copy} style={style}>
      {children}
    </PressArea>
  );
}
