/*
 * Opens each form, types into every visible input and checks that the texts survive two refetches
 * while requests are refused. The first refetch follows a return from another screen with outdated
 * data, the second is requested directly. Requests are then accepted again, so a late successful
 * response mustn't overwrite the texts either.
 */
import { buy } from '@test/purchase';
import { open, renderApp } from '@test/render-app';
import { refuseRequests } from '@test/watch';
import { act, fireEvent, isHiddenFromAccessibility, screen, waitFor } from '@testing-library/react-native';
import { TextInput } from 'react-native';
import { NavigationService } from '@/platform/navigation';
import { markOutdated } from '@/services/changes';
import { refetchScreen } from '@/utils/hooks/use-refetch';

const forms = [
  ['CreateAddress', { addressId: 40_002 }],
  ['InvoiceCreate', { id: 41_001 }],
  ['UpdateName', {}],
  ['UpdatePhone', {}],
  ['UpdatePassword', {}],
  ['PostArticle', { id: 70_012 }],
  ['CouponExchange', {}],
  ['SignUpRecruitForm', { campaignId: '4301', playInstanceId: '5301', inviteCode: 'KORVANA' }],
  ['DistributionApply', {}],
  ['DistributionWithdraw', {}],
  ['DistributionWithdrawSetting', {}],
  ['MerchantApply', {}],
  ['CreateMyCertificates', {}],
  ['CreateContacts', { id: '53001' }],
  ['CreatePassenger', { id: '52001' }],
  ['MemberRecruitment', {}],
  ['PointRetro', {}],
  ['ServiceCertification', {}],
  ['AsApply', { tradeOrderId: 72_403, tradeOrderLineId: 72_405, asType: 'SALE_EXCHANGE' }],
  ['ReturnDelivery', { roid: '73010' }],
  ['PreOrder', { purchase: buy({ shopSkuId: 3_010_201 }) }],
  ['RequestRefund', { orderNo: 'KV7022', itemId: '702201' }],
  ['FingerUserCertification', {}],
  ['XCDoc', {}],
] as const;

/** The visible inputs. */
const inputs = () =>
  screen.UNSAFE_queryAllByType(TextInput).filter(input => !isHiddenFromAccessibility(input));
/**
 * Read anew on each call, since a refetch may render other inputs.
 */
const inputTexts = () => inputs().map(({ props }) => props.value);

test.each(forms)('%s keeps its input while the back end refuses everything', async (...form) => {
  await renderApp({ loggedIn: true });
  // Counts the inputs of the screen underneath, so that the wait below ends only when the form has
  // added its own.
  const below = inputs().length;
  await open(...form);
  await waitFor(() => expect(inputs().length).toBeGreaterThan(below));
  // Looks each input up by index again, because the previous change may have rendered the form
  // anew.
  for (const index of inputs().keys())
    await act(async () => void fireEvent.changeText(inputs()[index] ?? screen.root, '7'));
  // Compares with what the inputs really hold, as a form may format or reject the "7".
  const typed = inputTexts();

  /** Waits until all responses have arrived. */
  const settle = () => act(() => new Promise(resolve => setTimeout(resolve, 100)));

  // The user reads an article and returns. Meanwhile all data has become outdated.
  await open('Article', { articleId: 1 });
  markOutdated();
  // Refuses requests before the pop, so that the refetch on return fails.
  const accept = refuseRequests();
  await act(async () => NavigationService.pop());
  await settle();
  expect(inputTexts()).toEqual(typed);

  // The same after an action whose result is unknown.
  await act(async () => refetchScreen());
  await settle();
  accept();
  // Takes the last retry button, if there is one: not every form has to show an error.
  const [retry] = screen.queryAllByText('重试').slice(-1);
  if (retry) fireEvent.press(retry);
  await settle();
  expect(inputTexts()).toEqual(typed);
});
