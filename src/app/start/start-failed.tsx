import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { translate } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { launchScreen } from '@/platform/launch-screen';
import { themes } from '@/utils/theme';

/** Shown when the app can't start. It renders outside the plug-ins, so it can't use their contexts. */
export function StartFailed({ onRetry }: { onRetry: () => void }) {
  useEffect(launchScreen.hide, []);
  return (
    <View style={styles.page}>
      <Text style={styles.text}>{translate('app.startFailed', '暂时无法打开，请稍后重试')}</Text>
      <PressArea onPress={onRetry} style={styles.button}>
        <Text style={styles.label}>{translate('app.retry', '重试')}</Text>
      </PressArea>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 20,
    backgroundColor: themes.$colorBackground,
  },
  text: { color: themes.$gray, fontSize: 15 },
  button: {
    paddingHorizontal: 32,
    paddingVertical: 10,
    borderRadius: 20,
    backgroundColor: themes.$primaryColor,
  },
  label: { color: themes.$white, fontSize: 15 },
});
