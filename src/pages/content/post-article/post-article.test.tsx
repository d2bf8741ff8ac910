/*
 * Drives the post editor through the rendered app and compares the outcome with the posts stored
 * in `world`. The tests cover validation, publishing, drafts, the choice of items, expired
 * sessions and the question about unsaved changes. Fields are found by their placeholder and
 * buttons by their label. Where a page and a question above it share a label, `pressNth` with -1
 * takes the last match, which belongs to the question.
 */
import { choosePhotos, photoOf } from '@test/album';
import { expectScreen, press, pressNth, pressTwice, pressUntil, type, wait } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { holdBack, watch } from '@test/watch';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { NavigationService } from '@/platform/navigation';

/**
 * These placeholders must match the default messages in the fields, or `type` finds no input.
 */
const TITLE = '有标题可以获得更多赞哦';
const TEXT = '展开说说，你写的文字我们都很喜欢';

/** Fills in a new post with a picture. */
async function fillIn() {
  // The editor refuses to save during an upload, so this waits until the picture is listed before
  // it goes on.
  await choosePhotos(photoOf('1.jpg'));
  await screen.findByRole('button', { name: '图片 1' });
  await type(TITLE, '云海');
  await type(TEXT, '日出');
}

// Corrects one mistake at a time, so each message appears only once the earlier ones are dealt
// with. The number of posts must stay the same until the form is valid.
it('asks for missing fields, and publishes a post once', async () => {
  const world = await renderApp({ loggedIn: true });
  const before = world.posts.length;
  await open('AliasContent');
  await open('PostArticle');
  await pressUntil('提交', () => screen.getByText('请至少上传一张图片'));
  // Ten pictures are one more than allowed. The published post ends up with a single file, so the
  // refused selection must leave nothing behind.
  await choosePhotos(...Array.from({ length: 10 }, (_, index) => photoOf(`${index}.jpg`)));
  await screen.findByText('最多上传9张照片');
  await choosePhotos(photoOf('1.jpg'));
  await screen.findByRole('button', { name: '图片 1' });
  // A title of blanks counts as missing.
  await type(TITLE, ' ');
  await pressUntil('提交', () => screen.getByText('请输入标题'));
  // Title and text are both wrong here: 21 characters and a lone line break. The missing text has
  // to be reported first, and the title's length only after the text is filled in.
  await type(TITLE, '云'.repeat(21));
  await type(TEXT, '\n');
  await pressUntil('提交', () => screen.getByText('请输入正文'));
  await type(TEXT, '第一行\n<b>第二行</b>');
  await pressUntil('提交', () => screen.getByText('标题不超20个字符'));
  // Exactly 20 characters is the longest title that can be published.
  const title = '云'.repeat(20);
  await type(TITLE, title);
  expect(world.posts).toHaveLength(before);

  await new Promise(resolve => setTimeout(resolve, 500));
  const submit = screen.getByRole('button', { name: '提交' });
  // Two presses in a row, with no wait between them, must add one post and not two.
  fireEvent.press(submit);
  fireEvent.press(submit);
  await expectScreen('UgcCenter', { source: 'postArticle' });
  expect(world.posts).toHaveLength(before + 1);
  // The new post is expected at the front of the list, with its line break and the typed `<b>`
  // tags unchanged.
  expect(world.posts[0]).toMatchObject({
    title,
    content: '第一行\n<b>第二行</b>',
    status: 'PUBLISHED',
    createdBy: { id: 1001 },
    images: { files: [{ url: expect.any(String) }] },
    headImageUrl: expect.stringMatching(/\/uploads\/.+\.jpg$/),
  });
});

it('edits a post', async () => {
  const world = await renderApp({ loggedIn: true });
  // The copy keeps the old field values even if the stored post is changed in place.
  const before = { ...world.posts.find(({ id }) => id === 70_012) };
  // While the query fails, the page must offer a retry and no save button, since an editor without
  // the loaded post could overwrite it with empty fields.
  world.mood.failing = 'article/query';
  await open('PostArticle', { id: 70_012 });
  await screen.findByRole('button', { name: '重试' });
  expect(screen.queryByRole('button', { name: '存为草稿' })).toBeNull();
  world.mood.failing = '';
  await press('重试');
  await screen.findByDisplayValue('在普洱，喝一杯刚烘好的咖啡');
  await screen.findByText('关联商品');
  await type(TITLE, '普洱的咖啡');
  const pictures = before.images?.files ?? [];
  await choosePhotos(photoOf('beans.jpg'));
  // The new picture is numbered after the existing ones.
  await screen.findByRole('button', { name: `图片 ${pictures.length + 1}` });
  await press('提交');
  await expectScreen('UgcCenter');
  // Starting from `before` proves that fields the user didn't touch, such as the text, survive the
  // update. `toEqual` treats `undefined` like a missing property.
  expect(world.posts.find(({ id }) => id === 70_012)).toEqual({
    ...before,
    images: { files: [...pictures, { url: expect.stringMatching(/\/uploads\/.+\.jpg$/) }] },
    title: '普洱的咖啡',
    updatedAt: expect.any(Number),
    english: undefined,
  });
});

