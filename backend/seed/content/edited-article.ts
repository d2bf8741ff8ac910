/*
 * Shapes a seed article whose English version may be partial.
 */
import type { Article } from '@/services/types/content';

export interface EditedArticle extends Article {
  categoryId?: number;
  english?: Partial<Article>;
}
