import { open, renderApp } from '@test/render-app';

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
