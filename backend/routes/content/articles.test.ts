import { HOST, logIn, startBackend } from '@test/backend';
import { LAUNCH_PLANS } from '../../seed/content/launch-plans';
import { STORIES } from '../../seed/content/stories';
import { CATEGORIES } from '../../seed/mall/categories';
import type { World } from '../../world';

let world: World;
beforeEach(() => {
  world = startBackend();
});

async function ask(method: string, path: string, fields?: object) {
  const answer = await fetch(`${HOST}/api/item/content${path}`, { method, body: JSON.stringify(fields) });
  return (await answer.json()).data;
}

test('everybody sees a like, and it can be removed repeatedly', async () => {
  await logIn();
  const like = { targetType: 'UGC_ARTICLE', opType: 'LIKE', targetOwner: { id: 1002 } };
  const post = async () =>
    (await ask('GET', '/article/page?articleType=UGC&status=PUBLISHED&id=70003')).data[0];
  const { likeCount } = await post();

  expect(await ask('POST', '/up/create', { ...like, targetId: 70003 })).toBe(true);
  expect(await post()).toMatchObject({ operated: ['LIKE'], likeCount: likeCount + 1 });
  for (let times = 0; times < 2; times++) {
    expect(await ask('POST', '/up/cancel', { ...like, targetId: [70003] })).toBe(true);
  }
  expect(await post()).toMatchObject({ operated: [], likeCount });
});

test('all pictures, items and articles that the data refers to exist', async () => {
  const shown = JSON.stringify([world.items, CATEGORIES, world.posts, STORIES, LAUNCH_PLANS]);
  const missing: string[] = [];
  for (const picture of new Set(shown.match(/\/pictures\/[\w/.-]+/g))) {
    if (!(await fetch(HOST + picture)).ok) missing.push(picture);
  }
  for (const [id, { dataMode, itemList = [] }] of Object.entries(LAUNCH_PLANS)) {
    const ids = world.items.map(item => (dataMode === 'CATEGORY' ? item.backCategoryId : item.id));
    if (itemList.some(({ objectId }) => !ids.includes(Number(objectId)))) missing.push(`plan ${id}`);
  }
  for (const [, id] of shown.matchAll(/articleId=(\d+)/g)) {
    if (!STORIES.some(story => story.id === Number(id))) missing.push(`article ${id}`);
  }
  expect(missing).toEqual([]);
});
