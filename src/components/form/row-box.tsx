import type { ComponentProps } from 'react';
import { Checkbox } from '@/kit/checkbox/checkbox';

/** Without the room that a box keeps for its label: it ends where the lines above and below it do. */
const BARE = { icon: { marginRight: 0 } };

/** A box to tick at the right end of a row, or in the middle of something. */
export const RowBox = (props: ComponentProps<typeof Checkbox>) => <Checkbox {...props} styles={BARE} />;
