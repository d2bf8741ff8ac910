import { expectScreen } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { REFUSAL, refuseRequests, rewrite } from '@test/watch';
import { act, screen } from '@testing-library/react-native';
import { NavigationService } from '@/platform/navigation';

test('opens the chat with the member’s login, and Back leads to the previous page', async () => {
  const { appConfig } = await renderApp({ loggedIn: true });
  const chat = appConfig.exclusiveCustomerServiceUrlApp;
  // The airline adds the login to the address.
  rewrite('customer/service/url', (_, value) => (value === chat ? `${chat}?member=1001` : value));
  await open('PointsRecordPage');
  await open('ExclusiveCustomerService');
  await expectScreen('WebPage', { url: `${chat}?member=1001` });
  await act(async () => NavigationService.goBack());
  await expectScreen('PointsRecordPage');
});

test('returns to the previous page if the chat is refused', async () => {
  await renderApp({ loggedIn: true });
  await open('PointsRecordPage');
  refuseRequests('customer/service/url');
  await open('ExclusiveCustomerService');
  await screen.findByText(REFUSAL);
  await expectScreen('PointsRecordPage');
});
