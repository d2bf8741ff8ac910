import { choosePhotos, photoOf } from '@test/album';
import { expectScreen, logInAs, press, pressUntil, type, wait } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { rewrite, watch } from '@test/watch';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

test('corrects a rejected application after a failed request and a lost response', async () => {
  const world = await renderApp({ loggedIn: true });
  const [{ merchant: refused } = {}] = world.accounts;
  // A field that isn't part of an application.
  Object.assign(refused?.authentication ?? {}, { auditorId: 9 });
  await open('MerchantAudit');
  await screen.findByText(/原因：统一社会信用代码与营业执照不一致/);
  await press('重新提交');
  fireEvent.changeText(await screen.findByDisplayValue('530102100023456'), '91530102MA6K8W3T5X');
  await press(/同意.*商家入驻协议/);
  await pressUntil('提交', () => screen.getByText('您尚未同意商品发布规则'));
  await press('确定');
  await press(/同意.*商品发布规则/);
  await pressUntil('提交', () => screen.getByText('确认提交申请？'));

  jest.spyOn(global, 'fetch').mockRejectedValueOnce(new TypeError('Failed to fetch'));
  await press('确认');
  await press('查看申请');
  await screen.findByText('未提交成功，请重新提交');
  await waitFor(() => expect(screen.queryByText('查看申请')).toBeNull());
  await pressUntil('提交', () => screen.getByText('确认提交申请？'));
  watch('/merchant/apply', { lost: true });
  await press('确认');
  await screen.findByText('查看申请');

  const [{ merchant } = {}] = world.accounts;
  expect(merchant).toEqual({
    ...refused,
    authentication: {
      ...refused?.authentication,
      socialCreditCode: '91530102MA6K8W3T5X',
      auditStatus: 'WAITING',
      rejectReason: undefined,
      auditorId: undefined,
      english: undefined,
      companyAttachment: { files: [{ url: expect.stringMatching(/^https.*licence\.svg$/) }] },
    },
    appliedAt: expect.any(Number),
  });
  // The review ends before the user looks.
  if (merchant) merchant.appliedAt -= 30_000;
  await press('查看申请');
  await expectScreen('MerchantAudit');
  await screen.findByText('审核通过');
  expect(screen.queryByText('重新提交')).toBeNull();
});

test('a first application contains the fields that the platform asks for', async () => {
  await renderApp({ loggedIn: true });
  rewrite('merchant/query/current', (name, value) => (name === 'data' ? {} : value));
  await open('MerchantAudit');
  await press('申请入驻');
  await screen.findByText('官网');
  // The form hides these two fields if they are optional.
  screen.getByText(/^经营范围/);
  expect(screen.queryByText(/^公司介绍/)).toBeNull();
  await pressUntil('提交', () => screen.getByText('请输入企业全称，需与营业执照一致'));

  await press(/^经营类目/);
  await press('食品茶饮');
  // The list doesn't contain subcategories.
  expect(screen.queryByText('云南味道')).toBeNull();
  await type('请输入经营类目名称', '箱包');
  await waitFor(() => expect(screen.queryByText('居家生活')).toBeNull());
  await press('箱包配件');
  await press('确定');
  await screen.findByText('食品茶饮，箱包配件');
  await press(/^经营类目/);
  await press('礼品鲜花');
  await press('关闭');
  await screen.findByText('食品茶饮，箱包配件');
});

test('keeps the filled-in form when its data is refused after a look at an agreement', async () => {
  await renderApp({ loggedIn: true });
  await open('MerchantApply');
  fireEvent.changeText(await screen.findByDisplayValue('530102100023456'), '530102100099999');
  fireEvent.press(screen.getByRole('button', { name: '删除' }));
  await choosePhotos(photoOf('licence.jpg'));
  await screen.findByRole('button', { name: '图片 1' });
  fireEvent.press(screen.getByRole('link', { name: '《商家入驻协议》' }));
  await expectScreen('Article');
  const refused = watch('merchant/query/current', {
    change: () => Response.json({ success: false, message: '请求过于频繁' }),
  });
  await press('返回');
  await waitFor(() => expect(refused).toHaveLength(1));
  await wait(300);
  screen.getByDisplayValue('530102100099999');
});

test('keeps changes that never arrived, even if the review has ended meanwhile', async () => {
  const world = await renderApp({ loggedIn: true });
  const [{ merchant } = {}] = world.accounts;
  const appliedAt = Date.now();
  Object.assign(merchant?.authentication ?? {}, { auditStatus: 'WAITING' });
  Object.assign(merchant ?? {}, { appliedAt });
  await open('MerchantApply');
  fireEvent.changeText(await screen.findByDisplayValue('530102100023456'), '91530102MA6K8W3T5X');
  await press(/同意.*商家入驻协议/);
  await press(/同意.*商品发布规则/);
  await pressUntil('提交', () => screen.getByText('确认提交申请？'));
  jest.spyOn(global, 'fetch').mockRejectedValueOnce(new TypeError('Failed to fetch'));
  await press('确认');
  await screen.findByText('查看申请');
  Object.assign(merchant ?? {}, { appliedAt: appliedAt - 30_000 });
  await press('查看申请');
  await screen.findByText('未提交成功，请重新提交');
  await waitFor(() => expect(screen.queryByText('查看申请')).toBeNull());

  await pressUntil('提交', () => screen.getByText('确认提交申请？'));
  watch('/merchant/apply', { lost: true });
  await press('确认');
  await screen.findByText('查看申请');
  world.sessions.clear();
  await press('查看申请');
  await expectScreen('Login');
  await logInAs(world);
  await expectScreen('MerchantAudit');
});
