/*
 * Lays out a shop's logo beside its name and tags. By default the name is a link with an arrow
 * that navigates to the shop's info page; otherwise it is plain text.
 */
import { Text, View } from 'react-native';
import { Icon } from '@/components/icon/icon';
import { CommonImage } from '@/components/image/common-image';
import { PressArea } from '@/kit/press-area';
import { NavigationService } from '@/platform/navigation';
import type { Shop } from '@/services/types/item';
import { createStyle, themes } from '@/utils/theme';
import { ShopTags } from './shop-tags';

interface ShopHeadProps {
  /**
   * Also goes to `ShopTags` as a whole, which reads `shopType` and `tradeType` from it.
   */
  shop: Shop;
  /** Leads to who the shop is. */
  isLink?: boolean;
}

/** A shop's logo, name and tags. */
export const ShopHead = ({ shop, isLink = true }: ShopHeadProps) => {
  // Built once, because the link and the plain version show the same element.
  const name = (
    <Text numberOfLines={1} style={styles.name}>
      {shop.name}
    </Text>
  );
  return (
    <View style={styles.head}>
      <CommonImage source={{ uri: shop.logo }} style={styles.logo} />
      <View style={styles.texts}>
        {isLink ? (
          <PressArea
            role="link"
            reach={8}
            onPress={() => NavigationService.navigate('ShopInfo', { shopId: shop.id })}
            style={styles.link}
          >
            {name}
            <Icon type="right" size={14} color={themes.$colorIconAssist} />
          </PressArea>
        ) : (
          name
        )}
        <ShopTags shop={shop} />
      </View>
    </View>
  );
};

/**
 * `flexShrink` on the name lets a long one shrink and be cut off, so the arrow beside it keeps its
 * room.
 */
const styles = createStyle({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 12,
    borderRadius: '$radius_common',
    backgroundColor: '$white',
  },
  logo: { width: 40, height: 40, borderRadius: '$radius_common' },
  texts: { flex: 1, gap: 4 },
  link: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { text: 'heading', flexShrink: 1 },
});
