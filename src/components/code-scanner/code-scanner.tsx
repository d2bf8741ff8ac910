import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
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
  /** Called with each code that the camera reads: again and again while it is in sight. */
  onComplete?: (code: CodeRead) => void;
  /** Called with the code in a picture of the album, or with nothing when there is none. */
  onPickChange?: (code?: CodeRead) => void;
  /** What the camera looks for. */
  barCodeTypes?: BarcodeType[];
  /** Shows where to hold the code. */
  borderCorner?: boolean;
  /** Shows the button of the torch. */
  flashlight?: boolean;
  /** In place of the album's icon. */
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

/** Reads codes with the camera or from a picture of the album. In a browser, what a code says is pasted. */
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
      maskPosition={[styles.mask, borderCornerStyle]}
      iconSwitch={flashlight}
      lightButtonPosition={[styles.torch, flashlightStyle]}
      flashIconStyle={styles.torchIcon}
      style={[styles.container, style]}
    >
      <View>
        <PressArea aria-label={photoalbum} reach={10} onPress={pickPicture} style={styles.album}>
          {pickImgIcon}
        </PressArea>
      </View>
    </CodeScannerView>
  );
}

const styleSheet = createKitStyle({
  container: { width: '100%', height: '100%', backgroundColor: '$scan_wrapper_background' },
  mask: { marginTop: 100 },
  torch: { marginTop: 160 },
  torchIcon: { width: '$scan_flash_icon_size', height: '$scan_flash_icon_size' },
  /** Beside the torch, seen from the middle of the mask's lower edge. */
  album: { position: 'absolute', right: '$scan_pick_image_right', bottom: '$scan_pick_image_bottom' },
});
