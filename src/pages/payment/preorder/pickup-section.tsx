/*
 * Shows the pickup details of a purchase from its first order: the shop, and inside it the pickup
 * time and the reserved mobile number, each under its own flag in visibleTO. Nothing is stored
 * here. The chosen times and the number come in as props, and each change goes back through a
 * callback, so the parent must feed the new value in again for it to show.
 */
import { ShopDetail } from '@/components/order/shop-detail';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { InputItem } from '@/kit/input-item/input-item';
import { NavigationService } from '@/platform/navigation';
import type { DeliverySlot, PreOrderRender } from '@/services/types/trade/checkout';
import { createStyle } from '@/utils/theme';
import { DeliveryTimeSection } from './delivery-time';
import { contractOf } from './rendered';

interface PickupSectionProps {
  preOrderData: PreOrderRender;
  /** By shop. */
  times?: Record<string, DeliverySlot | undefined>;
  /**
   * The shop id goes with the slot because times is keyed by it: the section reads its selected
   * time from times under the same id.
   */
  handleDeliveryTimeChange: (shopId: number, slot: DeliverySlot) => void;
  pickupMobile: string;
  onMobileChange: (mobile: string) => void;
  /** Shows an error if the number is invalid. */
  validateMobile: (mobile: string) => void;
}

/** The place, time and mobile number of a pickup. */
export function PickupSection({
  preOrderData,
  times,
  handleDeliveryTimeChange,
  pickupMobile,
  onMobileChange,
  validateMobile,
}: PickupSectionProps) {
  const { formatMessage } = useIntl();
  // An empty or missing list leaves order undefined. The fallback to an empty object below then
  // makes shop undefined too, and nothing is rendered.
  const [order] = contractOf(preOrderData).renderTradeOrderTOList ?? [];
  const { pickupTimeVisible, reservedPhoneNumberVisible } = preOrderData.visibleTO ?? {};
  const { shop, shopScheduleTimeList } = order ?? {};
  // This return has to stay below useIntl, since hooks must run on every render, and above the
  // next line, which reads the id of the shop.
  if (!shop) return null;
  const { id: shopId } = shop;
  return (
    <ShopDetail shop={shop} onPress={() => NavigationService.navigate('ShopMap', { shopId })}>
      {pickupTimeVisible ? (
        <DeliveryTimeSection
          isPickUp
          selectedTime={times?.[shopId]}
          slots={shopScheduleTimeList?.[0]?.arriveTimeList}
          handleDeliveryTimeChange={slot => handleDeliveryTimeChange(shopId, slot)}
        />
      ) : null}
      {reservedPhoneNumberVisible ? (
        <InputItem
          value={pickupMobile}
          onChange={onMobileChange}
          onBlur={() => validateMobile(pickupMobile)}
          keyboardType="phone-pad"
          maxLength={11}
          placeholder={formatMessage({
            id: 'trade.preorder.form.reserveMobilePlaceholder',
            defaultMessage: '请输入手机号',
          })}
          style={styles.input}
        >
          <FormattedMessage
            id="trade.preorder.table.reserveMobileLabel"
            defaultMessage="预留手机号"
            style={styles.label}
          />
        </InputItem>
      ) : null}
    </ShopDetail>
  );
}

const styles = createStyle({
  input: { minHeight: 24, paddingHorizontal: 0, paddingVertical: 0 },
  label: { text: 'quiet' },
});
