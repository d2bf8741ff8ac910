import {
  type ComponentType,
  type ReactElement,
  type ReactNode,
  useContext,
  useEffect,
  useState,
} from 'react';
import {
  type GestureResponderEvent,
  type StyleProp,
  StyleSheet,
  Text,
  View,
  type ViewStyle,
} from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { photoAlbum } from '@/platform/photo-album';
import { Picture } from '@/platform/picture';
import { Icon } from '../icon/icon';
import { useWords } from '../locale/use-words';
import { Modal } from '../modal/modal';
import type { OverlayProps } from '../overlay/overlay';
import { PressArea } from '../press-area';
import { type StyleOverrides, useStyles } from '../theme/use-styles';
import { Toast } from '../toast/toast';
import { Description } from './description';
import { styleSheet } from './style';
import type { ZoomPicturesProps } from './zoom-pictures';

interface ImageViewerProps {
  data: { url: string; description?: ReactNode }[];
  index?: number;
  onChange?: (index: number) => void;
  /** Called by the close button. The viewer stays open until the parent unmounts it. */
  onClose?: () => void;
  /** Also calls `onClose` when the user taps the picture. */
  closeOnPress?: boolean;
  /** A long press offers to save the picture. */
  saveToLocalByLongPress?: boolean;
  /** True hides the page number, in spite of its name. */
  showPageNum?: boolean;
  /** Button at the top right. Its icon needs a label for screen readers. */
  operation?: {
    icon: ReactElement;
    onPress?: (event: GestureResponderEvent) => void;
    style?: StyleProp<ViewStyle>;
  };
  animation?: OverlayProps['animation'];
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<typeof styleSheet>;
}

/** Shows pictures full-screen, to swipe and zoom: `{open ? <ImageViewer data={pictures} onClose={close} /> : null}` */
export function ImageViewer({
  data,
  index = 0,
  onChange,
  onClose,
  closeOnPress = false,
  saveToLocalByLongPress = false,
  showPageNum = false,
  operation,
  animation,
  style,
  styles: overrides,
}: ImageViewerProps) {
  const styles = useStyles(styleSheet, overrides);
  const word = useWords();
  const insets = useContext(SafeAreaInsetsContext);
  // Moves the header down if the status bar is high.
  const underStatusBar = { marginTop: Math.max(0, (insets?.top ?? 0) - 38) };
  const [current, setCurrent] = useState(index);
  const ZoomPictures = useZoomPictures();

  const offerSaving = (url: string) =>
    Modal.alert({
      operation: true,
      maskClosable: true,
      actions: [
        {
          text: word('save'),
          onPress(close) {
            close();
            photoAlbum.save(url).then(
              () => Toast.success(word('saved')),
              () => Toast.fail(word('notSaved')),
            );
          },
        },
        { text: word('cancel'), cancel: true, onPress: close => close() },
      ],
    });

  return (
    <Modal visible animation={animation} onClose={onClose} style={{ width: '100%', height: '100%' }}>
      <View testID="image-view-content" style={[styles.content, style]}>
        {ZoomPictures ? (
          <ZoomPictures
            pictures={data.map(({ url, description }, place) => ({
              url,
              label: typeof description === 'string' ? description : `${place + 1} / ${data.length}`,
            }))}
            index={index}
            onChange={next => {
              setCurrent(next);
              onChange?.(next);
            }}
            onPress={closeOnPress ? onClose : undefined}
            onLongPress={saveToLocalByLongPress ? offerSaving : undefined}
          />
        ) : (
          <Picture source={data[index]?.url} contentFit="contain" style={StyleSheet.absoluteFill} />
        )}
        {showPageNum ? null : (
          <Text style={[styles.pageNum, underStatusBar]}>
            {current + 1} / {data.length}
          </Text>
        )}
        <PressArea
          aria-label={word('close')}
          onPress={() => onClose?.()}
          style={({ pressed }) => [styles.close, underStatusBar, pressed && styles.pressed]}
        >
          <Icon name="error" size={30} color={['#222222', '#FFFFFF']} />
        </PressArea>
        {operation ? (
          <PressArea
            testID="image-view-operation"
            onPress={operation.onPress}
            style={({ pressed }) => [
              styles.operation,
              underStatusBar,
              operation.style,
              pressed && styles.pressed,
            ]}
          >
            {operation.icon}
          </PressArea>
        ) : null}
        <Description
          content={data[current]?.description}
          style={styles.desc}
          contentStyle={styles.descContent}
          textStyle={styles.descText}
        />
      </View>
    </Modal>
  );
}

/** The zoom code is large, so it loads with the first viewer. Until then the picture can't be zoomed. */
function useZoomPictures() {
  const [loaded, setLoaded] = useState<{ ZoomPictures?: ComponentType<ZoomPicturesProps> }>({});
  useEffect(() => {
    import('./zoom-pictures').then(setLoaded, error => console.warn('Pictures can not be zoomed', error));
  }, []);
  return loaded.ZoomPictures;
}
