/*
 * Draws a coloured gradient panel with a title, an optional text and a picture, followed by the
 * caller's children. The tone selects the colours and the default picture from one table, and the
 * caller can override the picture and the gradient's direction.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { createStyle, whiteTextShadow } from '@/utils/theme';
import type { Tone } from './state';

/**
 * `satisfies` makes a new `Tone` without an entry here a compile error. `moving` spells out
 * `picture: undefined` so that `look.picture` can be read for whichever tone is given.
 */
const LOOKS = {
  waiting: { colors: ['#FF7C02', '#FFB21C'], picture: require('@/images/flight-detail/money.png') },
  done: { colors: ['#27AA5B', '#62CE60'], picture: require('@/images/flight-detail/success.png') },
  undone: { colors: ['#CC342C', '#E07670'], picture: require('@/images/flight-detail/fail.png') },
  over: { colors: ['#A6A6A6', '#CCCCCC'], picture: require('@/images/flight-detail/fail.png') },
  moving: { colors: ['#035BE3', '#6F9FEB'], picture: undefined },
} as const satisfies Record<Tone, object>;

/**
 * Points are fractions of the panel's size: from the middle of the left edge to the middle of the
 * right edge. Without these props the gradient runs from top to bottom.
 */
const SIDEWAYS = { start: { x: 0, y: 0.5 }, end: { x: 1, y: 0.5 } };

interface StatusBannerProps {
  tone: Tone;
  title?: string;
  text?: string;
  /** By default the picture of the tone. */
  picture?: ImageSourcePropType;
  /** Makes the gradient horizontal. */
  sideways?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Large status at the top of a page. */
export function StatusBanner({ tone, title, text, picture, sideways, style, children }: StatusBannerProps) {
  const look = LOOKS[tone];
  // An omitted picture falls back to that of the tone. With `moving` both are undefined, so no
  // image is rendered and the words take the full width.
  const source = picture ?? look.picture;
  return (
    <LinearGradient colors={look.colors} {...(sideways && SIDEWAYS)} style={[styles.banner, style]}>
      <View style={styles.line}>
        <View style={styles.words}>
          <Text role="heading" style={styles.title}>
            {title}
          </Text>
          {text ? <Text style={styles.text}>{text}</Text> : null}
        </View>
        {source ? <Image source={source} resizeMode="contain" style={styles.picture} /> : null}
      </View>
      {children}
    </LinearGradient>
  );
}

/**
 * Tabular figures have equal widths, so a text with changing numbers doesn't shift sideways.
 */
const styles = createStyle({
  banner: { paddingHorizontal: 16, paddingVertical: 12, borderRadius: '$radius_common', overflow: 'hidden' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1, gap: 4 },
  title: { text: 'figure', color: '$white' },
  text: { text: 'small', color: '$white', fontVariant: ['tabular-nums'], ...whiteTextShadow },
  picture: { width: 88, height: 72 },
});
