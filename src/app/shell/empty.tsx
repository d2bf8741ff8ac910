import type { ReactNode } from 'react';
import { type ImageStyle, type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { Icon } from '@/components/icon/icon';
import { CommonImage } from '@/components/image/common-image';
import type { PictureSource } from '@/components/image/pure-image';
import { FormattedMessage } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { NavigationService } from '@/platform/navigation';
import { createStyle } from '@/utils/theme';

interface EmptyProps {
  /** The picture `img`, 60 by 60 by default, or an element. */
  imgOpt?: {
    img?: PictureSource;
    width?: number;
    height?: number;
    style?: StyleProp<ImageStyle>;
    imgEle?: ReactNode;
  };
  emptyLabel?: ReactNode;
  /** Shows a link to the home tab. */
  hasLink?: boolean;
  /** A button below the text. */
  buttonText?: ReactNode;
  /** Renders more content at the end. */
  render?: () => ReactNode;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** The empty state of a list or page. */
export function Empty({
  imgOpt: { img, width, height, style: imgStyle, imgEle } = {},
  emptyLabel,
  hasLink,
  buttonText,
  render,
  style,
  textStyle,
}: EmptyProps) {
  return (
    <View style={[styles.page, style]}>
      {img ? (
        <CommonImage
          source={img}
          style={[styles.picture, imgStyle, width ? { width } : null, height ? { height } : null]}
        />
      ) : (
        imgEle
      )}
      {emptyLabel ? <Text style={[styles.text, textStyle]}>{emptyLabel}</Text> : null}
      {hasLink ? (
        <PressArea role="link" onPress={() => NavigationService.navigate('Home')} style={styles.link}>
          <FormattedMessage id="common.empty.text" defaultMessage="去购物" style={styles.linkText} />
          <Icon type="right" size="xxs" style={styles.linkText} />
        </PressArea>
      ) : null}
      {buttonText}
      {render?.()}
    </View>
  );
}

const styles = createStyle({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { width: 60, height: 60 },
  text: { text: 'body', marginTop: 24, paddingHorizontal: 32, color: '$colorTextNote', textAlign: 'center' },
  link: { flexDirection: 'row', alignItems: 'center', minHeight: 40, marginTop: 4, paddingHorizontal: 12 },
  linkText: { text: 'link' },
});
