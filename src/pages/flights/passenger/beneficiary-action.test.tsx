import { press, pressUntil } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { screen, waitFor } from '@testing-library/react-native';

test('adding and removing a beneficiary asks for confirmation first', async () => {
  const { accounts } = await renderApp({
    loggedIn: true,
    prepare: ({ accounts: [lin] }) => {
      if (lin) lin.passengers = lin.passengers.slice(0, 2);
    },
  });
  const isBeneficiary = () => accounts[0]?.passengers[1]?.isBeneficiary;
  await open('Passenger');
  await press('设为受益人');
  await screen.findByText(/立即享受受益人权益/);
  expect(isBeneficiary()).toBeUndefined();
  await press('继续设置');
  await press('取消受益人');
  expect(isBeneficiary()).toBe('Y');
  await screen.findByText('取消后将不再享受受益人权益，且重新添加时，不会立即生效');
  await press('继续');
  await waitFor(() => expect(isBeneficiary()).toBe('N'));
  await pressUntil('设为受益人', () => screen.getByText(/30天后生效/));
});
