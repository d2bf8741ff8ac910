import { IconSvg, type IconSvgProps } from './icon-svg';
import type { kitIcons } from './paths';
import { getIcons, loadIcons } from './registry';

export type IconName = Exclude<keyof typeof kitIcons, 'viewBox'>;

type IconProps = Omit<IconSvgProps, 'type'> & {
  name?: IconName;
  /** Name of an icon that was added with `Icon.load`. */
  type?: string;
};

const defaults: Pick<IconSvgProps, 'type' | 'size'> = { type: '', size: 20 };

export function Icon({ name, type, size = defaults.size, ...rest }: IconProps) {
  return <IconSvg {...rest} type={name || type || defaults.type} size={size} />;
}

Icon.get = getIcons;
Icon.load = loadIcons;
/** Changes the defaults for icons without a name or size. */
Icon.configs = (changes: Partial<typeof defaults>) => {
  Object.assign(defaults, changes);
};
