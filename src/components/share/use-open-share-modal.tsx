import { usePreventRemove } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { Modal } from '@/kit/modal/modal';
import { onBackKey } from '@/platform/system';
import type { ShareRequest } from './share-request';
import { ShareSheet } from './share-sheet';

/**
 * Lets the user share an item, a shop or an invitation.
 *
 *     const { openShareModal } = useOpenShareModal();
 *
 *     <Button onPress={() => openShareModal({ type: 'item', shareInfo: { title, image, qrUrl } })}>分享</Button>
 */
export function useOpenShareModal() {
  const closeSheet = useRef<() => void>(undefined);
  const [isOpen, setIsOpen] = useState(false);

  const onClose = useCallback(() => {
    closeSheet.current?.();
    closeSheet.current = undefined;
    setIsOpen(false);
  }, []);
  const openShareModal = useCallback(
    (request: ShareRequest) => {
      if (closeSheet.current) return;
      closeSheet.current = Modal.open({
        animation: 'slideInUp',
        openStyle: { width: '100%', height: '100%' },
        render: () => <ShareSheet {...request} onClose={onClose} />,
      });
      setIsOpen(true);
    },
    [onClose],
  );

  // The way back closes the sheet first. Without a screen to go back to, the phone's key would end the app.
  usePreventRemove(isOpen, onClose);
  useEffect(() => (isOpen ? onBackKey(onClose) : undefined), [isOpen, onClose]);

  return { openShareModal, onClose };
}
