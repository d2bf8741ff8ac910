/*
 * Makes several purchases for one seeded account and compares the ids and remaining days of its
 * records.
 */
import { createWorld } from '../../world';
import { extendMembership } from './cards';

test('paying for a PLUS membership again extends it, and another kind is added', () => {
  const [lin] = createWorld().accounts;
  if (!lin) throw new Error('Lin is missing');
  let id = 0;
  const extend = (itemId: number, times: number) => extendMembership(lin, itemId, times, () => ++id);
  const days = () =>
    lin.member.plusMemberRecordList?.map(record => [
      record.id,
      Math.round((Number(record.expireDate) - Date.now()) / 86_400_000),
    ]);
  extend(30814, 1);
  // Adds 2 × 365 days to the first 365, hence 1095 under the same id.
  extend(30814, 2);
  extend(30816, 1);
  // Not a membership, so it must add nothing.
  extend(30005, 1);
  expect(days()).toEqual([
    [1, 1095],
    [2, 31],
  ]);
});
