/*
 * Shows arbitrary content as a rounded white card in a modal, with a round close button under it.
 * It holds no visibility state: the button and the modal both report through the same `onClose`,
 * and the dialog stays until the caller sets `visible` to false.
 */
import type { ComponentProps, ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useIntl } from '@/i18n/intl';
import { Modal } from '@/kit/modal/modal';
import { createStyle } from '@/utils/theme';
import { IconButton } from '../icon/icon-button';

interface CardDialogProps extends Pick<ComponentProps<typeof Modal>, 'visible' | 'maskClosable'> {
  onClose: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Card in an overlay, with a close button below. */
export function CardDialog({ visible, maskClosable, onClose, style, children }: CardDialogProps) {
  const { formatMessage } = useIntl();
  return (
    <Modal visible={visible} maskClosable={maskClosable} onClose={onClose} style={styles.dialog}>
      <View style={[styles.card, style]}>{children}</View>
      <IconButton
        icon="cross"
        size={16}
        label={formatMessage({ id: 'common.modal.closeBtn', defaultMessage: '关闭' })}
        onPress={onClose}
        style={styles.close}
        iconStyle={styles.cross}
      />
    </Modal>
  );
}

/**
 * The modal's own background is transparent, so the card and the button appear as separate pieces.
 * `overflow: 'hidden'` clips children, such as a full-width image, to the card's rounded corners.
 */
const styles = createStyle({
  dialog: { alignItems: 'center', gap: 16, backgroundColor: 'transparent' },
  card: { borderRadius: 16, backgroundColor: '$white', overflow: 'hidden' },
  close: { width: 40, height: 40, borderWidth: 1, borderColor: '$white', borderRadius: 20 },
  cross: { color: '$white' },
});
