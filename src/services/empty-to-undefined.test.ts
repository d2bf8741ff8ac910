import { installRequests } from '@/app/start/request-config';
import { emptyToUndefined } from './empty-to-undefined';
import { request } from './request';

beforeAll(installRequests);

test.each([
  [{ success: true, data: null }, undefined],
  [{ success: true, message: '操作成功' }, undefined],
  [{ code: 0, data: null }, undefined],
  [{ success: true, data: { rule: 'A' } }, { rule: 'A' }],
  [{ success: true, data: {} }, {}],
  [{ success: true, data: 0 }, 0],
  [
    { success: true, resultCode: 200, resultData: [] },
    { success: true, resultCode: 200, resultData: [] },
  ],
  ['', undefined],
])('reads the body %j as %j', async (body, answer) => {
  global.fetch = async () => new Response(body && JSON.stringify(body));
  expect(emptyToUndefined(await request('/api/a'))).toEqual(answer);
});
