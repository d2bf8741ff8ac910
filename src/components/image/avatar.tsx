import type { ComponentProps } from 'react';
import { Avatar as KitAvatar } from '@/kit/avatar/avatar';
import { ThemeManager } from '@/kit/theme/theme-manager';
import { cdnPath } from '@/utils/image-address';
import { toSource } from './pure-image';

const silhouette = require('@/images/default-avatar.png');

interface AvatarProps extends Omit<ComponentProps<typeof KitAvatar>, 'src'> {
  src?: string | null;
}

/** Picture of a user, by default a silhouette: `<Avatar src={user.avatar} size={44} />`. */
export function Avatar({ src, size = 'lg', ...props }: AvatarProps) {
  const side = typeof size === 'number' ? size : Number(ThemeManager.get(`avatar_size_${size}`));
  const uri = cdnPath({ src, width: side, height: side });
  return (
    <KitAvatar defaultSource={silhouette} {...props} size={size} src={toSource({ uri }) ?? silhouette} />
  );
}
