/*
 * Lists the addresses of one type, either to edit them or to pick one for another screen.
 * `useRecord` loads the rows; setting a default and deleting go to the back end first and then
 * refresh that record, so the list shows what is stored there. `isSelecting` switches the same
 * rows between the two modes, and a press on a row in the selection answers the `choice` of the
 * screen that opened this one.
 */
import { useState } from 'react';
import { choiceOf, useAnswer } from '@/app/shell/choice';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { number, oneOf, text, useRouteParams } from '@/app/shell/route-params';
import { Address } from '@/components/address/address';
import { addressLine, getAddresses, NoAddresses } from '@/components/address/address-book';
import { CommonFlatList } from '@/components/list/common-flat-list';
import { FootBar } from '@/components/page/foot-bar';
import { useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { Loading } from '@/kit/loading/loading';
import { NavigationService } from '@/platform/navigation';
import { deleteApiBasicAddressDeleteById, postApiBasicAddressSave } from '@/services/basic';
import type { SavedAddress } from '@/services/types/basic';
import { ADDRESS_TYPE_OPTIONS } from '@/utils/constants/addresses';
import { showConfirmDialog } from '@/utils/dialogs';
import { useRecord } from '@/utils/hooks/use-record';
import { useSubmit } from '@/utils/hooks/use-submit';
import { hidePhone } from '@/utils/identity';
import { createStyle } from '@/utils/theme';

const { BBC, O2O } = ADDRESS_TYPE_OPTIONS;

export const params = {
  addressType: oneOf(BBC, O2O),
  selectedId: number,
  routeName: text,
  choice: choiceOf<SavedAddress>(),
};

/**
 * Lists the user's addresses, to edit them or to select one for another screen. To select one, the user must first go
 * back from the editable list, unless `routeName` is "SelectAddress".
 */
export default function AddressManage() {
  const { formatMessage } = useIntl();
  // Without a type in the route, the page lists and creates addresses of the type "bbc".
  const { addressType = BBC, selectedId, routeName, choice } = useRouteParams(params);
  const startsSelecting = routeName === 'SelectAddress';
  // True if any of the three parameters points to a selection. `selectedId` is compared with
  // undefined, so every number counts. It sets the title and the behaviour of Back, but not which
  // mode is shown first.
  const isForSelection = startsSelecting || !!choice || selectedId !== undefined;
  // The route decides only the initial mode. Afterwards Back sets it to true and nothing sets it
  // to false again, so once the selection is shown, Back has its normal effect.
  const [isSelecting, setIsSelecting] = useState(startsSelecting);
  const choose = useAnswer(choice);
  const addresses = useRecord(getAddresses, { type: addressType });

  // Sends just the id and the mark, not the whole address. The refresh waits for the save, because
  // a list loaded earlier could still show the old default.
  const [setDefault, isSettingDefault] = useSubmit(async (id: number) => {
    await postApiBasicAddressSave({ id, isDefault: true });
    addresses.refresh();
  });
  const [remove, isRemoving] = useSubmit(async (id: number) => {
    await deleteApiBasicAddressDeleteById({ id });
    addresses.refresh();
  });
  // Nothing is deleted until the user confirms; `remove` runs only as the callback of the dialog.
  const askToRemove = (id: number) =>
    showConfirmDialog(
      formatMessage({ id: 'trade.address.hint', defaultMessage: '提示' }),
      formatMessage({ id: 'common.action.areYouSureToDelete', defaultMessage: '确定删除吗？' }),
      () => remove(id),
      { okText: formatMessage({ id: 'common.ask.delete', defaultMessage: '确定' }), activeOk: true },
    );

  return (
    <PageContainer
      title={
        isForSelection
          ? formatMessage({ id: 'trade.address.chooseShippingAddress', defaultMessage: '选择收货地址' })
          : formatMessage({ id: 'trade.address.addressManage', defaultMessage: '地址管理' })
      }
      onLeftClick={isForSelection && !isSelecting ? () => setIsSelecting(true) : undefined}
    >
      <RecordView record={addresses} empty={<NoAddresses />}>
        {rows => (
          <CommonFlatList
            data={rows}
            extraData={[isSelecting, selectedId]}
            keyExtractor={({ id }) => String(id)}
            contentContainerStyle={styles.cards}
            renderItem={({ item: address }) => {
              const { id, isDefault, receiverName, receiverPhone } = address;
              // The part that both modes share. The number is shortened for display, for example
              // 13900001001 to 139****1001, and falls back to an empty text if `hidePhone` returns
              // nothing.
              const card = {
                receiver: receiverName,
                mobile: hidePhone(receiverPhone) ?? '',
                detail: addressLine(address),
                isDefault,
                style: styles.card,
              };
              // `choose` gets the whole address rather than the card, so the other screen receives
              // the full number and all other fields. Without a `selectedId` no row is marked.
              // Switching the mode doesn't change `rows`, which is why `isSelecting` is also in
              // `extraData`: a list that compares its data would otherwise keep the old rows.
              return isSelecting ? (
                <Address {...card} selectable selected={id === selectedId} onSelect={() => choose(address)} />
              ) : (
                <Address
                  {...card}
                  editable
                  onChange={() => setDefault(id)}
                  onEdit={() => NavigationService.navigate('CreateAddress', { addressId: id })}
                  onRemove={() => askToRemove(id)}
                />
              );
            }}
          />
        )}
      </RecordView>
      {isSelecting ? null : (
        <FootBar>
          <Button type="primary" onPress={() => NavigationService.navigate('CreateAddress', { addressType })}>
            {formatMessage({ id: 'trade.address.newAddress', defaultMessage: '新建地址' })}
          </Button>
        </FootBar>
      )}
      <Loading toast visible={isSettingDefault || isRemoving} />
    </PageContainer>
  );
}

const styles = createStyle({
  cards: { paddingHorizontal: 12, paddingBottom: 10 },
  card: { marginTop: 10, borderRadius: 4 },
});
