import type { ComponentProps } from 'react';
import { themes } from '@/utils/theme';
import { Icon } from '../../icon/icon';

type Look = Pick<ComponentProps<typeof Icon>, 'type' | 'color'>;

/** "chosen" is selected now, "current" was booked before. */
export type SeatStatus = 'chosen' | 'free' | 'current' | 'taken';

const LOOKS: Record<SeatStatus, Look> = {
  chosen: { type: 'icon-xuanzhong' },
  free: { type: 'icon-kexuan', color: 'rgba(15, 32, 99, 0.2)' },
  current: { type: 'icon-yixuan', color: ['#98DEC1', '#98DEC1', themes.$white] },
  taken: { type: 'icon-bukexuan' },
};

interface SeatIconProps {
  status: SeatStatus;
  size: number;
  color?: string;
}

export const SeatIcon = ({ status, size, color = '' }: SeatIconProps) => (
  <Icon {...LOOKS[status]} {...(color && { color })} size={size} />
);
