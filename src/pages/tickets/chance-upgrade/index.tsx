/*
 * Offers upgrades per flight and passenger on the common purchase page. The hook holds the order,
 * the passengers and their choices, and PurchasePage calls the function below with the flight to
 * show. Pressing a box builds a new choice and returns it to the hook through choose.
 */
import { setCount } from '@/components/extras/chosen-extras';
import { ExtraCard } from '@/components/extras/extra-card';
import { NoOffer } from '@/components/extras/no-offer';
import { ProductLine } from '@/components/extras/product-line';
import { RowBox } from '@/components/form/row-box';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { ANCL_TYPE, ORDER_ANCL_PRODUCT_MAP } from '@/utils/constants/ancillaries';
import { PurchasePage } from '../purchase-page';
import { servedName, useExtrasPurchase } from '../use-extras-purchase';
import { useTitledRoute } from '../use-titled-route';

export { params } from '../use-extras-purchase';

/** Sells upgrades that depend on a free seat. Each passenger can choose one, on one flight. */
export default function ChanceUpgrade() {
  const { formatMessage } = useIntl();
  const purchase = useExtrasPurchase(ANCL_TYPE.JHSC);
  const { order, passengers, offeredOn, choose } = purchase;
  const noInfants = { id: 'tickets.purchase.noInfantUpgrade', defaultMessage: '婴儿不支持购买升舱' } as const;
  // The function given to PurchasePage draws one flight, and shows a notice instead of the
  // passengers if that flight has no upgrades.
  return (
    <PurchasePage title={useTitledRoute(ORDER_ANCL_PRODUCT_MAP.JHSC?.() ?? '', order)} purchase={purchase}>
      {({ flightNo }) => {
        const upgrades = offeredOn(flightNo);
        if (!upgrades.length) {
          return (
            <NoOffer>
              <FormattedMessage id="tickets.purchase.noUpgrade" defaultMessage="当前航段暂不提供升舱" />
            </NoOffer>
          );
        }
        return passengers.map((passenger, index) => {
          const { passengerInfo, anclProducts } = passenger;
          const name = servedName(passenger);
          // Infants keep their card with a note that explains why it lists no products.
          const isInfant = passengerInfo?.type === 'INF';
          // A box is ticked only if flight and product code both match, since the code alone would
          // also tick the same product on another flight. The new choice starts from an empty
          // list, so it holds a single line: taking an upgrade on the second flight gives up the
          // one on the first.
          return (
            <ExtraCard
              key={passengerInfo?.passengerId ?? index}
              name={name}
              note={isInfant ? formatMessage(noInfants) : undefined}
            >
              {(isInfant ? [] : upgrades).map(upgrade => (
                <ProductLine key={upgrade.productCode} product={upgrade} size={18}>
                  <RowBox
                    checked={anclProducts.some(
                      line => line.flightNo === flightNo && line.productCode === upgrade.productCode,
                    )}
                    // Replaces the chosen upgrade. Pressing it again doesn't remove it.
                    onChange={() => choose(passenger, setCount([], upgrade, { flightNo, count: 1 }))}
                    accessibilityLabel={`${name} ${upgrade.productName}`}
                  />
                </ProductLine>
              ))}
            </ExtraCard>
          );
        });
      }}
    </PurchasePage>
  );
}
