import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { Image, Text, View } from 'react-native';
import { createStyle } from '@/utils/theme';

const money = require('@/images/flight-detail/money.png');
const fail = require('@/images/flight-detail/fail.png');
const success = require('@/images/flight-detail/success.png');

const LOOKS = {
  waiting: { colors: ['#FF7C02', '#FFB21C'], picture: money },
  done: { colors: ['#27AA5B', '#62CE60'], picture: success },
  failed: { colors: ['#CC342C', '#E07670'], picture: fail },
  over: { colors: ['#A6A6A6', '#CCCCCC'], picture: fail },
} as const;
export type BannerLook = keyof typeof LOOKS;

interface StatusBannerProps {
  look: BannerLook;
  title?: string;
  text?: string;
  /** Below. */
  children?: ReactNode;
}

/** How things stand with an order or a refund, in large. */
export function StatusBanner({ look, title, text, children }: StatusBannerProps) {
  const { colors, picture } = LOOKS[look];
  return (
    <LinearGradient colors={colors} style={styles.banner}>
      <View style={styles.line}>
        <View style={styles.words}>
          <Text role="heading" style={styles.title}>
            {title}
          </Text>
          {text ? <Text style={styles.text}>{text}</Text> : null}
        </View>
        <Image source={picture} style={styles.picture} />
      </View>
      {children}
    </LinearGradient>
  );
}

const styles = createStyle({
  banner: { paddingHorizontal: 16, paddingVertical: 12, borderRadius: '$radius_common', overflow: 'hidden' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1, gap: 4 },
  title: { color: '$white', fontSize: 18, fontWeight: '500', lineHeight: 26 },
  text: { color: '$white', fontSize: 13, lineHeight: 18, fontVariant: ['tabular-nums'] },
  picture: { width: 72, height: 72 },
});
