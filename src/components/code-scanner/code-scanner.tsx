import type { ReactNode } from 'react';
import { type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { useComponentLocale } from '@/kit/locale/use-component-locale';
import { PressArea } from '@/kit/press-area';
import { createKitStyle } from '@/kit/theme/create-kit-style';
import { type StyleOverrides, useStyles } from '@/kit/theme/use-styles';
import { ImagePickerManager } from '@/platform/image-picker';
import { type BarcodeType, type CodeRead, scan } from '@/platform/scan-picture';
import { themes } from '@/utils/theme';
import { Icon } from '../icon/icon';
import { CodeScannerView } from './code-scanner-view';
import type { MaskSettings } from './scanner-mask';

interface CodeScannerProps {
  /** Called with each code that the camera reads, repeatedly while it is visible. */
  onComplete?: (code: CodeRead) => void;
  /** Called with the code in a selected picture, or undefined if it contains none. */
  onPickChange?: (code?: CodeRead) => void;
  barCodeTypes?: BarcodeType[];
  /** Shows the mask with its corners. */
  borderCorner?: boolean;
  /** Shows the button for the torch. */
  flashlight?: boolean;
  /** Icon of the button for the album. */
  pickImgIcon?: ReactNode;
  maskSizeStyle?: MaskSettings;
  borderCornerStyle?: StyleProp<ViewStyle>;
  flashlightStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<typeof styleSheet>;
}

const MASK: MaskSettings = {
  width: 250,
  height: 250,
  cornerLength: 40,
  cornerWidth: 2,
  dimming: 0.5,
  lineWidth: 3,
  sweepTime: 1500,
};

/** Height of a page's header, the mask and the phone's navigation bar. */
const FILLED_HEIGHT = 334;
/** Usual distances above the mask and below it, in points. */
const FREE_HEIGHT = 100 + 190;

/** Scans codes with the camera or from a picture. In browsers the user pastes the content of a code. */
export function CodeScanner({
  onComplete,
  onPickChange,
  barCodeTypes = ['ean13', 'code128', 'qr'],
  borderCorner = true,
  flashlight = true,
  pickImgIcon = <Icon type="picture" size={30} color={themes.$colorBorder} />,
  maskSizeStyle = MASK,
  borderCornerStyle,
  flashlightStyle,
  style,
  styles: overrides,
}: CodeScannerProps) {
  const styles = useStyles(styleSheet, overrides);
  const { photoalbum } = useComponentLocale('Upload');
  const { height } = useWindowDimensions();
  // Low windows, such as in split screen, get smaller distances. Otherwise the buttons would be out of reach.
  const room = Math.min(1, Math.max(0, (height - FILLED_HEIGHT) / FREE_HEIGHT));

  async function pickPicture() {
    try {
      const [picture] = await ImagePickerManager.launchImageLibrary({ mediaType: 'photo', quality: 0.5 });
      if (!picture) return;
      const [code] = await scan({ path: picture.uri, type: ['qr'] });
      onPickChange?.(code);
    } catch (error) {
      console.warn('The picture could not be read', error);
      onPickChange?.();
    }
  }

  return (
    <CodeScannerView
      codeTypes={barCodeTypes}
      onRead={onComplete}
      maskVisible={borderCorner}
      maskSize={maskSizeStyle}
      maskPosition={[{ marginTop: 100 * room }, borderCornerStyle]}
      iconSwitch={flashlight}
      lightButtonPosition={[{ marginTop: 160 * room }, flashlightStyle]}
      flashIconStyle={styles.torchIcon}
      style={[styles.container, style]}
    >
      <View>
        <PressArea
          aria-label={photoalbum}
          hitSlop={10}
          onPress={pickPicture}
          style={[styles.album, { bottom: Number(styles.album.bottom) * room }]}
        >
          {pickImgIcon}
        </PressArea>
      </View>
    </CodeScannerView>
  );
}

const styleSheet = createKitStyle({
  container: { width: '100%', height: '100%', backgroundColor: '$scan_wrapper_background' },
  torchIcon: { width: '$scan_flash_icon_size', height: '$scan_flash_icon_size' },
  /** Relative to the middle of the mask's bottom edge. */
  album: { position: 'absolute', right: '$scan_pick_image_right', bottom: '$scan_pick_image_bottom' },
});
