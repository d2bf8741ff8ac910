import { ask, HOST, logIn, startBackend } from '@test/backend';
import { chinaTime } from '../../seed/china-time';
import { groundServices } from '../../seed/flights/operations';
import type { Account, World } from '../../world';

const [LIN, CHEN] = ['13900001001', '13900001002'];
const OF_LIN = { targetId: 70_012, targetType: 'UGC_ARTICLE', targetOwner: { id: 1001 } };

let world: World;
beforeEach(() => {
  world = startBackend();
});

const read = async (path: string) => (await (await fetch(`${HOST}/api/item/content${path}`)).json()).data;
const lettersOf = (index: number) =>
  (world.accounts[index] as Account).letters.map(({ title, businessType }) => `${businessType} ${title}`);

test('likes, comments and replies send messages to the right users', async () => {
  await logIn(CHEN);
  const before = lettersOf(0).length;
  await ask('/api/item/content/up/create', { ...OF_LIN, opType: 'LIKE' });
  const id = await ask('/api/item/content/comment/create', { ...OF_LIN, content: '求地址' });
  expect(lettersOf(0).slice(0, -before)).toEqual(['COMMENT 收到一条评论', 'LIKE 有人喜欢您的笔记']);

  await logIn(LIN);
  const first = await ask('/api/item/content/comment/reply', {
    ...OF_LIN,
    content: '那柯里往南',
    parentId: id,
    topId: id,
  });
  expect(lettersOf(1)[0]).toBe('COMMENT 收到一条回复');
  // As `topId`, the app sends the comment that is replied to, even if it isn't the first one of the thread.
  await logIn(CHEN);
  await ask('/api/item/content/comment/reply', { ...OF_LIN, content: '谢谢', parentId: first, topId: first });
  const thread = await read(
    `/comment/page-comment-with-children?targetType=UGC_ARTICLE&targetId=70012&topId=${id}`,
  );
  expect(thread.data.map(({ content }: { content: string }) => content)).toEqual(['那柯里往南', '谢谢']);
});

test('the sample messages agree with the gate of the last flight and with the days of the points', () => {
  const { letters, pointRecords, trips } = world.accounts[0] as Account;
  const [{ flightNo = '', departDate = '' } = {}] = trips.past;
  const find = (title: string) => letters.find(letter => letter.title === title);
  const { boardingGate } = groundServices(`QZ${flightNo}.${departDate}`);
  expect(find('登机口变更')?.content).toContain(`QZ${flightNo} 登机口变更为 ${boardingGate}`);
  const dayOf = (moment?: number) => chinaTime(moment ?? 0).slice(0, 10);
  for (const [title = '', reason] of [
    ['笔记入选精选', '精选笔记奖励'],
    ['恭喜升级为银卡会员', '银卡会员升级礼'],
  ]) {
    const reward = pointRecords.find(({ transDetailReason }) => transDetailReason === reason);
    expect(dayOf(find(title)?.updatedAt)).toBe(dayOf(reward?.tradeDate));
  }
});

test('a deleted comment isn’t counted and stays in its thread without text', async () => {
  const count = async () =>
    (await read('/up/query-statistics?targetType=ARTICLE&targetId=70012'))[0].commentCount;
  await logIn(CHEN);
  const before = await count();
  const id = await ask('/api/item/content/comment/create', { ...OF_LIN, content: '求地址' });
  expect(await count()).toBe(before + 1);
  await logIn(LIN);
  expect(await ask('/api/item/content/comment/delete', { id })).toBe('comment.missing');
  await logIn(CHEN);
  await ask('/api/item/content/comment/delete', { id });
  expect(await count()).toBe(before);
  const { data } = await read('/comment/page-comment-with-children?targetType=UGC_ARTICLE&targetId=70012');
  expect(data[0]).toMatchObject({ id, statusDict: 'DELETED', content: '' });
});

test.each(['https://other.test/1.png', `${HOST}/pictures/../api/user/web/current-user`])(
  'posts can’t contain the picture %s',
  async url => {
    await logIn(LIN);
    const post = { articleType: 'UGC', status: 'PUBLISHED', title: '云海', content: '清晨五点' };
    const images = { files: [{ url }] };
    expect(await ask('/api/item/content/article/create-UGC', { ...post, images })).toBe('picture.foreign');
  },
);

test('only the author can see drafts and withheld posts, and change posts', async () => {
  const titleOf = async (id: number) => (await read(`/article/query?id=${id}`)).article?.title;
  const post = { articleType: 'UGC', status: 'EDITING', title: '云海', images: { files: [] } };
  await logIn(LIN);
  const id = await ask('/api/item/content/article/create-UGC', post);
  expect([await titleOf(id), await titleOf(70_101)]).toEqual(['云海', '转让一张三亚机票，加微信']);
  await logIn(CHEN);
  expect([await titleOf(id), await titleOf(70_101)]).toEqual([undefined, undefined]);
  for (const change of ['update-UGC', 'delete']) {
    expect(await ask(`/api/item/content/article/${change}`, { ...post, id })).toBe('article.missing');
  }
  const { data } = await read('/article/page?articleType=UGC&pageSize=99');
  expect(data.map((each: { id: number }) => each.id)).not.toContain(id);
});
