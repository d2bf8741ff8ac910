/*
 * Draws a centred column of picture, title, optional assisting text and further content. Looks
 * come from the theme's tokens, which a caller can override style by style through `styles`.
 */
import type { ReactNode } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { type PictureSource, PureImage } from '@/components/image/pure-image';
import { createKitStyle } from '@/kit/theme/create-kit-style';
import { type StyleOverrides, useStyles } from '@/kit/theme/use-styles';

interface EmptyStateProps {
  /** A ready picture; otherwise `imgUrl` is drawn. */
  image?: ReactNode;
  /**
   * Has no effect when `image` is given.
   */
  imgUrl?: PictureSource;
  title?: ReactNode;
  /**
   * Left out entirely when empty, unlike the title, whose `Text` is rendered even without content
   * and keeps its margins.
   */
  assistText?: ReactNode;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<typeof styleSheet>;
  /** What to do about it, under the texts. */
  children?: ReactNode;
}

/** What stands in place of a list without entries. */
export function EmptyState({
  image,
  imgUrl,
  title,
  assistText,
  style,
  styles: overrides,
  children,
}: EmptyStateProps) {
  // The prop is renamed to `overrides` so that `styles` can hold the merged result used below.
  const styles = useStyles(styleSheet, overrides);
  return (
    <View style={[styles.emptyStateWrap, style]}>
      {image ?? <PureImage source={imgUrl} style={styles.backgroundImg} />}
      <Text style={styles.title}>{title}</Text>
      {assistText ? <Text style={styles.assistText}>{assistText}</Text> : null}
      {children}
    </View>
  );
}

/**
 * The keys are part of the component's interface: `StyleOverrides` derives from them, so renaming
 * one breaks callers that override it.
 */
const styleSheet = createKitStyle({
  emptyStateWrap: { alignItems: 'center', justifyContent: 'center', paddingVertical: '$v_spacing_xs' },
  backgroundImg: { width: '$empty_state_image_size', height: '$empty_state_image_size' },
  title: {
    marginTop: '$v_spacing_sm',
    marginBottom: '$v_spacing_xs',
    color: '$empty_state_title_color',
    fontSize: '$font_size_caption',
    lineHeight: '$empty_state_title_line_height',
  },
  assistText: {
    maxWidth: '$empty_state_assist_font_width',
    marginBottom: '$v_spacing_sm',
    color: '$empty_state_assist_font_color',
    fontSize: '$font_size_base',
    lineHeight: '$empty_state_assist_line_height',
    textAlign: 'center',
  },
});
