import { expectScreen } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { act } from '@testing-library/react-native';
import { NavigationService } from '@/platform/navigation';

test('opens the chat for members, from which Back leads to the previous page', async () => {
  const { appConfig } = await renderApp({ loggedIn: true });
  await open('PointsRecordPage');
  await open('ExclusiveCustomerService');
  await expectScreen('WebPage', { url: appConfig.exclusiveCustomerServiceUrlApp });
  await act(async () => NavigationService.goBack());
  await expectScreen('PointsRecordPage');
});
