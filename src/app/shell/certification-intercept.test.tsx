import { open, renderApp } from '@test/render-app';
import { act } from '@testing-library/react-native';
import { NavigationService } from '@/platform/navigation';
import { appStorage } from '@/platform/storage';
import { CERTIFICATION_RETURN_KEY, certificationIntercept } from './certification-intercept';

test('opens the certification in place of the screen, once that is stored to come back to', async () => {
  await renderApp();
  await open('RAactivity', { campaignId: '7', pointPassword: 'e10adc39' });
  let stored = () => {};
  const set = jest.spyOn(appStorage, 'set').mockReturnValue(
    new Promise(resolve => {
      stored = resolve;
    }),
  );
  act(() => {
    certificationIntercept({ userName: '林晓航' });
  });
  expect(NavigationService.getCurrentNav()?.name).toBe('RAactivity');
  await act(async () => stored());
  expect(NavigationService.getCurrentNav()).toMatchObject({
    name: 'CreateCertification',
    params: { userName: '林晓航' },
  });
  expect(set).toHaveBeenCalledWith(
    CERTIFICATION_RETURN_KEY,
    '{"routeName":"RAactivity","params":{"campaignId":"7"}}',
  );

  await act(async () => NavigationService.pop());
  expect(NavigationService.getCurrentNav()?.name).toBe('Home');
});
