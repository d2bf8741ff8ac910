import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { loginIntercept } from '@/app/shell/login-intercept';
import { FormattedMessage } from '@/i18n/intl';
import { Button, type ButtonProps } from '@/kit/button/button';
import { createStyle } from '@/utils/theme';

/** Shown to visitors on tabs that need a login. */
export const LoginPrompt = ({ text, size }: { text: ReactNode; size?: ButtonProps['size'] }) => (
  <View style={styles.box}>
    <FormattedMessage id="app.login.journey" defaultMessage="开启您的新旅程" style={styles.title} />
    <Text style={styles.text}>{text}</Text>
    <Button type="primary" capsule size={size} onPress={() => loginIntercept(true)} style={styles.button}>
      <FormattedMessage id="app.login.now" defaultMessage="立即登录" />
    </Button>
  </View>
);

const styles = createStyle({
  box: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: 80 },
  title: { text: 'figure', color: '$primaryColor' },
  text: { text: 'quiet', marginTop: 8 },
  button: { minWidth: 80, marginTop: 24 },
});
