import { createStore } from 'zustand/vanilla';
import { ignoreRequestError } from '@/services/ignore-request-error';
import { quietly } from '@/services/quietly';
import type { RequestError } from '@/services/request-error';
import {
  postApiTradeCartRender,
  postApiTradeCartUpdateQuantity,
  postApiTradeCartUpdateSelectedStatus,
} from '@/services/trade';
import type { Cart, CartLine, CartLineChange, CartParams } from '@/services/types/trade/cart';
import { type CartScope, toCartParams } from '@/utils/cart-params';
import { getAddressFromStorage, type ReceiveAddress } from '@/utils/delivery-region';
import { createUserCheck } from '@/utils/logout';
import { linesBelowMinimum, type PendingChange, type PendingChanges, toQuantity } from './cart-lines';

export interface CartState {
  /** Last response, without pending changes. */
  cart?: Cart;
  /** Delivery region. */
  region?: ReceiveAddress;
  /** Error of the last load. */
  error?: RequestError;
  pending: PendingChanges;
}

/** Debounce of quantity changes, in milliseconds. */
const QUANTITY_DEBOUNCE = 300;

const REQUESTS = {
  isSelected: postApiTradeCartUpdateSelectedStatus,
  skuQty: postApiTradeCartUpdateQuantity,
};
type Field = keyof typeof REQUESTS;

/**
 * Creates the cart of one screen. Each response holds the whole cart, so requests run one after the other. Changes
 * of a line show at once.
 */
export function createCart(scope: CartScope) {
  const store = createStore<CartState>(() => ({ pending: {} }));
  let last: Promise<unknown> = Promise.resolve();
  let failures = 0;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const isQueued: Partial<Record<Field, boolean>> = {};

  function enqueue<Result>(task: () => Promise<Result>): Promise<Result> {
    const turn = last.then(task);
    last = turn.catch(() => {});
    return turn;
  }

  async function requestCart(request: (params: CartParams) => Promise<Cart>) {
    const isSameUser = createUserCheck();
    const region = await getAddressFromStorage();
    if (!store.getState().region) store.setState({ region });
    const cart = await request(toCartParams(scope, region));
    if (!isSameUser()) return;
    const old = store.getState().cart;
    store.setState({ cart, region });
    raiseToMinimum(old, cart);
  }

  /** Sends a change. Some responses hold no cart, so it is loaded then. */
  const change = (request: (params: CartParams) => Promise<Cart>) =>
    requestCart(async params => {
      const cart = await request(params);
      return cart.group ? cart : postApiTradeCartRender(params);
    });

  const changeLines = (ids: number[], change: Omit<PendingChange, 'id'>) =>
    store.setState(({ pending }) => ({
      pending: { ...pending, ...Object.fromEntries(ids.map(id => [id, { ...pending[id], ...change, id }])) },
    }));

  function changeQuantity(line: CartLine, wanted: number) {
    const skuQty = toQuantity(line, wanted);
    if (skuQty) changeLines([line.id], { skuQty });
  }

  function raiseToMinimum(old: Cart | undefined, cart: Cart) {
    for (const line of linesBelowMinimum(old, cart)) {
      if (store.getState().pending[line.id]?.skuQty) continue;
      changeQuantity(line, line.minLimitQty ?? 0);
      send('skuQty');
    }
  }

  /** Drops pending changes after their response, unless the user has changed the line again. */
  const dropAnswered = (field: Field, changes: CartLineChange[]) =>
    store.setState(({ pending }) => {
      const next = { ...pending };
      for (const { id, [field]: answered } of changes) {
        const line = id as CartLine['id'];
        const { [field]: wanted, ...others } = next[line] ?? { id: line };
        if (wanted === answered) next[line] = others;
      }
      return { pending: next };
    });

  async function sendChanges(field: Field, changes: CartLineChange[]) {
    try {
      await change(params => REQUESTS[field]({ ...params, cartLines: changes }));
    } catch (error) {
      await loadCart();
      // `settle` then returns undefined: the user saw a refused quantity and may have pressed the checkout button.
      failures++;
      ignoreRequestError(error);
    } finally {
      dropAnswered(field, changes);
    }
  }

  /** Queues a request with all pending changes of a field. */
  function send(field: Field) {
    if (isQueued[field]) return;
    isQueued[field] = true;
    enqueue(async () => {
      isQueued[field] = false;
      const changes = Object.values(store.getState().pending)
        .filter(wanted => wanted[field] !== undefined)
        .map(wanted => ({ id: wanted.id, [field]: wanted[field] }));
      // One request per line: a refused quantity must not block the others.
      const requests = field === 'skuQty' ? changes.map(change => [change]) : [changes];
      for (const each of requests) if (each.length) await sendChanges(field, each);
    });
  }

  function sendQuantities() {
    clearTimeout(timer);
    timer = undefined;
    send('skuQty');
  }

  async function loadCart() {
    store.setState({ error: undefined });
    try {
      await requestCart(params => quietly(() => postApiTradeCartRender(params)));
    } catch (error) {
      store.setState({ error: error as RequestError });
      ignoreRequestError(error);
    }
  }

  return {
    store,
    load: () => enqueue(loadCart),
    /** Queues a request whose response isn't the cart. */
    enqueue,
    /** Queues a request that changes the cart. */
    change: (request: Parameters<typeof change>[0]) => enqueue(() => change(request)),

    setQuantity(line: CartLine, wanted: number) {
      changeQuantity(line, wanted);
      clearTimeout(timer);
      timer = setTimeout(sendQuantities, QUANTITY_DEBOUNCE);
    },
    select(lines: CartLine[], isSelected: boolean) {
      changeLines(
        lines.map(({ id }) => id),
        { isSelected },
      );
      send('isSelected');
    },

    /** Waits for all pending changes. Returns undefined if the back end refused one. */
    async settle(): Promise<CartState | undefined> {
      const before = failures;
      if (timer) sendQuantities();
      for (let turn: unknown; turn !== last; ) {
        turn = last;
        await turn;
      }
      return failures === before ? store.getState() : undefined;
    },
    /** Sends quantity changes that still wait for the debounce. */
    flush() {
      if (timer) sendQuantities();
    },
    forget: () => store.setState({ cart: undefined, error: undefined, pending: {} }),
  };
}
