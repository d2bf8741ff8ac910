/*
 * Feeds the shared icon pages with icons from the current theme, or with the configured pictures
 * where the theme has none.
 */
import { cdnPathForDesign } from '@/utils/design-sizes';
import type { DesignComponentProps } from '../../design-component';
import { useThemes } from '../../themes';
import { IconPages, type IconPagesConfig, type LeadItem } from '../icon-pages/icon-pages';

export type LeadConfig = IconPagesConfig;

const REFUNDS = '/ticket-refunds-home';

/** Links to services of the app. Their icons depend on the season. */
export function Lead({ designContext, themePrefix = '', gotoPage }: DesignComponentProps<LeadConfig>) {
  const themed = useThemes();
  const iconOf = ({ href = '', src }: LeadItem) => {
    // The key is the prefix followed by the link. A link that merely contains the refund path, for
    // instance with parameters after it, uses the plain path as its key.
    const uri = themed[themePrefix + (href.includes(REFUNDS) ? REFUNDS : href)];
    return uri ? { uri } : cdnPathForDesign({ src, width: 48, height: 48 });
  };
  // Titles can contain a backslash followed by the letter n as typed characters, which become real
  // line breaks here.
  return (
    <IconPages
      config={designContext}
      lineHeight={85}
      iconOf={iconOf}
      titleOf={({ title }) => title?.replaceAll('\\n', '\n')}
      gotoPage={gotoPage}
    />
  );
}
