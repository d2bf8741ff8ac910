import { useWindowDimensions } from 'react-native';
import { pxtoNum } from '@/utils/design-sizes';
import type { DesignMargins } from '../design-component';

/** Returns the window's width without the block's own margins. */
export const useFullWidth = ({ __styles = {} }: { __styles?: DesignMargins }) =>
  useWindowDimensions().width -
  pxtoNum(__styles.marginLeft || '0px') -
  pxtoNum(__styles.marginRight || '0px');

/** Same, also without the page margins. */
export const useInnerWidth = (config: { __styles?: DesignMargins }) => useFullWidth(config) - 24;
