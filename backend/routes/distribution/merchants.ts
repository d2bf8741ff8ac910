/*
 * Serves the form configuration for merchants and keeps the user's application on the account. The
 * query runs reviewMerchant before it reads account.merchant, so the answer includes whatever that
 * call changes.
 */
import type { Backend } from '../../answers';
import { applyAsMerchant, reviewMerchant, SETTLED_CONFIG } from '../../seed/distribution/merchants';
import { nextId } from '../../world';

/** Applications of merchants. */
export function merchantRoutes({ answer, answerUser, world }: Backend) {
  answer('GET /api/item/merchant/settled-config/query', () => SETTLED_CONFIG);
  answerUser('GET /api/item/merchant/merchant/query/current', ({ account }) => {
    reviewMerchant(account);
    return account.merchant;
  });
  answerUser('POST /api/item/merchant/merchant/apply', ({ account, payload }) => {
    // The id generator is passed as a function, so a number is drawn from the world when
    // applyAsMerchant calls it, not before.
    applyAsMerchant(account, payload, () => nextId(world));
    return true;
  });
}
