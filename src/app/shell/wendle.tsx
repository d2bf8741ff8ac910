import { Component, type ComponentType, type ReactNode } from 'react';

type Props = Record<string, unknown>;
type Handler = (value: unknown, props: Props) => Props | undefined | Promise<Props | undefined>;

/** A plug-in: a component that wraps the app, with its props and subscriptions. */
export interface PluginRecord {
  component: ComponentType<{ children?: ReactNode }>;
  props?: Props;
  /** Handlers by trigger name. Each returns the props to change. */
  subscribes?: Record<string, Handler>;
}
type Factory = () => PluginRecord | PromiseLike<PluginRecord> | PluginEntry[];
export type PluginEntry = PluginRecord | PromiseLike<PluginRecord> | Factory;
/** Which plug-ins to render: all, only the intercepting ones, or all others. */
export type Mode = 'all' | 'intercept' | 'origin';

interface Plugin extends PluginRecord {
  id: number;
}
interface Updater {
  getState(id: number): Props | undefined;
  setState(id: number, props: Props): Promise<void>;
}

/**
 * Creates a plug-in record and checks the types of its props.
 */
export function plugin<P extends object>(
  component: ComponentType<P>,
  props?: Omit<P, 'children'>,
  subscribes?: Record<
    string,
    (value: never, props: P) => Partial<P> | undefined | Promise<Partial<P> | undefined>
  >,
): PluginRecord {
  return { component, props, subscribes } as PluginRecord;
}

/** Wraps the app in its plug-ins, the first one outermost. Waits until all of them are prepared. */
export class Wendle {
  static interceptId = 0;
  static id = 0;

  __origin_plugins: Factory[] = [];
  __intercepting: { plugin: Factory; id: number }[] = [];
  __pending: PromiseLike<PluginRecord>[] = [];
  __plugins?: Plugin[];
  __hooks: { id: number; name: string; handler: Handler }[] = [];
  __updater?: Updater;
  /** Value of `interceptId` when this host was created or reset. Positions are relative to it. */
  __first = Wendle.interceptId;
  ready = false;
  AppElement: ReactNode = null;
  __setUpdater = (updater: Updater) => {
    this.__updater = updater;
  };

  useApp(element: ReactNode) {
    this.AppElement = element;
  }

  reset() {
    this.__origin_plugins = [];
    this.__intercepting = [];
    this.__hooks = [];
    this.__plugins = undefined;
    this.__updater = undefined;
    this.ready = false;
    this.__first = Wendle.interceptId;
    return this;
  }

  plugin(entry: PluginEntry, intercept = false) {
    const id = Wendle.interceptId++ - this.__first;
    if (typeof entry !== 'function') this.__origin_plugins.push(() => entry);
    else if (intercept) this.__intercepting.push({ plugin: entry, id });
    else this.__origin_plugins.push(entry);
    return this;
  }

  applyPlugin(result: ReturnType<Factory>) {
    if (Array.isArray(result)) for (const entry of result) this.plugin(entry);
    else this.__pending.push('then' in result ? result : Promise.resolve(result));
    return this;
  }

  applyPlugins(mode: Mode) {
    this.__pending = [];
    this.__hooks = [];
    let factories = [...this.__origin_plugins];
    if (mode === 'intercept') factories = this.__intercepting.map(entry => entry.plugin);
    if (mode === 'all')
      for (const { plugin: factory, id } of this.__intercepting) factories.splice(id, 0, factory);
    for (const factory of factories) this.applyPlugin(factory());
  }

  /** Prepares all plug-ins and resolves with the tree, or with undefined if one of them fails. */
  async render(mode: Mode = 'all'): Promise<ReactNode> {
    try {
      this.applyPlugins(mode);
      this.__handlePlugin(await Promise.all(this.__pending));
      return this.getComponent();
    } catch (error) {
      console.error('A plug-in could not be prepared', error);
      return undefined;
    }
  }

  __handlePlugin(records: PluginRecord[]) {
    this.ready = true;
    this.__plugins = records.map(record => ({ ...record, id: Wendle.id++ }));
    this.__hooks = this.__plugins.flatMap(({ id, subscribes = {} }) =>
      Object.entries(subscribes).map(([name, handler]) => ({ id, name, handler })),
    );
  }

  getComponent(): ReactNode {
    const plugins = this.__plugins ?? [];
    return (
      <Core key={plugins.length} plugins={plugins} setUpdater={this.__setUpdater}>
        {this.AppElement}
      </Core>
    );
  }

  reRender(element: ReactNode): ReactNode {
    this.AppElement = element;
    return this.ready ? this.getComponent() : null;
  }

  /** Updates the props of every plug-in that subscribes to the name. */
  async trigger<P = Props>(name: string, getValue: (props: P) => unknown): Promise<void> {
    const listening = this.__hooks.filter(hook => hook.name === name);
    await Promise.all(
      listening.map(async ({ id, handler }) => {
        const props = this.__updater?.getState(id) ?? {};
        const partial = await handler(await getValue(props as P), props);
        await this.__updater?.setState(id, { ...props, ...partial });
      }),
    );
  }

  getWrapper() {
    return getWrapper(this);
  }
}

interface CoreProps {
  plugins: Plugin[];
  setUpdater(updater: Updater): void;
  children?: ReactNode;
}

/** Nests the plug-ins' components and stores their props in its state. */
class Core extends Component<CoreProps, Record<number, Props>> {
  constructor(props: CoreProps) {
    super(props);
    this.state = Object.fromEntries(props.plugins.map(entry => [entry.id, entry.props ?? {}]));
    props.setUpdater({
      getState: id => this.state[id],
      setState: (id, next) => new Promise(resolve => this.setState({ [id]: next }, resolve)),
    });
  }

  override render() {
    return this.props.plugins.reduceRight<ReactNode>(
      (inner, { id, component: Plugin }) => (
        <Plugin key={id} {...this.state[id]}>
          {inner}
        </Plugin>
      ),
      this.props.children,
    );
  }
}

/** Returns a component that renders the host around its children. */
export function getWrapper(host: Wendle) {
  return class WendleWrapper extends Component<{ children?: ReactNode }, { ready: boolean }> {
    override state = { ready: false };

    override async componentDidMount() {
      await host.render('all');
      this.setState({ ready: true });
    }

    override render() {
      return host.reRender(this.props.children);
    }
  };
}

/** The host of the whole app. */
export const wendle = new Wendle();
