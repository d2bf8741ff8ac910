import { pressUntil } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { rewrite } from '@test/watch';
import { fireEvent, waitFor } from '@testing-library/react-native';

test('who has saved nothing yet is told so', async () => {
  await renderApp({
    loggedIn: true,
    prepare: ({ accounts: [lin] }) => {
      if (lin) lin.contacts = [];
    },
  });
  const screen = await open('TopContacts');
  await screen.findByText('暂无数据');
});

test('a document stays valid until the day that it names, however the back end writes that', async () => {
  await renderApp({
    loggedIn: true,
    prepare: ({ accounts: [lin] }) => {
      Object.assign(lin?.certificates[1] ?? {}, { id: 7, certificateValidDate: '2029-12-31T16:00:00Z' });
    },
  });
  const screen = await open('CreateMyCertificates', { id: '7' });
  await screen.findByText('2030-01-01');
});

test('a contact whose details don’t repeat its number is changed, not kept a second time', async () => {
  const { accounts } = await renderApp({ loggedIn: true });
  const contacts = () => accounts[0]?.contacts ?? [];
  const { length } = contacts();
  rewrite('contact/detail', (name, value) => (name === 'id' ? undefined : value));
  const screen = await open('CreateContacts', { id: String(contacts()[0]?.id) });
  fireEvent.changeText(await screen.findByLabelText('联系人'), '林小航');
  // Keyboards add a blank to an address that they suggest.
  fireEvent.changeText(await screen.findByLabelText('邮箱地址'), 'hang@example.com ');
  await pressUntil('确定', () => screen.getByText('编辑成功'));
  await waitFor(() =>
    expect(contacts()[0]).toMatchObject({ contactName: '林小航', email: 'hang@example.com' }),
  );
  expect(contacts()).toHaveLength(length);
});
