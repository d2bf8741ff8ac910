/*
 * Tests the list of invoice titles together with its form, on the rendered app and a simulated
 * back end. The first tests manage titles and check what the back end stores, including that
 * invalid or foreign data isn't saved. The later ones choose a title, either for a screen that
 * waits for the answer or for an existing order, with a lost and a refused request. The seeded
 * account starts with two titles, 41001 for a person and 41002 for a company, and many
 * expectations depend on that.
 */
import type { World } from '@backend/world';
import { expectScreen, press, pressNth, type, wait } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { watch } from '@test/watch';
import { act, renderHook, screen, waitFor } from '@testing-library/react-native';
import { useChoice } from '@/app/shell/choice';
import { NavigationService } from '@/platform/navigation';

/**
 * The values that the form adds to a person's title without any typing.
 */
const personal = { invoiceType: 'GENERAL', titleType: 'PERSONAL' };
const chosen = () => screen.findByRole('radio', { checked: true });

/**
 * Returns a function and not the list, so that each call reads what the back end holds at that
 * moment. Waiting for a seeded name ensures that the rows are there before the test presses
 * anything.
 */
async function openInvoices(params?: object) {
  const world = await renderApp({ loggedIn: true });
  await open('InvoiceList', { ...params });
  await screen.findByText(/林晓航/);
  return () => world.accounts[0]?.invoices;
}

test('creates a title, makes it the default and deletes the second of the others', async () => {
  const invoices = await openInvoices();
  await press('新建发票');
  await press('公司');
  await type('请输入公司名称', '丽江雪山茶业有限公司');
  // Going back to a person must drop the company from the result: `created` has no `company`,
  // although a name was typed.
  await press('个人/非企业单位');
  await type('请填写个人抬头', '林建国');
  await press('保存发票抬头');
  await screen.findByText(/林建国/);
  const created = { id: expect.any(Number), isDefault: false, ...personal, title: '林建国' };
  expect(invoices()?.[2]).toEqual(created);

  // Copied, so that later changes to the back end's own objects can't alter the expected values.
  const [first, second] = structuredClone(invoices() ?? []);
  // Positions count from 0. The first title is the default and has another label, so position 1
  // among these checkboxes is the third title, the new one.
  await pressNth('设为默认发票', 1, 'checkbox');
  await waitFor(() => expect(screen.getAllByRole('checkbox')[2]).toBeChecked());
  const others = [{ ...first, isDefault: false }, second];
  expect(invoices()).toEqual([...others, { ...created, isDefault: true }]);
  // Now the new title is the default and has no delete action. Position 1 is therefore the second
  // title.
  await pressNth('删除', 1);
  await press('确定');
  await waitFor(() => expect(screen.queryByText(/昆明云栖/)).toBeNull());
  expect(invoices()).toEqual([others[0], { ...created, isDefault: true }]);
});

test('edits the default title and removes emptied fields', async () => {
  const invoices = await openInvoices();
  // Changed after the list was loaded. The form loads the title again, and saving must keep the
  // flag.
  Object.assign(invoices()?.[1] ?? {}, { isDefault: true });
  await pressNth('编辑', 1);
  // The address contains only the id, which must be enough after a reload.
  await expectScreen('InvoiceCreate', { id: 41002 });
  // The emptied address has to be absent from the stored title. An empty text would fail the
  // comparison below.
  await type('请输入注册地址', '');
  await type('请输入注册电话', '0871-63120099');
  await type('请输入开户银行', '中国银行昆明分行');
  await type('请输入银行账号', '5301021000886699');
  await press('保存发票抬头');
  await expectScreen('InvoiceList');
  expect(invoices()?.[1]).toEqual({
    id: 41002,
    isDefault: true,
    invoiceType: 'GENERAL',
    titleType: 'COMPANY',
    company: '昆明云栖国际文化旅游传播股份有限公司五华分公司',
    taxpayerCode: '91530102MA6K3X5T8Q',
    regPhone: '0871-63120099',
    regBankName: '中国银行昆明分行',
    regBankAccount: '5301021000886699',
  });
});

test.each([
  ['no name', '', '', '请输入公司名称'],
  ['a name that is too long', '云'.repeat(81), '', '请输入正确的公司名称(不超80个字符)'],
  ['no tax number', '云', '', '请输入纳税人识别码'],
  [
    'a tax number in small letters',
    '云',
    '91530102ma6k3x5t8q',
    '请输入15或者18或者20位大写字母、数字组成的纳税人识别码',
  ],
])('doesn’t send a company with %s', async (_, company, code, message) => {
  // The name of 81 characters is one above the limit. In the other rows a single field is wrong or
  // empty, and the first message that appears belongs to it.
  const world = await renderApp({ loggedIn: true });
  await open('InvoiceCreate');
  await press('公司');
  await type('请输入公司名称', company);
  await type('请输入纳税人识别号', code);
  await press('保存发票抬头');
  await screen.findByText(message);
  // Still the two seeded titles, so nothing was created.
  expect(world.accounts[0]?.invoices).toHaveLength(2);
});

