import { IconSvg, type IconSvgProps } from './icon-svg';
import type { kitIcons } from './paths';
import { getIcons, loadIcons } from './registry';

export type IconName = Exclude<keyof typeof kitIcons, 'viewBox'>;

type IconProps = Omit<IconSvgProps, 'type'> & {
  /** An icon of the kit. */
  name?: IconName;
  /** In its place any registered icon, whose name nothing checks. */
  type?: string;
};

const defaults: Pick<IconSvgProps, 'type' | 'size'> = { type: '', size: 20 };

export function Icon({ name, type, size = defaults.size, ...rest }: IconProps) {
  return <IconSvg {...rest} type={name || type || defaults.type} size={size} />;
}

Icon.get = getIcons;
Icon.load = loadIcons;
/** Changes what icons without a name or size of their own are drawn with from now on. */
Icon.configs = (changes: Partial<typeof defaults>) => {
  Object.assign(defaults, changes);
};
