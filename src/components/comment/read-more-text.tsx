/*
 * Collapses a text and offers a toggle only if lines are cut off. The text is rendered twice at
 * first: the visible copy reports its collapsed height, and a transparent one behind it reports
 * the full height and is then removed. The toggle depends on the difference between the two.
 */
import { type ReactNode, useState } from 'react';
import { type StyleProp, Text, type TextStyle, View } from 'react-native';
import { FormattedMessage } from '@/i18n/intl';
import { inert } from '@/kit/inert';
import { PressArea } from '@/kit/press-area';
import { createStyle } from '@/utils/theme';

interface ReadMoreTextProps {
  /** Number of lines while collapsed. */
  numberOfLines: number;
  style?: StyleProp<TextStyle>;
  children: ReactNode;
}

/** Text that is collapsed to its first lines and can be expanded. */
export function ReadMoreText({ numberOfLines, style, children }: ReadMoreTextProps) {
  const [expanded, setExpanded] = useState(false);
  // 0 stands for not measured yet, which keeps the toggle hidden.
  const [trimmedHeight, setTrimmedHeight] = useState(0);
  // 0 keeps the hidden copy mounted, and the first other height removes it. The toggle needs a
  // difference of more than 1: with 60 collapsed, a full height of 61 shows none, but 80 does.
  const [fullHeight, setFullHeight] = useState(0);
  return (
    <View>
      <Text
        numberOfLines={expanded ? undefined : numberOfLines}
        onLayout={({ nativeEvent }) => {
          // While expanded, the layout has the full height. Storing that would remove the
          // difference, and with it the button to collapse the text again.
          if (!expanded) setTrimmedHeight(nativeEvent.layout.height);
        }}
        style={style}
      >
        {children}
      </Text>
      {/* Measures the whole text, because browsers don't report whether a text is truncated. */}
      {fullHeight ? null : (
        <View {...inert(true)} style={styles.whole}>
          <Text onLayout={({ nativeEvent }) => setFullHeight(nativeEvent.layout.height)} style={style}>
            {children}
          </Text>
        </View>
      )}
      {trimmedHeight && fullHeight > trimmedHeight + 1 ? (
        <PressArea
          hitSlop={8}
          aria-expanded={expanded}
          onPress={() => setExpanded(!expanded)}
          style={styles.fold}
        >
          {expanded ? (
            <FormattedMessage id="common.replyList.packUp" defaultMessage="收起" style={styles.link} />
          ) : (
            <FormattedMessage id="common.replyList.expand" defaultMessage="展开" style={styles.link} />
          )}
        </PressArea>
      ) : null}
    </View>
  );
}

const styles = createStyle({
  whole: { position: 'absolute', top: 0, right: 0, left: 0, zIndex: -1, opacity: 0 },
  fold: { alignSelf: 'flex-start', paddingVertical: 2 },
  link: { text: 'link' },
});