it('saves a draft without publishing it, even with a long title', async () => {
  const world = await renderApp({ loggedIn: true });
  // One character more than a published title may have, which a draft accepts.
  const title = '云'.repeat(21);
  await open('PostArticle', { id: 70_102 });
  await screen.findByDisplayValue('滇池边的十二月');
  await type(TITLE, title);
  await press('存为草稿');
  await expectScreen('UgcCenter', { tab: 'drafts' });
  expect(world.posts.find(({ id }) => id === 70_102)).toMatchObject({ title, status: 'EDITING' });
});

it('doesn’t save a draft before its pictures are uploaded', async () => {
  const world = await renderApp({ loggedIn: true });
  const before = world.posts.length;
  await open('PostArticle');
  await type(TITLE, '云海');
  await type(TEXT, '日出');
  // Must come before the pictures are chosen, so that their uploads are still pending when the
  // draft is saved.
  const finishUploads = holdBack('upload-public');
  await choosePhotos(photoOf('1.jpg'), photoOf('2.jpg'));
  await press('存为草稿');
  await screen.findByText('图片上传中，请稍候');
  expect(world.posts).toHaveLength(before);
  await finishUploads();
  await screen.findByRole('button', { name: '图片 2' });
  // Presses again until the draft is stored, because a press is refused as long as the editor
  // still counts as uploading.
  await pressUntil('存为草稿', () => expect(world.posts).toHaveLength(before + 1));
  expect(world.posts[0]).toMatchObject({ title: '云海', status: 'EDITING' });
  expect(world.posts[0]?.images?.files).toHaveLength(2);
});

it('publishes the second draft with two items', async () => {
  const world = await renderApp({ loggedIn: true });
  const [draft] = world.posts.filter(({ status }) => status === 'EDITING');
  // Copies the first draft under a new id, so that a mix-up between the two drafts would show in
  // the stored posts.
  if (draft) world.posts.push({ ...draft, id: 70_103, title: '洱海的风', content: '骑了一圈' });
  const others = world.posts.filter(({ id }) => id !== 70_103);
  // A deep copy is needed because `others` holds the stored objects themselves. A shallow one
  // would change along with their nested values.
  const before = structuredClone(others);
  await open('UgcCenter');
  await press(/^草稿箱/);
  await press(/^洱海的风/);
  await screen.findByDisplayValue('骑了一圈');
  await type(TEXT, '骑了一圈，风很大');
  await press(/^关联商品/);
  await press('通勤双肩包 防泼水 15.6英寸电脑仓');
  await press(/^28英寸铝框托运箱/);
  // A search keeps the chosen items.
  await type('请输入关键字', '登机箱');
  fireEvent(screen.getByPlaceholderText('请输入关键字'), 'submitEditing');
  await waitFor(() => expect(screen.queryByRole('checkbox', { name: /^28英寸铝框托运箱/ })).toBeNull());
  // This third item joins the two chosen before the search, one of which the search has hidden.
  // Deleting one of the three leaves the two ids expected below.
  await press('20英寸前开盖登机箱 静音万向轮');
  await press(/^已选商品3件/);
  await pressNth('删除', 1);
  await press('下一步');
  await expectScreen('PostArticle', { id: 70_103 });
  await press('提交');
  await expectScreen('UgcCenter', { source: 'postArticle' });
  await screen.findByText('骑了一圈，风很大');
  await press('草稿箱(1)');
  await screen.findByText('滇池边的十二月');
  expect(screen.queryByText('洱海的风')).toBeNull();
  expect(world.posts.find(({ id }) => id === 70_103)).toEqual({
    ...draft,
    id: 70_103,
    status: 'PUBLISHED',
    title: '洱海的风',
    content: '骑了一圈，风很大',
    relationalIds: [30_102, 30_005],
    updatedAt: expect.any(Number),
    english: undefined,
  });
  expect(others).toEqual(before);
});

// Both answers lead to the drafts. They differ in what is stored: saving adds the new title to the
// existing draft, the other answer leaves that draft alone.
it.each([
  ['存为草稿', ['云海', '滇池边的十二月']],
  ['不保存', ['滇池边的十二月']],
])('asks before the link to the drafts discards a new post: %s', async (answer, drafts) => {
  const world = await renderApp({ loggedIn: true });
  await open('PostArticle');
  await fillIn();
  await press('前往我的草稿');
  await screen.findByText('您已经创建笔记，是否存为草稿？');
  // The page's header has a button with the same name.
  await pressNth(answer, -1);
  await expectScreen('UgcCenter', { tab: 'drafts' });
  await screen.findByText('滇池边的十二月');
  const stored = world.posts.filter(({ status }) => status === 'EDITING');
  expect(stored.map(({ title }) => title)).toEqual(drafts);
});

