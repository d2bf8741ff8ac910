import { Icon } from '@/kit/icon/icon';
import { Loading } from '@/kit/loading/loading';
import { themes } from '@/utils/theme';

/** Inline loading spinner, for example next to a text. */
export function Spinner({ size, color = themes.$primaryColor }: { size: number; color?: string }) {
  return (
    <Loading
      size={size}
      icon={<Icon name="loading" size={size} color={['rgba(160, 160, 160, 0.4)', color]} />}
    />
  );
}
