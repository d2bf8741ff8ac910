import { type ComponentType, useEffect, useState } from 'react';
import { ErrorBoundary } from './error-boundary';

export type ScreenLoader = () => Promise<{ default: ComponentType }>;

interface Waiting {
  /** Shown while the screen's code loads. */
  Loading: ComponentType;
  /** Shown when it can't be loaded or drawn. */
  Failed: ComponentType<{ onRetry: () => void }>;
}

const screens = new Map<ScreenLoader, ComponentType>();

/** A screen whose code loads when it is first shown. One loader always yields the same component. */
export function lazyScreen(loader: ScreenLoader, { Loading, Failed }: Waiting): ComponentType {
  const known = screens.get(loader);
  if (known) return known;

  let Page: ComponentType | undefined;
  // biome-ignore lint/correctness/noComponentHookFactories: made once for each loader
  function LazyScreen(props: object) {
    const [status, setStatus] = useState<'loading' | 'ready' | 'failed'>(Page ? 'ready' : 'loading');
    useEffect(() => {
      if (status !== 'loading') return;
      let shown = true;
      loader()
        .then(page => {
          Page = page.default;
          if (shown) setStatus('ready');
        })
        .catch(error => {
          console.warn('A screen could not be loaded', error);
          if (shown) setStatus('failed');
        });
      return () => {
        shown = false;
      };
    }, [status]);

    if (status === 'failed') return <Failed onRetry={() => setStatus('loading')} />;
    if (!Page) return <Loading />;
    return (
      <ErrorBoundary Failed={Failed}>
        <Page {...props} />
      </ErrorBoundary>
    );
  }
  screens.set(loader, LazyScreen);
  return LazyScreen;
}
