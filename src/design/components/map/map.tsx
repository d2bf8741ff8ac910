/*
 * Shows a picture with pressable areas on top of it, each opening its own link. Picture and areas
 * are scaled from the same full width, so the areas stay over the parts they belong to in any
 * window.
 */
import { View } from 'react-native';
import { CommonImage } from '@/components/image/common-image';
import { PressArea } from '@/kit/press-area';
import { cdnPathForDesign, useScaledSize } from '@/utils/design-sizes';
import { createStyle } from '@/utils/theme';
import type { DesignComponentProps, DesignPicture } from '../../design-component';
import { useFullWidth } from '../widths';

/** For a picture width of 375. */
interface Area {
  left: number;
  top: number;
  width: number;
  height: number;
  link?: string;
  /** Accessibility label. */
  title?: string;
}

export interface MapConfig {
  image: DesignPicture;
  areas: Area[];
}

/** A picture with several links. */
export function DesignMap({ designContext, gotoPage }: DesignComponentProps<MapConfig>) {
  const { image: { src, _rate } = {}, areas = [] } = designContext;
  const width = useFullWidth(designContext);
  const usualHeight = useScaledSize(200);
  // _rate is width divided by height, so a width of 375 and a rate of 1.5 give 250. A rate of 0 or
  // none uses the scaled 200.
  const height = _rate ? width / _rate : usualHeight;
  // One factor serves both directions: at a width of 750 it is 2, and an area at left 100, top 40
  // moves to 200, 80.
  const zoom = width / 375;
  // The areas follow the picture so that they lie above it. Where two overlap, the later one
  // receives the tap.
  return (
    <View>
      <CommonImage
        source={cdnPathForDesign({ src, height })}
        resizeMode="stretch"
        style={{ width, height }}
      />
      {areas.map((area, index) => (
        <PressArea
          key={index}
          role="link"
          aria-label={area.title}
          onPress={() => gotoPage(area.link)}
          style={({ pressed }) => [
            styles.area,
            {
              left: area.left * zoom,
              top: area.top * zoom,
              width: area.width * zoom,
              height: area.height * zoom,
            },
            pressed && styles.pressed,
          ]}
        />
      ))}
    </View>
  );
}

/**
 * An area is invisible until it is pressed, when it darkens slightly.
 */
const styles = createStyle({
  area: { position: 'absolute', borderRadius: 8 },
  pressed: { backgroundColor: 'rgba(0, 0, 0, 0.1)' },
});
