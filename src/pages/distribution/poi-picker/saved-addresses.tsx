/*
 * Shows the saved addresses for nearby shops, at first no more than two, with a button that
 * expands and collapses the rest. A press on an address converts it with positionOf into the same
 * kind of record that a located position has, so the parent can treat both alike. The list is
 * fetched only for a user who is logged in.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { addressLine } from '@/components/address/address-book';
import { Icon } from '@/components/icon/icon';
import { Section } from '@/components/page/section';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { getApiBasicAddressList } from '@/services/basic';
import type { SavedAddress } from '@/services/types/basic';
import { ADDRESS_TYPE_OPTIONS } from '@/utils/constants/addresses';
import { getReceiveAddress } from '@/utils/delivery-region';
import { useRecord } from '@/utils/hooks/use-record';
import type { LocationRecord } from '@/utils/location';
import { createStyle, themes } from '@/utils/theme';

/** Number of addresses in the collapsed list. */
const COLLAPSED_COUNT = 2;

interface SavedAddressesProps {
  /**
   * Receives the pressed address, already converted to a position.
   */
  onChoose: (position: LocationRecord) => void;
}

/** Lists the user's delivery addresses for nearby shops. Renders nothing if there are none. */
export function SavedAddresses({ onChoose }: SavedAddressesProps) {
  const { formatMessage } = useIntl();
  const { user } = useCommonData();
  // The empty default covers a missing login, a request that is still running and one without a
  // result. In these cases the section stays hidden.
  const { answer: addresses = [] } = useRecord(
    getApiBasicAddressList,
    user?.id ? { type: ADDRESS_TYPE_OPTIONS.O2O } : undefined,
    { hasToast: true },
  );
  // Has to stay above the early return, because React needs the same hooks in the same order on
  // every render.
  const [isOpen, setIsOpen] = useState(false);
  if (!addresses.length) return null;
  // An undefined end makes slice return the whole list. With three addresses, the collapsed list
  // shows two and the button appears; with two, everything is visible and there is no button.
  return (
    <Section
      isFull
      title={formatMessage({ id: 'address.poiPicker.myDeliveryAddress', defaultMessage: '我的收货地址' })}
    >
      {addresses.slice(0, isOpen ? undefined : COLLAPSED_COUNT).map((address, index) => (
        <AddressItem
          key={address.id}
          item={address}
          isFirst={index === 0}
          handleClick={() => onChoose(positionOf(address))}
        />
      ))}
      {addresses.length > COLLAPSED_COUNT ? (
        <PressArea
          aria-expanded={isOpen}
          onPress={() => setIsOpen(!isOpen)}
          style={[styles.border, styles.all]}
        >
          {isOpen ? (
            <FormattedMessage
              id="address.poiPicker.fewerAddresses"
              defaultMessage="隐藏全部地址"
              style={styles.allText}
            />
          ) : (
            <FormattedMessage
              id="address.poiPicker.allAddresses"
              defaultMessage="展开全部地址"
              style={styles.allText}
            />
          )}
          <Icon type={isOpen ? 'up' : 'down'} size={12} color={themes.$colorTextNote} />
        </PressArea>
      ) : null}
    </Section>
  );
}

interface AddressItemProps {
  item: SavedAddress;
  /**
   * The first row has no line above it, as it follows the section's title.
   */
  isFirst: boolean;
  handleClick: () => void;
}

/**
 * The non-breaking space keeps the name and the phone number from being separated at a line end.
 */
const AddressItem = ({ item, isFirst, handleClick }: AddressItemProps) => (
  <PressArea onPress={handleClick} style={[styles.row, !isFirst && styles.border]}>
    <View style={styles.line}>
      <Text style={styles.name}>
        {item.receiverName}
        {'\u00a0'}
        {item.receiverPhone}
      </Text>
      {item.isDefault ? (
        <FormattedMessage
          id="address.poiPicker.address.defaultTag"
          defaultMessage="默认"
          style={styles.tag}
        />
      ) : null}
    </View>
    <Text style={styles.address}>{addressLine(item)}</Text>
  </PressArea>
);

/**
 * Converts a saved address into a position. The fields used for the text are taken out by name,
 * and the coordinates are read from what remains.
 */
function positionOf({ detailAddress, detail, poi, districtList, ...address }: SavedAddress): LocationRecord {
  // The region of an address is called district in a position.
  const { province, city, region: district } = getReceiveAddress(districtList);
  const { addressLatitude: latitude = 0, addressLongitude: longitude = 0 } = address;
  const point = { latitude, longitude };
  // Falls back to the shorter field if the first one is missing or an empty string, which ??
  // wouldn't do.
  const line = detailAddress || detail;
  // Repeats the coordinates and the address line inside poi, so both levels of the record agree.
  // The adcode is the id of the last entry in the district list: a list that ends with 530111
  // gives '530111', and an empty or missing list gives '0'.
  return {
    ...point,
    address: line,
    poi: { ...point, address: line, name: poi },
    addressComponent: { adcode: String(districtList?.at(-1)?.id ?? 0), province, city, district },
  };
}

/**
 * The border style is shared: it separates the rows from each other and the button from the last
 * row.
 */
const styles = createStyle({
  row: { justifyContent: 'center', gap: 4, minHeight: 64, marginHorizontal: 12, paddingVertical: 12 },
  border: { borderTopWidth: 0.5, borderTopColor: '$colorBorder' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { text: 'title', flexShrink: 1 },
  tag: {
    text: 'tiny',
    paddingHorizontal: 6,
    borderRadius: '$radius_sm',
    color: '$primaryColor',
    backgroundColor: '$primaryBackground',
    overflow: 'hidden',
  },
  address: { text: 'hint', lineHeight: 17 },
  all: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    minHeight: 44,
    marginHorizontal: 12,
  },
  allText: { text: 'quiet' },
});
