import { Hono } from 'hono';
import { ok, speaksEnglish } from '../../answers';
import type { World } from '../../world';
import { operationRoutes } from './operations';

const ENGLISH_WORDS: Record<string, string> = {
  特价机票: 'Special fares',
  三亚: 'Sanya',
  行李额: 'Baggage allowance',
  盲盒飞行家: 'Mystery flights',
  机上餐食: 'Meals on board',
  贵宾室: 'Lounges',
};

export function itemRoutes(world: World) {
  const routes = new Hono();
  routes.post('/search/hot-word', c => {
    const words = speaksEnglish(c)
      ? world.hotWords.map(word => ({ ...word, key: ENGLISH_WORDS[word.key] ?? word.key }))
      : world.hotWords;
    return ok(c, { data: words, total: words.length });
  });
  routes.route('/content/up', operationRoutes(world));
  return routes;
}
