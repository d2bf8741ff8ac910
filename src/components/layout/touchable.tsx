import { PressArea, type PressAreaProps } from '@/kit/press-area';

/** Pressable card, row or picture that doesn't dim. */
export const Touchable = (props: PressAreaProps) => <PressArea dims={false} {...props} />;
