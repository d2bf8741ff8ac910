const WORKING_KEYS = ['Enter', ' ', 'ArrowUp', 'ArrowDown', 'ArrowLeft', 'ArrowRight'];

function hold(event: KeyboardEvent) {
  const input = event.target as HTMLElement;
  const isTyping = input.matches?.('textarea') || (input.matches?.('input') && event.key !== 'Enter');
  if (isTyping || !WORKING_KEYS.includes(event.key)) return;
  event.preventDefault();
  event.stopPropagation();
}

/**
 * For a layer that takes the touches and leaves the page its focus: keys can type there and do nothing else.
 * Ends with the function it gives back.
 */
export function holdKeys() {
  window.addEventListener('keydown', hold, true);
  return () => window.removeEventListener('keydown', hold, true);
}
