import { useCallback, useRef } from 'react';
import { Modal } from '@/kit/modal/modal';
import { useFrontCheck } from '@/platform/navigation';
import type { ShareRequest } from './share-request';
import { ShareSheet } from './share-sheet';

/**
 * Opens the share sheet for an item, a shop or an invitation, unless the user has left the screen in the meantime.
 *
 *     const { openShareModal } = useOpenShareModal();
 *
 *     <Button onPress={() => openShareModal({ type: 'item', shareInfo: { title, image, qrUrl } })}>分享</Button>
 */
export function useOpenShareModal() {
  const closeSheet = useRef<() => void>(undefined);
  const isInFront = useFrontCheck();

  const onClose = useCallback(() => {
    closeSheet.current?.();
    closeSheet.current = undefined;
  }, []);
  const openShareModal = useCallback(
    (request: ShareRequest) => {
      if (closeSheet.current || !isInFront()) return;
      closeSheet.current = Modal.open({
        animation: 'slideInUp',
        openStyle: { width: '100%', height: '100%' },
        onClose,
        render: () => <ShareSheet {...request} onClose={onClose} />,
      });
    },
    [onClose, isInFront],
  );

  return { openShareModal, onClose };
}
