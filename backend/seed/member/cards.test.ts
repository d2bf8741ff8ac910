import { createWorld } from '../../world';
import { startMembership } from './cards';

test('a PLUS membership that is bought again lasts for both times, and another kind stands beside it', () => {
  const [lin] = createWorld().accounts;
  if (!lin) throw new Error('Lin is missing');
  startMembership(lin, 30814, 1);
  startMembership(lin, 30816, 2);
  startMembership(lin, 30814, 3);
  startMembership(lin, 30005, 4);
  const days = lin.member.plusMemberRecordList?.map(({ id, expireDate = 0 }) => [
    id,
    Math.round((expireDate - Date.now()) / 86_400_000),
  ]);
  expect(days).toEqual([
    [1, 730],
    [2, 31],
  ]);
});
