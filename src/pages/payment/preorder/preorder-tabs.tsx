/*
 * Offers the delivery methods of a purchase as tabs and reports the pressed one as a method, not
 * as a position.
 */
import { translate } from '@/i18n/intl';
import { Tabs } from '@/kit/tabs/tabs';
import type { DeliveryMethod } from '@/services/types/codes';
import { ORDER_DELIVERY_METHOD } from '@/utils/constants/trade';
import { createStyle } from '@/utils/theme';

/**
 * The titles are functions so that translate runs at each rendering and not once when the module
 * is loaded.
 */
const TITLES: Record<DeliveryMethod, () => string> = {
  [ORDER_DELIVERY_METHOD.online]: () => translate('trade.preorder.tab.merchantDelivery', '商家配送'),
  [ORDER_DELIVERY_METHOD.pickup]: () => translate('trade.preorder.tab.pickUpAtStore', '到店自提'),
};

interface PreOrderTabsProps {
  /** The delivery methods. */
  tabs: DeliveryMethod[];
  /**
   * Turned into its position in tabs, so it has to be one of the methods listed there.
   */
  activeTab?: DeliveryMethod;
  onChange: (method: DeliveryMethod) => void;
}

/** Switches between delivery methods. Hidden if there is only one. */
export const PreOrderTabs = ({ tabs, activeTab, onChange }: PreOrderTabsProps) =>
  tabs.length > 1 ? (
    <Tabs
      type="segmentation"
      tabs={tabs.map(method => ({ title: TITLES[method]?.() ?? '', method }))}
      page={activeTab && tabs.indexOf(activeTab)}
      onChange={(_, { method }) => onChange(method)}
      style={styles.tabs}
    />
  ) : null;

const styles = createStyle({ tabs: { borderRadius: '$radius_common', overflow: 'hidden' } });
