/*
 * Drives the comment page of one post through the rendered app, and checks both what the screen
 * shows and what ends up in `world.comments`. Each test renders the app anew, opens the same path
 * and acts as a user, while `watch`, `holdBack` and `world.mood` make answers get lost, fail or
 * come late. Much of it concerns drafts and retries: a comment may be stored although its response
 * never arrives, and an upload may end after the input was closed. A new comment is expected at
 * index 0 of `world.comments`.
 */
import { choosePhotos, photoOf } from '@test/album';
import { setClock } from '@test/clock';
import { expectScreen, press, returnToApp, type, wait } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { holdBack, watch } from '@test/watch';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { NavigationService } from '@/platform/navigation';
import type { CommentReply } from '@/services/types/content';
import { DAY } from '@/utils/constants/durations';

/**
 * Both ids come back in the requests: 70012 as `targetId`, and 1001 as the id of `targetOwner`.
 */
const COMMENTS = { path: '/article-comment/70012?ownerId=1001' };
/**
 * Finds only the input for a new comment. The placeholder of a reply contains a name, so the tests
 * look that input up themselves.
 */
const field = () => screen.findByPlaceholderText('说点什么吧… …');
/** Waits, because the input may be rendering again. */
const expectDraft = (words: string, placeholder = '说点什么吧… …') =>
  waitFor(() => expect(screen.getByPlaceholderText(placeholder)).toHaveDisplayValue(words));
const send = async () => fireEvent(await field(), 'submitEditing');

it('comments on a post, replies and deletes the comment', async () => {
  const world = await renderApp({ loggedIn: true });
  const commentsOnPost = () => world.comments.filter(({ targetId }) => targetId === 70_012);
  // Counted before the first action, so that the later checks don't depend on how many comments
  // the test data holds.
  const before = commentsOnPost().length;
  await open(COMMENTS);
  await screen.findByRole('heading', { name: '评论(27)' });
  // Only own comments can be deleted.
  fireEvent(screen.getByText('收藏了，国庆就去这里。'), 'longPress');
  expect(screen.queryByRole('button', { name: '删除' })).toBeNull();
  // Deleted comments can't be replied to.
  await act(async () => fireEvent.press(screen.getByText('该评论已被删除')));
  expect(screen.queryByPlaceholderText(/^回复/)).toBeNull();
  await press('说点什么吧… …');
  // Submits an empty input, which must not store anything.
  await send();
  // The next submission only counts after a pause.
  await wait(600);
  expect(commentsOnPost()).toHaveLength(before);
  // The markup must appear literally, as line breaks or tags that were interpreted would make the
  // search for the exact text fail.
  const words = '<b>真香</b><script>alert(1)</script>';
  // The comment is stored, but the response is lost.
  watch('/comment/create', { lost: true });
  await type('说点什么吧… …', words);
  const input = await field();
  // Submits twice without a pause. Only one comment may result, so the heading goes from 27 to 28
  // and not to 29.
  fireEvent(input, 'submitEditing');
  fireEvent(input, 'submitEditing');
  await screen.findByRole('heading', { name: '评论(28)' });
  await screen.findByText(words);

  fireEvent.press(screen.getByText(words));
  await type('回复：晓航', '下周还去');
  fireEvent(screen.getByPlaceholderText('回复：晓航'), 'submitEditing');
  await screen.findByText('下周还去');
  // One comment and one reply were added, although the response to the comment was lost.
  expect(commentsOnPost()).toHaveLength(before + 2);

  fireEvent(screen.getByText(words), 'longPress');
  await press('删除');
  await press('确定');
  // 27 comments, plus the new one and its reply, minus the deleted one, make 28. The reply
  // outlives the comment that it answers.
  await screen.findByRole('heading', { name: '评论(28)' });
  expect(screen.queryByText(words)).toBeNull();
  screen.getByText('下周还去');

  await press('说点什么吧… …');
  await type('说点什么吧… …', '明年再去');
  await send();
  // A `parentId` of -1 marks a comment on the post itself, so the earlier reply must not have left
  // its target behind in the composer.
  await waitFor(() => expect(world.comments[0]).toMatchObject({ content: '明年再去', parentId: -1 }));
});

it('updates the age of the comments when the user returns after days', async () => {
  await renderApp({ loggedIn: true });
  await open(COMMENTS);
  await screen.findAllByText('1天前');
  // Shifts the clock by two days, so an age of one day becomes three. The opposite shift in
  // `finally` also runs after a failure, which keeps the change from reaching later tests.
  setClock(2 * DAY);
  try {
    await returnToApp();
    await screen.findAllByText('3天前');
  } finally {
    setClock(-2 * DAY);
  }
});

