import { renderApp } from '@test/render-app';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { NavigationService } from '@/platform/navigation';
import { appStorage } from '@/platform/storage';

it('opens the tabs, even if the storage fails', async () => {
  await renderApp({ stored: { finishGuide: '' } });
  expect(NavigationService.getCurrentNav()?.name).toBe('Guide');
  const set = jest.spyOn(appStorage, 'set').mockImplementation(async key => {
    if (key === 'finishGuide') throw new Error('full');
  });
  await act(async () => fireEvent.press(await screen.findByRole('button', { name: '完成' })));
  await waitFor(() => expect(NavigationService.getCurrentNav()?.name).toBe('Home'));
  expect(set).toHaveBeenCalledWith('finishGuide', '1');
});
