import { HOST, logIn } from '@test/backend';
import { expectScreen } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { renderInShell } from '@test/render-in-shell';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { NavigationService } from '@/platform/navigation';
import { getCookies, setCookiesNative } from '@/utils/cookies';
import { FloatingBalloon } from './floating-balloon';
import { takeReturnRoute } from './login-intercept';

const navigate = jest.fn(() => true);

function pressBalloon() {
  const balloon = screen.getByRole('button', { name: '在线客服' });
  const touch = { touchHistory: { touchBank: [], numberActiveTouches: 0, mostRecentTimeStamp: 0 } };
  fireEvent(balloon, 'responderGrant', touch);
  fireEvent(balloon, 'responderRelease', touch);
}

const chatPage = expect.stringMatching(/\/olchat\/app\/\?.+&userId=kv%2F1001%3D%25$/);
const memberPage = `${HOST}/api/member/web/chat/h5?url=https%3A%2F%2Fm.test%2Fa%3Fb%3D1&token=t%2F1%3D%25`;

it.each([
  ['ONLINECHAT', 'WebPage', { url: chatPage, title: '在线客服', hideHeader: true }],
  ['https://m.test/a', 'WebPage', { url: 'https://m.test/a' }],
  ['/flight-search', { path: '/flight-search' }, undefined],
  ['login:https://m.test/a?b=1', 'WebPage', { url: memberPage }],
])('opens %s', async (target, screenName, params) => {
  NavigationService.setNavIntercept(navigate);
  setCookiesNative('tokenId=t/1%3D%; Path=/, korvana_identify_default=kv/1001%3D%; Path=/');
  await waitFor(async () => expect(await getCookies('tokenId')).toMatchObject({ value: 't/1%3D%' }));

  await renderInShell(<FloatingBalloon />, {
    appConfig: { floatingBalloonUrl: target },
    commonData: { user: { id: 1001 } },
  });
  await logIn();
  pressBalloon();
  await waitFor(() => expect(navigate).toHaveBeenLastCalledWith(screenName, params, expect.any(String)));
});

it.each([
  ['a visitor', false],
  ['a user with an expired session', true],
])('opens the login for %s and returns afterwards', async (_, loggedIn) => {
  const { sessions } = await renderApp({
    loggedIn,
    prepare: ({ appConfig }) => {
      appConfig.showFloatingBalloon = true;
    },
  });
  await open('AppSetting');
  await screen.findByText('设置');
  sessions.clear();
  pressBalloon();
  await expectScreen('Login');
  expect(await takeReturnRoute()).toEqual({ routeName: 'AppSetting', isOpen: true });
});
