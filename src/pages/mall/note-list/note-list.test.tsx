/*
 * Tests the note list in the rendered app, from the route to the stored like. One test likes a
 * note and visits the page again, the other opens an item that has no notes.
 */
import { SHOWCASE } from '@backend/seed/mall/showcase';
import { open, renderApp } from '@test/render-app';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

test('a like of a note is counted and stored', async () => {
  const world = await renderApp({ loggedIn: true });
  await open({ path: `/items/notes/${SHOWCASE.variants}` });
  // Finds the button anew for each use, because the page is opened twice and an earlier element
  // would be outdated.
  const like = async () => (await screen.findAllByRole('button', { name: '点赞' }))[0] as never;
  fireEvent.press(await like());
  await screen.findByText('19');
  await waitFor(() =>
    expect(world.accounts[0]?.operations[0]).toMatchObject({
      targetType: 'UGC_ARTICLE',
      targetOwner: { id: world.accounts[0]?.user.id },
      opType: 'LIKE',
    }),
  );
  // Leaving and opening the page again shows that the like outlasts the first visit.
  await open('Home');
  await open({ path: `/items/notes/${SHOWCASE.variants}` });
  await waitFor(async () => expect(await like()).toHaveProp('aria-pressed', true));
  screen.getByText('19');
});

test('an item without notes says so', async () => {
  await renderApp();
  await open({ path: `/items/notes/${SHOWCASE.plain}` });
  await screen.findByText('暂无数据');
  await screen.findByText('相关笔记');
});
