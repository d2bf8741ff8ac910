/*
 * Offers a printed itinerary by post as an extra of the whole order. Ticking the row adds the
 * extra with the first saved address, and pressing the box below it opens a sheet for picking
 * another. Either way `sentTo` turns the saved address into the fields of the order line. The line
 * also keeps the saved address itself, which the box displays and the sheet uses to mark the
 * current choice.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { CommonModal } from '@/app/shell/common-modal';
import { RecordView } from '@/app/shell/record-view';
import { RadioRow } from '@/components/form/radio-row';
import { SavedSheetFoot } from '@/components/form/saved-sheet-foot';
import { Icon } from '@/components/icon/icon';
import { CommonFlatList } from '@/components/list/common-flat-list';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { getApiBasicAddressList } from '@/services/basic';
import type { SavedAddress } from '@/services/types/basic';
import type { ChosenExtra } from '@/services/types/flight/ancillaries';
import { ANCL_TYPE } from '@/utils/constants/ancillaries';
import { useRecord } from '@/utils/hooks/use-record';
import { createStyle, themes } from '@/utils/theme';
import { extrasStyles } from './extras-styles';
import { OrderExtraRow } from './order-extra-row';
import { useOrderExtra } from './use-order-extra';

/** Sends a printed itinerary to one of the user's addresses. */
export function MailItinerary() {
  const { formatMessage } = useIntl();
  const { product, line, add, change, remove } = useOrderExtra(ANCL_TYPE.XCDJS);
  const addresses = useRecord(getApiBasicAddressList, { type: 'bbc' });
  const [isOpen, setIsOpen] = useState(false);
  // Comes after all the hooks, because React needs them called in the same order on each render.
  if (!product) return null;
  // Undefined while the addresses haven't loaded or when the user has none. Ticking the row then
  // adds the extra without an address, and `findBookingFault` asks for one before the booking.
  const [first] = addresses.answer ?? [];
  // Its id is also the `extraData` of the list: picking an address leaves the list's data
  // unchanged, so the rows need this second signal to redraw their marks.
  const selected = line?.selectedAddress;
  const close = () => setIsOpen(false);
  return (
    <OrderExtraRow
      title={formatMessage({ id: 'flights.itinerary.title', defaultMessage: '邮寄纸质行程单' })}
      product={product}
      checked={!!line}
      onChange={isWanted => (isWanted ? add(first && sentTo(first)) : remove())}
    >
      <PressArea onPress={() => setIsOpen(true)} style={[extrasStyles.panel, styles.box]}>
        {selected ? (
          <AddressItem address={selected} />
        ) : (
          <Text style={[extrasStyles.label, styles.grow]}>
            <FormattedMessage id="flights.itinerary.address" defaultMessage="邮寄地址" />
            <Text style={extrasStyles.star}> *</Text>
          </Text>
        )}
        <Icon type="right" size={12} color={themes.$colorTextNote} />
      </PressArea>
      <FormattedMessage
        id="flights.itinerary.note"
        defaultMessage="行程单在客票全部使用完成后5个工作日内寄出，仅支持国内地址邮寄。"
        style={[extrasStyles.reminder, styles.note]}
      />
      <CommonModal
        visible={isOpen}
        title={formatMessage({ id: 'flights.itinerary.choose', defaultMessage: '邮寄至' })}
        onClose={close}
        useScrollView={false}
        footerProps={{
          // Both links leave for another screen, so the sheet is closed through `onLeave`.
          renderFooter: () => (
            <SavedSheetFoot
              screens={[
                {
                  screen: 'AddressManage',
                  text: { id: 'flights.itinerary.manage', defaultMessage: '地址管理' },
                },
                {
                  screen: 'CreateAddress',
                  text: { id: 'flights.itinerary.add', defaultMessage: '添加新地址' },
                },
              ]}
              onLeave={close}
            />
          ),
        }}
      >
        <RecordView record={addresses}>
          {list => (
            <CommonFlatList
              data={list}
              extraData={selected?.id}
              keyExtractor={({ id }) => String(id)}
              contentContainerStyle={styles.list}
              renderItem={({ item: address }) => (
                <RadioRow
                  isChosen={address.id === selected?.id}
                  onPress={() => {
                    // Contact, postal address and saved address are replaced together, so the line
                    // can't combine the receiver of one address with the street of another.
                    change(sentTo(address));
                    close();
                  }}
                  style={styles.row}
                >
                  <AddressItem address={address} />
                </RadioRow>
              )}
            />
          )}
        </RecordView>
      </CommonModal>
    </OrderExtraRow>
  );
}

/**
 * Converts a saved address to the form used in the order. The receiver becomes the contact, and
 * the postal address is a list with one entry.
 */
function sentTo(selectedAddress: SavedAddress): ChosenExtra {
  const { receiverName, receiverPhone, districtList = [], detail } = selectedAddress;
  // Relies on the order of `districtList`: the first entry is taken as the province and the second
  // as the city. Where one is missing, its name is left undefined.
  const [province, city] = districtList;
  return {
    contact: { name: receiverName, mobile: receiverPhone },
    address: [{ country: '中国', prov: province?.name, city: city?.name, address: detail, type: 'SH' }],
    selectedAddress,
  };
}

function AddressItem({ address }: { address: SavedAddress }) {
  // `detail` defaults to an empty string because it is appended to the district names, where a
  // missing value would print as "undefined".
  const { receiverName, receiverPhone, districtList = [], detail = '' } = address;
  // Sorts a copy, since `sort` works in place and the list belongs to the saved address. The ids
  // are compared as numbers, because as text "10" would come before "9".
  const districts = [...districtList].sort((one, other) => Number(one.id) - Number(other.id));
  return (
    <View style={styles.address}>
      <Text numberOfLines={1} style={styles.receiver}>
        {receiverName} {receiverPhone}
      </Text>
      <Text numberOfLines={3} style={styles.place}>
        {districts.map(({ name }) => name).join('') + detail}
      </Text>
    </View>
  );
}

const styles = createStyle({
  box: { flexDirection: 'row', alignItems: 'center' },
  grow: { flex: 1 },
  note: { marginTop: 8 },
  list: { paddingHorizontal: 16 },
  row: { paddingVertical: 12 },
  address: { flex: 1, gap: 4 },
  receiver: { text: 'title' },
  place: { text: 'note' },
});
