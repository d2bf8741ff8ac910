import { expectScreen, type } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { watch } from '@test/watch';
import { fireEvent, screen } from '@testing-library/react-native';

jest.mock('@/platform/flags', () => ({ ...jest.requireActual('@/platform/flags'), isWechat: true }));

test.each(['comes', 'is lost'])(
  'who comes from WeChat binds a number and is back where it was asked for: the answer %s',
  async answer => {
    const stored = { authorized_from: JSON.stringify({ routeName: 'UserCenter' }) };
    const world = await renderApp({ stored });
    await open('WechatLogin', { code: 'c1', state: 's1' });
    await expectScreen('BindAccount');
    world.sms.push({ mobile: '13812345678', code: '123456', validUntil: Date.now() + 60_000 });
    watch('bind/mobile-by-sms-code', { lost: answer === 'is lost' });
    await type('手机号', '13812345678');
    await type('短信验证码', '123456');
    fireEvent.press(screen.getByRole('button', { name: '确认' }));
    await expectScreen('UserCenter');
    await screen.findByText('13812345678');
  },
);

test.each(['', 'current-user'])(
  'a link with a stranger’s code logs no member in as him: %s',
  async failing => {
    const world = await renderApp({ loggedIn: true });
    world.mood.failing = failing;
    const asked = watch('auth/wechat_mp');
    await open({ path: '/wechat_mp_higo?code=his&state=s1' });
    await expectScreen('Home');
    expect(asked).toEqual([]);
  },
);

test('who cannot be logged in through WeChat is told so and comes home', async () => {
  const world = await renderApp();
  world.mood.failing = 'wechat_mp';
  await open('WechatLogin', { code: 'c1', state: 's1' });
  await screen.findByText('微信授权登录失败，请联系客服解决');
  await expectScreen('Home');
});
