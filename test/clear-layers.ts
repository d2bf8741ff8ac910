import { Portal } from '@/kit/portal/portal';

/** Removes the previous test's dialogs and toasts, which may still be fading out. */
export function clearLayers() {
  for (let key = Portal.add(null); key > 0; key--) Portal.remove(key);
}
