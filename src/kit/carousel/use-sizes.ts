import {
  type DimensionValue,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  type ViewStyle,
} from 'react-native';

export interface Sizes {
  /** Base of percentages in `style`, by default the window's width. */
  sliderWidth?: number;
  sliderHeight?: number;
  itemWidth?: number;
  itemHeight?: number;
  /** Makes slides narrower, so that the next ones are partly visible. Overrides `itemWidth`. */
  cellSpacing?: number;
}

/** Converts percentages to pixels. */
function sizeOf<Size>(size: Size, whole?: number) {
  if (typeof size !== 'string' || !size.endsWith('%')) return size;
  return whole === undefined ? undefined : (Number.parseInt(size, 10) / 100) * whole;
}

/**
 * Size of the carousel and of a slide. `pageSize` is the slide's length in scroll direction, `across` the other one.
 */
export function useSizes(
  vertical: boolean,
  style: StyleProp<ViewStyle>,
  { sliderWidth, sliderHeight, itemWidth, itemHeight, cellSpacing = 0 }: Sizes,
) {
  const windowWidth = useWindowDimensions().width;
  const { width: styleWidth = '100%', height: styleHeight = '100%' } = StyleSheet.flatten(style) ?? {};
  const whole = sliderWidth ?? windowWidth;
  const givenWidth = sizeOf(styleWidth, whole);
  const width = typeof givenWidth === 'number' ? givenWidth : whole;
  const height = sizeOf(styleHeight, sliderHeight) as DimensionValue | undefined;

  if (vertical) {
    if (typeof styleHeight !== 'number') {
      console.warn(`style.height=${styleHeight}, but height is required number.`);
    }
    const fitting = Number(height) - 2 * cellSpacing;
    // The parent can be narrower than the window.
    const ownWidth: DimensionValue = typeof styleWidth === 'number' || sliderWidth ? width : '100%';
    return {
      width: ownWidth,
      height,
      across: itemWidth,
      pageSize: cellSpacing ? fitting : (itemHeight ?? fitting),
    };
  }
  if (givenWidth !== width) console.warn(`style.width=${styleWidth}, but width is required number.`);
  const fitting = width - 4 * cellSpacing;
  return { width, height, pageSize: cellSpacing ? fitting : (itemWidth ?? fitting), across: itemHeight };
}
