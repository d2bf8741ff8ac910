/*
 * Puts a shop's logo in a white square with rounded corners. An empty string counts as no logo,
 * just like a missing one, and gives the icon.
 */
import { View } from 'react-native';
import { Icon } from '@/components/icon/icon';
import { ProductImage } from '@/components/image/product-image';
import { createStyle, themes } from '@/utils/theme';

/** Logo of a distributor's shop, or an icon if there is none. */
export const ShopLogo = ({ logo }: { logo?: string }) => (
  <View style={styles.frame}>
    {logo ? (
      <ProductImage src={logo} size={40} resizeMode="cover" />
    ) : (
      <Icon type="icon-store" size={24} color={themes.$primaryColor} />
    )}
  </View>
);

/**
 * `overflow` clips the image, which would otherwise cover the rounded corners.
 */
const styles = createStyle({
  frame: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: '$radius_common',
    backgroundColor: '$white',
    overflow: 'hidden',
  },
});
