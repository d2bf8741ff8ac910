import { returnToApp } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { screen } from '@testing-library/react-native';
import type { Locale } from 'expo-localization';

const localization = jest.requireMock<typeof import('expo-localization')>('expo-localization');

it('speaks the phone’s new language when the user returns from its settings, also for texts of the back end', async () => {
  await renderApp({ loggedIn: true });
  await open('MyCoupon');
  await screen.findByText('满99减10');
  jest.spyOn(localization, 'getLocales').mockReturnValue([{ languageTag: 'en-US' } as Locale]);
  await returnToApp();
  await screen.findByText('My coupons');
  await screen.findByText('¥10 off ¥99');
});
