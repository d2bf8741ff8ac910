/*
 * Plays merchant applications through the rendered app, against a simulated backend whose accounts
 * the tests read and change directly. They cover a correction after a rejection, a first
 * application, and a form whose data or requests run into trouble. Hooks such as watch, holdBack
 * and the fetch spy act on later requests, so each is set up just before the press that sends one.
 * Moving appliedAt into the past ends a review without waiting for it.
 */
import { choosePhotos, photoOf } from '@test/album';
import { expectScreen, logInAs, press, pressUntil, type, wait } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { holdBack, watch } from '@test/watch';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { addYears } from 'date-fns/addYears';
import { midnightOf } from '@/platform/china-time';
import { NavigationService } from '@/platform/navigation';

/** Opens a picker and turns its first wheel. */
async function pick(row: RegExp, steps: number) {
  await press(row);
  const [wheel] = await screen.findAllByRole('adjustable');
  const actionName = steps > 0 ? 'increment' : 'decrement';
  // Each event turns the wheel by one step, so pick(row, -3) fires three decrements.
  for (let left = Math.abs(steps); left > 0; left--)
    fireEvent(wheel as never, 'accessibilityAction', { nativeEvent: { actionName } });
  await press('确定');
  // Waits until the picker has gone. The next call takes the first wheel on the screen, which
  // could otherwise belong to the picker that is still closing.
  await waitFor(() => expect(screen.queryAllByRole('adjustable')).toHaveLength(0));
}

/** Midnight of today's date in another year. */
const yearsFromNow = (years: number) => midnightOf(addYears(new Date(), years));

