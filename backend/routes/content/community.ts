import type { Article } from '@/services/types/content';
import { letterOf } from '../../seed/content/letters';
import { type Account, nextId, type World } from '../../world';

const POST = 'UGC_ARTICLE';

/** Posts are articles that travellers wrote, so that some call them that. */
export const kindOf = (targetType: string) => (targetType === 'ARTICLE' ? POST : targetType);
export const isPost = (targetType = '') => kindOf(targetType) === POST;

/** What somebody did with a post: "LIKE". */
export const operationsOn = ({ operations }: Pick<Account, 'operations'>, id: number) =>
  operations
    .filter(({ targetId, targetType }) => targetId === id && isPost(targetType))
    .map(({ opType }) => opType);

/** How many people like a post, also those without an account here. */
export const likesOf = ({ accounts }: World, { id, likeCount = 0 }: Article) =>
  likeCount + accounts.filter(account => operationsOn(account, id).includes('LIKE')).length;

type Told = Parameters<typeof letterOf>;

/** Writes to somebody with an account what another one did. Nobody gets letters from himself. */
export function tell(
  world: World,
  userId: number | undefined,
  by: Account,
  ...[event, post, text]: [Told[0], Told[1], Told[3]?]
) {
  const reader = world.accounts.find(({ user }) => user.id === userId);
  if (!reader || reader === by) return;
  reader.letters.unshift({ id: nextId(world), ...letterOf(event, post, by.user, text) });
}
