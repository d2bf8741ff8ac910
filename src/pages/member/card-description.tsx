/*
 * Renders HTML in small print inside a section, or nothing at all when hasContent finds none, so
 * that no empty section is left.
 */
import { Section } from '@/components/page/section';
import { HtmlContentView } from '@/components/rich-text/html-content-view';
import { smallPrintPage, smallPrintTablePage } from '@/components/rich-text/page-templates';
import { formatHtmlString, hasContent } from '@/utils/rich-text';

interface CardDescriptionProps {
  /**
   * May be missing, so callers can pass on an absent description unchecked.
   */
  html?: string;
  /** Shows the borders of tables. */
  hasTables?: boolean;
}

/** Shows the description of a membership card. */
export const CardDescription = ({ html, hasTables = false }: CardDescriptionProps) =>
  hasContent(html) ? (
    <Section>
      <HtmlContentView
        source={{ html: formatHtmlString(html) }}
        formatHtml={hasTables ? smallPrintTablePage : smallPrintPage}
      />
    </Section>
  ) : null;
