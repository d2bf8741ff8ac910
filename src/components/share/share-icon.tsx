import { Text, View } from 'react-native';
import { createStyle } from '@/utils/theme';
import { Icon, type IconName } from '../icon/icon';
import { Spinner } from '../spinner/spinner';

interface ShareIconProps {
  icon: IconName;
  title: string;
  isBusy?: boolean;
}

/** Round icon with a title below, for the buttons of the share sheet. */
export function ShareIcon({ icon, title, isBusy }: ShareIconProps) {
  return (
    <View style={styles.container}>
      <View style={styles.circle}>{isBusy ? <Spinner size={24} /> : <Icon type={icon} size={28} />}</View>
      <Text maxFontSizeMultiplier={1.3} style={styles.title}>
        {title}
      </Text>
    </View>
  );
}

const styles = createStyle({
  container: { width: 76, alignItems: 'center' },
  circle: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: '$lightGrayBg',
  },
  title: { text: 'note', marginTop: 8, lineHeight: 16, textAlign: 'center' },
});
