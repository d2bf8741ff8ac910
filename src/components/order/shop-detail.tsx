/*
 * Draws a card for a shop, with room for extra content from the parent below it. The name and
 * address can act as one press target, and a separate button beside them starts a phone call.
 * Where calling isn't possible, the number appears in a toast so that the user can dial it by
 * hand.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { translate, useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { Toast } from '@/kit/toast/toast';
import { isWeb } from '@/platform/flags';
import { openAddress } from '@/platform/system';
import type { ShopRecord } from '@/services/types/item-detail';
import { createStyle, themes } from '@/utils/theme';
import { Icon } from '../icon/icon';
import { IconButton } from '../icon/icon-button';
import { Section } from '../page/section';

interface ShopDetailProps {
  /**
   * Without a shop nothing is drawn, not even the children.
   */
  shop?: ShopRecord;
  /**
   * If omitted, the name and address sit in a plain view and don't react to presses.
   */
  onPress?: () => void;
  children?: ReactNode;
}

/** Card with the name, address and phone number of a shop. */
export function ShopDetail({ shop, onPress, children }: ShopDetailProps) {
  const { formatMessage } = useIntl();
  // Has to stay below the hook, since React needs the same hooks to run on each render.
  if (!shop) return null;
  const { shopName, mobile, address } = shop;
  const place = (
    <>
      <View style={styles.row}>
        <Icon type="outlet-fill" size={16} color={themes.$primaryColor} />
        <Text style={styles.name}>{shopName}</Text>
      </View>
      <Text style={styles.address}>{address?.detailAddress}</Text>
    </>
  );
  // The phone button lies outside the PressArea, so calling and onPress remain separate targets.
  return (
    <Section>
      <View style={styles.row}>
        {onPress ? (
          <PressArea onPress={onPress} style={styles.words}>
            {place}
          </PressArea>
        ) : (
          <View style={styles.words}>{place}</View>
        )}
        {mobile ? (
          <IconButton
            icon="telephone"
            size={28}
            label={formatMessage({ id: 'orders.shop.call', defaultMessage: '拨打店铺电话' })}
            onPress={() => call(mobile)}
            style={styles.call}
            iconStyle={styles.phone}
          />
        ) : null}
      </View>
      {children}
    </Section>
  );
}

/** Shows the number instead if the device can't make calls. */
function call(mobile: string) {
  const showNumber = () =>
    Toast.info(translate('order.detail.contactShopTel', '请自行拨打店铺电话: {mobile}', { mobile }));
  // The web goes straight to the toast. Elsewhere a rejected tel: address leads to the same toast.
  if (isWeb) showNumber();
  else openAddress(`tel:${mobile}`).catch(showNumber);
}

const styles = createStyle({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  words: { flex: 1, gap: 4 },
  name: { text: 'title', flex: 1 },
  address: { text: 'note' },
  call: { width: 58, minHeight: 44, borderLeftWidth: 0.5, borderColor: '$colorBorder' },
  phone: { color: '$primaryColor' },
});
