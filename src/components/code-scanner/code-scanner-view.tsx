/*
 * Shows the camera, and over it a mask with a moving line, depending on the permission. A refusal
 * replaces the mask by a button that asks again, and the torch button appears only with a working
 * permission. Codes go straight from the camera to the caller, which also supplies positions and
 * sizes, so nothing read is kept here.
 */
import { type ReactNode, useState } from 'react';
import { type ImageStyle, type StyleProp, View, type ViewStyle } from 'react-native';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { PressArea } from '@/kit/press-area';
import { CodeCamera, useCameraAccess } from '@/platform/code-camera';
import type { BarcodeType, CodeRead } from '@/platform/scan-picture';
import { createStyle } from '@/utils/theme';
import { CommonImage } from '../image/common-image';
import { ScanLine } from './scan-line';
import { type MaskSettings, ScannerMask } from './scanner-mask';

/**
 * Shared with the browser variant, which uses only some of these props. A change here has to suit
 * both.
 */
export interface CodeScannerViewProps {
  codeTypes: BarcodeType[];
  onRead?: (code: CodeRead) => void;
  /**
   * Has no effect after a refusal, when the request for permission takes the mask's place.
   */
  maskVisible: boolean;
  /**
   * Its height is also used for the request for permission, so the children below stay where they
   * are.
   */
  maskSize: MaskSettings;
  maskPosition: StyleProp<ViewStyle>;
  /** Shows the button for the torch. */
  iconSwitch: boolean;
  lightButtonPosition: StyleProp<ViewStyle>;
  flashIconStyle: StyleProp<ImageStyle>;
  style: StyleProp<ViewStyle>;
  /** Below the mask. */
  children?: ReactNode;
}

/** Camera with mask, torch button and request for permission. */
export function CodeScannerView({
  codeTypes,
  onRead,
  maskVisible,
  maskSize,
  maskPosition,
  iconSwitch,
  lightButtonPosition,
  flashIconStyle,
  style,
  children,
}: CodeScannerViewProps) {
  const { formatMessage } = useIntl();
  // Has three cases: true shows the camera, exactly false shows the request, and a value not yet
  // known shows the mask alone. The comparison with false keeps the request from flashing up
  // before the answer is there.
  const { isAllowed, ask } = useCameraAccess();
  // Starts switched off. The icon shows what a press will do: the one for switching off while the
  // torch is lit.
  const [torch, setTorch] = useState(false);

  return (
    <View style={[styles.view, style]}>
      {isAllowed ? <CodeCamera types={codeTypes} torch={torch} onRead={onRead} /> : null}
      {isAllowed === false ? (
        <View style={[maskPosition, styles.refused, { height: maskSize.height }]}>
          <FormattedMessage
            id="app.scan.refused"
            defaultMessage="请允许使用相机来扫描二维码"
            style={styles.refusedText}
          />
          <Button type="primary" capsule onPress={ask}>
            {formatMessage({ id: 'app.scan.allow', defaultMessage: '允许使用相机' })}
          </Button>
        </View>
      ) : (
        maskVisible && (
          <View style={[maskPosition, styles.untouched]}>
            <ScannerMask settings={maskSize}>
              <ScanLine settings={maskSize} />
            </ScannerMask>
          </View>
        )
      )}
      {children}
      {iconSwitch && isAllowed ? (
        <View style={lightButtonPosition}>
          <PressArea
            role="switch"
            aria-checked={torch}
            aria-label={formatMessage({ id: 'app.scan.torch', defaultMessage: '手电筒' })}
            hitSlop={10}
            onPress={() => setTorch(!torch)}
          >
            <CommonImage
              source={torch ? require('@/images/scan/light_off.png') : require('@/images/scan/light_on.png')}
              style={flashIconStyle}
            />
          </PressArea>
        </View>
      ) : null}
    </View>
  );
}

/**
 * The mask lies over the camera and takes no touches, so they reach what is behind it.
 */
const styles = createStyle({
  view: { alignItems: 'center', overflow: 'hidden' },
  untouched: { pointerEvents: 'none' },
  refused: { alignItems: 'center', justifyContent: 'center', gap: 20, paddingHorizontal: 32 },
  refusedText: { text: 'large', color: '$white', textAlign: 'center' },
});
