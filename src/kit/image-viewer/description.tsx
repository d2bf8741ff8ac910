import { isValidElement, type ReactNode, useContext } from 'react';
import { ScrollView, type StyleProp, Text, type TextStyle, type ViewStyle } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

interface DescriptionProps {
  /** Only strings and elements are shown. */
  content: ReactNode;
  style: StyleProp<ViewStyle>;
  contentStyle: StyleProp<ViewStyle>;
  textStyle: StyleProp<TextStyle>;
}

/** The description at the bottom of a picture or video. */
export function Description({ content, style, contentStyle, textStyle }: DescriptionProps) {
  const insets = useContext(SafeAreaInsetsContext);
  const isText = typeof content === 'string' && content !== '';
  if (!isText && !isValidElement(content)) return null;
  return (
    <ScrollView
      style={[style, { marginBottom: insets?.bottom }]}
      contentContainerStyle={contentStyle}
      alwaysBounceVertical={false}
    >
      {isText ? <Text style={textStyle}>{content}</Text> : content}
    </ScrollView>
  );
}
