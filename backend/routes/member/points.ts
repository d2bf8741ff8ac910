import { type Backend, pageOf } from '../../answers';

export function pointRoutes({ answer, answerUser }: Backend) {
  answer('POST /api/member/web/point/expiring/point/query', ({ account, payload }) => {
    const end = Date.now() + payload.offsetDay * 24 * 3600_000;
    const expiring = account?.pointRecords.filter(
      ({ operateTypeDict, expireDate }) => operateTypeDict === 'UP' && Number(expireDate) < end,
    );
    return expiring?.reduce((sum, { totalAmt = 0 }) => sum + totalAmt, 0) ?? 0;
  });
  answerUser('POST /api/member/web/point/trans/detail/paging', ({ account, payload }) => {
    const { value } = payload.operateTypeDict;
    return pageOf(
      account.pointRecords.filter(({ operateTypeDict }) => operateTypeDict === value),
      payload,
    );
  });
}
