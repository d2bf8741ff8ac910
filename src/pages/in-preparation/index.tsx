import { Text, View } from 'react-native';
import { createStyle } from '@/utils/theme';

export default function InPreparation() {
  return (
    <View style={styles.page}>
      <Text style={styles.text}>页面正在准备中</Text>
    </View>
  );
}

const styles = createStyle({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '$colorBackground' },
  text: { color: '$colorTextNote', fontSize: 14 },
});
