import { fireEvent, render, screen } from '@testing-library/react-native';
import { appStorage } from '@/platform/storage';
import { startBackend } from '../../../test/backend';
import { App } from './app';
import { start } from './entry';

beforeAll(start);
beforeEach(startBackend);

test('the first start asks for consent and then opens the main tabs', async () => {
  render(<App />);
  fireEvent.press(await screen.findByText('同意并继续'));
  expect(await screen.findByText('首页')).toBeTruthy();
  expect(await screen.findByText(/三亚/)).toBeTruthy();
  expect(await appStorage.get('agreePrivacy')).toBe('1');
});
