/*
 * Tests the settings page through its rows: the logout, the certification and the screen behind
 * each entry. The certification row also serves as a probe, since its target shows whether the app
 * still holds the data of a certified member.
 */
import { expectScreen, press, wait } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { standIns } from '@test/stand-ins';
import { act, screen } from '@testing-library/react-native';
import { NavigationService } from '@/platform/navigation';
import { appStorage } from '@/platform/storage';

/** Only certified members see their certification. Others are asked to certify. */
async function expectCertificationScreen(name: string) {
  await open('UserSetting');
  await press('实名认证');
  await expectScreen(name);
}

test('a logout removes the member’s data from the phone, unless the request fails', async () => {
  const login = JSON.stringify({ tokenId: { value: 'tokenId=abc' } });
  const world = await renderApp({ loggedIn: true, stored: { native_cookies: login } });
  // Gives the logout a push alias to remove. Without one, the check for an empty object below
  // would prove nothing.
  standIns.push.aliases.aliasName = '1001';
  await expectCertificationScreen('UserCertification');

  await open('UserSetting');
  world.mood.failing = 'logout';
  await press('退出登录');
  await press('确定退出');
  await screen.findByText('系统繁忙，请稍后重试');
  // A failed logout must leave the stored login untouched, or the phone would forget a session
  // that still exists.
  expect(await appStorage.get('native_cookies')).toBe(login);

  world.mood.failing = '';
  await wait(1000);
  await press('退出登录');
  await press('确定退出');
  await expectScreen('Home');
  expect(world.sessions.size).toBe(0);
  expect(standIns.push.aliases).toEqual({});
  // The member was certified before, so being asked to certify shows that their data is gone.
  await expectCertificationScreen('CreateCertification');
  expect(screen.queryByText('退出登录')).toBeNull();
  expect(await appStorage.get('native_cookies')).toBeNull();
});

test('each row of the settings opens its screen, and the English web site opens logged in', async () => {
  const login = JSON.stringify({ tokenId: { value: 'tokenId=abc' } });
  await renderApp({ loggedIn: true, stored: { native_cookies: login } });
  await open('UserSetting');
  for (const [row, name, params] of [
    ['个人资料', 'UserInfo'],
    ['修改密码', 'UpdatePassword'],
    ['注销账号', 'Cancellation'],
    ['地址管理', 'AddressManage'],
    ['设置', 'AppSetting'],
    ['《Cookie政策》', 'Article', { articleId: 6010 }],
    ['《隐私政策》', 'Article', { articleId: 4009 }],
  ] as const) {
    await press(row);
    await expectScreen(name, params);
    // Returns to the settings, where the next row is pressed.
    await act(async () => NavigationService.pop());
  }
  await press('切换到英文版(English)');
  await expectScreen('WebPage');
  const { url } = NavigationService.getParams();
  // The token is the part after the equals sign in the stored cookie: `tokenId=abc` gives `abc`.
  const { searchParams } = new URL(String(url));
  expect(Object.fromEntries(searchParams)).toEqual({
    url: 'https://app.korvana.test/pages/en',
    token: 'abc',
  });
  expect(await appStorage.get('lang')).toBe('en-US');
});
