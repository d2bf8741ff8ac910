import { deviceWidth } from '@/utils/constants/screen';
import { pxtoNum } from '@/utils/design-sizes';
import type { DesignMargins } from '../design-component';

/** The width that the designer's margins leave. */
export const fullWidth = ({ __styles = {} }: { __styles?: DesignMargins }) =>
  deviceWidth - pxtoNum(__styles.marginLeft || '0px') - pxtoNum(__styles.marginRight || '0px');

/** The same between the page's gutters. */
export const innerWidth = (config: { __styles?: DesignMargins }) => fullWidth(config) - 24;
