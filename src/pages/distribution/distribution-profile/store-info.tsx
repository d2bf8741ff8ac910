/*
 * Shows the shop's logo, name and description in a row, with an edit button and a label for the
 * type of distributor. The shop arrives as a record that the parent loads, so this component
 * requests nothing. `RecordView` covers the words alone, and the logo and the edit button are
 * rendered in every state of the record.
 */
import type { ComponentProps } from 'react';
import { Text, View } from 'react-native';
import { RecordView } from '@/app/shell/record-view';
import { IconButton } from '@/components/icon/icon-button';
import { useIntl } from '@/i18n/intl';
import { NavigationService } from '@/platform/navigation';
import type { DistributorShop } from '@/services/types/distribution';
import { createStyle, themes } from '@/utils/theme';
import { ShopLogo } from '../shop-logo';

interface StoreInfoProps {
  /**
   * The type is taken from the `record` property of `RecordView`, filled in for a shop, so the two
   * can't drift apart.
   */
  shop: ComponentProps<typeof RecordView<DistributorShop>>['record'];
  /** Name of the owner's type of distributor. */
  typeName?: string;
}

/** Shows the distributor's own shop, with a button to edit it. */
export function StoreInfo({ shop, typeName }: StoreInfoProps) {
  const { formatMessage } = useIntl();
  // For an empty record `ShopWords` is rendered without properties, so a missing shop gets the
  // same wording as a shop without a name.
  return (
    <View style={styles.row}>
      <ShopLogo logo={shop.answer?.logo} />
      <View style={styles.words}>
        <RecordView
          record={shop}
          inline={{ color: themes.$white }}
          style={styles.waiting}
          empty={<ShopWords />}
        >
          {found => <ShopWords {...found} />}
        </RecordView>
      </View>
      <IconButton
        icon="icon-edit"
        label={formatMessage({ id: 'distribution.shop.edit', defaultMessage: '编辑' })}
        onPress={() => NavigationService.navigate('DistributionShopEdit')}
        iconStyle={styles.edit}
      />
      {typeName ? (
        <Text numberOfLines={1} style={styles.type}>
          {typeName}
        </Text>
      ) : null}
    </View>
  );
}

function ShopWords({ name, desc }: DistributorShop) {
  const { formatMessage } = useIntl();
  // `||` makes an empty name fall back to "暂未设置" as well, which `??` would not do. A missing
  // description takes no line at all.
  return (
    <>
      <Text numberOfLines={1} style={styles.name}>
        {name || formatMessage({ id: 'distribution.shop.noSet', defaultMessage: '暂未设置' })}
      </Text>
      {desc ? (
        <Text numberOfLines={1} style={styles.desc}>
          {desc}
        </Text>
      ) : null}
    </>
  );
}

/**
 * `words` may shrink but doesn't grow, so the edit button stays right beside a short name. The
 * automatic margin of `type` takes up the rest of the row and moves that label to the right edge.
 */
const styles = createStyle({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 56 },
  words: { flexShrink: 1, marginLeft: 8 },
  waiting: { alignItems: 'flex-start' },
  name: { text: 'heading', color: '$white' },
  desc: { text: 'small', color: '$white' },
  edit: { color: '$white' },
  type: {
    text: 'small',
    flexShrink: 0,
    // Leaves room for the shop's name.
    maxWidth: '40%',
    marginLeft: 'auto',
    paddingVertical: 2,
    paddingHorizontal: 8,
    borderRadius: 10,
    color: '$white',
    backgroundColor: '$waiting',
    overflow: 'hidden',
  },
});
