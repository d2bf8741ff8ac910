/*
 * Walks through the article centre in the rendered app: category filter, title search, stored
 * history and opening an article. The steps build on each other, as the history used at the end
 * comes from the two searches before it.
 */
import { expectScreen, press, type } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { userStorage } from '@/utils/user-storage';

const PLACEHOLDER = '请输入文章标题';

async function search(word: string) {
  await press('搜索');
  await type(PLACEHOLDER, word);
  fireEvent(screen.getByPlaceholderText(PLACEHOLDER), 'submitEditing');
}

it('finds articles by category and by title, and keeps the search history', async () => {
  await renderApp();
  await open({ path: '/article-center' });
  await screen.findByText('每月28日会员日：商城好物95折');
  await press('旅行攻略');
  await waitFor(() => expect(screen.queryByText('每月28日会员日：商城好物95折')).toBeNull());
  await screen.findByText('大理三天两夜：苍山、洱海与一顿白族早饭');
  expect(screen.queryByText('每月28日会员日：商城好物95折')).toBeNull();

  await search('积分');
  await expectScreen('SearchArticles', { keyword: '积分' });
  await screen.findByText('如何累积积分');
  // Results aren't bound to a category, so no tabs may be left.
  expect(screen.queryByRole('tab')).toBeNull();
  await search('丽江');
  await screen.findByText(/^丽江不踩坑/);
  await waitFor(() => expect(screen.queryByText('如何累积积分')).toBeNull());
  // The latest word comes first: 积分 was searched before 丽江.
  expect(await userStorage().getRecord('article-search-his')).toEqual(['丽江', '积分']);

  await press('搜索');
  await press('积分');
  await screen.findByText('如何累积积分');
  await press(/^如何累积积分/);
  await expectScreen('Article', { articleId: 20_002 });
});
