/*
 * Draws the inside of one tab, while the pressable area around it belongs to `TabsBar`. Styles are
 * listed from general to specific, and later ones win: the base, then the kind of bar, then the
 * caller's style, then the active styles. A caller's `tabTextStyle` therefore loses to the active
 * colour of the sheet, and only `tabActiveTextStyle` can replace that.
 */
import type { ImageProps } from 'expo-image';
import type { ReactNode } from 'react';
import {
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { Picture } from '@/platform/picture';
import type { styleSheet } from './style';

export interface TabRecord {
  title?: ReactNode;
  /** Picture of an "image" tab. `uri` and `url` are alternatives. */
  source?: ImageProps['source'];
  uri?: string;
  url?: string;
}

export interface TabLook {
  showActiveLine?: boolean;
  tabTextStyle?: StyleProp<TextStyle>;
  tabActiveTextStyle?: StyleProp<TextStyle>;
  tabLineStyle?: StyleProp<ViewStyle>;
}

interface TabContentProps extends TabLook {
  tab: TabRecord;
  active: boolean;
  code: 'h' | 'v' | 's';
  /**
   * Applies to the whole bar, so a tab without a source still gets a picture element and keeps its
   * place in line.
   */
  hasImages: boolean;
  sheet: typeof styleSheet;
}

/** Picture, title and active line of a tab. */
export function TabContent({
  tab,
  active,
  code,
  hasImages,
  sheet,
  showActiveLine = true,
  tabTextStyle,
  tabActiveTextStyle,
  tabLineStyle,
}: TabContentProps) {
  // The style may be a nested array, so it is flattened to find the colour, which the border of
  // the active picture then shares with the title.
  const activeColor = StyleSheet.flatten(tabActiveTextStyle)?.color;
  return (
    <>
      {hasImages ? (
        <Picture
          source={tab.source ?? tab.uri ?? tab.url}
          accessibilityLabel=""
          style={[
            sheet.tabImage as ImageStyle,
            active && [sheet.activeImage, activeColor ? { borderColor: activeColor } : null],
          ]}
        />
      ) : null}
      <Text
        testID="tabs-text"
        // Segments can't grow with the system font.
        maxFontSizeMultiplier={code === 's' ? 1 : undefined}
        style={[
          sheet.tabText,
          code === 's' && sheet.tabSegText,
          hasImages && sheet.tabImageText,
          tabTextStyle,
          active && [
            sheet[`${code}_activeTabText`],
            hasImages && sheet.tabImageActiveText,
            tabActiveTextStyle,
          ],
        ]}
      >
        {tab.title}
      </Text>
      {active && showActiveLine && code !== 's' ? (
        <View style={sheet[`${code}_lineWrap`]}>
          <View testID="tabs-line" style={[sheet[`${code}_tabBarLine`], tabLineStyle]} />
        </View>
      ) : null}
    </>
  );
}
