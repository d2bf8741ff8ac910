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
