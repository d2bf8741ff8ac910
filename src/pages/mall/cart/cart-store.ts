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
import { untilLogout } from '@/utils/logout';
import { isGivenBy, linesIn, toQuantity, validGroupOf, type Wish, type Wishes } from './cart-lines';

export interface CartState {
  /** As the back end answered last. */
  cart?: Cart;
  /** Where its goods go. */
  region?: ReceiveAddress;
  /** Why there is none. */
  error?: RequestError;
  wishes: Wishes;
}

/** So long after the last tap the new number is sent. */
const PAUSE = 300;

const REQUESTS = {
  isSelected: postApiTradeCartUpdateSelectedStatus,
  skuQty: postApiTradeCartUpdateQuantity,
};
type Field = keyof typeof REQUESTS;

/**
 * One screen's copy of a cart. Answers hold the whole cart, so requests go one after the other. What a buyer
 * changes of a line shows at once and stands until its answer.
 */
export function createCart(scope: CartScope) {
  const store = createStore<CartState>(() => ({ wishes: {} }));
  let last: Promise<unknown> = Promise.resolve();
  let failures = 0;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const isWaiting: Partial<Record<Field, boolean>> = {};

  function inTurn<Result>(task: () => Promise<Result>): Promise<Result> {
    const turn = last.then(task);
    last = turn.catch(() => {});
    return turn;
  }

  async function ask(request: (params: CartParams) => Promise<Cart>) {
    const isSameUser = untilLogout();
    const region = await quietly(getAddressFromStorage);
    if (!store.getState().region) store.setState({ region });
    const cart = await request(toCartParams(scope, region));
    if (!isSameUser()) return;
    const old = store.getState().cart;
    store.setState({ cart, region });
    raise(old, cart);
  }

  /** Some changes are answered without a word. */
  const change = (request: (params: CartParams) => Promise<Cart>) =>
    ask(async params => {
      const cart = await request(params);
      return cart.group ? cart : postApiTradeCartRender(params);
    });

  const wish = (ids: number[], change: Omit<Wish, 'id'>) =>
    store.setState(({ wishes }) => ({
      wishes: { ...wishes, ...Object.fromEntries(ids.map(id => [id, { ...wishes[id], ...change, id }])) },
    }));

  function wishFor(line: CartLine, wanted: number) {
    const skuQty = toQuantity(line, wanted);
    if (skuQty) wish([line.id], { skuQty });
  }

  /** What can't be bought alone becomes as many as can. Once for each number: the back end may refuse it. */
  function raise(old: Cart | undefined, cart: Cart) {
    const before = linesIn(validGroupOf(old));
    for (const line of linesIn(validGroupOf(cart))) {
      const { id, skuQty, minLimitQty } = line;
      if (!skuQty || !minLimitQty || skuQty >= minLimitQty || isGivenBy(line)) continue;
      const last = before.find(each => each.id === id);
      const isKnown = last?.skuQty === skuQty && last.minLimitQty === minLimitQty;
      if (isKnown || store.getState().wishes[id]?.skuQty) continue;
      wishFor(line, minLimitQty);
      send('skuQty');
    }
  }

  /** What was answered is wanted no more, unless the buyer has changed it again. */
  const grant = (field: Field, changes: CartLineChange[]) =>
    store.setState(({ wishes }) => {
      const next = { ...wishes };
      for (const { id, [field]: answered } of changes) {
        const line = id as CartLine['id'];
        const { [field]: wanted, ...others } = next[line] ?? { id: line };
        if (wanted === answered) next[line] = others;
      }
      return { wishes: next };
    });

  async function sendChanges(field: Field, changes: CartLineChange[]) {
    try {
      await change(params => REQUESTS[field]({ ...params, cartLines: changes }));
    } catch (error) {
      await show();
      // `settle` then gives no cart: people saw a number that was refused, and may have pressed on with it.
      failures++;
      ignoreRequestError(error);
    } finally {
      grant(field, changes);
    }
  }

  /** Sends what is wanted by the time that its turn comes. */
  function send(field: Field) {
    if (isWaiting[field]) return;
    isWaiting[field] = true;
    inTurn(async () => {
      isWaiting[field] = false;
      const changes = Object.values(store.getState().wishes)
        .filter(wanted => wanted[field] !== undefined)
        .map(wanted => ({ id: wanted.id, [field]: wanted[field] }));
      // A number that the back end refuses must not hold up those of other lines.
      const requests = field === 'skuQty' ? changes.map(change => [change]) : [changes];
      for (const each of requests) if (each.length) await sendChanges(field, each);
    });
  }

  function sendNumbers() {
    clearTimeout(timer);
    timer = undefined;
    send('skuQty');
  }

  async function show() {
    store.setState({ error: undefined });
    try {
      await ask(params => quietly(() => postApiTradeCartRender(params)));
    } catch (error) {
      store.setState({ error: error as RequestError });
      ignoreRequestError(error);
    }
  }

  return {
    store,
    /** Asks how the cart stands. */
    load: () => inTurn(show),
    /** For a request whose answer isn't the cart. */
    inTurn,
    /** Sends another change. */
    change: (request: Parameters<typeof change>[0]) => inTurn(() => change(request)),

    setQuantity(line: CartLine, wanted: number) {
      wishFor(line, wanted);
      clearTimeout(timer);
      timer = setTimeout(sendNumbers, PAUSE);
    },
    select(lines: CartLine[], isSelected: boolean) {
      wish(
        lines.map(({ id }) => id),
        { isSelected },
      );
      send('isSelected');
    },

    /** The cart once all that was wanted is answered. Nothing when the back end didn't do all of it. */
    async settle(): Promise<CartState | undefined> {
      const before = failures;
      if (timer) sendNumbers();
      for (let turn: unknown; turn !== last; ) {
        turn = last;
        await turn;
      }
      return failures === before ? store.getState() : undefined;
    },
    /** Sends what still waits. */
    leave() {
      if (timer) sendNumbers();
    },
    forget: () => store.setState({ cart: undefined, error: undefined, wishes: {} }),
  };
}
