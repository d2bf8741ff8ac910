/*
 * Checks in the running app when screens refetch, by what the user sees. The tests change the
 * simulated back end through `world`: `mood.failing` names the request that fails, and edits of
 * `accounts` stand for changes that the app can't know of. `holdBack` delays a response until the
 * function it returns is called, which makes the state in between visible.
 */
import type { World } from '@backend/world';
import { advanceMinutes } from '@test/backend';
import { press, pressNth, returnToApp } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { holdBack } from '@test/watch';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { NavigationService } from '@/platform/navigation';

/** Opens the contact list and fills in the form for a new contact. */
async function addContact() {
  // Stops before the form is submitted, so that each test can first delay or break a request.
  await open('TopContacts');
  await screen.findByText('周屿');
  await press('添加常用联系人');
  const [name, mobile] = await screen.findAllByPlaceholderText('请输入');
  fireEvent.changeText(name as never, '许眠');
  fireEvent.changeText(mobile as never, '13600001111');
}
const goBack = () => act(async () => NavigationService.pop());

let world: World;
beforeEach(async () => {
  world = await renderApp({ loggedIn: true });
});
afterEach(() => jest.restoreAllMocks());

test('the list shows its old rows after a form closes, and then the new one', async () => {
  await addContact();
  // Held back before the submit, or the new row could arrive before the old ones are checked.
  const answer = holdBack('contact/list');
  await press('确定');
  await screen.findByText('周屿');
  expect(screen.queryByText('许眠')).toBeNull();
  expect(screen.queryByRole('progressbar')).toBeNull();
  await answer();
  await screen.findByText('许眠');
});

test('a change appears even if the user went back before the response', async () => {
  await addContact();
  const answer = holdBack('contact/add');
  await press('确定');
  // The back end has stored the contact, but the app has no response yet. Going back now finds no
  // finished change, so the list has no reason to refetch.
  await waitFor(() => expect(world.accounts[0]?.contacts).toHaveLength(3));
  await goBack();
  await screen.findByText('周屿');
  expect(screen.queryByText('许眠')).toBeNull();
  // The refetch must follow this response, although the form that sent the request is closed.
  await answer();
  await screen.findByText('许眠');
});

test('a failed refetch keeps the old rows and is retried at the next return', async () => {
  await addContact();
  world.mood.failing = 'contact/list';
  await press('确定');
  await screen.findByText('周屿');
  // The list failed in a background refetch, which shows no toast.
  expect(screen.queryByText('系统繁忙，请稍后重试')).toBeNull();
  world.mood.failing = '';
  // Opens the form and leaves it without a change. Only the earlier failure, which marked the list
  // as outdated, can cause the refetch.
  await press('添加常用联系人');
  await goBack();
  await screen.findByText('许眠');
});

test('a failed change refetches the list', async () => {
  await open('TopContacts');
  await screen.findByText('周屿');
  // The contact was removed on another phone.
  const [account] = world.accounts;
  if (account) account.contacts = account.contacts.filter(({ contactName }) => contactName !== '周屿');
  // The action itself fails, so the row can only disappear through a refetch of the list.
  world.mood.failing = 'contact/remove';
  await pressNth('删除', 0);
  await press('确定');
  await waitFor(() => expect(screen.queryByText('周屿')).toBeNull());
});

test('a list that stayed open in the background is up to date when the user returns', async () => {
  await open('TopContacts');
  await screen.findByText('周屿');
  // The contact was removed on another phone.
  const [account] = world.accounts;
  if (account) account.contacts = account.contacts.filter(({ contactName }) => contactName !== '周屿');
  // Longer than the ten minutes after which data counts as old. The app has sent no change itself,
  // so age is the only reason to refetch.
  advanceMinutes(15);
  await returnToApp();
  await waitFor(() => expect(screen.queryByText('周屿')).toBeNull());
});

test('a retry also loads what has failed without a button of its own', async () => {
  world.mood.failing = 'item/content';
  await open('ArticleComment', { articleId: 70012 });
  const retry = await screen.findByText('重试');
  world.mood.failing = '';
  fireEvent.press(retry);
  await screen.findByText('评论(27)');
});

test('a retry says what fails again', async () => {
  const busy = '系统繁忙，请稍后重试';
  world.mood.failing = 'item/content';
  await open('ArticleComment', { articleId: 70012 });
  const retry = await screen.findByText('重试');
  // The first toast closes.
  await waitFor(() => expect(screen.getAllByText(busy)).toHaveLength(1));
  // Now the content loads and another request fails. A retry passes no action failure on to
  // `refetch`, so a record with `hasToast` may show its toast, which it doesn't after a failed
  // action.
  world.mood.failing = 'query-statistics';
  fireEvent.press(retry);
  // The error on the page has the same text as the toast. It has to go first, or the last line
  // could find it instead.
  await waitFor(() => expect(screen.queryByText('重试')).toBeNull());
  await screen.findByText(busy);
});
