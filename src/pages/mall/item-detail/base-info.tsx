import { Text, View } from 'react-native';
import { FormatFee } from '@/components/price/format-fee';
import { createStyle } from '@/utils/theme';
import { useItemDetail } from './item-context';

export function BaseInfo() {
  const { staticData, dynamicData } = useItemDetail();
  return (
    <View style={styles.box}>
      <FormatFee fee={dynamicData.price} size={20} bold />
      <Text style={styles.name}>{staticData.itemInfo.itemName}</Text>
    </View>
  );
}

const styles = createStyle({
  box: { gap: 8, padding: 12, backgroundColor: '$white' },
  name: { text: 'heading' },
});