test('ignores invoice data that comes from a link', async () => {
  const world = await renderApp({ loggedIn: true });
  // Has the id of one of the user's own titles, so accepting this data could overwrite that title.
  const theirs = {
    id: 41001,
    titleType: 'COMPANY',
    company: '别人的公司',
    taxpayerCode: '91530102MA6K3X5T8Q',
  };
  // The page reads only `id` from its parameters, so `invoiceBO` has no effect and an empty form
  // for a new title opens. Saving it then stops at the missing name.
  await open({ path: `/invoice/create?invoiceBO=${encodeURIComponent(JSON.stringify(theirs))}` });
  await screen.findByText('新建发票抬头');
  await press('保存发票抬头');
  await screen.findByText('请填写个人抬头');
  expect(world.accounts[0]?.invoices).toHaveLength(2);
  expect(world.accounts[0]?.invoices[0]).not.toMatchObject({ company: '别人的公司' });
});

test('an order gets the default title until another is chosen', async () => {
  const onChosen = jest.fn();
  // Created outside the app's screens, so `onChosen` takes the place of the screen that asks.
  const choice = renderHook(() => useChoice(onChosen)).result.current;
  const prepare = ({ accounts: [lin] }: World) => {
    // Moves the default to the second title. Otherwise the test couldn't tell the default from the
    // first row.
    for (const title of lin?.invoices ?? []) title.isDefault = title.id === 41002;
  };
  await renderApp({ loggedIn: true, prepare });
  await open('InvoiceList', { choice });
  expect(await chosen()).toHaveTextContent(/昆明云栖/);
  expect(onChosen).toHaveBeenLastCalledWith(expect.objectContaining({ id: 41002 }));
  await press(/林晓航/);
  await expectScreen('Home');
  expect(onChosen).toHaveBeenLastCalledWith(expect.objectContaining({ id: 41001 }));

  await open('InvoiceList', { choice, selectedId: 41001 });
  expect(await chosen()).toHaveTextContent(/林晓航/);
  // Still the two calls from before, one for the default and one for the press. A given
  // `selectedId` keeps the list from sending the default.
  expect(onChosen).toHaveBeenCalledTimes(2);
});

test('a title that was created during the choice can be chosen', async () => {
  const onChosen = jest.fn();
  const choice = renderHook(() => useChoice(onChosen)).result.current;
  // With a `selectedId` the default isn't sent, so the only call that is expected at the end is
  // the one for the new title.
  await openInvoices({ choice, selectedId: 41002 });
  await press('管理');
  await press('新建发票');
  await type('请填写个人抬头', '林建国');
  await press('保存发票抬头');
  // This button exists only in management mode, so finding it shows that the form has closed and
  // the back button will lead to the choice.
  await screen.findByRole('button', { name: '新建发票' });
  await press('返回');
  await press(/林建国/);
  await expectScreen('Home');
  const created = { id: expect.any(Number), isDefault: false, ...personal, title: '林建国' };
  expect(onChosen.mock.calls).toEqual([[created]]);
});

test('if the response for an order’s title is lost, the user checks the orders and can’t go back to the choice', async () => {
  await openInvoices({ orderId: '70503' });
  watch('supplemental-invoice', { lost: true });
  // Installed after the list has loaded, so it records just the requests that follow.
  const send = jest.spyOn(global, 'fetch');
  await press(/昆明云栖/);
  await press('查看订单');
  await expectScreen('Orders', { tab: 'shop' });
  const sent = send.mock.calls.map(([url]) => String(url)).filter(url => url.includes('supplemental'));
  // A single entry proves that the request wasn't repeated. The values come from the address,
  // which is why the id and the flag are texts here.
  expect(sent.map(url => Object.fromEntries(new URL(url).searchParams))).toEqual([
    {
      tradeOrderId: '70503',
      id: '41002',
      isDefault: 'false',
      invoiceType: 'GENERAL',
      titleType: 'COMPANY',
      company: '昆明云栖国际文化旅游传播股份有限公司五华分公司',
      taxpayerCode: '91530102MA6K3X5T8Q',
      regAddress: '昆明市五华区人民中路 36 号',
      regPhone: '0871-63120086',
      regBankName: '滇池银行股份有限公司昆明翠湖支行',
      regBankAccount: '5301021000886620',
    },
  ]);
  // Going back from the orders skips the list, where the title could be sent a second time.
  await act(async () => NavigationService.pop());
  await expectScreen('Home');
});

test('adds a title to an existing order, and stays open if that is refused', async () => {
  const { accounts, mood } = await renderApp({ loggedIn: true });
  // Taken before the request. The last expectation reads the same object, so it relies on the back
  // end changing the order in place.
  const order = accounts[0]?.mallOrders.find(({ id }) => id === 70_503);
  await open('InvoiceList', { orderId: '70503' });
  // Makes this one request fail until the field is emptied. The list has to stay open, because the
  // same row is pressed again afterwards.
  mood.failing = 'supplemental-invoice';
  await press(/昆明云栖/);
  await screen.findByText('系统繁忙，请稍后重试');
  mood.failing = '';
  // Another press only counts after a pause.
  await wait(600);
  await press(/昆明云栖/);
  await expectScreen('Home');
  expect(order?.invoice).toMatchObject({ id: 41002 });
});
