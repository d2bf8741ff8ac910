import type { ComponentProps } from 'react';
import { Checkbox } from '@/kit/checkbox/checkbox';

/** Removes the margin for a label. */
const NO_MARGIN = { icon: { marginRight: 0 } };

/** Checkbox without a label, such as at the right end of a row. */
export const RowBox = (props: ComponentProps<typeof Checkbox>) => <Checkbox {...props} styles={NO_MARGIN} />;
