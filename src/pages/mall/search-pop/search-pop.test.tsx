/*
 * Drives the search page in the full app and checks which word is searched for, what is stored and
 * which results page opens. Words stored earlier are handed to renderApp, so they exist before the
 * page reads them.
 */
import { expectScreen, press, type } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { announceLogout } from '@/utils/logout';
import { clearUserStorage, userStorage } from '@/utils/user-storage';

/**
 * Five words already fill the list, so a new one has to push out the oldest.
 */
const stored = { primary_search_history: JSON.stringify(['茶', '伞', '咖啡', '拼图', '毛毯']) };

test('typed, suggested and default words are searched for, and stored only for the current user', async () => {
  await renderApp({ stored });
  await open('SearchPop', { from: '分类页' });
  await screen.findByText('毛毯');
  await type('登机箱', '咖');
  // The spaces around the word must not keep its suggestions from being found.
  await type('登机箱', ' 挂耳 ');
  await press(/^云岭小粒咖啡/);
  await expectScreen('Search', { keyword: '云岭小粒咖啡 挂耳礼盒 10g×10包', from: '分类页' });

  await open('SearchPop', {});
  // Submits the field untouched, so the word has to come from the default.
  fireEvent(await screen.findByPlaceholderText('登机箱'), 'submitEditing');
  await expectScreen('Search', { keyword: '登机箱' });
  const words = await userStorage().getRecord('primary_search_history');
  // Two searches were added at the front, so 拼图 and 毛毯 have dropped off the end.
  expect(words).toEqual(['登机箱', '云岭小粒咖啡 挂耳礼盒 10g×10包', '茶', '伞', '咖啡']);

  announceLogout();
  await clearUserStorage();
  await open('SearchPop', {});
  await screen.findByText('热门搜索');
  await waitFor(() => expect(screen.queryByText('最近搜索')).toBeNull());
});

test('another search in a campaign or a shop stays there', async () => {
  await renderApp();
  const searchAgain = async (word: string) => {
    await press('搜索 茶');
    await expectScreen('SearchPop');
    await type('登机箱', word);
    fireEvent(screen.getByPlaceholderText('登机箱'), 'submitEditing');
  };
  await open('Search', { keyword: '茶', campaignId: 7101 });
  await searchAgain('咖啡');
  await expectScreen('Search', { keyword: '咖啡', campaignId: 7101 });
  await screen.findByText(/^云岭小粒咖啡/);
  expect(screen.queryByText(/^挂耳咖啡/)).toBeNull();

  await open('Search', { keyword: '茶', shopId: 5003 });
  await searchAgain('三亚');
  // The shop id went in as a number but arrives as text, because SearchPop declares it as text.
  await expectScreen('ShopHome', { shopId: '5003', keyword: '三亚', selectKey: 'item' });

  await open('SearchPop', {});
  await screen.findByText('最近搜索');
  await press('删除');
  await press('确定');
  await waitFor(() => expect(screen.queryByText('最近搜索')).toBeNull());
});
