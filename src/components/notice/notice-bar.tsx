import { memo, type ReactElement, useState } from 'react';
import { ScrollView, type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { useIntl } from '@/i18n/intl';
import { Icon } from '@/kit/icon/icon';
import { PressArea } from '@/kit/press-area';
import { prefersReducedMotion } from '@/kit/reduced-motion';
import { createKitStyle } from '@/kit/theme/create-kit-style';
import { type StyleOverrides, useStyles } from '@/kit/theme/use-styles';
import { themes } from '@/utils/theme';
import { ScrollingText } from './scrolling-text';

/** In points per second. */
const SPEED = 40;

export const mapIconColor = { normal: themes.$statusBasic, alert: themes.$undone } as const;

interface NoticeBarProps {
  text?: string;
  type?: keyof typeof mapIconColor;
  /** Makes the text scroll. */
  animated?: boolean;
  closable?: boolean;
  onClose?: () => void;
  showIcon?: boolean;
  icon?: ReactElement;
  /** Colour of text and icons. */
  color?: string;
  bgColor?: string;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<typeof styleSheet>;
  testID?: string;
}

/** One-line notice: `<NoticeBar text="…" type="alert" />`. */
export const NoticeBar = memo(function NoticeBar({
  text,
  type = 'normal',
  animated = true,
  closable = false,
  onClose,
  showIcon = true,
  icon,
  color,
  bgColor,
  style,
  styles: overrides,
  testID,
}: NoticeBarProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles(styleSheet, overrides);
  const [isShown, setIsShown] = useState(true);
  const [textWidth, setTextWidth] = useState(0);
  const [availableWidth, setAvailableWidth] = useState(0);
  if (!isShown) return null;

  const iconColor = color ?? mapIconColor[type];
  const background = type === 'alert' ? styles.alertBackgroundColor : styles.normalBackgroundColor;
  const textColor = type === 'alert' ? styles.alertColor : styles.normalColor;
  return (
    <View
      testID={testID}
      style={[styles.wrapper, style, background, bgColor && { backgroundColor: bgColor }]}
    >
      {showIcon ? (icon ?? <Icon name="speaker" size={16} color={iconColor} />) : null}
      <ScrollView
        horizontal
        scrollEnabled={false}
        showsHorizontalScrollIndicator={false}
        onLayout={event => setAvailableWidth(event.nativeEvent.layout.width)}
        style={layout.text}
        contentContainerStyle={animated ? undefined : { width: availableWidth }}
      >
        <ScrollingText
          speed={animated && !prefersReducedMotion() ? SPEED : 0}
          textWidth={textWidth}
          availableWidth={availableWidth}
        >
          <Text
            numberOfLines={1}
            onLayout={event => setTextWidth(event.nativeEvent.layout.width)}
            style={[textColor, color && { color }]}
          >
            {text}
          </Text>
        </ScrollingText>
      </ScrollView>
      {closable ? (
        <PressArea
          hitSlop={12}
          aria-label={formatMessage({ id: 'app.notice.close', defaultMessage: '关闭提醒' })}
          onPress={() => {
            setIsShown(false);
            onClose?.();
          }}
        >
          <Icon name="close" size={16} color={iconColor} />
        </PressArea>
      ) : null}
    </View>
  );
});

const layout = { text: { flex: 1, marginHorizontal: 8 } } as const;

const styleSheet = createKitStyle({
  wrapper: { flexDirection: 'row', alignItems: 'center', height: 40, paddingHorizontal: 12 },
  normalColor: { text: 'body', color: '$notice_normal_text_color' },
  normalBackgroundColor: { backgroundColor: '$notice_normal_bg_color' },
  alertColor: { text: 'body', color: '$notice_alert_text_color' },
  alertBackgroundColor: { backgroundColor: '$notice_alert_bg_color' },
});
