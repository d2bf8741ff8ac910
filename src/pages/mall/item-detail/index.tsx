/*
 * Configures the shared item page for goods outside the exchange business types: confirming a
 * purchase hands it to the PreOrder screen.
 */
import { NavigationService } from '@/platform/navigation';
import { ExchangeProductType } from '@/utils/constants/items';
import type { ItemKind } from './item-kind';
import { itemParams } from './item-link';
import { ItemPage } from './item-page';
import { MallBlocks } from './mall-blocks';
import { VariantChooser } from './variant-chooser';

export const params = itemParams;

const GOODS: ItemKind = {
  // A missing business type is looked up as an empty string, so `includes` never receives
  // undefined.
  isFor: ({ businessType = '' }) => !ExchangeProductType.includes(businessType),
  Blocks: MallBlocks,
  Chooser: VariantChooser,
  hasQuantity: true,
  tracksCart: true,
  viewEvent: 'VIEW_NORMAL_PRODUCT_DETAIL',
  subtypeOf: ({ itemType }) => itemType,
  confirm: purchase => NavigationService.navigate('PreOrder', { purchase }),
};

export default function ItemDetail() {
  return <ItemPage kind={GOODS} />;
}
