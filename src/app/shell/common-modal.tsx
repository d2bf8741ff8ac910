/*
 * Lays out a bottom sheet inside the kit's Modal: a header, a scrolling or plain body, and a
 * footer. CommonModal decides from its props which of these parts appear and hands the props it
 * doesn't use on to Modal, while Footer draws the caller's own content or a single button. Nothing
 * here holds state, so the parent controls whether the sheet is open and reacts to onClose.
 */
import type { ComponentProps, ReactNode } from 'react';
import { ScrollView, type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IconButton } from '@/components/icon/icon-button';
import { useIntl } from '@/i18n/intl';
import { Button, type ButtonProps } from '@/kit/button/button';
import { Modal } from '@/kit/modal/modal';
import { createStyle } from '@/utils/theme';

interface FooterProps extends Omit<ButtonProps, 'children'> {
  /** "确定" by default. */
  btnText?: ReactNode;
  /** Replaces the whole footer. */
  renderFooter?: () => ReactNode;
}

interface CommonModalProps extends Omit<ComponentProps<typeof Modal>, 'title'> {
  /**
   * Without a title the header still appears while `closable` is true. If both are missing, the
   * header goes, and `action` with it.
   */
  title?: ReactNode;
  /** Shown at the left of the title. */
  action?: ReactNode;
  /** Shows the close button. */
  closable?: boolean;
  /** Set to false for content that scrolls itself or doesn't need to scroll. */
  useScrollView?: boolean;
  /** Props of the footer's button. Without any there is no footer. */
  footerProps?: FooterProps;
  needSafeBottom?: boolean;
  needSafeTop?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  headerStyle?: StyleProp<ViewStyle>;
  /**
   * Styles the ScrollView itself rather than its content, or the plain View if `useScrollView` is
   * false.
   */
  bodyStyle?: StyleProp<ViewStyle>;
  footerStyle?: StyleProp<ViewStyle>;
}

/**
 * A bottom sheet. It covers three quarters of the screen, unless `style` sets another height:
 * `<CommonModal visible={open} title="选择乘机人" onClose={close} footerProps={{ onPress: save }}>`.
 */
export function CommonModal({
  title,
  action,
  closable = true,
  onClose,
  useScrollView = true,
  footerProps = {},
  needSafeBottom = true,
  needSafeTop = false,
  style,
  containerStyle,
  headerStyle,
  bodyStyle,
  footerStyle,
  children,
  ...modal
}: CommonModalProps) {
  const { formatMessage } = useIntl();
  const insets = useSafeAreaInsets();
  // `containerStyle` follows in the style list, so a paddingBottom there replaces the inset
  // instead of adding to it.
  const safe = {
    paddingTop: needSafeTop ? insets.top : 0,
    paddingBottom: needSafeBottom ? insets.bottom : 0,
  };
  // Counts keys, not values: { onPress: undefined } still gives a footer, {} gives none.
  const hasFooter = Object.keys(footerProps).length > 0;

  // `style` is taken out of the spread and merged, so a caller's { height: '50%' } replaces the
  // 75% but keeps the rounded corners.
  return (
    <Modal popup onClose={onClose} {...modal} style={[styles.sheet, style]}>
      <View style={[styles.container, safe, containerStyle]}>
        {title || closable ? (
          <View style={[styles.header, headerStyle]}>
            <Text
              role="heading"
              numberOfLines={1}
              adjustsFontSizeToFit
              maxFontSizeMultiplier={1.6}
              style={styles.title}
            >
              {title}
            </Text>
            {action ? <View style={styles.action}>{action}</View> : null}
            {closable ? (
              <IconButton
                icon="cross"
                size={16}
                label={formatMessage({ id: 'common.modal.closeBtn', defaultMessage: '关闭' })}
                onPress={() => onClose?.()}
                style={styles.close}
                iconStyle={styles.cross}
              />
            ) : null}
          </View>
        ) : null}
        {useScrollView ? (
          <ScrollView style={bodyStyle} keyboardShouldPersistTaps="handled">
            {/* Otherwise the sheet takes the touch, and the content doesn't scroll. */}
            <View onStartShouldSetResponder={() => true} style={hasFooter ? null : styles.end}>
              {children}
            </View>
          </ScrollView>
        ) : (
          <View style={[styles.body, bodyStyle]}>{children}</View>
        )}
        {hasFooter ? <Footer {...footerProps} footerStyle={footerStyle} /> : null}
      </View>
    </Modal>
  );
}

/**
 * If `renderFooter` returns null or undefined, the default button appears after all. The caller's
 * button props come after the defaults and so override type, size and capsule.
 */
function Footer({
  btnText,
  renderFooter,
  footerStyle,
  ...button
}: FooterProps & { footerStyle?: StyleProp<ViewStyle> }) {
  const { formatMessage } = useIntl();
  return (
    <View style={[styles.footer, footerStyle]}>
      {renderFooter?.() ?? (
        <Button type="primary" size="large" capsule {...button}>
          {btnText ?? formatMessage({ id: 'order.pointPickModal.ok', defaultMessage: '确定' })}
        </Button>
      )}
    </View>
  );
}

/**
 * React Native doesn't shrink a View by default. With both values a long plain body gives way to
 * the footer, and a short one pushes it to the bottom edge.
 */
const fill = { flexGrow: 1, flexShrink: 1 } as const;

/**
 * The header's side padding of 52 keeps the title clear of the close button, which takes 4 + 44 =
 * 48 from the right edge.
 */
const styles = createStyle({
  sheet: {
    height: '75%',
    borderTopLeftRadius: '$radius_common',
    borderTopRightRadius: '$radius_common',
    overflow: 'hidden',
  },
  container: fill,
  header: { minHeight: 52, justifyContent: 'center', paddingHorizontal: 52 },
  title: { text: 'heading', textAlign: 'center' },
  action: { position: 'absolute', top: 0, bottom: 0, left: 16, justifyContent: 'center' },
  close: { position: 'absolute', top: 4, right: 4, width: 44, height: 44 },
  cross: { color: '$colorIconBase' },
  body: fill,
  end: { paddingBottom: 16 },
  footer: { paddingHorizontal: 16, paddingVertical: 12 },
});
