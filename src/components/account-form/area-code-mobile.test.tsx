import { type, wait } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { watch } from '@test/watch';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { appStorage } from '@/platform/storage';

const press = async (role: 'button' | 'radio', name: string | RegExp) =>
  fireEvent.press(await screen.findByRole(role, { name }));

test('the selected dialling code is stored on the phone and used by other forms', async () => {
  const world = await renderApp();
  world.mood.failing = 'mobileprefix';
  await open('Login');
  await press('button', '选择国家或地区 +86');
  await screen.findByText('系统繁忙，请稍后重试');
  world.mood.failing = '';
  await press('button', '重试');
  expect(await screen.findByRole('radio', { name: '中国 +86' })).toBeChecked();
  await press('radio', '中国香港 +852');
  await screen.findByRole('button', { name: '选择国家或地区 +852' });
  expect(JSON.parse((await appStorage.get('countryCode')) ?? '')).toEqual({ key: 'HK', value: '852' });

  const asked = watch('mobileprefix');
  await open('BindAccount');
  await screen.findByPlaceholderText('图片验证码');
  await press('button', '选择国家或地区 +852');
  expect(await screen.findByRole('radio', { name: '中国香港 +852' })).toBeChecked();
  await wait(100);
  expect(asked).toEqual([]);

  await press('radio', '中国澳门 +853');
  await waitFor(() => expect(world.captchas.size).toBe(1));
  await type('手机号', '13812345678');
  const [picture] = world.captchas.values();
  await type('图片验证码', picture && 'text' in picture ? picture.text : '');
  await press('button', '获取验证码');
  await waitFor(() => expect(world.sms).toMatchObject([{ mobile: '+853 13812345678' }]));
});