it('removes the last item from a post', async () => {
  const world = await renderApp({ loggedIn: true });
  const post = world.posts.find(({ id }) => id === 70_012);
  // Cuts the post down to one item, so a single deletion empties the list.
  post?.relationalIds.splice(1);
  const updated = watch('update-UGC');
  await open('PostArticle', { id: 70_012 });
  await press(/^关联商品/);
  await press(/^已选商品/);
  await press('删除');
  await press('下一步');
  await press('提交');
  await expectScreen('UgcCenter');
  // The request has to carry an explicit empty list. Leaving `products` out would not tell the
  // backend to remove the item.
  expect(updated).toMatchObject([{ products: [] }]);
});

it('keeps the changes to a draft if the session has expired and the user cancels the login', async () => {
  const world = await renderApp({ loggedIn: true });
  const draft = world.posts.find(({ status, createdBy }) => status === 'EDITING' && createdBy.id === 1001);
  await open('PostArticle', { id: draft?.id });
  await screen.findByDisplayValue(draft?.title ?? '');
  await type(TITLE, '云海');
  // Ends the session on the backend while the app still believes it is logged in, so the submit
  // leads to the login page.
  world.sessions.clear();
  await press('提交');
  await expectScreen('Login');
  NavigationService.pop();
  await expectScreen('PostArticle');
  // Gives a reload after the return time to finish. If one happened, it would replace the typed
  // title with the stored one.
  await wait(300);
  screen.getByDisplayValue('云海');
});

// The page of the new post stays in the navigation stack below the second editor, and its input
// must still be there after the other post is submitted.
it('keeps a new post while the user edits an older one', async () => {
  const world = await renderApp({ loggedIn: true });
  await open('AliasContent');
  await open('PostArticle');
  await type(TITLE, '云海');
  await open('ArticleProduct', { articleId: 70_012 });
  await press('更多');
  await press('编辑');
  await screen.findByDisplayValue('在普洱，喝一杯刚烘好的咖啡');
  await type(TITLE, '普洱的咖啡');
  await press('提交');
  await expectScreen('UgcCenter');
  expect(world.posts.find(({ id }) => id === 70_012)?.title).toBe('普洱的咖啡');
  await press('返回');
  await screen.findByDisplayValue('云海');
});

it.each([
  ['返回', TEXT],
  ['首页', TITLE],
])('asks before a press on %s discards a new post', async (button, field) => {
  await renderApp({ loggedIn: true });
  await open('PostArticle');
  await type(field, '云海');
  // `findByText` fails on several matches, so the double press must raise a single question.
  await pressTwice(button);
  await screen.findByText(/^当前文章尚未保存/);
  await pressNth('返回', -1);
  await expectScreen('Home');
});

// Goes through three cases: an unchanged draft and a changed published post are left without a
// question, and a changed draft is not.
it('asks before a press on Back discards the changes to a draft, but not to a published post', async () => {
  const world = await renderApp({ loggedIn: true });
  const draft = { id: 70_102 };
  await open('PostArticle', draft);
  await screen.findByDisplayValue('滇池边的十二月');
  await press('返回');
  await expectScreen('Home');
  await open('PostArticle', { id: 70_012 });
  await screen.findByDisplayValue('在普洱，喝一杯刚烘好的咖啡');
  await type(TEXT, '现磨');
  await press('返回');
  await expectScreen('Home');
  await open('PostArticle', draft);
  await screen.findByDisplayValue('滇池边的十二月');
  await type(TEXT, '红嘴鸥来了');
  await press('返回');
  await screen.findByText(/^当前文章尚未保存/);
  await pressNth('存为草稿', -1);
  await expectScreen('UgcCenter', { tab: 'drafts' });
  expect(world.posts.find(({ id }) => id === draft.id)).toMatchObject({
    content: '红嘴鸥来了',
    status: 'EDITING',
  });
});

it('asks before the home button of a login above a new post discards it', async () => {
  const world = await renderApp({ loggedIn: true });
  await open('PostArticle');
  await fillIn();
  world.sessions.clear();
  await press('提交');
  await expectScreen('Login');
  // Home would remove the login page and the editor below it, so the editor has to come back to
  // the front and ask first.
  await press('首页');
  await screen.findByText(/^当前文章尚未保存/);
  await expectScreen('PostArticle');
  await pressNth('返回', -1);
  await expectScreen('Home');
});

// The page treats a post by someone else as having no data and never settles on a form that could
// submit it.
it('doesn’t edit other users’ posts', async () => {
  await renderApp({ loggedIn: true });
  await open('PostArticle', { id: 70_001 });
  await screen.findByText('暂无数据');
  await waitFor(() => expect(screen.queryByRole('button', { name: '提交' })).toBeNull());
});
