import { type Context, Hono } from 'hono';
import { ok, speaksEnglish } from '../../answers';
import { ARTICLES } from '../../seed/content/articles';

/** The article in the reader's language. */
export function findArticle(c: Context, id?: string) {
  const article = ARTICLES.find(each => each.id === Number(id));
  if (!article) return undefined;
  const { chinese, english, ...rest } = article;
  return { ...rest, ...((speaksEnglish(c) && english) || chinese) };
}

export function articleRoutes() {
  const routes = new Hono();
  routes.get('/query', c => ok(c, { article: findArticle(c, c.req.query('id')), items: [] }));
  return routes;
}
