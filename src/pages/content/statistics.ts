import { getApiItemContentUpQueryStatistics } from '@/services/item';
import { quietly } from '@/services/quietly';
import type { TargetStatistics } from '@/services/types/content';
import { CONTENT_TARGET_TYPE } from '@/utils/constants/content';

/** How many like a post, and speak of it. */
export async function getStatistics(articleId: string): Promise<TargetStatistics> {
  const found = await quietly(() =>
    getApiItemContentUpQueryStatistics({
      targetId: articleId,
      targetType: CONTENT_TARGET_TYPE.ugcArticle,
    }),
  );
  return found[0] ?? {};
}
