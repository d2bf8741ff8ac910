import { useCallback, useRef } from 'react';
import { Modal } from '@/kit/modal/modal';
import { useFrontCheck } from '@/platform/navigation';
import type { ShareRequest } from './share-request';
import { ShareSheet } from './share-sheet';

/**
 * Lets the user share an item, a shop or an invitation. What takes long to prepare isn't shared from another screen.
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
