/*
 * Draws a heading and a wrapping group of words that can be pressed. It keeps no state and doesn't
 * sort or filter: the parent determines the words and their order, and gets the pressed word back
 * through `onPress`.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { PressArea } from '@/kit/press-area';
import { createStyle } from '@/utils/theme';

interface SearchWordsProps {
  title: string;
  /**
   * Must not contain duplicates, because each word is also its React key.
   */
  words: string[];
  /** Highlights the first word. */
  isFirstHot?: boolean;
  /**
   * Shown at the end of the title row, and hidden together with it if there are no words.
   */
  aside?: ReactNode;
  onPress: (word: string) => void;
}

/** List of suggested or recent search words. Renders nothing if it is empty. */
export function SearchWords({ title, words, isFirstHot = false, aside, onPress }: SearchWordsProps) {
  // Returns before the title is drawn, so that no heading stands above an empty list.
  if (!words.length) return null;
  return (
    <View>
      <View style={styles.title}>
        <Text role="heading" style={styles.titleText}>
          {title}
        </Text>
        {aside}
      </View>
      <View style={styles.words}>
        {words.map((word, index) => {
          // Goes by position, not by the word. For 茶 and 咖啡 with `isFirstHot`, only 茶 is
          // highlighted, and a new order moves the highlight.
          const isHot = isFirstHot && index === 0;
          return (
            <PressArea
              key={word}
              hitSlop={{ top: 6, bottom: 6 }}
              onPress={() => onPress(word)}
              style={[styles.word, isHot && styles.hot]}
            >
              <Text numberOfLines={1} style={[styles.wordText, isHot && styles.hotText]}>
                {word}
              </Text>
            </PressArea>
          );
        })}
      </View>
    </View>
  );
}

/**
 * `maxWidth` keeps a long word within the row, where its single line of text is cut off instead of
 * overflowing.
 */
const styles = createStyle({
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 40,
    marginTop: 26,
  },
  titleText: { text: 'title' },
  words: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  word: {
    justifyContent: 'center',
    maxWidth: '100%',
    minHeight: 32,
    paddingHorizontal: 12,
    borderRadius: '$radius_sm',
    backgroundColor: '$colorBackground',
  },
  wordText: { text: 'quiet' },
  hot: { backgroundColor: '$badgeYellowBackground' },
  hotText: { color: '$noticeText' },
});
