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
import { belowDialog } from '../out-of-reach';

interface Layer {
  key: number;
  element: ReactNode;
  onTop: boolean;
  /** Puts everything below it out of reach. */
  covers: boolean;
}

/** The layers of one host in the order in which they were added; those "on top" lie above all others. */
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
  /** A key that is gone already is ignored. */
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

/** What is opened by a call goes here, whatever other hosts the page in front holds. */
const rootLayers = new Layers();
const HostContext = createContext<Layers | undefined>(undefined);
/** Whether a dialog lies above the layer. */
export const CoveredContext = createContext(false);

/** Shows its children and, over them, every layer that was added to it. */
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
        // A view of its own keeps raised parts of a screen below the layers.
        <View style={StyleSheet.absoluteFill} collapsable={false} {...belowDialog(cover >= 0)}>
          {children}
        </View>
      )}
      {shown.map(({ key, element }, index) => (
        <CoveredContext key={key} value={index < cover}>
          {/* A layer that can't be drawn goes, or nobody could reach what it covers. */}
          <ErrorBoundary onFail={() => layers.remove(key)}>{element}</ErrorBoundary>
        </CoveredContext>
      ))}
    </HostContext>
  );
}

const carried: Context<unknown>[] = [];

/**
 * Shows its children in the nearest host instead of in place. They stay part of their screen: its route, its
 * navigation and every context named to `Portal.carry` reach them.
 */
export function Portal({ covers = false, children }: { covers?: boolean; children?: ReactNode }) {
  const layers = useContext(HostContext) ?? rootLayers;
  const key = useRef<number>(undefined);
  // A context that is named later can't have a provider around this portal.
  const [contexts] = useState(() => [...carried]);
  let element = children;
  for (const Carried of contexts) element = <Carried value={use(Carried)}>{element}</Carried>;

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
/** Shows an element above all screens, from any code. Gives back the key that removes it. */
Portal.add = (element: ReactNode, onTop?: boolean) => rootLayers.add(element, onTop);
Portal.remove = (key?: number) => rootLayers.remove(key);
/** Lets a screen's own context reach its sheets: `const TripContext = Portal.carry(createContext(…))`. */
Portal.carry = <Value,>(context: Context<Value>) => {
  carried.push(context as Context<unknown>);
  return context;
};

Portal.carry(NavigationContext);
Portal.carry(NavigationRouteContext);
