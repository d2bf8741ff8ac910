/*
 * Sells delivery of baggage as a single product with a number of pieces and a contact phone. The
 * user's wish is the one piece of state; the order line and the total are derived from it on each
 * render, so they can't disagree with it. Confirming checks the phone number and then books
 * exactly the line that was priced.
 */
import { useState } from 'react';
import { PageContainer } from '@/app/shell/page-container';
import { sumExtras } from '@/components/extras/chosen-extras';
import { ExtrasFoot } from '@/components/extras/extras-foot';
import { ScrollView } from '@/components/layout/scroll-view';
import { useIntl } from '@/i18n/intl';
import { Loading } from '@/kit/loading/loading';
import { Toast } from '@/kit/toast/toast';
import type { AnclProduct } from '@/services/types/flight/ancillaries';
import { ANCL_TYPE } from '@/utils/constants/ancillaries';
import { createStyle } from '@/utils/theme';
import { DeliveryCard } from '../delivery-card';
import { NoTicket } from '../purchase-page';
import { useServicedOrder } from '../use-extras-purchase';

const MAX_PIECES = 5;
/** Length of the shortest phone numbers in any country. */
const MIN_PHONE_DIGITS = 7;

export { params } from '../use-extras-purchase';

/** Sells baggage delivery for an issued ticket. */
export default function OrderCheckedBaggageMail() {
  const { formatMessage } = useIntl();
  const { order, offers, book, isBooking } = useServicedOrder();
  // Undefined means that delivery isn't wanted; unticking the card therefore also discards the
  // phone number.
  const [wish, setWish] = useState<{ count: number; mobile?: string }>();
  const product = offers.find(({ productType }) => productType === ANCL_TYPE.XLJS);
  const title = formatMessage({ id: 'flights.price.delivery', defaultMessage: '行李寄送' });
  // Without a product or a wish there is no line. The contact's name comes from the order, the
  // phone number from the user.
  const lines = product && wish ? [toLine(product, wish, (order.contact ?? order.orderContact)?.name)] : [];
  const total = sumExtras(lines);
  function confirm() {
    // Just digits count, so spaces and dashes don't help to reach the minimum: "12-34 56" has six
    // and is refused with the message below.
    const digits = wish?.mobile?.match(/\d/g) ?? [];
    if (digits.length >= MIN_PHONE_DIGITS) return book({ anclProducts: lines, totalPrice: total });
    Toast.info(
      formatMessage({
        id: 'flights.book.wrongDeliveryMobile',
        defaultMessage: '请填写正确的行李寄送联系人手机号',
      }),
    );
  }
  // A new count keeps the phone number. A new phone number keeps the count, because the default of
  // 1 is placed before the spread and applies just when there is no wish yet. The button stays
  // disabled until there is a total and some phone text; its length is checked on confirming.
  return (
    <PageContainer title={title}>
      {product ? (
        <>
          <ScrollView contentContainerStyle={styles.content}>
            <DeliveryCard
              title={title}
              price={product.salePrice}
              pieces={wish?.count}
              checked={!!wish}
              onChange={isWanted => setWish(isWanted ? { count: 1 } : undefined)}
              max={MAX_PIECES}
              onCount={count => setWish({ ...wish, count })}
              onMobile={mobile => setWish({ count: 1, ...wish, mobile })}
            />
          </ScrollView>
          <ExtrasFoot total={total} disabled={total === 0 || !wish?.mobile} onConfirm={confirm} />
        </>
      ) : (
        <NoTicket type={ANCL_TYPE.XLJS} />
      )}
      <Loading toast visible={isBooking} allowGoBack={false} />
    </PageContainer>
  );
}

const toLine = (
  { productName, productCode, productType, salePrice }: AnclProduct,
  { count, mobile }: { count: number; mobile?: string },
  name?: string,
) => ({ productName, productCode, productType, salePrice, count, contact: { mobile, name } });

const styles = createStyle({ content: { gap: 12, padding: 12 } });
