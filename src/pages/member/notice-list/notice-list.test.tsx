/*
 * Checks that pressing a notice opens its article with the matching title and id.
 */
import { expectScreen, press } from '@test/person';
import { open, renderApp } from '@test/render-app';

test('opens the chosen notice', async () => {
  await renderApp({ loggedIn: true });
  await open('NoticeList');
  await press(/新航季航班时刻已更新/);
  await expectScreen('Article', { title: '新航季航班时刻已更新', articleId: 81_010 });
});
