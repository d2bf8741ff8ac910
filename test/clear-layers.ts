import { Portal } from '@/kit/portal/portal';

/** Takes away the dialogs and toasts of the last test: each fades for a moment after it was closed. */
export function clearLayers() {
  for (let key = Portal.add(null); key > 0; key--) Portal.remove(key);
}
