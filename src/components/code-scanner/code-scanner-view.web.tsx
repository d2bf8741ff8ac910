/*
 * Stands in for the camera with a text field in the mask and a button that hands over the pasted
 * text. It reports through the same callback as the native variant, so callers need no special
 * case. The shared props are imported as a type only, which keeps the camera's modules from being
 * loaded.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { PlainInput } from '@/kit/text-input/plain-input';
import { createStyle } from '@/utils/theme';
import type { CodeScannerViewProps } from './code-scanner-view';
import { ScannerMask } from './scanner-mask';

/** In browsers the user pastes the content of the code instead of scanning it. */
export function CodeScannerView({ onRead, maskSize, maskPosition, style, children }: CodeScannerViewProps) {
  const { formatMessage } = useIntl();
  const [text, setText] = useState('');
  // Pasted text often has stray spaces or line breaks around it. Text of nothing but these counts
  // as empty and keeps the button disabled.
  const data = text.trim();
  const read = () => onRead?.({ type: 'text', data });

  return (
    <View style={[styles.view, style]}>
      <View style={maskPosition}>
        <ScannerMask settings={maskSize}>
          <PlainInput
            multiline
            value={text}
            onChangeText={setText}
            placeholder={formatMessage({ id: 'app.scan.paste', defaultMessage: '粘贴二维码中的网址' })}
            style={styles.field}
          />
        </ScannerMask>
      </View>
      <View style={styles.buttons}>
        {children}
        <Button type="primary" capsule disabled={!data} onPress={read} style={styles.open}>
          {formatMessage({ id: 'app.scan.open', defaultMessage: '打开' })}
        </Button>
      </View>
    </View>
  );
}

/**
 * Without children, the button's margin of 157 less the 125 puts it 32 points below the mask. The
 * container overlaps the field, so box-none lets touches beside its contents through to it.
 */
const styles = createStyle({
  view: { alignItems: 'center', overflow: 'hidden' },
  field: { size: 'large', flex: 1, padding: 20, backgroundColor: '$white' },
  // Moves the buttons up, because there is no torch button.
  buttons: { alignItems: 'center', marginTop: -125, pointerEvents: 'box-none' },
  open: { minWidth: 120, marginTop: 157 },
});
