/*
 * Checks linking and unlinking of social accounts against the test back end's account data.
 * `watch` records the bodies of the link requests, which shows that each channel sends its own
 * credentials. The tests pick buttons by position, so they depend on the row order in
 * `bindChannels`.
 */
import { press, pressNth, pressUntil } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { standIns } from '@test/stand-ins';
import { holdBack, watch } from '@test/watch';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import '@/platform/social-login';

test('unlinks only the chosen account, and links each with its own kind of credentials', async () => {
  const { accounts } = await renderApp({
    loggedIn: true,
    // Starts with QQ and WeChat linked, so the list has both kinds of row once it has loaded.
    prepare: ({ accounts: [lin] }) => Object.assign(lin ?? {}, { socialAccounts: ['qq', 'wechat'] }),
  });
  // Keeps the list request unanswered until `answer()` is called, so the loading state can be
  // inspected.
  const answer = holdBack('list-bound');
  await open('BindAccountManage');
  // Linking an account that is already linked could replace it.
  await screen.findByText('微信');
  expect(screen.queryByText('+绑定')).toBeNull();
  await answer();
  // Index 1 is the second linked row. QQ comes first in `bindChannels`, so this is WeChat.
  await pressNth('已绑定', 1);
  await press('确定');
  await waitFor(() => expect(accounts[0]?.socialAccounts).toEqual(['qq']));

  // Queries again on each call, because the buttons change after every refresh.
  const offers = () => screen.getAllByRole('button', { name: '+绑定' });
  await waitFor(() => expect(offers()).toHaveLength(2));
  const sent = watch('third-part/app/');
  // WeChat and Weibo are on offer at this point, in that order, so index 1 is Weibo.
  fireEvent.press(offers()[1] as never);
  await waitFor(() => expect(accounts[0]?.socialAccounts).toEqual(['qq', 'weibo']));
  expect(sent).toEqual([{ bind: true, accessToken: 'sina-token' }]);

  // Waits for the refreshed list. After that a single link button is left, the one for WeChat, and
  // its name is unambiguous.
  await waitFor(() => expect(screen.getAllByRole('button', { name: '已绑定' })).toHaveLength(2));
  await pressUntil('+绑定', () => expect(accounts[0]?.socialAccounts).toEqual(['qq', 'weibo', 'wechat']));
  expect(sent[1]).toEqual({ bind: true, code: 'wechat-code' });
});

test('offers only the accounts whose apps the phone has', async () => {
  const { accounts } = await renderApp({
    loggedIn: true,
    prepare: ({ accounts: [lin] }) => Object.assign(lin ?? {}, { socialAccounts: [] }),
  });
  // WeChat and Weibo are missing here, so their rows must disappear.
  standIns.socialLogin.channels = ['qq', 'apple'];
  await open('BindAccountManage');
  await waitFor(() => expect(screen.getAllByRole('button', { name: '+绑定' })).toHaveLength(2));
  const sent = watch('third-part/app/');
  await pressNth('+绑定', 0);
  // Until QQ shows as linked, two buttons share the name that the next step presses.
  await screen.findByRole('button', { name: '已绑定' });
  await pressUntil('+绑定', () => expect(accounts[0]?.socialAccounts).toEqual(['qq', 'apple_app']));
  expect(sent).toEqual([
    { bind: true, accessToken: 'qq-token', openId: 'qq-user' },
    { bind: true, authorizationCode: 'apple-code', identityToken: 'apple-token', appleUserId: 'apple-user' },
  ]);
});
