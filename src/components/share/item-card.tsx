import { useEffect, useState } from 'react';
import { Animated, Text, View } from 'react-native';
import { FormattedMessage } from '@/i18n/intl';
import { isNative } from '@/kit/platform';
import { createStyle, themes } from '@/utils/theme';
import { ProductImage } from '../image/product-image';
import { FormatFee } from '../price/format-fee';
import { SaveButton } from './save-button';
import type { ShareInfo } from './share-request';

interface ItemCardProps {
  shareInfo: ShareInfo;
  onSave: () => void;
}

/** Preview of an item's poster. */
export function ItemCard({ shareInfo: { image, title, price }, onSave }: ItemCardProps) {
  const [scale] = useState(() => new Animated.Value(0.3));
  useEffect(() => {
    Animated.spring(scale, { toValue: 1, friction: 5, useNativeDriver: isNative }).start();
  }, [scale]);
  return (
    <Animated.View style={[styles.card, { transform: [{ scale }] }]}>
      <ProductImage src={image} size={146} />
      <View style={styles.row}>
        <Text numberOfLines={2} maxFontSizeMultiplier={1} style={styles.title}>
          {title}
        </Text>
        <FormatFee fee={price} size={14} sideSize={10} color={themes.$primaryColor} bold />
      </View>
      <SaveButton onPress={onSave} />
      <FormattedMessage
        id="app.share.saveHint"
        defaultMessage="点击下载图片到本地进行分享"
        maxFontSizeMultiplier={1}
        style={styles.hint}
      />
    </Animated.View>
  );
}

const styles = createStyle({
  card: {
    width: 164,
    height: 204,
    padding: 9,
    borderRadius: '$radius_common',
    backgroundColor: '$white',
  },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 4 },
  title: { text: 'tiny', flex: 1, color: '$colorTextBase' },
  hint: {
    text: 'small',
    position: 'absolute',
    top: 12,
    left: 168,
    width: 76,
    color: '$white',
    lineHeight: 17,
  },
});
