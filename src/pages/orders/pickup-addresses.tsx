/*
 * Lays out the sender and the receiver of a courier pickup as two rows with a dashed line between
 * them. Whether the caller passes `onChangeSender` decides the look of both: it makes the sender
 * pressable, adds an arrow there, and selects the icons and the receiver's colour.
 */
import { View } from 'react-native';
import { Address } from '@/components/address/address';
import { Icon, type IconName } from '@/components/icon/icon';
import { DashedLine } from '@/components/layout/dashed-line';
import { Section } from '@/components/page/section';
import { PressArea } from '@/kit/press-area';
import type { PickupAddress } from '@/services/types/trade/after-sales';
import { getReceiveAddress } from '@/utils/delivery-region';
import { createStyle, themes } from '@/utils/theme';

interface PickupAddressesProps {
  sender?: PickupAddress;
  receiver?: PickupAddress;
  /** If omitted, the sender can't be changed. */
  onChangeSender?: () => void;
}

/** Formats an address with province, city and district. */
export function fullAddress({ districtList, detailAddress = '' }: PickupAddress = {}) {
  const { province, city, region } = getReceiveAddress(districtList);
  // `join` writes a missing part as nothing. Without a region, '云南省', '昆明市' and '青年路1号' give
  // '云南省昆明市青年路1号'.
  return [province, city, region, detailAddress].join('');
}

/** Shows the sender and the receiver of a courier pickup. */
export function PickupAddresses({ sender, receiver, onChangeSender }: PickupAddressesProps) {
  // Built ahead, because the same row appears either bare or inside a press area.
  const from = (
    <Place
      icon={onChangeSender ? 'icon-shangmenqujian-jijianren' : 'icon-pickup-sender'}
      address={sender}
      canChange={!!onChangeSender}
    />
  );
  return (
    <Section isFull>
      {onChangeSender ? <PressArea onPress={onChangeSender}>{from}</PressArea> : from}
      <DashedLine />
      <Place
        icon={onChangeSender ? 'icon-shangmenqujian-shoujianren' : 'icon-pickup-receiver'}
        // Next to a sender that can be changed, this address looks fixed.
        color={onChangeSender && themes.$colorIconAssist}
        address={receiver}
      />
    </Section>
  );
}

interface PlaceProps {
  icon: IconName;
  color?: string;
  address?: PickupAddress;
  /**
   * Only draws the arrow. The press is handled by the area around the row.
   */
  canChange?: boolean;
}

/**
 * The default colour applies whenever `color` is `undefined`, which is also what the receiver gets
 * if the sender is fixed.
 */
const Place = ({ icon, color = themes.$primaryColor, address, canChange }: PlaceProps) => (
  <View style={styles.row}>
    <Icon type={icon} size={24} color={color} />
    <Address
      receiver={address?.personName}
      mobile={address?.personPhone}
      detail={fullAddress(address)}
      style={styles.address}
    />
    {canChange ? <Icon type="icon-right" size={12} color={themes.$colorIconAssist} /> : null}
  </View>
);

const styles = createStyle({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 12 },
  address: { flex: 1 },
});
