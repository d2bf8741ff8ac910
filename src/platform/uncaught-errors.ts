interface Runtime {
  ErrorUtils?: { setGlobalHandler(handler: (error: unknown) => void): void };
}

/**
 * Only logs errors in press handlers and timers, as browsers do. By default React Native closes the app, and whatever the
 * user has filled in is lost. `ErrorBoundary` handles render errors.
 */
export function surviveErrors() {
  (globalThis as Runtime).ErrorUtils?.setGlobalHandler(error => console.error(error));
}
