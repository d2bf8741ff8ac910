import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { HtmlView } from '@/platform/html-view';
import { NavigationService } from '@/platform/navigation';
import { openAddress } from '@/platform/system';
import { plainPage } from './page-templates';

function openLink(address: string) {
  if (/^https?:/i.test(address)) NavigationService.push({ path: address });
  else if (/^(tel|mailto):/i.test(address)) openAddress(address).catch(() => {});
}

interface HtmlContentViewProps {
  source: { html?: string };
  /** Builds the HTML page. Use `formatHtml` for content with tables. */
  formatHtml?: (html: string) => string;
  /**
   * Fills the available space and scrolls by itself, for a page that only contains the text. Otherwise the view is as
   * high as the text and scrolls with the page.
   */
  fill?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Shows HTML from the back end. */
export function HtmlContentView({
  source: { html = '' },
  formatHtml = plainPage,
  fill,
  style,
}: HtmlContentViewProps) {
  const [height, setHeight] = useState(0);
  return (
    <View style={[fill ? styles.fill : null, style]}>
      <View style={fill ? styles.fill : { height }}>
        <HtmlView
          html={formatHtml(html)}
          onHeight={fill ? undefined : setHeight}
          onLink={openLink}
          style={styles.fill}
        />
      </View>
    </View>
  );
}

/** `HtmlContentView` with default settings: `<RichTextBlock content={coupon.desc} />`. */
export function RichTextBlock({ content, style }: { content?: string; style?: StyleProp<ViewStyle> }) {
  return <HtmlContentView source={{ html: content }} style={style} />;
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
