/*
 * Shows the delivery address of an order as a row, or a prompt to enter one, and lets the buyer
 * pick another from a sheet. Pressing the row opens the sheet, and a tap on an address there
 * closes it and hands the address to `onChange`. The section keeps nothing but the open state. The
 * selected address comes back through the props, so the row changes only once the caller passes
 * the new one.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { CommonModal } from '@/app/shell/common-modal';
import { Address } from '@/components/address/address';
import { addressLine, NoAddresses } from '@/components/address/address-book';
import { Icon } from '@/components/icon/icon';
import { CommonImage } from '@/components/image/common-image';
import { CommonFlatList } from '@/components/list/common-flat-list';
import { Section } from '@/components/page/section';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { PressArea } from '@/kit/press-area';
import { NavigationService, type Routes } from '@/platform/navigation';
import type { SavedAddress } from '@/services/types/basic';
import type { PurchaseAddress } from '@/services/types/trade/checkout';
import { createStyle, themes } from '@/utils/theme';

/**
 * Makes the fields of a saved address optional, because the selected address can come from either
 * source. Code that reads them has to cope with missing values.
 */
type AnyAddress = Partial<SavedAddress> & PurchaseAddress;

/** The address book and the priced purchase use different names for the same fields. */
function toLine({ districtList = [], ...address }: AnyAddress) {
  // Brings both namings to `districtLevel` and `districtName`, then orders from the lowest level
  // number up. For example, `{ level: 2, name: 'B' }` and `{ districtLevel: 1, districtName: 'A'
  // }` come out as A, B. `map` returns a new array, so the sort leaves the caller's list in its
  // own order.
  const districts = (
    districtList as { name?: string; level?: number; districtName?: string; districtLevel?: number }[]
  )
    .map(({ level, name, districtLevel = level, districtName = name }) => ({ districtLevel, districtName }))
    .sort((one, other) => Number(one.districtLevel) - Number(other.districtLevel));
  // The short names step in only where the long ones are undefined. A null or an empty string in
  // `poiName` is kept.
  const { poi, poiName = poi, detail, detailAddress = detail } = address;
  // `join` writes undefined and null as nothing, so an address without a `poiName` just gets a
  // shorter line.
  return [...districts.map(({ districtName }) => districtName), poiName, detailAddress].join('');
}

interface AddressSectionProps {
  selectedAddress?: SavedAddress | PurchaseAddress;
  /**
   * An empty list shows the placeholder in the sheet. The footer buttons remain, so an address can
   * still be created.
   */
  selectableAddressList?: SavedAddress[];
  addressType: Routes['CreateAddress']['addressType'];
  /** Called when the list of addresses opens. */
  onOpen?: () => void;
  /** Undefined if the address can't be changed. */
  onChange?: (address: SavedAddress) => void;
}

/** The delivery address of an order. */
export function AddressSection({
  selectedAddress,
  selectableAddressList = [],
  addressType,
  onOpen,
  onChange,
}: AddressSectionProps) {
  const [isOpen, setIsOpen] = useState(false);
  // Reached only through the `PressArea`, which is rendered only with `onChange`. A read-only
  // section therefore never opens its sheet.
  const open = () => {
    setIsOpen(true);
    onOpen?.();
  };
  // The cast makes `id` readable below. It may be undefined, and then no card in the sheet is
  // marked as selected.
  const address = selectedAddress as AnyAddress | undefined;
  const content = (
    <View style={styles.row}>
      <Icon type="address" size={20} color={themes.$primaryColor} />
      <View style={styles.words}>
        {address ? (
          <>
            <View style={styles.person}>
              <Text style={styles.name}>{address.receiverName}</Text>
              <Text style={styles.phone}>{address.receiverPhone}</Text>
            </View>
            <Text style={styles.place}>{toLine(address)}</Text>
          </>
        ) : (
          <FormattedMessage
            id="trade.preorder.table.addressRequiredTip"
            defaultMessage="请填写收货地址"
            style={styles.place}
          />
        )}
      </View>
      {onChange ? <Icon type="icon-right" size={12} color={themes.$colorTextAssist} /> : null}
    </View>
  );
  // The row is pressable and has an arrow only if the address can be changed. The sheet stays in
  // the tree either way and is shown through `visible`.
  return (
    <Section isFull>
      {onChange ? <PressArea onPress={open}>{content}</PressArea> : content}
      <CommonImage
        source={require('@/images/preorder/address-border.png')}
        resizeMode="cover"
        style={styles.border}
      />
      <AddressSelectModal
        visible={isOpen}
        onClose={() => setIsOpen(false)}
        selectedId={address?.id}
        addresses={selectableAddressList}
        addressType={addressType}
        onSelect={chosen => {
          // Closes the sheet at once, without waiting for the caller to accept the address.
          setIsOpen(false);
          onChange?.(chosen);
        }}
      />
    </Section>
  );
}

