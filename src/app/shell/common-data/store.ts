/*
 * Keeps the state in one object, which setState replaces with a merged copy, so a state object
 * read earlier keeps its items. The versions of the items rise before the listeners run,
 * synchronously, with the names that were set. The optional callback comes last.
 */
import { reuseUnchanged } from '@/utils/hooks/use-refetch';
import type { CommonData } from './items';

export interface CommonDataState extends Partial<CommonData> {
  loading?: boolean;
  targetLoadings?: Partial<Record<keyof CommonData, boolean>>;
}
type Key = keyof CommonDataState;
type Listener = (changed: Key[]) => void;

/** Holds the shared items and notifies listeners of changes. */
export class Store {
  private listeners = new Map<string, Set<Listener>>();
  private versions: Partial<Record<Key, number>> = {};

  constructor(private state: CommonDataState) {}

  getState = () => this.state;

  setState(
    partial: CommonDataState | ((state: CommonDataState) => CommonDataState),
    callback?: (state: CommonDataState) => void,
  ) {
    const entries = typeof partial === 'function' ? partial(this.state) : partial;
    const changed = Object.keys(entries) as Key[];
    // Readers compare items with ===, so the reference kept here decides whether a component
    // renders again.
    const kept = changed.map(name => [name, reuseUnchanged<unknown>(this.state[name], entries[name])]);
    this.state = { ...this.state, ...Object.fromEntries(kept) };
    // Counts even if the value is equal, as fetchItem drops its answer when the version has moved
    // during the request.
    for (const name of changed) this.versions[name] = this.versionOf(name) + 1;
    this.publish('commonDataChange', changed);
    callback?.(this.state);
  }

  /** Counts how often the item was set. */
  versionOf = (name: Key) => this.versions[name] ?? 0;

  publish(event: string, changed: Key[]) {
    for (const listener of [...(this.listeners.get(event) ?? [])]) listener(changed);
  }
  subscribe(event: string, listener: Listener) {
    this.listeners.set(event, (this.listeners.get(event) ?? new Set()).add(listener));
    return this;
  }
  unSubscribe(event: string, listener: Listener) {
    this.listeners.get(event)?.delete(listener);
    return this;
  }
}
