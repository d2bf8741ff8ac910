import { Icon } from '@/components/icon/icon';

const ICONS = { chosen: 'icon-xuanzhong', free: 'icon-kexuan', taken: 'icon-bukexuan' } as const;

export type SeatStatus = keyof typeof ICONS;

interface SeatIconProps {
  status: SeatStatus;
  size: number;
  color?: string;
}

/** A seat from above, as maps and their legends show it. */
export const SeatIcon = ({
  status,
  size,
  color = status === 'free' ? 'rgba(15, 32, 99, 0.2)' : undefined,
}: SeatIconProps) => <Icon type={ICONS[status]} size={size} color={color} />;
