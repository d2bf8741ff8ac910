import { Text, View } from 'react-native';
import { CommonImageBackground } from '@/components/image/common-image-background';
import { ProductImage } from '@/components/image/product-image';
import { ScrollView } from '@/components/layout/scroll-view';
import { Touchable } from '@/components/layout/touchable';
import { Price } from '@/components/price/price';
import { itemNameOf } from '@/components/product/item-name';
import { openItem } from '@/components/product/open-item';
import type { ItemSummary } from '@/services/types/item';
import { createStyle } from '@/utils/theme';
import type { DesignComponentProps, DesignPicture } from '../../design-component';
import { SectionHeader, type SectionHeaderConfig } from '../section-header/section-header';

export interface ProductConfig extends SectionHeaderConfig {
  showName: boolean;
  showPrice: boolean;
  /** Also shows the original price. */
  showSmallPrice: boolean;
  /** "bgColor" for a colour, any other value for a picture. */
  backgroundType: string;
  bgColor: string;
  bgImage: DesignPicture;
}

const SHOWN = 8;

/** A horizontal list of products. */
export function Product({
  designContext,
  serviceDatas,
  gotoPage,
}: DesignComponentProps<ProductConfig, (ItemSummary | null)[]>) {
  const { showName, showPrice, showSmallPrice, backgroundType, bgColor, bgImage, ...header } = designContext;
  const items = (serviceDatas._DATA_ ?? []).filter(item => item !== null).slice(0, SHOWN);
  if (!items.length) return null;
  return (
    <CommonImageBackground
      source={backgroundType === 'bgColor' ? undefined : { uri: bgImage?.src }}
      contentFit="cover"
      style={backgroundType === 'bgColor' && { backgroundColor: bgColor }}
    >
      <SectionHeader {...header} gotoPage={gotoPage} />
      <ScrollView horizontal contentContainerStyle={styles.line}>
        {items.map((item, index) => (
          <Touchable key={`${item.id}-${index}`} onPress={() => openItem(item)} style={styles.tile}>
            <ProductImage src={item.mainImage} size={104} />
            <View style={styles.texts}>
              {showName ? (
                <Text numberOfLines={1} style={styles.name}>
                  {itemNameOf(item)}
                </Text>
              ) : null}
              {showPrice ? <Price item={item} showHighPrice={!!showSmallPrice} /> : null}
            </View>
          </Touchable>
        ))}
      </ScrollView>
    </CommonImageBackground>
  );
}

const styles = createStyle({
  line: { gap: 8, paddingHorizontal: 12, paddingBottom: 8 },
  tile: {
    width: 104,
    minHeight: 176,
    borderRadius: '$radius_common',
    backgroundColor: '$white',
    overflow: 'hidden',
  },
  texts: { marginTop: 4, marginHorizontal: 4 },
  name: { text: 'small', marginBottom: 8, lineHeight: 16 },
});
