import { recordRequests } from '@test/record-requests';
import * as acl from './acl';
import * as basic from './basic';
import * as brontal from './brontal';
import * as coupon from './coupon';
import * as distribution from './distribution';
import * as item from './item';
import * as member from './member';
import * as promotion from './promotion';
import * as trade from './trade';
import * as user from './user';

const { sent } = recordRequests();
beforeEach(() => {
  sent.length = 0;
});

const tables = { acl, basic, brontal, coupon, distribution, item, member, promotion, trade, user };
const capital = (word: string) => word.charAt(0).toUpperCase() + word.slice(1);

test('functions are named after their method and path, with a few exceptions', async () => {
  // The names contain "ById" for a path such as "/detail/:id".
  const fields = ['id', 'itemId', 'shopItemId', 'shopSkuId', 'clientId', 'uid', 'thirdPartType'];
  const payload = Object.fromEntries(fields.map(field => [field, `By${capital(field)}`]));
  const others: Record<string, string> = {};

  for (const [name, call] of Object.values(tables).flatMap(table => Object.entries(table))) {
    // Some functions have names of their own.
    if (!/^(get|post|put|delete)Api/.test(name)) continue;
    // Only the request matters: the fake response may not fit the type.
    await (call as (payload: object) => Promise<unknown>)(payload).catch(() => {});
    const { method, path } = sent.pop() ?? { method: '', path: '' };
    const words = path.split(/[/-]/).map(capital);
    if (name !== method.toLowerCase() + words.join('')) others[name] = `${method} ${path}`;
  }

  expect(others).toEqual({
    getApiBasicGetSunCode: 'POST /api/basic/wechat/getUnLimitQECode',
    getApiItemGetItemIdBySkuId: 'POST /api/item/shopSku/query',
    postApiCampaignAccess: 'POST /api/member/campaign/access',
    postApiCouponWebCouponPagingDyCoupon: 'POST /api/coupon/web/coupon/queryEffectScopes',
    postApiCouponWebCouponReceiveCouponBatch: 'POST /api/coupon/web/coupon/batchReceiveCoupon',
    postApiCouponWebCouponReceiveInstances: 'POST /api/coupon/web/coupon/batch-receive-coupon-instance',
    postApiMemberWebProfileGetAllBenefitCode: 'POST /api/member/web/profile/queryMemberIdentity',
    postApiRandomItem: 'POST /api/random/item/detail',
    postApiTradeCartSnapshot: 'POST /api/trade/order/tradeSnapshot',
  });
});

test.each<[string, () => Promise<unknown>, object]>([
  [
    'a GET never carries a body',
    () => user.getApiUserWebCheckPwdExpired({ id: 7 }),
    { path: '/api/user/web/check-pwd-expired', query: { id: '7' }, body: undefined },
  ],
  [
    'a POST can send a query',
    () => trade.postApiTradeOrderCancel({ tradeContractId: 7 }),
    { query: { tradeContractId: '7' }, body: undefined },
  ],
  [
    'a body can be an array',
    () =>
      promotion.postApiPromotionWebCouponBatchReceiveCampaignCoupon([
        { couponID: 1, promotionCampaignID: 2 },
      ]),
    { body: [{ couponID: 1, promotionCampaignID: 2 }] },
  ],
  [
    'the identities need an empty record as body',
    () => member.postApiMemberWebProfileGetAllBenefitCode(),
    { body: {} },
  ],
  [
    'a field can be sent in two places',
    () => user.postApiUserAdminCreate({ operatorId: 3, username: 'lin', unknown: 1 }),
    { headers: expect.objectContaining({ operatorId: '3' }), body: { operatorId: 3, username: 'lin' } },
  ],
  [
    'a payload can be split into query and body',
    () => brontal.postApiBrontalContainerTreeLoad({ parentId: 5, search: 'a' }),
    { query: { parentId: '5' }, body: { search: 'a' } },
  ],
  [
    'a low-code function gets an array with one record',
    () => brontal.BrontalCall('/api/brontal/func/item', { id: 1 }),
    { method: 'POST', path: '/api/brontal/func/item', body: [{ id: 1 }] },
  ],
  [
    'a field in the path is escaped',
    () => user.getApiClientAdminByClientIdInfo({ clientId: 'a/b' }),
    { path: '/api/client/admin/a%2Fb/info' },
  ],
  [
    'a field can’t escape from the path',
    () => basic.deleteApiBasicAddressDeleteById({ id: '../x?y' }),
    { method: 'DELETE', path: '/api/basic/address/delete/..%2Fx%3Fy' },
  ],
])('%s', async (_, call, request) => {
  await call();
  expect(sent).toEqual([expect.objectContaining(request)]);
});

test.each(['.', '..', '', undefined])('rejects %j in a path', async id => {
  await expect(distribution.getApiDistributeLevelDetailById({ id })).rejects.toThrow('操作未成功');
  expect(sent).toEqual([]);
});
