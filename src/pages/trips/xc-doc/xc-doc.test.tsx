import { expectScreen, press } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { screen } from '@testing-library/react-native';

test('a document is asked for once its terms are read, and not without a certificate', async () => {
  await renderApp({ loggedIn: true });
  await open('XCDoc', { ticketNo: '638-1234567890' });
  await press('查询');
  expect(await screen.findByRole('button', { name: '我已知晓并同意(4)' })).toBeDisabled();
  await press('我已知晓并同意');
  await screen.findByText('身份证号不能为空');
  await press('确定');
  await expectScreen('XCDoc');
});

test('a ticket that nobody knows leads back to the documents', async () => {
  await renderApp({ loggedIn: true });
  await open('XCDoc');
  await open('WriteMsgDetail', { ticketNo: '638-0000000000', personId: '1', personType: 'NI' });
  await press('确定');
  await expectScreen('XCDoc');
});
