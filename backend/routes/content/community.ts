import type { Article } from '@/services/types/content';
import { letterOf } from '../../seed/content/letters';
import { type Account, nextId, type World } from '../../world';

const POST = 'UGC_ARTICLE';

/** Some requests use "ARTICLE" for posts. */
export const kindOf = (targetType: string) => (targetType === 'ARTICLE' ? POST : targetType);
export const isPost = (targetType = '') => kindOf(targetType) === POST;

/** Returns a user's operations on a post, such as "LIKE". */
export const operationsOn = ({ operations }: Pick<Account, 'operations'>, id: number) =>
  operations
    .filter(({ targetId, targetType }) => targetId === id && isPost(targetType))
    .map(({ opType }) => opType);

/** Number of likes, including those in the initial data. */
export const countLikes = ({ accounts }: World, { id, likeCount = 0 }: Article) =>
  likeCount + accounts.filter(account => operationsOn(account, id).includes('LIKE')).length;

type Told = Parameters<typeof letterOf>;

/** Sends a user a message about what another user did. */
export function notify(
  world: World,
  userId: number | undefined,
  by: Account,
  ...[event, post, text]: [Told[0], Told[1], Told[3]?]
) {
  const reader = world.accounts.find(({ user }) => user.id === userId);
  if (!reader || reader === by) return;
  reader.letters.unshift({ id: nextId(world), ...letterOf(event, post, by.user, text) });
}
