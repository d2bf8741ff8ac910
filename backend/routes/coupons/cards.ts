import { type Backend, pageOf } from '../../answers';
import { isUsable, toGiftCard } from '../../seed/orders/gift-cards';
import type { Account } from '../../world';

/** Gift cards and their transactions. */
export function cardRoutes({ answerUser, world }: Backend) {
  const cardsOf = ({ user }: Account) => world.giftCards.filter(({ ownerId }) => ownerId === user.id);

  answerUser('GET /api/promotion/user/card/summary', ({ account }) => {
    const cards = cardsOf(account);
    const availableCount = cards.filter(card => isUsable(card)).length;
    const usedCount = cards.filter(({ left }) => !left).length;
    return { availableCount, usedCount, expiredCount: cards.length - availableCount - usedCount };
  });

  answerUser('GET /api/promotion/user/card/paging', ({ account, payload }) => {
    const isHistory = payload.history === 'true';
    const cards = cardsOf(account)
      .filter(card => isUsable(card) !== isHistory)
      .map(card => {
        const { available, ...shown } = toGiftCard(card);
        return { ...shown, balance: available };
      });
    return pageOf(cards, payload);
  });

  answerUser('GET /api/promotion/user/card/usage', ({ account, payload }) => {
    const card = cardsOf(account).find(({ id }) => id === Number(payload.benefitId));
    return pageOf(card?.records ?? [], payload);
  });
}
