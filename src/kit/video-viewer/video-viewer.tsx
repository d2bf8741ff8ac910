import { type ReactNode, useContext, useEffect, useRef, useState } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Picture } from '@/platform/picture';
import { usePersistFn } from '@/platform/use-persist-fn';
import { Carousel } from '../carousel/carousel';
import { Icon } from '../icon/icon';
import { Description } from '../image-viewer/description';
import { useWords } from '../locale/use-words';
import { Modal } from '../modal/modal';
import type { OverlayProps } from '../overlay/overlay';
import { PressArea } from '../press-area';
import { type StyleOverrides, useStyles } from '../theme/use-styles';
import { Video, type VideoHandle } from '../video/video';
import { styleSheet } from './style';

interface VideoViewerProps {
  data: { type: 'image' | 'video' | (string & {}); url?: string; describeContent?: ReactNode }[];
  index?: number;
  /** Height of the pictures and videos. */
  height?: number;
  isShowPageNum?: boolean;
  /** Opens the first video in the platform's full-screen player. */
  isFullScreen?: boolean;
  /** Called by the close button. The viewer stays open until the parent unmounts it. */
  onClose?: () => void;
  maskStyle?: StyleProp<ViewStyle>;
  animation?: OverlayProps['animation'];
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<typeof styleSheet>;
}

/** Shows videos and pictures full-screen. Plays the current video. */
export function VideoViewer({
  data,
  index = 0,
  height = 200,
  isShowPageNum = true,
  isFullScreen = false,
  onClose,
  maskStyle,
  animation,
  style,
  styles: overrides,
}: VideoViewerProps) {
  const styles = useStyles(styleSheet, overrides);
  const word = useWords();
  const insets = useContext(SafeAreaInsetsContext);
  const [current, setCurrent] = useState(index);
  const player = useRef<VideoHandle>(null);
  const openFully = usePersistFn(() => isFullScreen && player.current?.requestFullScreen());
  useEffect(() => {
    const opening = setTimeout(() => openFully());
    return () => clearTimeout(opening);
  }, []);

  return (
    <Modal
      visible
      animation={animation}
      maskStyle={maskStyle}
      onClose={onClose}
      style={{ width: '100%', height: '100%' }}
    >
      <View testID="video-viewer-wrapper" style={[styles.container, style]}>
        <Carousel selectedIndex={current} afterChange={setCurrent} style={{ height }}>
          {data.map(({ type, url }, place) =>
            type === 'image' ? (
              <Picture key={place} source={url} style={{ width: '100%', height }} />
            ) : (
              <Video
                key={place}
                ref={place === index ? player : undefined}
                src={url}
                paused={place !== current}
                width="100%"
                height={height}
              />
            ),
          )}
        </Carousel>
        <View style={[styles.head, { marginTop: Math.max(0, (insets?.top ?? 0) - 20) }]}>
          <PressArea
            testID="video-viewer-touchable"
            aria-label={word('close')}
            onPress={() => onClose?.()}
            style={({ pressed }) => [styles.close, pressed && styles.pressed]}
          >
            <Icon name="error" size={30} color={['#222222', '#FFFFFF']} />
          </PressArea>
          {isShowPageNum ? (
            <Text testID="video-viewer-page" style={styles.pageNum}>
              {current + 1} / {data.length}
            </Text>
          ) : null}
        </View>
        <Description
          content={data[current]?.describeContent}
          style={styles.desc}
          contentStyle={styles.descContent}
          textStyle={styles.descText}
        />
      </View>
    </Modal>
  );
}
