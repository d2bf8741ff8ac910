import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import {
  type Context,
  createContext,
  type ReactNode,
  use,
  useContext,
  useLayoutEffect,
  useRef,
  useState,
  useSyncExternalStore,
} from 'react';
import { StyleSheet, View } from 'react-native';
import { ErrorBoundary } from '@/platform/error-boundary';
import { inertBelowDialog } from '../inert';

interface Layer {
  key: number;
  element: ReactNode;
  onTop: boolean;
  /** Makes everything below it inert. */
  covers: boolean;
}

/** The layers of a host, in the order of adding. Those with `onTop` are above all others. */
class Layers {
  private layers: Layer[] = [];
  private listeners = new Set<() => void>();
  private static lastKey = 0;

  add(element: ReactNode, onTop = false): number {
    const key = ++Layers.lastKey;
    const layers = [...this.layers, { key, element, onTop, covers: false }];
    this.set(layers.sort((one, other) => Number(one.onTop) - Number(other.onTop)));
    return key;
  }
  update(key: number, element: ReactNode, covers: boolean) {
    this.set(this.layers.map(layer => (layer.key === key ? { ...layer, element, covers } : layer)));
  }
  /** Ignores keys that were already removed. */
  remove(key?: number) {
    if (this.layers.some(layer => layer.key === key))
      this.set(this.layers.filter(layer => layer.key !== key));
  }
  get = () => this.layers;
  subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  };

  private set(layers: Layer[]) {
    this.layers = layers;
    for (const listener of this.listeners) listener();
  }
}

/** For dialogs and toasts that are opened outside components. */
const rootLayers = new Layers();
const HostContext = createContext<Layers | undefined>(undefined);
/** Whether a dialog covers the layer. */
export const CoveredContext = createContext(false);

/** Renders its children and, above them, all layers added to it. */
function Host({ children }: { children?: ReactNode }) {
  const outer = useContext(HostContext);
  const [layers] = useState(() => (outer ? new Layers() : rootLayers));
  const shown = useSyncExternalStore(layers.subscribe, layers.get, layers.get);
  const cover = shown.findLastIndex(({ covers }) => covers);
  return (
    <HostContext value={layers}>
      {outer ? (
        children
      ) : (
        // The wrapper keeps elements with a `zIndex` or elevation below the layers.
        <View style={StyleSheet.absoluteFill} collapsable={false} {...inertBelowDialog(cover >= 0)}>
          {children}
        </View>
      )}
      {shown.map(({ key, element }, index) => (
        <CoveredContext key={key} value={index < cover}>
          {/* Removes a layer that fails to render. Otherwise it would block everything below. */}
          <ErrorBoundary onFail={() => layers.remove(key)}>{element}</ErrorBoundary>
        </CoveredContext>
      ))}
    </HostContext>
  );
}

const forwardedContexts: Context<unknown>[] = [];

/**
 * Renders its children in the nearest host. They still have the route and navigation of their screen, and the
 * contexts that were passed to `Portal.forwardContext`.
 */
export function Portal({ covers = false, children }: { covers?: boolean; children?: ReactNode }) {
  const layers = useContext(HostContext) ?? rootLayers;
  const key = useRef<number>(undefined);
  // A context that is created later can't have a provider around this portal.
  const [contexts] = useState(() => [...forwardedContexts]);
  let element = children;
  for (const ForwardedContext of contexts)
    element = <ForwardedContext value={use(ForwardedContext)}>{element}</ForwardedContext>;

  useLayoutEffect(() => {
    key.current = layers.add(null);
    return () => layers.remove(key.current);
  }, [layers]);
  useLayoutEffect(() => {
    if (key.current !== undefined) layers.update(key.current, element, covers);
  });
  return null;
}

Portal.Host = Host;
/** Shows an element above all screens. Also works outside components. Returns the key that removes it. */
Portal.add = (element: ReactNode, onTop?: boolean) => rootLayers.add(element, onTop);
Portal.remove = (key?: number) => rootLayers.remove(key);
/** Makes a context available in sheets and dialogs: `const TripContext = Portal.forwardContext(createContext(…))`. */
Portal.forwardContext = <Value,>(context: Context<Value>) => {
  forwardedContexts.push(context as Context<unknown>);
  return context;
};

Portal.forwardContext(NavigationContext);
Portal.forwardContext(NavigationRouteContext);
