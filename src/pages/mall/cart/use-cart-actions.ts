/*
 * Provides the cart page's actions: removing lines, clearing them, moving them to favourites and
 * going to checkout. The first three ask for confirmation and then share `removeLines`, which
 * changes the cart inside `run`. `run` counts tasks for the loading state and deals with their
 * errors. Checkout goes its own way: it waits for the cart to settle, checks the selection and
 * then navigates.
 */
import { useState } from 'react';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { useIntl } from '@/i18n/intl';
import { NavigationService, useLeave } from '@/platform/navigation';
import { usePersistFn } from '@/platform/use-persist-fn';
import { ignoreRequestError } from '@/services/ignore-request-error';
import { postApiTradeCartBatchDelete, postApiTradeCartMoveToFavorite } from '@/services/trade';
import type { Id } from '@/services/types/query';
import type { Cart, CartLine, CartParams } from '@/services/types/trade/cart';
import type { CartScope } from '@/utils/cart-params';
import { showConfirmDialog } from '@/utils/dialogs';
import { refetchScreen } from '@/utils/hooks/use-refetch';
import { useSubmit } from '@/utils/hooks/use-submit';
import type { createCart } from './cart-store';
import { toPurchase } from './to-purchase';

/**
 * Payload shared by the delete and favourites requests, which lets `removeLines` take either one.
 */
type CartLinesParams = CartParams & { cartLineIds: Id[] };

/** Actions on the whole cart. The page shows a loading overlay while `isRunning`. */
export function useCartActions(cart: ReturnType<typeof createCart>, scope: CartScope) {
  const { formatMessage } = useIntl();
  const { refresh } = useCommonData();
  const leave = useLeave();

  /** Number of running tasks. They may overlap, because each was confirmed in a dialog or sheet of its own. */
  const [tasks, setTasks] = useState(0);
  const run = usePersistFn(async (task: () => Promise<unknown>) => {
    // The updater form matters because tasks can overlap. Two starts give 2 and the first end
    // gives 1, so the overlay stays until the second ends. A plain boolean would hide it too
    // early.
    setTasks(count => count + 1);
    try {
      await task();
    } catch (error) {
      // After a failure the screen's data is fetched again. The error is handled here and not
      // thrown again, so code placed after `await run(...)` can't take completion as success.
      refetchScreen();
      ignoreRequestError(error);
    } finally {
      // Runs after failures too. Otherwise the count would never return to 0 and the overlay would
      // stay.
      setTasks(count => count - 1);
    }
  });

  // The cart count is refreshed only after the change has succeeded, as a failing request leaves
  // the task before that line.
  const removeLines = (request: (query: CartLinesParams) => Promise<Cart>, lines: CartLine[]) =>
    run(async () => {
      const cartLineIds = lines.map(({ id }) => id);
      await cart.change(params => request({ ...params, cartLineIds }));
      refresh(['cartCount']);
    });

  const remove = usePersistFn((lines: CartLine[]) =>
    showConfirmDialog(
      formatMessage({ id: 'trade.cart.deleteModal.title', defaultMessage: '删除' }),
      formatMessage({ id: 'trade.cart.deleteModal.desc', defaultMessage: '确认要删除商品吗？' }),
      () => removeLines(postApiTradeCartBatchDelete, lines),
      { okText: formatMessage({ id: 'common.ask.remove', defaultMessage: '确定' }) },
    ),
  );
  // Sends the same delete request as `remove`. Only the dialog's texts differ, so the caller
  // decides which lines are cleared.
  const clear = usePersistFn((lines: CartLine[]) =>
    showConfirmDialog(
      formatMessage({ id: 'trade.cart.clearModal.title', defaultMessage: '清除失效商品' }),
      formatMessage({ id: 'trade.cart.clearModal.desc', defaultMessage: '确认要清除这些商品吗？' }),
      () => removeLines(postApiTradeCartBatchDelete, lines),
      { okText: formatMessage({ id: 'common.ask.remove', defaultMessage: '确定' }) },
    ),
  );
  const moveToFavorites = (lines: CartLine[]) =>
    showConfirmDialog(
      formatMessage({ id: 'trade.cart.favoriteModal.title', defaultMessage: '移到收藏' }),
      formatMessage({
        id: 'trade.cart.favoriteModal.desc',
        defaultMessage: '移动后选中商品将不在购物车展示',
      }),
      () => removeLines(postApiTradeCartMoveToFavorite, lines),
      { okText: formatMessage({ id: 'common.ask.move', defaultMessage: '确定' }) },
    );

  /** Opens the confirmation page once no change is pending. */
  const [buy, isBuying] = useSubmit(async () => {
    const state = await cart.settle();
    // Ends without a message if there is no cart or the selected quantity is 0 or undefined.
    if (!state?.cart?.total?.selectedItemQty) return;
    const { needReconfirm } = state.cart.total;
    // The purchase is built from the settled `state`, not from whatever the cart holds when the
    // dialog is answered.
    const confirm = () => NavigationService.navigate('PreOrder', { purchase: toPurchase(state, scope) });
    leave(() => {
      if (!needReconfirm) return confirm();
      showConfirmDialog(
        formatMessage({
          id: 'trade.cart.modal.lackExchangeContent',
          defaultMessage: '已选择的商品数量小于可享受的数量，是否继续前往结算',
        }),
        '',
        confirm,
        { okText: formatMessage({ id: 'common.ask.checkOut', defaultMessage: '确定' }) },
      );
    });
  });

  // Checkout doesn't pass through `run`, so its own flag has to be combined with the task count.
  return { run, isRunning: tasks > 0 || isBuying, remove, clear, moveToFavorites, buy };
}
