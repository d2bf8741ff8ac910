/*
 * Checks that the certification opens only after the return route has been stored. The test holds
 * back that write, finds the old screen still open, then lets the write finish and expects the
 * certification in its place.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { expectScreen } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { act, waitFor } from '@testing-library/react-native';
import { NavigationService } from '@/platform/navigation';
import { certificationIntercept } from './certification-intercept';
import { takeReturnRoute } from './login-intercept';

test('replaces the screen with the certification after the return route is stored', async () => {
  await renderApp({
    loggedIn: true,
    prepare({ accounts: [account] }) {
      Object.assign(account?.member ?? {}, { verifyStatus: 'UNVERIFIED' });
    },
  });
  // The password must not reach the storage: the route read back below has just `campaignId`.
  await open('RAactivity', { campaignId: '7', pointPassword: 'e10adc39' });
  let stored = () => {};
  const set = jest.spyOn(AsyncStorage, 'setItem').mockImplementation(async (key, value) => {
    if (key === 'certification_from') {
      await new Promise<void>(resolve => {
        stored = resolve;
      });
    }
    // Uses `multiSet`, because `setItem` is the mock itself and would call itself endlessly.
    await AsyncStorage.multiSet([[key, value]]);
  });
  act(() => {
    certificationIntercept({ userName: '林晓航' });
  });
  await waitFor(() => expect(set).toHaveBeenCalledWith('certification_from', expect.anything()));
  expect(NavigationService.getCurrentNav()?.name).toBe('RAactivity');
  await act(async () => stored());
  await expectScreen('CreateCertification', { person: { userName: '林晓航' } });
  expect(await takeReturnRoute('certification_from')).toEqual({
    routeName: 'RAactivity',
    params: { campaignId: '7' },
  });

  // The certification has replaced the activity's screen, so going back leads to the one below it.
  await act(async () => NavigationService.pop());
  expect(NavigationService.getCurrentNav()?.name).toBe('Home');
});
