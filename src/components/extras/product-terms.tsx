/*
 * Shows a small information icon that opens a product's terms as HTML in a modal. Whether the
 * modal is open is the only state, and it is kept per product, so a list of products needs no
 * shared state for it.
 */
import { type ReactNode, useState } from 'react';
import { useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import type { AnclProduct } from '@/services/types/flight/ancillaries';
import { formatContet, hasContent } from '@/utils/rich-text';
import { createStyle, themes } from '@/utils/theme';
import { PelsaCommonModal } from '../flight/pelsa-common-modal';
import { Icon } from '../icon/icon';
import { HtmlContentView } from '../rich-text/html-content-view';
import { formatHtml } from '../rich-text/page-templates';

interface ProductTermsProps {
  product: AnclProduct;
  /** Text before the icon. */
  children?: ReactNode;
}

/** Icon that opens the terms of an extra. Renders nothing if there are no terms. */
export function ProductTerms({ product, children }: ProductTermsProps) {
  const { formatMessage } = useIntl();
  const [isOpen, setIsOpen] = useState(false);
  // Shared by the modal's own close control and the button below the text.
  const close = () => setIsOpen(false);
  // The product name stands in as the title of the modal if the terms have none.
  const { productName, productDescH5Title: title = productName, productDescH5Content: content } = product;
  // Must come after the hooks, whose order may not change between renders. `children` disappear
  // along with the icon, so `MealCard` shows no details link for a meal without terms.
  if (!hasContent(content)) return null;
  // `hitSlop` adds 12 on each side, which turns the icon of 14 into a target of 38 when it stands
  // alone.
  return (
    <>
      <PressArea
        hitSlop={12}
        aria-label={`${productName} ${title}`}
        onPress={() => setIsOpen(true)}
        style={styles.link}
      >
        {children}
        <Icon type="information" size={14} color={themes.$colorTextNote} />
      </PressArea>
      <PelsaCommonModal
        visible={isOpen}
        title={title}
        closeable
        onClose={close}
        options={[
          {
            type: 'main',
            text: formatMessage({ id: 'user.member.IKnow', defaultMessage: '我知道了' }),
            callback: close,
          },
        ]}
      >
        <HtmlContentView
          source={{ html: formatContet(content) }}
          formatHtml={formatHtml}
          style={styles.terms}
        />
      </PelsaCommonModal>
    </>
  );
}

const styles = createStyle({
  link: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  terms: { paddingHorizontal: 16 },
});
