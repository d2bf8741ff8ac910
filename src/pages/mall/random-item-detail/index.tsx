/*
 * Adapts the shared item page to flight products. ItemPage gets one ItemKind, which supplies the
 * blocks, the chooser and the step after a purchase is confirmed. The chooser depends on the type
 * of the random item, and the confirmation page on the business type.
 */
import { NavigationService } from '@/platform/navigation';
import { ExchangeProductType, ITEM_BUSINESS_TYPE_DICT } from '@/utils/constants/items';
import { RANDOM_PRODUCT_TYPE } from '@/utils/constants/special-products';
import { useItemDetail } from '../item-detail/item-context';
import type { ChooserProps, ItemKind } from '../item-detail/item-kind';
import { itemParams } from '../item-detail/item-link';
import { ItemPage } from '../item-detail/item-page';
import { VariantChooser } from '../item-detail/variant-chooser';
import { AirLinePicker } from './air-line-picker';
import { FlightBlocks } from './flight-blocks';

export const params = itemParams;

/**
 * FlightChooser can be named here although it stands further down, because function declarations
 * are hoisted. As a const arrow function, it would fail when the module loads.
 */
const FLIGHTS: ItemKind = {
  isFor: () => true,
  Blocks: FlightBlocks,
  Chooser: FlightChooser,
  hasQuantity: false,
  tracksCart: false,
  viewEvent: 'VIEW_INNOVATION_PRODUCT_DETAIL',
  subtypeOf: ({ businessSubType }) => businessSubType,
  confirm(purchase, { staticData }) {
    const { businessType = '', saleType } = staticData.itemInfo;
    // Flights are bought for named passengers.
    if (!ExchangeProductType.includes(businessType)) NavigationService.navigate('PreOrder', { purchase });
    else {
      // A missing attribute counts as no wish, so the page receives a real boolean.
      const isWish = !!staticData.randomItemInfo?.pushAttribute?.isWish;
      NavigationService.navigate('PreOrderV2', { purchase, isWish, saleType });
    }
  },
};

/** Page of mystery flights, passes and lucky bags. Their actual flight is chosen later. */
export default function RandomItemDetail() {
  return <ItemPage kind={FLIGHTS} />;
}

/**
 * The airline type is checked first and therefore decides regardless of the business type.
 */
function FlightChooser(props: ChooserProps) {
  const { itemInfo, randomItemInfo } = useItemDetail().staticData;
  if (randomItemInfo?.type === RANDOM_PRODUCT_TYPE.airline) return <AirLinePicker {...props} />;
  // The content of a lucky bag is secret.
  return itemInfo.businessType === ITEM_BUSINESS_TYPE_DICT.luckyBag ? null : <VariantChooser {...props} />;
}
