import { deviceWidth } from '@/utils/constants/screen';
import { pxtoNum } from '@/utils/design-sizes';
import type { DesignMargins } from '../design-component';

/** Window width without the block's own margins. */
export const fullWidth = ({ __styles = {} }: { __styles?: DesignMargins }) =>
  deviceWidth - pxtoNum(__styles.marginLeft || '0px') - pxtoNum(__styles.marginRight || '0px');

/** Same, also without the page margins. */
export const innerWidth = (config: { __styles?: DesignMargins }) => fullWidth(config) - 24;
