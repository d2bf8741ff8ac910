/*
 * Draws a button for each offer of an item and decides what a press does. One obstacle is worked
 * out for the whole item, then weighed for each offer. A blocked button still takes the press, but
 * shows the reason instead of opening the choice of variants.
 */
import { Text, View } from 'react-native';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { FootBar } from '@/components/page/foot-bar';
import { Toast } from '@/kit/toast/toast';
import { createStyle } from '@/utils/theme';
import { useItemDetail } from './item-context';
import { OfferButton } from './offer-button';
import { findObstacle, type Offer, offersOf } from './offers';

/** Buttons to buy the item, with the reason if it can't be bought. */
export function ActionBar() {
  const item = useItemDetail();
  const isPaid = useCommonData().memberInfo?.isPaid;
  const isGift = item.staticData.itemInfo.itemType === 'GIFT';
  // Gifts skip the check, so none of their buttons is blocked.
  const obstacle = isGift ? undefined : findObstacle(item, isPaid);
  // With an obstacle, a group purchase can still be opened while an ordinary offer is blocked. The
  // reason stands above the buttons either way.
  const isBlocked = (offer: Offer) => !!obstacle && !hasOwnStock(offer);
  const press = (offer: Offer) => (isBlocked(offer) ? Toast.info(obstacle) : item.openSkuModal(offer.source));
  return (
    <View>
      {obstacle ? <Text style={styles.obstacle}>{obstacle}</Text> : null}
      <FootBar>
        {offersOf(item, isPaid).map(offer => (
          <OfferButton
            key={offer.label}
            offer={offer}
            isBlocked={isBlocked(offer)}
            onPress={() => press(offer)}
          />
        ))}
      </FootBar>
    </View>
  );
}

/** Pre-sales and group purchases have separate stock, which may outlast the item's. */
const hasOwnStock = ({ kind }: Offer) => kind === 'PRESELL' || kind === 'GROUP_PURCHASING';

const styles = createStyle({
  obstacle: {
    text: 'small',
    paddingVertical: 3,
    paddingHorizontal: 12,
    color: '$white',
    textAlign: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
});
