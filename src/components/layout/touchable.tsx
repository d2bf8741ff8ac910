import { PressArea, type PressAreaProps } from '@/kit/press-area';

/** A card, a row or a picture to press that doesn't dim, since what it opens comes at once. */
export const Touchable = (props: PressAreaProps) => <PressArea dims={false} {...props} />;
