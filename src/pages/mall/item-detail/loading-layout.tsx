import { Text, useWindowDimensions, View } from 'react-native';
import { ProductImage } from '@/components/image/product-image';
import { PureImage } from '@/components/image/pure-image';
import { useBack } from '@/kit/overlay/use-back';
import { isAndroid } from '@/platform/flags';
import { useIsInFront } from '@/platform/navigation';
import { SafeTopInset } from '@/utils/constants/screen';
import { createStyle } from '@/utils/theme';
import type { ItemStaticData } from './item-data';

/** Height of the other parts below the picture, and of a bar. */
const [TAKEN, BAR] = [44 + 50 + 106 + 68 + SafeTopInset, 52];

const ignoreBack = () => {};

/** Skeleton of the item page, with the data loaded so far. Android's Back key has no effect. */
export function LoadingLayout({ item }: { item?: ItemStaticData }) {
  const isHidden = !useIsInFront();
  const { width: size, height } = useWindowDimensions();
  const bars = Math.max(Math.ceil((height - size - TAKEN) / BAR), 1);
  useBack(isAndroid ? ignoreBack : undefined, { isHidden });
  return (
    <View aria-busy style={styles.page}>
      <View style={styles.header}>
        {[24, 120, 24, 24, 24].map((width, index) => (
          <View key={index} style={[styles.block, { width }]} />
        ))}
      </View>
      <View style={styles.body}>
        {item ? (
          <ProductImage src={item.itemInfo.mainImage} size={size} />
        ) : (
          <PureImage
            source={require('@/images/not-found.png')}
            style={[styles.picture, { width: size, height: size }]}
          />
        )}
        <View style={styles.info}>
          <View style={[styles.block, { width: '50%' }]} />
          {item ? <Text style={styles.name}>{item.itemInfo.itemName}</Text> : <View style={styles.block} />}
          <View style={[styles.block, { width: '70%' }]} />
        </View>
        {Array.from({ length: bars + 1 }, (_, index) => (
          <View key={index} style={styles.bar}>
            <View style={[styles.block, { width: 60 }]} />
            <View style={styles.middle}>
              <View style={styles.block} />
              {index === 0 ? <View style={[styles.block, { width: '50%' }]} /> : null}
            </View>
            <View style={[styles.block, { width: 20 }]} />
          </View>
        ))}
      </View>
      <View style={styles.foot}>
        <View style={[styles.icons, { width: size < 350 ? 100 : 136 }]}>
          <View style={styles.icon} />
          <View style={styles.icon} />
        </View>
        <View style={styles.button} />
      </View>
    </View>
  );
}

const styles = createStyle({
  page: { flex: 1 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 44 + SafeTopInset,
    paddingTop: SafeTopInset,
    paddingHorizontal: 12,
    backgroundColor: '$white',
  },
  body: { flex: 1, overflow: 'hidden' },
  block: { height: 22, borderRadius: 4, backgroundColor: '$colorBackground' },
  picture: { objectFit: 'contain' },
  info: { gap: 8, padding: 12, backgroundColor: '$white' },
  name: { text: 'heading' },
  bar: {
    flexDirection: 'row',
    gap: 30,
    marginTop: 8,
    paddingVertical: 11,
    paddingHorizontal: 12,
    backgroundColor: '$white',
  },
  middle: { flex: 1, gap: 4 },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 50,
    paddingRight: 12,
    backgroundColor: '$white',
    boxShadow: '0px -2px 8px rgba(15, 32, 99, 0.06)',
  },
  icons: {
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    marginRight: 12,
  },
  icon: { width: 40, height: 40, borderRadius: 4, backgroundColor: '$colorBackground' },
  button: { flex: 1, height: 40, borderRadius: 20, backgroundColor: '$colorBackground' },
});
