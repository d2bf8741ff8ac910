/*
 * Shows the logo, the name and the tags of a shop in a row. The name is built once, then either
 * wrapped in a link to ShopInfo or placed as it is, depending on showIcon. The same flag decides
 * on the corners: without the link, the row becomes a rounded card.
 */
import { Text, View } from 'react-native';
import { Icon } from '@/components/icon/icon';
import { CommonImage } from '@/components/image/common-image';
import { ShopTags } from '@/components/product/shop-tags';
import { PressArea } from '@/kit/press-area';
import { NavigationService } from '@/platform/navigation';
import type { Shop } from '@/services/types/item';
import { cdnPath } from '@/utils/image-address';
import { createStyle, themes } from '@/utils/theme';

interface ShopInfoCardProps {
  shopInfo: Shop;
  /** Makes the name a link to the page about the shop, with an arrow. */
  showIcon?: boolean;
}

/**
 * The page about the shop passes false, because the link would lead to that page itself.
 */
export const ShopInfoCard = ({ shopInfo, showIcon = true }: ShopInfoCardProps) => {
  // A long name is cut off after one line. It can shrink, which leaves room for the arrow beside
  // it.
  const name = (
    <Text numberOfLines={1} style={styles.name}>
      {shopInfo.name}
    </Text>
  );
  return (
    <View style={[styles.head, !showIcon && styles.card]}>
      <CommonImage
        source={{ uri: cdnPath({ src: shopInfo.logo, width: 40, height: 40 }) }}
        style={styles.logo}
      />
      <View style={styles.texts}>
        {showIcon ? (
          <PressArea
            role="link"
            hitSlop={8}
            onPress={() => NavigationService.navigate('ShopInfo', { shopId: shopInfo.id })}
            style={styles.link}
          >
            {name}
            <Icon type="right" size={16} color={themes.$colorIconAssist} />
          </PressArea>
        ) : (
          name
        )}
        <ShopTags shop={shopInfo} />
      </View>
    </View>
  );
};

const styles = createStyle({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 12,
    backgroundColor: 'rgba(255, 255, 255, 0.8)',
  },
  card: { borderRadius: '$radius_common' },
  logo: { width: 40, height: 40, borderRadius: '$radius_common' },
  texts: { flex: 1, gap: 4 },
  link: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { text: 'heading', flexShrink: 1 },
});