it('doesn’t post a comment twice when the response is lost', async () => {
  const world = await renderApp({ loggedIn: true });
  await open(COMMENTS);
  await press('说点什么吧… …');
  await type('说点什么吧… …', '左边靠窗');
  const sent = watch('/comment/create', { lost: true });
  // The lookup that follows a lost response fails as well. The composer then can't tell whether
  // the comment was posted, so it shows the error and keeps the draft.
  world.mood.failing = 'page-comment';
  await send();
  await waitFor(() => expect(world.comments[0]?.content).toBe('左边靠窗'));
  await screen.findByText(/请先核实是否已提交成功/);
  await press('说点什么吧… …');
  await expectDraft('左边靠窗');
  // The lookup works again. The draft is unchanged and so has the same key in `unconfirmed`, which
  // makes the composer look for the comment before it posts. It finds it, and `sent` stays at one
  // request.
  world.mood.failing = '';
  await send();
  await screen.findByText('左边靠窗');
  expect(sent).toHaveLength(1);
});

it('keeps a comment that couldn’t be sent, and waits for the upload of a picture', async () => {
  const world = await renderApp({ loggedIn: true });
  await open(COMMENTS);
  await press('说点什么吧… …');
  await choosePhotos(photoOf('0.jpg'));
  // Removes the chosen picture from the draft; no comment is deleted here.
  await press('删除');
  await type('说点什么吧… …', '左边靠窗');
  world.mood.failing = 'comment/create';
  await send();
  await screen.findByText('系统繁忙，请稍后重试');
  world.mood.failing = '';
  // Waits until the old input is gone, so that the next check reads the reopened one.
  await waitFor(() => expect(screen.queryByPlaceholderText('说点什么吧… …')).toBeNull());
  await press('说点什么吧… …');
  await expectDraft('左边靠窗');
  // The first picture was removed.
  expect(screen.queryByRole('button', { name: '删除' })).toBeNull();

  // Delays the answers, so that the comment can be submitted while the picture is still uploading.
  // The request must contain the address of the upload all the same.
  world.mood.delay = 300;
  await choosePhotos(photoOf('1.jpg'));
  await type('说点什么吧… …', '左边靠窗，记得早点值机');
  const sent = watch('/comment/create');
  await send();
  await waitFor(() => expect(sent).toHaveLength(1));
  expect(sent).toEqual([
    {
      targetId: '70012',
      targetType: 'UGC_ARTICLE',
      targetOwner: { id: '1001' },
      content: '左边靠窗，记得早点值机',
      images: { files: [{ url: expect.stringMatching(/\/uploads\/.+\.jpg$/) }] },
    },
  ]);
});

it('keeps the draft of a reply for its own comment, with a picture that is uploaded later', async () => {
  await renderApp({ loggedIn: true });
  await open(COMMENTS);
  fireEvent.press(await screen.findByText('收藏了，国庆就去这里。'));
  await type('回复：云上小满', '一起去吗？');
  // The upload stays pending until `finishUpload` is called, which happens while the input for
  // another comment is open.
  const finishUpload = holdBack('upload-public');
  await choosePhotos(photoOf('1.jpg'));
  act(() => DeviceEventEmitter.emit('hardwareBackPress'));
  // The input is still closing.
  fireEvent.press(screen.getByText('我去年拍的，也是这家。'));
  // Drafts are kept by the id of the comment that they answer, so this input starts empty.
  expect(await screen.findByPlaceholderText('回复：山风')).toHaveDisplayValue('');
  await finishUpload();
  // Back ignores the second press of a double press.
  await wait(300);
  act(() => DeviceEventEmitter.emit('hardwareBackPress'));
  fireEvent.press(screen.getByText('收藏了，国庆就去这里。'));
  expect(await screen.findByPlaceholderText('回复：云上小满')).toHaveDisplayValue('一起去吗？');
  // The button belongs to the picture: it has joined the draft of the first reply, not of the one
  // that was open when the upload ended.
  screen.getByRole('button', { name: '删除' });
});

it('sends the picture that was selected last, even if an earlier upload takes longer', async () => {
  const world = await renderApp({ loggedIn: true });
  await open(COMMENTS);
  await press('说点什么吧… …');
  const stored: string[] = [];
  let release = () => {};
  // The executor runs at once, so `release` already resolves the promise when the uploads start.
  const isFree = new Promise<void>(resolve => {
    release = resolve;
  });
  watch('upload-public', {
    async change(answer) {
      const text = await answer.text();
      // `push` returns the new length, so only the first answer is held back and the second passes
      // straight through.
      if (stored.push(text) === 1) await isFree;
      // The body of `answer` was consumed by `text()`, so the app needs a new response with the
      // same status and headers.
      return new Response(text, answer);
    },
  });
  await choosePhotos(photoOf('1.jpg'));
  // Makes sure that the first picture is the one held back before the second is chosen.
  await waitFor(() => expect(stored).toHaveLength(1));
  await choosePhotos(photoOf('2.jpg'));
  await screen.findByRole('button', { name: '删除' });
  await act(async () => release());
  await send();
  await waitFor(() => expect(world.comments[0]?.images?.files).toHaveLength(1));
  // `stored[1]` is the answer to the second upload. The first one ended later and must not replace
  // it.
  expect(stored[1]).toContain(world.comments[0]?.images?.files?.[0]?.url);
});

