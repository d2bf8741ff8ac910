import { open, renderApp } from '@test/render-app';
import { act, waitFor } from '@testing-library/react-native';
import { NavigationService } from '@/platform/navigation';
import { appStorage } from '@/platform/storage';
import { CERTIFICATION_RETURN_KEY, certificationIntercept } from './certification-intercept';
import { takeReturnRoute } from './login-intercept';

test('opens the certification in place of the screen, once that is stored to come back to', async () => {
  await renderApp();
  await open('RAactivity', { campaignId: '7', pointPassword: 'e10adc39' });
  let stored = () => {};
  const write = appStorage.set;
  const set = jest.spyOn(appStorage, 'set').mockImplementation(async (key, value) => {
    await new Promise<void>(resolve => {
      stored = resolve;
    });
    await write(key, value);
  });
  act(() => {
    certificationIntercept({ userName: '林晓航' });
  });
  await waitFor(() => expect(set).toHaveBeenCalled());
  expect(NavigationService.getCurrentNav()?.name).toBe('RAactivity');
  await act(async () => stored());
  expect(NavigationService.getCurrentNav()).toMatchObject({
    name: 'CreateCertification',
    params: { userName: '林晓航' },
  });
  expect(await takeReturnRoute(CERTIFICATION_RETURN_KEY)).toEqual({
    routeName: 'RAactivity',
    params: { campaignId: '7' },
  });

  await act(async () => NavigationService.pop());
  expect(NavigationService.getCurrentNav()?.name).toBe('Home');
});
