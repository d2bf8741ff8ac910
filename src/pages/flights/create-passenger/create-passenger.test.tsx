/*
 * Runs the passenger page in the whole app against a simulated back end, and uses it as a person
 * would: typing in rows, pressing buttons, and reading the texts. Some tests change the stored
 * data through prepare before the app starts, and some rewrite single answers later. Those about
 * saving record the requests with watch and compare them in full, so an extra or missing field
 * fails them too.
 */
import type { World } from '@backend/world';
import { press, pressUntil } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { rewrite, watch } from '@test/watch';
import { fireEvent } from '@testing-library/react-native';

test('errors are shown in a fixed order: type, names, document, mobile', async () => {
  const { accounts } = await renderApp({
    loggedIn: true,
    // Makes several fields faulty at once, since an order of errors shows only when more than one
    // is waiting. It runs before the form loads the passenger.
    prepare: ({ accounts: [lin] }) => {
      const [passenger] = lin?.passengers ?? [];
      Object.assign(passenger ?? {}, {
        certificateType: '03',
        certificateNo: '',
        certificateValidDate: '2030-01-01',
        firstName: '',
        mobile: '',
        nationality: {},
      });
    },
  });
  const screen = await open('CreatePassenger', { id: String(accounts[0]?.passengers[0]?.id) });
  // The steps build on each other, so their order matters. Each changes one field and names the
  // fault that comes up next: "Ana Maria" fills the missing name, which brings up the surname "1".
  // After "王" the space in "Ana Maria" is at fault, and after "Ana" the Chinese surname no longer
  // fits the Latin given name.
  for (const [row, text, fault] of [
    ['姓', '1', '请填写姓名'],
    ['名', 'Ana Maria', '请输入正确的姓，详细请参考姓名填写规范'],
    ['姓', '王', '请输入正确的名，详细请参考姓名填写规范'],
    ['名', 'Ana', '请输入正确的英文姓'],
    ['姓', 'Martinez', '请输入证件号码'],
    ['证件号码', 'XDB123456', '请输入正确的手机号'],
    ['手机号码', '13812345678', '请选择国籍'],
  ] as const) {
    fireEvent.changeText(await screen.findByLabelText(row), text);
    await pressUntil('确定', () => screen.getByText(fault));
  }

  // Set before the row is pressed, so that the list of countries has no data when it opens.
  rewrite('queryCountry', { data: undefined });
  await press(/^国籍/);
  await screen.findByText('暂无数据');
});

test('the notice shows all paragraphs on its single line', async () => {
  await renderApp({ loggedIn: true });
  // Line breaks stand around and between the paragraphs. The expected text has one space between
  // them and none at the ends.
  const notice = '\n<p>姓名须与证件一致。</p>\n\n<p>出票后不能更改。</p>\n';
  rewrite('article/query', (name, value) => (name === 'content' ? notice : value));
  const screen = await open('CreatePassenger');
  // The usual normalizer would ignore line breaks.
  await screen.findByText('姓名须与证件一致。 出票后不能更改。', { normalizer: String });
});

test('a passport keeps an issuing country that isn’t the passenger’s nationality', async () => {
  const martin = ({ accounts: [lin] }: World) =>
    lin?.passengers.find(({ lastName }) => lastName === 'MARTIN');
  const world = await renderApp({
    loggedIn: true,
    // Differs from the issuing country, FR, so a form that copied the nationality into the
    // document would be caught below.
    prepare: fresh => Object.assign(martin(fresh) ?? {}, { nationality: { countryCode: 'DE' } }),
  });
  const sent = watch('passenger/modify');
  // Read from the test data, because the date must come back exactly as it was stored.
  const { certificateValidDate } = martin(world) ?? {};
  const screen = await open('CreatePassenger', { id: '52006' });
  fireEvent.changeText(await screen.findByLabelText('名'), 'Marie');
  await pressUntil('确定', () => screen.getByText('我已知晓'));
  await press('我已知晓');
  await screen.findByText('编辑成功');
  // Just the given name was edited, and it is sent in capitals. The other fields must return
  // unchanged.
  expect(sent).toEqual([
    {
      id: 52006,
      lastName: 'MARTIN',
      firstName: 'MARIE',
      certificateType: '03',
      certificateNo: '19FK22874',
      certificateValidDate,
      country: { id: 10315, countryCode: 'FR', countryNameCn: '法国' },
      nationality: { countryCode: 'DE' },
      gender: 'FEMALE',
      birthday: '1988-02-11',
      mobile: '13987640312',
    },
  ]);
});

test('an international booking starts with a passport', async () => {
  await renderApp({ loggedIn: true });
  const screen = await open('CreatePassenger', { isInter: true });
  await screen.findByText('护照');
});

test('names and numbers are saved without extra spaces, but an identity number with a small x is refused', async () => {
  await renderApp({ loggedIn: true });
  const sent = watch('passenger/add');
  const screen = await open('CreatePassenger');
  const person = { 姓: '周', 名: '岚 ', 证件号码: '110105 19491231 002x', 手机号码: '13812345678' };
  for (const [row, text] of Object.entries(person))
    fireEvent.changeText(await screen.findByLabelText(row), text);
  // The spaces aren't the fault here: the same number with a capital X is accepted next, and is
  // sent without them.
  await pressUntil('确定', () => screen.getByText('请输入正确的身份证号码'));
  fireEvent.changeText(screen.getByLabelText('证件号码'), '110105 19491231 002X');
  await pressUntil('确定', () => screen.getByText('我已知晓'));
  await press('我已知晓');
  await screen.findByText('新增成功');
  // Document type and issuing country were never entered, so these are the form's defaults.
  expect(sent).toEqual([
    {
      lastName: '周',
      firstName: '岚',
      certificateType: '01',
      certificateNo: '11010519491231002X',
      mobile: '13812345678',
      country: { id: 10209, countryCode: 'CN', countryNameCn: '中国' },
    },
  ]);
});
