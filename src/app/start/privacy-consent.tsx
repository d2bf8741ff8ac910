import { Text, View } from 'react-native';
import { Button } from '@/kit/button/button';
import { appStorage } from '@/platform/storage';
import { createStyle } from '@/utils/theme';

export function PrivacyConsent({ agreeCallback }: { agreeCallback: (agreed: boolean) => void }) {
  return (
    <View style={styles.backdrop}>
      <Text>隐私政策和Cookie政策提示</Text>
      <Button
        type="primary"
        onPress={async () => {
          await appStorage.set('agreePrivacy', '1');
          agreeCallback(true);
        }}
      >
        同意并继续
      </Button>
    </View>
  );
}

const styles = createStyle({
  backdrop: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '$colorBackground' },
});
