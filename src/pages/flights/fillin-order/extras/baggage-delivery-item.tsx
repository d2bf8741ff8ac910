/*
 * Offers baggage delivery as one extra for the whole order, with the number of pieces and the
 * contact number kept in the order's line for it.
 */
import { DeliveryForm } from '@/components/extras/delivery-form';
import { ProductTerms } from '@/components/extras/product-terms';
import { useIntl } from '@/i18n/intl';
import { ANCL_TYPE } from '@/utils/constants/ancillaries';
import { OrderExtraRow } from './order-extra-row';
import { useOrderExtra } from './use-order-extra';

export function BaggageDeliveryItem() {
  const { formatMessage } = useIntl();
  // `line` is the chosen extra, so its presence doubles as the state of the checkbox. The form
  // writes each edit back through `change`, and `findBookingFault` tests the number.
  const { product, line, add, change, remove } = useOrderExtra(ANCL_TYPE.XLJS);
  if (!product) return null;
  return (
    <OrderExtraRow
      title={formatMessage({ id: 'flights.price.delivery', defaultMessage: '行李寄送' })}
      mark={product.productDescH5Title ? <ProductTerms product={product} /> : null}
      product={product}
      checked={!!line}
      onChange={isWanted => (isWanted ? add() : remove())}
    >
      <DeliveryForm
        count={line?.count}
        mobile={line?.contact?.mobile}
        onCount={count => change({ count })}
        onMobile={mobile => change({ contact: { mobile } })}
        maxLength={11}
        isRequired
      />
    </OrderExtraRow>
  );
}
