/*
 * Checks, on the passengers screen of a rendered app, that adding and removing a beneficiary each
 * change the account only after a confirmation, and that a late check result opens no dialog once
 * the user has gone back. The first test is one long sequence, in which each step starts from the
 * records that the step before left behind.
 */
import { press, pressNth, pressUntil, wait } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { holdBack, watch } from '@test/watch';
import { act, screen, waitFor } from '@testing-library/react-native';
import { NavigationService } from '@/platform/navigation';

test('adding and removing one of two beneficiaries asks for confirmation first', async () => {
  const { accounts } = await renderApp({
    loggedIn: true,
    prepare: ({ accounts: [lin] }) => {
      // Leaves the statuses 'ONESELF', 'Y' and undefined, so only the third passenger can still be
      // added.
      if (lin) lin.passengers = lin.passengers.slice(0, 3);
      Object.assign(lin?.passengers[1] ?? {}, { isBeneficiary: 'Y' });
    },
  });
  const beneficiaries = () => accounts[0]?.passengers.map(({ isBeneficiary }) => isBeneficiary);
  await open('Passenger');
  await press('设为受益人');
  await screen.findByText(/立即享受受益人权益/);
  // Opening the dialog has only run the check, so nothing may have changed yet.
  expect(beneficiaries()).toEqual(['ONESELF', 'Y', undefined]);
  const sent = watch('addBeneficiary');
  await press('继续设置');
  await waitFor(() => expect(screen.getAllByText('取消受益人')).toHaveLength(2));
  expect(beneficiaries()).toEqual(['ONESELF', 'Y', 'Y']);
  const { id, certificateNo } = accounts[0]?.passengers[2] ?? {};
  const time = expect.stringMatching(/^\d{4}-\d\d-\d\d \d\d:\d\d:\d\d$/);
  expect(sent).toEqual([
    {
      id,
      certificateNo,
      beneficiaryStatus: 'EFFECTIVE',
      beneficiaryStartTime: time,
      setBeneficiarySuccessTime: time,
      isBeneficiary: 'Y',
    },
  ]);
  // The last of the two buttons belongs to the passenger just added, hence the 'N' in third place
  // below.
  await pressNth('取消受益人', -1);
  await screen.findByText('取消后将不再享受受益人权益，且重新添加时，不会立即生效');
  await press('继续');
  await waitFor(() => expect(beneficiaries()).toEqual(['ONESELF', 'Y', 'N']));
  await pressUntil('设为受益人', () => screen.getByText(/30天后生效/));
});

test('a user who has left the passengers isn’t asked for a confirmation any more', async () => {
  await renderApp({ loggedIn: true });
  await open('Passenger');
  // Delays the answer until `answer` is called, so that the user leaves while the check is still
  // running.
  const answer = holdBack('validateBeneficiary');
  await pressNth('设为受益人', 0);
  await act(async () => NavigationService.pop());
  await answer();
  // Gives a dialog time to appear, since its absence would otherwise be checked too early.
  await wait(100);
  expect(screen.queryByText('继续设置')).toBeNull();
});