interface AddressSelectModalProps {
  visible: boolean;
  onClose: () => void;
  /**
   * Compared with the ids of the list as strings, so 12 and '12' match. It is also the list's
   * `extraData`, because a new selection changes no item in `data` and the cards would otherwise
   * not redraw.
   */
  selectedId?: number;
  addresses: SavedAddress[];
  addressType: AddressSectionProps['addressType'];
  onSelect: (address: SavedAddress) => void;
}

function AddressSelectModal({
  visible,
  onClose,
  selectedId,
  addresses,
  addressType,
  onSelect,
}: AddressSelectModalProps) {
  const { formatMessage } = useIntl();
  // Returns a handler instead of navigating itself, so it can be called while rendering, as in
  // `onPress={leaveTo('CreateAddress')}`.
  const leaveTo = (screen: 'AddressManage' | 'CreateAddress') => () => {
    // The open state lives in the section, which can outlast the navigation. Without this call the
    // sheet would still be open there.
    onClose();
    NavigationService.navigate(screen, { addressType });
  };
  return (
    <CommonModal
      visible={visible}
      title={formatMessage({ id: 'trade.preorder.addressSelectModal.title', defaultMessage: '地址选择' })}
      onClose={onClose}
      useScrollView={false}
      style={styles.sheet}
      footerProps={{
        renderFooter: () => (
          <View style={styles.buttons}>
            <Button
              type="secondary"
              capsule
              size="large"
              onPress={leaveTo('AddressManage')}
              style={styles.button}
            >
              {formatMessage({ id: 'trade.address.control', defaultMessage: '管理' })}
            </Button>
            <Button
              type="primary"
              capsule
              size="large"
              onPress={leaveTo('CreateAddress')}
              style={styles.button}
            >
              {formatMessage({ id: 'trade.address.newAddress', defaultMessage: '新建地址' })}
            </Button>
          </View>
        ),
      }}
    >
      {addresses.length ? (
        <CommonFlatList
          role="radiogroup"
          data={addresses}
          extraData={selectedId}
          keyExtractor={({ id }) => String(id)}
          contentContainerStyle={styles.list}
          renderItem={({ item: address }) => (
            <Address
              style={styles.card}
              selectable
              selected={String(address.id) === String(selectedId)}
              receiver={address.receiverName}
              mobile={address.receiverPhone}
              detail={addressLine(address)}
              isDefault={address.isDefault}
              onSelect={() => onSelect(address)}
            />
          )}
        />
      ) : (
        <NoAddresses />
      )}
    </CommonModal>
  );
}

const styles = createStyle({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 68, padding: 12 },
  words: { flex: 1, gap: 4 },
  person: { flexDirection: 'row', alignItems: 'baseline', gap: 8 },
  name: { text: 'title', flexShrink: 1 },
  phone: { text: 'quiet' },
  place: { text: 'body' },
  border: { width: '100%', height: 3 },
  sheet: { backgroundColor: '$colorBackground' },
  list: { padding: 12, paddingBottom: 2 },
  card: { marginBottom: 10 },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
});
