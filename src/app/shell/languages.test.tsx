import { returnToApp } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { screen } from '@testing-library/react-native';
import type { Locale } from 'expo-localization';

const localization = jest.requireMock<typeof import('expo-localization')>('expo-localization');

it('speaks the phone’s new language when the user returns from its settings', async () => {
  await renderApp();
  await open('UserSetting');
  await screen.findByText(/选择语言/);
  jest.spyOn(localization, 'getLocales').mockReturnValue([{ languageTag: 'en-US' } as Locale]);
  await returnToApp();
  await screen.findByText('Choose language');
});
