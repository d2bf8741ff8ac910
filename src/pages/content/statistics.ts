import { getApiItemContentUpQueryStatistics } from '@/services/item';
import type { TargetStatistics } from '@/services/types/content';
import { CONTENT_TARGET_TYPE } from '@/utils/constants/content';

/** Returns the numbers of likes and comments of a post. */
export async function getStatistics(articleId: string): Promise<TargetStatistics> {
  const found = await getApiItemContentUpQueryStatistics({
    targetId: articleId,
    targetType: CONTENT_TARGET_TYPE.ugcArticle,
  });
  return found[0] ?? {};
}
