/*
 * Follows users across several screens: publishing and deleting a post, going back after a first
 * post, and answering a comment from a message. The tests check the screen that is reached as well
 * as the data in `world`. `drag` supplies the touch events for sorting pictures.
 */
import { choosePhotos, photoOf } from '@test/album';
import { expectScreen, press, pressUntil, type, wait } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { rewrite, watch } from '@test/watch';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

/** Drags a picture to the right by a number of cells. */
function drag(name: string, cells: number) {
  // The button itself may not handle touches, so the loop climbs to the nearest ancestor with
  // responder handlers.
  let cell = screen.getByRole('button', { name });
  while (!cell.props.onMoveShouldSetResponderCapture) cell = cell.parent as typeof cell;
  // A pan responder computes the distance from this touch history and not from the event's own
  // position. One finger starts at 0 and is now at `currentPageX`.
  const touch = (currentPageX: number, currentTimeStamp: number) => ({
    touchHistory: {
      numberActiveTouches: 1,
      indexOfSingleActiveTouch: 0,
      mostRecentTimeStamp: currentTimeStamp,
      touchBank: [
        {
          touchActive: true,
          startPageX: 0,
          startPageY: 0,
          startTimeStamp: 1,
          previousPageX: 0,
          previousPageY: 0,
          previousTimeStamp: 1,
          currentPageX,
          currentPageY: 0,
          currentTimeStamp,
        },
      ],
    },
  });
  // Makes a cell 100 wide, so that `cells * 100` is a whole number of cells.
  fireEvent(cell, 'layout', { nativeEvent: { layout: { width: 100, height: 100 } } });
  fireEvent(cell, 'responderGrant', touch(0, 1));
  // The timestamp must differ from the one before, because a pan responder ignores a move whose
  // time it has already processed.
  fireEvent(cell, 'responderMove', touch(cells * 100, 2));
  fireEvent(cell, 'responderRelease', touch(cells * 100, 3));
}

it('publishes a post with sorted pictures and an item, then deletes it', async () => {
  const world = await renderApp({ loggedIn: true });
  // Stays below the editor, so that Back can return to it after publishing.
  await open('AliasContent');
  await open('PostArticle');
  await choosePhotos(photoOf('1.jpg'), photoOf('2.jpg'));
  await screen.findByRole('button', { name: '图片 2' });
  await type('有标题可以获得更多赞哦', '云海');
  await type('展开说说，你写的文字我们都很喜欢', '清晨五点');
  await press(/关联商品/);
  await press('20英寸前开盖登机箱 静音万向轮');
  await press('通勤双肩包 防泼水 15.6英寸电脑仓');
  await press('下一步');
  await expectScreen('PostArticle');
  drag('图片 1', 1);
  await wait(400);
  // The list of the user's posts doesn't contain their pictures.
  rewrite('page-personal', { images: undefined });
  // The first two responses are lost. The next attempts must update the same post.
  const count = world.posts.length;
  // Keeps the `fetch` from before `watch`. Putting it back ends the losses, so the third attempt
  // gets its answer.
  const { fetch } = global;
  watch('UGC', { lost: true });
  await pressUntil('提交', () => expect(world.posts[0]?.title).toBe('云海'));
  await type('有标题可以获得更多赞哦', '云海之上');
  await pressUntil('提交', () => expect(world.posts[0]?.title).toBe('云海之上'));
  global.fetch = fetch;
  await pressUntil('提交', () => expect(screen.queryByText('创建成功')).toBeTruthy());
  // The post was submitted under two titles and several times, but only one was added.
  expect(world.posts).toHaveLength(count + 1);
  const [post] = world.posts;
  // The names are in the order of upload. Dragging the first of two pictures by one cell swaps
  // them, hence the reversed list below.
  const stored = [...world.uploads.keys()].map(name => ({ url: `/pictures/uploads/${name}` }));
  expect(post).toMatchObject({
    articleType: 'UGC',
    status: 'PUBLISHED',
    title: '云海之上',
    content: '清晨五点',
    images: { files: stored.reverse() },
    relationalIds: [30_005, 30_102],
  });

  await expectScreen('UgcCenter');
  await press('返回');
  await expectScreen('AliasContent');
  fireEvent.press(await screen.findByText('清晨五点'));
  await press('更多');
  await press('删除');
  await press('确定');
  await expectScreen('AliasContent');
  await waitFor(() => expect(screen.queryByText('清晨五点')).toBeNull());
});

it('leaves the user’s posts with one press on Back after the first post', async () => {
  await renderApp({
    loggedIn: true,
    // Starts without posts, so that the list of the user's posts is empty when it opens.
    prepare(world) {
      world.posts = [];
    },
  });
  await open('ServiceCenter');
  await open('UgcCenter');
  await press('我要发布');
  await expectScreen('PostArticle');
  await choosePhotos(photoOf('1.jpg'));
  await screen.findByRole('button', { name: '图片 1' });
  await type('有标题可以获得更多赞哦', '云海');
  await type('展开说说，你写的文字我们都很喜欢', '清晨五点');
  await press('提交');
  await expectScreen('UgcCenter');
  await screen.findByText('清晨五点');
  // One press must be enough: neither the editor nor a second list may remain above
  // `ServiceCenter`.
  await press('返回');
  await expectScreen('ServiceCenter');
});

it('opens a post’s comments from a message, replies and deletes the reply', async () => {
  const world = await renderApp({ loggedIn: true });
  await open('MessageCenter');
  await press(/您的笔记正在热议/);
  // The first press opens the group in the message center, and the second opens the message of the
  // same title in the list.
  await press(/您的笔记正在热议/);
  await expectScreen('ArticleComment', { articleId: '70012' });
  // Evaluated again on each attempt of `waitFor`, since the message is marked as read some time
  // after it was opened.
  const unread = () => world.accounts[0]?.letters.filter(({ typeId, isRead }) => typeId === 4 && !isRead);
  await waitFor(() => expect(unread()).toHaveLength(2));

  const before = world.comments.length;
  fireEvent.press(await screen.findByText(/请问这家庄园需要提前预约吗/));
  await type('回复：嘉树', '不用，周末人多些');
  fireEvent(screen.getByPlaceholderText('回复：嘉树'), 'submitEditing');
  // A pattern is used because a listed reply can have the name of the answered person in front of
  // its text.
  fireEvent(await screen.findByText(/不用，周末人多些/), 'longPress');
  expect(world.comments).toHaveLength(before + 1);
  await press('删除');
  await press('确定');
  await waitFor(() => expect(screen.queryByText(/不用，周末人多些/)).toBeNull());
});