it('doesn’t restore a comment that was sent before the upload of an earlier picture has ended', async () => {
  const world = await renderApp({ loggedIn: true });
  await open(COMMENTS);
  await press('说点什么吧… …');
  await type('说点什么吧… …', '真香');
  const finishUpload = holdBack('upload-public');
  await choosePhotos(photoOf('1.jpg'));
  act(() => DeviceEventEmitter.emit('hardwareBackPress'));
  await waitFor(() => expect(screen.queryByPlaceholderText('说点什么吧… …')).toBeNull());
  // Opening the input again registers a new object in `openings`, so the pending upload now
  // belongs to an outdated opening.
  await press('说点什么吧… …');
  await send();
  await waitFor(() => expect(world.comments[0]).toMatchObject({ content: '真香' }));
  // The late upload reports a draft that still contains the sent text. The composer must drop it,
  // or the input would open with that text again.
  await finishUpload();
  await press('说点什么吧… …');
  await expectDraft('');
});

it('shows all replies to a comment, and replies to a comment from a link', async () => {
  const world = await renderApp({ loggedIn: true });
  await open(COMMENTS);
  await press('查看更多回复');
  await expectScreen('UGCCommentDetail');
  const lastReply = '回复 靠窗座位37A: 左边，快落地的时候能看到茶山。';
  await screen.findByText(lastReply);
  // A listed reply starts with the name of the person it answers, while the placeholder names its
  // author, here Nora.
  fireEvent.press(screen.getByText('回复 云上小满: 国庆人会很多，建议早上去。'));
  await type('回复：Nora', '谢谢！');
  let isListedAsSent = false;
  const sent = watch<CommentReply>('/comment/reply', {
    change() {
      // The reply is already stored at this point. Moving it below the `topId` that was sent
      // imitates the second kind of back end.
      if (isListedAsSent) Object.assign(world.comments[0] ?? {}, { topId: sent.at(-1)?.topId });
      throw new TypeError('offline');
    },
  });
  fireEvent(screen.getByPlaceholderText('回复：Nora'), 'submitEditing');
  const idOf = (words: string) => world.comments.find(({ content }) => content === words)?.id;
  const id = idOf('收藏了，国庆就去这里。');
  await waitFor(() =>
    expect(sent).toEqual([
      {
        targetId: '70012',
        targetType: 'UGC_ARTICLE',
        content: '谢谢！',
        parentId: idOf('国庆人会很多，建议早上去。'),
        topId: id,
      },
    ]),
  );

  // Back ends may list a reply to a reply below the first comment, or below the `topId` that was sent.
  for (const [index, words] of ['坐左边！', '左边！'].entries()) {
    // The first round leaves the reply below the first comment, and the second lists it below the
    // sent `topId`. The composer has to find it in both places.
    isListedAsSent = index === 1;
    await press(lastReply);
    await type('回复：晓航', words);
    fireEvent(screen.getByPlaceholderText('回复：晓航'), 'submitEditing');
    await waitFor(() => expect(sent).toHaveLength(2 + index));
    // The answered reply is itself a reply to a reply, so `topId` is its direct parent and not the
    // first comment of the thread.
    expect(sent.at(-1)).toMatchObject({
      content: words,
      parentId: idOf('左边，快落地的时候能看到茶山。'),
      topId: idOf('从昆明过去坐哪边靠窗好看？'),
    });
    // The reply was posted although its response was lost, so no draft is left.
    await press(lastReply);
    await expectDraft('', '回复：晓航');
  }
  await open({ path: `/ugc/comment-detail/${id}?articleId=70012` });
  await press('回复：');
  await type('回复：', '周末见');
  fireEvent(screen.getByPlaceholderText('回复：'), 'submitEditing');
  // The input without a name answers the first comment of the thread, so `parentId` and `topId`
  // are the same.
  await waitFor(() =>
    expect(world.comments[0]).toMatchObject({ content: '周末见', topId: id, parentId: id }),
  );
  fireEvent(screen.getByText(/八点半，主人自己也起得早/), 'longPress');
  await press('删除');
  await press('确定');
  await screen.findByText('该评论已被删除');
  expect(screen.queryByText(/八点半/)).toBeNull();
  screen.getByText(/几点开门呀/);
  // The link has opened a second screen.
  for (const name of ['UGCCommentDetail', 'ArticleComment']) {
    await act(async () => NavigationService.pop());
    await expectScreen(name);
  }
  // Four replies were added, and one of them deleted.
  await screen.findByRole('heading', { name: '评论(30)' });
});

it('lets visitors read comments, and opens the login when they write one', async () => {
  await renderApp();
  await open(COMMENTS);
  await screen.findByText('收藏了，国庆就去这里。');
  fireEvent.press(screen.getByText('查看图片'));
  const picture = { url: 'https://app.korvana.test/pictures/posts/terraces.webp' };
  // The query throws as long as no element has this address, which makes `waitFor` try again until
  // the picture is open.
  await waitFor(() => screen.UNSAFE_getAllByProps(picture));
  act(() => DeviceEventEmitter.emit('hardwareBackPress'));
  await press('说点什么吧… …');
  await expectScreen('Login');
});
