import { Section } from '@/components/page/section';
import { HtmlContentView } from '@/components/rich-text/html-content-view';
import { smallPrintPage } from '@/components/rich-text/page-templates';
import { formatHtmlString } from '@/utils/rich-text';

/** Shows the description of a membership card. */
export const CardDescription = ({ html }: { html?: string }) =>
  html ? (
    <Section>
      <HtmlContentView source={{ html: formatHtmlString(html) }} formatHtml={smallPrintPage} />
    </Section>
  ) : null;
