const WORKING_KEYS = ['Enter', ' ', 'ArrowUp', 'ArrowDown', 'ArrowLeft', 'ArrowRight'];

function hold(event: KeyboardEvent) {
  const input = event.target as HTMLElement;
  const isTyping = input.matches?.('textarea') || (input.matches?.('input') && event.key !== 'Enter');
  if (isTyping || !WORKING_KEYS.includes(event.key)) return;
  event.preventDefault();
  event.stopPropagation();
}

/**
 * Blocks all keys except typing in inputs, for overlays that don't take the focus. Returns a function that unblocks
 * them.
 */
export function blockKeys() {
  window.addEventListener('keydown', hold, true);
  return () => window.removeEventListener('keydown', hold, true);
}
