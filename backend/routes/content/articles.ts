import type { Article } from '@/services/types/content';
import { type Backend, pageOf } from '../../answers';
import { ARTICLES } from '../../seed/content/articles';
import { POSTS, postsAbout } from '../../seed/content/posts';
import { ARTICLE_CATEGORIES } from '../../seed/content/stories';
import type { Account } from '../../world';

/** Whether the value is one of those that a query names, in several fields or joined by ",". */
const isNamed = (value: unknown, names?: string | string[]) =>
  names === undefined ||
  [names]
    .flat()
    .flatMap(name => name.split(','))
    .includes(String(value));

export function articleRoutes({ answer, world }: Backend) {
  const likesOf = ({ operations }: Pick<Account, 'operations'>, { id }: Article) =>
    operations.filter(({ targetId, targetType }) => targetId === id && targetType === 'UGC_ARTICLE');

  /** The article with what the reader and the others did with it. */
  const seenBy =
    (reader?: Account) =>
    <Shown extends Article>(article: Shown): Shown => ({
      ...article,
      operated: reader ? likesOf(reader, article).map(({ opType }) => opType) : [],
      likeCount:
        (article.likeCount ?? 0) +
        world.accounts.flatMap(account => likesOf(account, article)).filter(({ opType }) => opType === 'LIKE')
          .length,
    });

  answer('GET /api/item/content/article-category/list', () => ARTICLE_CATEGORIES);

  answer('GET /api/item/content/article/query', ({ payload: { id }, account }) => {
    const article = [...POSTS, ...ARTICLES].find(each => each.id === Number(id));
    return { article: article && seenBy(account)(article), items: [] };
  });

  answer('GET /api/item/content/article/query-by-shop-item', ({ payload, account }) =>
    pageOf(postsAbout(Number(payload.relationalId)).map(seenBy(account)), payload),
  );

  answer('GET /api/item/content/article/page', ({ payload, account }) => {
    const { title = '' } = payload;
    const articles: (Article & { categoryId?: number; english?: Partial<Article> })[] = [
      ...POSTS,
      ...ARTICLES,
    ];
    const found = articles.filter(
      article =>
        isNamed(article.id, payload.id) &&
        isNamed(article.categoryId, payload.categoryId) &&
        isNamed(article.articleType, payload.articleType) &&
        isNamed(article.status, payload.status) &&
        `${article.title} ${article.english?.title}`.toLowerCase().includes(title.toLowerCase()),
    );
    const { data, total } = pageOf(found, payload);
    return { data: data.map(seenBy(account)), total };
  });
}
