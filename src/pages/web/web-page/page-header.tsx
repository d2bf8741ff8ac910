/*
 * Draws the header above a web page, and the buttons that a page can put into it. `WebContainer`
 * builds a `PageButton` for a page's request and hands it over as `left` or `right`. The header
 * holds no state: presses go to the callbacks of its caller, which decides where they lead.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';
import { Header } from '@/app/shell/header';
import { IconButton } from '@/components/icon/icon-button';
import { useIntl } from '@/i18n/intl';
import { Icon } from '@/kit/icon/icon';
import { PressArea } from '@/kit/press-area';
import { createStyle } from '@/utils/theme';

interface PageButtonProps {
  /** The text, or the name of a kit icon. */
  label: string;
  isIcon: boolean;
  onPress: () => void;
}

/** Header button that a page has added. */
export function PageButton({ label, isIcon, onPress }: PageButtonProps) {
  // The label is also the accessible name, because an icon alone has no text to read out. Long
  // texts are cut to one line.
  return (
    <PressArea aria-label={label} onPress={onPress} style={styles.button}>
      {isIcon ? (
        <Icon type={label} size={24} color="rgba(0, 0, 0, 0.4)" />
      ) : (
        <Text numberOfLines={1} maxFontSizeMultiplier={1.4} style={styles.label}>
          {label}
        </Text>
      )}
    </PressArea>
  );
}

interface PageHeaderProps {
  title: ReactNode;
  /** Replaces the Back and Close buttons. */
  left?: ReactNode;
  right?: ReactNode;
  onBack: () => void;
  /** Leaves the screen. Without it there is no Close button. */
  onClose?: () => void;
  /**
   * False in landscape mode, where the header drops its top padding.
   */
  isUnderStatusBar: boolean;
}

export function PageHeader({ title, left, right, onBack, onClose, isUnderStatusBar }: PageHeaderProps) {
  const { formatMessage } = useIntl();
  // `WebContainer` passes `onClose` only while the web view can go back. Without history, Back
  // leaves the screen itself, so a second button would do the same.
  const backAndClose = (
    <>
      <IconButton
        icon="left"
        label={formatMessage({ id: 'common.modal.backBtn', defaultMessage: '返回' })}
        onPress={onBack}
        iconStyle={styles.icon}
      />
      {onClose ? (
        <IconButton
          icon="cross"
          size={16}
          label={formatMessage({ id: 'common.modal.closeBtn', defaultMessage: '关闭' })}
          onPress={onClose}
          style={styles.close}
          iconStyle={styles.icon}
        />
      ) : null}
    </>
  );
  // A missing `left` brings Back and Close into view again, so clearing the page's buttons is
  // enough to restore them.
  return (
    <Header
      title={title}
      titleType="site"
      isHideHome
      isHideChat
      leftContent={left ?? backAndClose}
      rightContent={right}
      headerStyle={[styles.header, isUnderStatusBar ? null : styles.atTop]}
    />
  );
}

const styles = createStyle({
  header: {
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '$colorBorder',
    backgroundColor: '$white',
  },
  atTop: { paddingTop: 0 },
  icon: { color: '$colorIconBase' },
  close: { width: 32 },
  button: { minWidth: 44, height: 44, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 12 },
  label: { text: 'body', maxWidth: 96 },
});