test('corrects a rejected application after a failed request and a lost response', async () => {
  const world = await renderApp({ loggedIn: true });
  const [{ merchant: refused } = {}] = world.accounts;
  // A field that isn't part of an application.
  Object.assign(refused?.authentication ?? {}, { auditorId: 9 });
  // A category that no longer exists.
  refused?.managerCategoryList?.push(999);
  await open('MerchantAudit');
  await screen.findByText(/原因：统一社会信用代码与营业执照不一致/);
  await press('重新提交');
  fireEvent.changeText(await screen.findByDisplayValue('530102100023456'), '91530102MA6K8W3T5X');
  await press(/同意.*商家入驻协议/);
  await pressUntil('提交', () => screen.getByText('您尚未同意商品发布规则'));
  await press('确定');
  // A second press on an agreement withdraws the consent. This leaves only the other one accepted,
  // so that both messages get their turn.
  await press(/同意.*商品发布规则/);
  await press(/同意.*商家入驻协议/);
  await pressUntil('提交', () => screen.getByText('您尚未同意商家入驻协议'));
  await press('确定');
  await press(/同意.*商家入驻协议/);
  await press(/^经营类目/);
  await press('箱包配件');
  await press('确定');
  await pressUntil('提交', () => screen.getByText('确认提交申请？'));

  // Rejects just one fetch, so the application never reaches the backend. The spy has to wait
  // until the confirmation is open, because any earlier request would use up the rejection.
  jest.spyOn(global, 'fetch').mockRejectedValueOnce(new TypeError('Failed to fetch'));
  await press('确认');
  await press('查看申请');
  await screen.findByText('未提交成功，请重新提交');
  // The old button must be gone before the second attempt. Otherwise the later search for the same
  // text could find it and pass too early.
  await waitFor(() => expect(screen.queryByText('查看申请')).toBeNull());
  await pressUntil('提交', () => screen.getByText('确认提交申请？'));
  // This time the backend handles the application and only its response is lost. The account
  // therefore changes, although the app can't know the outcome until the user looks.
  watch('/merchant/apply', { lost: true });
  await press('确认');
  await screen.findByText('查看申请');

  const [{ merchant } = {}] = world.accounts;
  // toEqual treats an undefined property like a missing one. The undefined entries thus require
  // that the reason for the rejection and the fields that don't belong to an application are gone,
  // among them the auditorId added above. The category 999 must have disappeared too, while
  // everything else keeps its value.
  expect(merchant).toEqual({
    ...refused,
    managerCategoryList: [205],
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

test('a first application contains everything that the platform asks for', async () => {
  const { accounts } = await renderApp({
    loggedIn: true,
    // An empty merchant makes the page offer a first application instead of a correction.
    prepare: ({ accounts: [lin] }) => Object.assign(lin ?? {}, { merchant: {} }),
  });
  await open('MerchantAudit');
  await press('申请入驻');
  await screen.findByText('官网');
  // The form hides these two fields if they are optional.
  screen.getByText(/^经营范围/);
  expect(screen.queryByText(/^公司介绍/)).toBeNull();
  // With nothing filled in, the form complains about the company name.
  await pressUntil('提交', () => screen.getByText('请输入企业全称，需与营业执照一致'));

  await press(/^经营类目/);
  await press('食品茶饮');
  // The list doesn't contain subcategories.
  expect(screen.queryByText('云南味道')).toBeNull();
  await type('请输入经营类目名称', '箱包');
  await waitFor(() => expect(screen.queryByText('居家生活')).toBeNull());
  // A selected category stays visible, although its name doesn't contain the search text.
  expect(screen.getByRole('checkbox', { name: '食品茶饮' })).toBeChecked();
  await press('箱包配件');
  await press('确定');
  await screen.findByText('食品茶饮，箱包配件');
  await press(/^经营类目/);
  await press('礼品鲜花');
  // Closing the list, unlike confirming it, drops the new selection. The field keeps its two
  // categories, and the reopened list shows the third one unchecked.
  await press('关闭');
  await screen.findByText('食品茶饮，箱包配件');
  await press(/^经营类目/);
  expect(await screen.findByRole('checkbox', { name: '礼品鲜花' })).not.toBeChecked();
  await press('关闭');

  // The taxpayer number differs from the credit code only in its last letter, Y instead of X, so
  // mixing up the two fields would fail the comparison below.
  for (const [label, text] of Object.entries({
    企业名称: '昆明云栖茶业有限公司',
    法定代表人: '林晓航',
    联系方式: '0871-6800 1234',
    统一社会信用代码: '91530102MA6K8W3T5X',
    详细地址: '翠湖南路18号3层',
    注册资本: '100.5',
    纳税人识别号: '91530102MA6K8W3T5Y',
    开户银行: '滇池银行翠湖支行',
    开户名称: '云栖茶业',
    银行账号: '5301021000886620',
    官网: 'https://yunqi-tea.example',
    经营范围: '茶叶和咖啡的销售',
  }))
    fireEvent.changeText(screen.getByLabelText(label), text);
  await pick(/^纳税人类别/, 1);
  // The first wheel of a date picker changes the year and starts at today. The steps -3, -2 and 1
  // therefore match the yearsFromNow values expected in the request.
  await pick(/^注册时间/, -3);
  await pick(/^营业期限开始日期/, -2);
  await pick(/^营业期限结束日期/, 1);
  await press(/^商家地址/);
  // Each level of the region appears only after the one above it has been chosen, so every name is
  // awaited before its press.
  for (const name of ['安徽省', '合肥市', '包河区', '和平街道'])
    fireEvent.press(await screen.findByRole('radio', { name }));
  // Must be in place before the photo is chosen, because the upload starts right away. While it is
  // held back, the submit button has to stay disabled.
  const finishUpload = holdBack(/upload/);
  await choosePhotos(photoOf('licence.jpg'));
  await waitFor(() => expect(screen.getByRole('button', { name: '提交' })).toBeDisabled());
  await finishUpload();
  await screen.findByRole('button', { name: '图片 1' });
  await press(/同意.*商家入驻协议/);
  await press(/同意.*商品发布规则/);
  const sent = watch<{ merchant: { address: string } }>('/merchant/apply');
  await pressUntil('提交', () => screen.getByText('确认提交申请？'));
  await press('确认');
  await expectScreen('MerchantAudit');
  await screen.findByText('审核中');
  for (const text of ['昆明云栖茶业有限公司', /^箱包配件.食品茶饮$/, /安徽省.*和平街道/, '5301021000886620'])
    await screen.findByText(text);
  expect(screen.queryByText('重新提交')).toBeNull();
  // Compares the complete request, so an extra field or a second request fails as well. The
  // address is a JSON string and is checked separately below.
  expect(sent).toEqual([
    {
      merchant: {
        name: '昆明云栖茶业有限公司',
        taxpayersType: 'SMALL_SCALE',
        managerCategoryList: [203, 201],
        address: expect.any(String),
        detailAddress: '翠湖南路18号3层',
        controlModel: 'MANUAL',
        businessType: 'NOT_SELF_SUPPORT',
      },
      authentication: {
        lego: '林晓航',
        legoMobile: '0871-6800 1234',
        socialCreditCode: '91530102MA6K8W3T5X',
        companyFunding: '100.5',
        foundDate: yearsFromNow(-3),
        openDate: yearsFromNow(-2),
        closeDate: yearsFromNow(1),
        companyAttachment: { files: [{ url: expect.stringMatching(/\/uploads\/.+\.jpg$/) }] },
        taxpayersNum: '91530102MA6K8W3T5Y',
        branchBankName: '滇池银行翠湖支行',
        accountName: '云栖茶业',
        bankAccount: '5301021000886620',
        companyWebsite: 'https://yunqi-tea.example',
        bizScope: '茶叶和咖啡的销售',
        createType: 'APPLY',
      },
    },
  ]);
  // The four levels run from province to street. An id can't be derived from its code, as the
  // street shows with 34011100100 and 340111001.
  expect(JSON.parse(sent[0]?.merchant.address ?? '')).toEqual([
    { id: 340000, code: '340000', level: 1, name: '安徽省' },
    { id: 340100, code: '340100', level: 2, name: '合肥市' },
    { id: 340111, code: '340111', level: 3, name: '包河区' },
    { id: 34011100100, code: '340111001', level: 4, name: '和平街道' },
  ]);

  // The review ends while the user is on another screen.
  Object.assign(accounts[0]?.merchant ?? {}, { appliedAt: Date.now() - 60_000 });
  await open('Activity', { path: '/distribution/recruit' });
  // Coming back to the page is enough to show the new result, without a press by the user.
  await act(async () => NavigationService.pop());
  await screen.findByText('审核通过');
  // Leads to the home screen, not back to the form that has already been submitted.
  await press('返回');
  await expectScreen('Home');
});

test('keeps the filled-in form when its data is refused after a look at an agreement', async () => {
  await renderApp({ loggedIn: true });
  await open('MerchantApply');
  fireEvent.changeText(await screen.findByDisplayValue('530102100023456'), '530102100099999');
  fireEvent.press(screen.getByRole('button', { name: '删除' }));
  await choosePhotos(photoOf('licence.jpg'));
  await screen.findByRole('button', { name: '图片 1' });
  fireEvent.press(screen.getByRole('link', { name: '《商品发布规则》' }));
  await expectScreen('Article', { articleId: 6041 });
  // Set up only after the form has loaded, so that the refusal hits the request sent on the way
  // back from the agreement.
  const refused = watch('merchant/query/current', {
    change: () => Response.json({ success: false, message: '请求过于频繁' }),
  });
  await press('返回');
  await waitFor(() => expect(refused).toHaveLength(1));
  // The request has been seen, but its refusal may still be on its way. The pause gives a wrongly
  // reset form time to show itself.
  await wait(300);
  screen.getByDisplayValue('530102100099999');
});

test('keeps changes that never arrived, even if the review has ended meanwhile', async () => {
  const world = await renderApp({ loggedIn: true });
  const [{ merchant } = {}] = world.accounts;
  const appliedAt = Date.now();
  // The account starts with an application under review, submitted just now, which the user then
  // edits.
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
  // Ends the review of the earlier application. The app must still report that the new changes
  // weren't submitted, instead of taking the finished review for their result.
  Object.assign(merchant ?? {}, { appliedAt: appliedAt - 30_000 });
  await press('查看申请');
  await screen.findByText('未提交成功，请重新提交');
  await waitFor(() => expect(screen.queryByText('查看申请')).toBeNull());

  await pressUntil('提交', () => screen.getByText('确认提交申请？'));
  watch('/merchant/apply', { lost: true });
  await press('确认');
  await screen.findByText('查看申请');
  // Ends the login on the backend. Looking at the application then leads to the login page, and
  // from there on to the page the user asked for.
  world.sessions.clear();
  await press('查看申请');
  await expectScreen('Login');
  await logInAs(world);
  await expectScreen('MerchantAudit');
});
