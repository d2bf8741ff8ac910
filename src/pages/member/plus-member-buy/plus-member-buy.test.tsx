import { open, renderApp } from '@test/render-app';
import { rewrite } from '@test/watch';
import { screen } from '@testing-library/react-native';

test.each([
  [undefined, 'PLUS年卡'],
  ['month', 'PLUS月卡'],
] as const)('who wants the kind "%s" begins with %s', async (memberType, name) => {
  await renderApp();
  // One kind is for neither a year nor a month.
  rewrite('/plusMember/list', (field, value) =>
    field === 'data' ? [...(value as object[]), { id: 9, cardDisplayName: 'PLUS体验卡' }] : value,
  );
  await open('PlusMemberBuy', { memberType });
  expect(await screen.findByRole('radio', { name: new RegExp(name) })).toBeChecked();
});

test('a link for another kind chooses that also where the page is open', async () => {
  await renderApp();
  await open('PlusMemberBuy', { memberType: 'year' });
  expect(await screen.findByRole('radio', { name: /PLUS年卡/ })).toBeChecked();
  await open('PlusMemberBuy', { memberType: 'month' });
  expect(await screen.findByRole('radio', { name: /PLUS月卡/ })).toBeChecked();
});
