/*
 * Adds a gift card to the account of the user who enters its code. The card gets an owner once,
 * and the matching code in the order it was bought with is marked as used.
 */
import type { Backend } from '../../answers';
import { Refusal } from '../../refusal';

export function giftCardRoutes({ answerUser, world }: Backend) {
  answerUser('POST /api/promotion/user/card/exchange', ({ account, payload }) => {
    const card = world.giftCards.find(({ secret }) => secret === payload.resourceCode);
    if (!card)
      throw new Refusal(
        'card.missing',
        '卡密错误，请核对后重试',
        'This code isn’t right. Please check it and try again.',
      );
    // The app repeats the request if the response was lost.
    if (card.ownerId === account.user.id) return true;
    // The user's own card has returned above, so an owner here is someone else.
    if (card.ownerId)
      throw new Refusal(
        'card.bound',
        '该礼品卡已被绑定',
        'This gift card has already been added to an account',
      );
    card.ownerId = account.user.id;
    // Marks the code as used in the order.
    const lines = world.accounts.flatMap(({ mallOrders }) => mallOrders).flatMap(order => order.lines);
    // Searches the orders of all accounts, since the buyer may have given the card away. A card
    // without an order line is bound all the same.
    const code = lines
      .flatMap(({ codes = [] }) => codes)
      .find(({ couponCode }) => couponCode === card.secret);
    if (code) Object.assign(code, { isUsed: true, useTime: Date.now() });
    return true;
  });
}
