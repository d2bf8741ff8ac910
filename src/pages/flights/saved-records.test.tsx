/*
 * Tests the pages for saved passengers, contacts and documents in the whole app against a
 * simulated back end. Most tests act as a user and then compare the account's stored data, not
 * just the screen. `prepare` changes the account before the app starts, while `rewrite` and
 * `refuseRequests` change how requests are answered.
 */
import { expectScreen, press, pressNth, pressUntil } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { REFUSAL, refuseRequests, rewrite } from '@test/watch';
import { fireEvent, waitFor } from '@testing-library/react-native';
import { chinaDay } from '@/platform/china-time';

/**
 * The country expected on each saved document, including the new one, for which the test picks no
 * country.
 */
const CHINA = { id: 10209, countryCode: 'CN', countryNameCn: '中国' };

test('shows an empty state without saved contacts', async () => {
  await renderApp({
    loggedIn: true,
    prepare: ({ accounts: [lin] }) => {
      if (lin) lin.contacts = [];
    },
  });
  const screen = await open('TopContacts');
  await screen.findByText('暂无数据');
});

test('a passenger with only a Latin name has a name in the list, and can be removed', async () => {
  const zhou = { id: 6, lastName: '周', firstName: '屿' };
  const { accounts } = await renderApp({
    loggedIn: true,
    prepare: ({ accounts: [lin] }) => {
      if (lin) lin.passengers = [zhou, { id: 7, lastNameEN: 'MARTIN', firstNameEN: 'CLAIRE' }];
    },
  });
  const screen = await open('Passenger');
  await screen.findByText('MARTIN******');
  // The index -1 takes the last button, which belongs to the passenger with the Latin name.
  await pressNth('删除', -1);
  await press('确定');
  await waitFor(() => expect(screen.queryByText('MARTIN******')).toBeNull());
  // The other passenger must remain, which shows that the right one was removed.
  expect(accounts[0]?.passengers).toEqual([zhou]);
});

test('the contacts stay, and can be loaded again, when the back end refuses the list for a moment', async () => {
  const { accounts } = await renderApp({ loggedIn: true });
  // Returns a function that ends the refusal. It is called before the retry, so the second request
  // succeeds.
  const accept = refuseRequests('contact/list');
  const screen = await open('TopContacts');
  await screen.findByText(REFUSAL);
  accept();
  await press('重试');
  await screen.findByText('周屿');
  // Now only the reload after the removal fails. The removal itself goes through, so one contact
  // is left in the account.
  refuseRequests('contact/list');
  await pressNth('删除', -1);
  await press('确定');
  await screen.findByText(REFUSAL);
  expect(accounts[0]?.contacts).toMatchObject([{ contactName: '林晓航' }]);
  // Queries find hidden rows, too. Only a page without the list offers a retry.
  expect(screen.queryByText('重试')).toBeNull();
});

test('adds a contact and a document', async () => {
  const { accounts } = await renderApp({ loggedIn: true });
  const screen = await open('CreateContacts');
  fireEvent.changeText(await screen.findByLabelText('联系人'), '陈一鸣');
  fireEvent.changeText(screen.getByLabelText('手机号'), '13812345678');
  await pressUntil('确定', () => screen.getByText('创建成功'));
  // Index 2 because the account starts with two contacts. The email field wasn't filled in and is
  // saved as an empty string.
  expect(accounts[0]?.contacts[2]).toEqual({
    id: expect.any(Number),
    contactName: '陈一鸣',
    contactMobile: '13812345678',
    email: '',
  });

  await open('CreateMyCertificates');
  await press(/^证件类型/);
  await press('护照');
  fireEvent.changeText(screen.getByLabelText('证件号码'), 'XDB123456');
  await press(/^证件有效期/);
  await screen.findAllByRole('adjustable');
  // The picker and the form both have a button with this text, and the last one belongs to the
  // picker. Its day is left untouched, so today's date in China is saved below.
  await pressNth('确定', -1);
  await pressUntil('确定', () => screen.getByText('新建成功'));
  expect(accounts[0]?.certificates[2]).toEqual({
    id: expect.any(Number),
    certificateType: '03',
    certificateNo: 'XDB123456',
    certificateValidDate: `${chinaDay()} 00:00:00`,
    country: CHINA,
  });
});

test('a document is changed, not duplicated, and its expiry date is read in China’s time zone', async () => {
  const { accounts } = await renderApp({
    loggedIn: true,
    prepare: ({ accounts: [lin] }) => {
      // 16:00 UTC on December 31 is midnight on January 1 in China, eight hours ahead. Reading the
      // date in UTC would show 2029-12-31.
      Object.assign(lin?.certificates[1] ?? {}, { id: 7, certificateValidDate: '2029-12-31T16:00:00Z' });
    },
  });
  const screen = await open('CreateMyCertificates', { id: '7' });
  await screen.findByText('2030-01-01');
  await press('确定');
  await screen.findByText('编辑成功');
  // Still two documents: the first is untouched and the second replaced in place. Its id is now
  // the text `'7'`, as given in the route.
  expect(accounts[0]?.certificates).toEqual([
    {
      id: 54001,
      certificateType: '01',
      certificateNo: '530102199205180248',
      certificateValidDate: '2038-06-30 00:00:00',
      country: CHINA,
      isAuth: true,
    },
    {
      id: '7',
      certificateType: '03',
      certificateNo: 'E81204476',
      certificateValidDate: '2030-01-01 00:00:00',
      country: CHINA,
    },
  ]);
});

test('of two contacts the chosen one is updated, not duplicated, even if its details lack an id', async () => {
  const { accounts } = await renderApp({ loggedIn: true });
  // Without an id in the details, the page has to take it from the list entry that was pressed.
  rewrite('contact/detail', { id: undefined });
  const screen = await open('TopContacts');
  await screen.findByText('周屿');
  await pressNth('编辑', -1);
  await screen.findByDisplayValue('周屿');
  fireEvent.changeText(await screen.findByLabelText('联系人'), '周小屿');
  // Keyboards add a space after a suggested address.
  fireEvent.changeText(await screen.findByLabelText('邮箱地址'), 'yu@example.com ');
  await pressUntil('确定', () => screen.getByText('编辑成功'));
  // The id is saved as text, and the space after the address is gone. The other contact must be
  // unchanged.
  expect(accounts[0]?.contacts).toEqual([
    { id: 53001, contactName: '林晓航', contactMobile: '13900001001', email: 'lin@example.com' },
    { id: '53002', contactName: '周小屿', contactMobile: '13708710268', email: 'yu@example.com' },
  ]);
  // After saving, the app returns to the list, which must show the new name without a manual
  // reload.
  await expectScreen('TopContacts');
  await screen.findByText('周小屿');
});
