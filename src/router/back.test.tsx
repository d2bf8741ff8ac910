/*
 * Drives the rendered app with Android's back event and checks what closes first. The tests cover
 * a sheet under a newly opened screen, a dialog whose screen is popped, and a link into a tab
 * navigator.
 */
import { expectScreen, press, pressNth } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { act, screen, waitFor } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { NavigationService } from '@/platform/navigation';
import { showConfirmDialog } from '@/utils/dialogs';

/**
 * Async, so that act also flushes the updates that follow the event.
 */
const back = () => act(async () => void DeviceEventEmitter.emit('hardwareBackPress'));
const gone = (text: string) => waitFor(() => expect(screen.queryByText(text)).toBeNull());

test('Back closes a sheet before its screen, and a new screen covers both', async () => {
  await renderApp({ loggedIn: true });
  await open('UserSetting');
  await press(/选择语言/);
  await screen.findByText('跟随系统');

  // The sheet is only hidden while About covers it: the first Back brings it back, and the second
  // closes it without leaving UserSetting.
  await open('About');
  await gone('跟随系统');
  await back();
  await expectScreen('UserSetting');
  await screen.findByText('跟随系统');

  await back();
  await gone('跟随系统');
  await expectScreen('UserSetting');
  await back();
  await expectScreen('Home');
});

test('a dialog closes with its screen and calls onClose', async () => {
  await renderApp();
  await open('About');
  const answers: string[] = [];
  showConfirmDialog('确定退票？', '', () => answers.push('yes'), {
    onCancel: () => answers.push('cancelled'),
    onClose: () => answers.push('no answer'),
  });
  await screen.findByText('确定退票？');
  await act(async () => NavigationService.pop());
  await gone('确定退票？');
  // Popping the screen counts as no answer, so neither the confirm nor the cancel callback may
  // run.
  expect(answers).toEqual(['no answer']);
});

test('Back returns to the tab that a link has opened, then to the screen before it', async () => {
  await renderApp();
  await open('About');
  await open({ path: '/bbc/content' });
  await expectScreen('AliasContent');
  await press('分类');
  await pressNth('我的', -1, 'tab');
  await expectScreen('AliasUserCenter');
  await back();
  await expectScreen('AliasContent');
  await back();
  await expectScreen('About');
});
