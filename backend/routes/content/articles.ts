import type { Context } from 'hono';
import type { Article, ArticleDraft } from '@/services/types/content';
import { type Backend, pageOf } from '../../answers';
import { checkPictures } from '../../check-picture';
import { Refusal } from '../../refusal';
import { ARTICLES } from '../../seed/content/articles';
import type { EditedArticle } from '../../seed/content/edited-article';
import { isPublished, type Post } from '../../seed/content/posts';
import { ARTICLE_CATEGORIES } from '../../seed/content/stories';
import { cardOf } from '../../seed/mall/cards';
import { findItem } from '../../seed/mall/variants';
import { type Account, nextId } from '../../world';
import { countLikes, operationsOn } from './community';

/** Whether a filter contains the value. Filters can be repeated or separated by commas. */
const matchesFilter = (value: unknown, names?: string | string[]) =>
  names === undefined ||
  [names]
    .flat()
    .flatMap(name => name.split(','))
    .includes(String(value));

/** Articles of the airline and posts of users. */
export function articleRoutes({ answer, answerUser, world }: Backend) {
  /** Adds the number of likes and the reader's own operations. */
  const seenBy =
    (reader?: Account) =>
    <Shown extends Article>(article: Shown): Shown => ({
      ...article,
      operated: reader ? operationsOn(reader, article.id) : [],
      likeCount: countLikes(world, article),
    });
  /** Only the author sees drafts and withheld posts. */
  const postsFor = (reader?: Account) =>
    world.posts.filter(post => isPublished(post) || post.createdBy.id === reader?.user.id);

  answer('GET /api/item/content/article-category/list', () => ARTICLE_CATEGORIES);

  answer('GET /api/item/content/article/query', ({ payload: { id }, account }) => {
    const post = postsFor(account).find(each => each.id === Number(id));
    const article = post ?? ARTICLES.find(each => each.id === Number(id));
    const items = post?.relationalIds.flatMap(itemId => findItem(world.items, itemId) ?? []) ?? [];
    return {
      article: article && seenBy(account)(article),
      items: items.map(item => cardOf(world, item)),
    };
  });

  answer('GET /api/item/content/article/query-by-shop-item', ({ payload, account }) => {
    const itemId = Number(payload.relationalId);
    const posts = world.posts.filter(post => isPublished(post) && post.relationalIds.includes(itemId));
    return pageOf(posts.map(seenBy(account)), payload);
  });

  answer('GET /api/item/content/article/page', ({ payload, account }) => {
    const { title = '' } = payload;
    const articles: (EditedArticle | Post)[] = [...world.posts.filter(isPublished), ...ARTICLES];
    const found = articles.filter(
      article =>
        matchesFilter(article.id, payload.id) &&
        matchesFilter('categoryId' in article ? article.categoryId : undefined, payload.categoryId) &&
        matchesFilter(article.articleType, payload.articleType) &&
        matchesFilter(article.status, payload.status) &&
        `${article.title} ${article.english?.title}`.toLowerCase().includes(title.toLowerCase()),
    );
    const newestFirst = found.sort((one, other) => (other.createdAt ?? 0) - (one.createdAt ?? 0));
    const { data, total } = pageOf(newestFirst, payload);
    return { data: data.map(seenBy(account)), total };
  });

  const postsOf = ({ user }: Account) => world.posts.filter(({ createdBy }) => createdBy.id === user.id);
  answerUser('GET /api/item/content/article/page-personal-article', ({ payload, account }) =>
    pageOf(
      postsOf(account)
        .filter(({ status }) => matchesFilter(status, payload.status))
        .map(seenBy(account)),
      payload,
    ),
  );

  answerUser('GET /api/drovel/ugc/articleNum', ({ account }) => {
    const posts = postsOf(account);
    const editing = posts.filter(({ status }) => status === 'EDITING').length;
    return { published: posts.length - editing, editing };
  });

  function findOwn(account: Account, id: unknown) {
    const post = postsOf(account).find(each => each.id === Number(id));
    if (!post) throw new Refusal('article.missing', '该内容已被删除', 'This post has been removed');
    return post;
  }
  function read({ title, content, status, images, relationalIds }: ArticleDraft, c: Context) {
    const { files } = checkPictures(images, c);
    if (status === 'PUBLISHED' && !(title && content && files.length)) {
      throw new Refusal(
        'article.empty',
        '请填写标题、正文并上传图片',
        'Please add a title, a text and at least one picture',
      );
    }
    return {
      title,
      content,
      status,
      updatedAt: Date.now(),
      images: { files },
      headImageUrl: files[0]?.url,
      // Removes duplicates.
      relationalIds: [...new Set(relationalIds?.map(Number))],
      english: undefined,
    };
  }
  answerUser('POST /api/item/content/article/create-UGC', ({ account, payload, c }) => {
    const id = nextId(world);
    const createdBy = { id: account.user.id };
    const post = { ...read(payload, c), id, createdBy, createdAt: Date.now(), likeCount: 0 };
    world.posts.unshift({ ...post, articleType: 'UGC' });
    return id;
  });
  answerUser('POST /api/item/content/article/update-UGC', ({ account, payload, c }) => {
    Object.assign(findOwn(account, payload.id), read(payload, c));
    return true;
  });
  answerUser('POST /api/item/content/article/delete', ({ account, payload }) => {
    const post = findOwn(account, payload.id);
    world.posts = world.posts.filter(each => each !== post);
    return true;
  });
}
