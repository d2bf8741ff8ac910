/** Whether React still has to render a typed text. */
let isPending = false;

export const setTypingPending = (pending: boolean) => {
  isPending = pending;
};

/**
 * Calls the handler of a press, submit or blur once React has rendered the typed text. Android can report both at once,
 * for example if the keyboard completes a word when the user submits it. The handler would still read the old text.
 */
export function afterTyping<Event extends { persist(): void }>(
  event: Event,
  handle: (event: Event) => unknown,
) {
  if (!isPending) return handle(event);
  event.persist();
  // Runs after React's own microtask, which renders the text.
  queueMicrotask(() => handle(event));
}
