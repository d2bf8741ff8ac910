import { createWorld } from '../../world';
import { changeMembership } from './cards';

test('a PLUS membership lasts for all times it was paid, another kind stands beside it, and money back ends it', () => {
  const [lin] = createWorld().accounts;
  if (!lin) throw new Error('Lin is missing');
  let id = 0;
  const change = (itemId: number, times: number) => changeMembership(lin, itemId, times, () => ++id);
  const days = () =>
    lin.member.plusMemberRecordList?.map(record => [
      record.id,
      Math.round(((record.expireDate ?? 0) - Date.now()) / 86_400_000),
    ]);
  change(30814, 1);
  change(30814, 2);
  change(30816, 1);
  change(30005, 1);
  expect(days()).toEqual([
    [1, 1095],
    [2, 31],
  ]);
  change(30814, -2);
  change(30816, -1);
  expect(days()).toEqual([[1, 365]]);
});
