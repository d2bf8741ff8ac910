import { Text, View } from 'react-native';
import { loginIntercept } from '@/app/shell/login-intercept';
import { Button } from '@/kit/button/button';
import { createStyle } from '@/utils/theme';

/** What a visitor sees on a tab that is for members. */
export const LoginPrompt = ({ title, text }: { title: string; text: string }) => (
  <View style={styles.box}>
    <Text style={styles.title}>{title}</Text>
    <Text style={styles.text}>{text}</Text>
    <Button type="primary" capsule onPress={() => loginIntercept(true)} style={styles.button}>
      立即登录
    </Button>
  </View>
);

const styles = createStyle({
  box: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: 80 },
  title: { color: '$primaryColor', fontSize: 20, fontWeight: 'bold', lineHeight: 28 },
  text: { marginTop: 8, color: '$colorBtnText', fontSize: 14, lineHeight: 20 },
  button: { minWidth: 160, marginTop: 24 },
});
