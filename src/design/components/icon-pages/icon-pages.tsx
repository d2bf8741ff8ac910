import type { ReactNode } from 'react';
import { Text, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { CommonImage } from '@/components/image/common-image';
import { CommonImageBackground } from '@/components/image/common-image-background';
import type { PictureSource } from '@/components/image/pure-image';
import { Touchable } from '@/components/layout/touchable';
import { Carousel } from '@/kit/carousel/carousel';
import { useOneTap } from '@/utils/hooks/use-one-tap';
import { createStyle } from '@/utils/theme';
import { toPages } from '@/utils/to-pages';
import type { DesignPicture } from '../../design-component';
import type { GotoPage } from '../../use-goto-page';

export interface LeadItem {
  title?: string;
  src?: string;
  href?: string;
}

/** Settings of an icon grid. */
export interface IconPagesConfig {
  leads: LeadItem[];
  /** Icons per line. */
  row: number;
  /** Lines per page. */
  col: number;
  /** Gap between the lines. */
  margin: number;
  textColor: string;
  /** Type of the background. */
  bgSelBtn: 'bgImg' | 'bgColor' | '';
  bgImg: DesignPicture;
  bgColor: string;
}

interface IconPagesProps {
  config: Partial<IconPagesConfig>;
  /** Without the gap. */
  lineHeight: number;
  iconOf: (entry: LeadItem) => PictureSource;
  /** "\n" starts a new line. */
  titleOf: (entry: LeadItem) => string | undefined;
  isRound?: boolean;
  gotoPage: GotoPage;
}

/** With a title of one line. */
const ENTRY_HEIGHT = 70;
/** Growth of an entry when the font size doubles. Titles of one line need two lines then. */
const TITLE_GROWTH = 35;

/** Shows icons with titles on pages to swipe through. */
export function IconPages({ config, lineHeight, iconOf, titleOf, isRound, gotoPage }: IconPagesProps) {
  const { leads = [], margin = 16, textColor, bgSelBtn, bgImg, bgColor } = config;
  const row = config.row || 5;
  const col = config.col || 2;
  const { fontScale, ...window } = useWindowDimensions();
  const width = window.width - 24;
  const entryHeight = lineHeight + TITLE_GROWTH * (fontScale - 1);
  const height = entryHeight * col + margin * (col - 1) + 24;
  const entries = leads.filter(({ title, src }) => title || src);
  return (
    <CommonImageBackground
      source={bgSelBtn === 'bgImg' ? { uri: bgImg?.src } : undefined}
      contentFit="cover"
      style={styles.box}
    >
      <Carousel style={{ width, height }}>
        {toPages(entries, row * col).map((page, index) => (
          <View
            key={index}
            style={[styles.page, { width, height }, bgSelBtn === 'bgColor' && { backgroundColor: bgColor }]}
          >
            {page.map((entry, place) => (
              <Entry
                key={place}
                onPress={() => gotoPage(entry.href)}
                style={{
                  width: Math.floor(width / row),
                  height: entryHeight,
                  paddingTop: (lineHeight - ENTRY_HEIGHT) / 2,
                  marginBottom: place < row * (col - 1) ? margin : 0,
                }}
              >
                <CommonImage source={iconOf(entry)} style={[styles.icon, isRound && styles.round]} />
                <Text numberOfLines={2} style={[styles.title, !!textColor && { color: textColor }]}>
                  {titleOf(entry)}
                </Text>
              </Entry>
            ))}
          </View>
        ))}
      </Carousel>
    </CommonImageBackground>
  );
}

interface EntryProps {
  onPress: () => void;
  style: ViewStyle;
  children: ReactNode;
}

/** Each entry has its own `useOneTap`, so that the user can tap another one at once. */
const Entry = ({ onPress, style, children }: EntryProps) => (
  <Touchable onPress={useOneTap(onPress)} style={[styles.entry, style]}>
    {children}
  </Touchable>
);

const styles = createStyle({
  box: { alignItems: 'center' },
  page: { flexDirection: 'row', flexWrap: 'wrap', paddingVertical: 12 },
  entry: { alignItems: 'center' },
  icon: { width: 48, height: 48 },
  round: { borderRadius: 24 },
  title: { text: 'small', marginTop: 8, lineHeight: 14, textAlign: 'center' },
});
