/*
 * Walks through the bag declaration from the first form to the pass, in the rendered app and
 * against a simulated back end. The tests cover users known from a mini program, a flight that
 * isn't found, an answer without a filing time, and one full run with every warning. Two helpers
 * perform the usual steps, and the result is read from the current screen and from the list of
 * filed notices. Requests are watched or refused where a test needs an unusual answer.
 */
import { expectScreen, press, pressNth, pressUntil, type, wait } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { REFUSAL, refuseRequests, watch } from '@test/watch';
import { fireEvent, screen, waitFor, within } from '@testing-library/react-native';

/**
 * A notice that exists before the test begins. Its openId belongs to the login code "Lin", as the
 * simulated ids are an "o" followed by the code.
 */
const filed = {
  openId: 'oLin',
  name: '林晓航',
  idType: 'NI',
  idNumber: '530102199205180248',
  phone: '13900001001',
  flightnumber: 'QZ5802',
  openLuggageType: true,
  createdAt: '2026-01-05 08:10:00',
};

// The global would otherwise outlive its test, and the later tests would also run as a mini
// program.
afterEach(() => {
  delete (globalThis as { wx?: unknown }).wx;
});

/** A mini program whose host identifies its user by this code. */
const hostOf = (code?: string) =>
  Object.assign(globalThis, { wx: { login: ({ success }: Callbacks) => success({ code }) } });
type Callbacks = { success(result: { code?: string }): void };

/**
 * Fills in the form with the details of the notice above and leaves the type of document
 * untouched.
 */
async function lookForFlight() {
  await open('ForbiddenBand');
  await type('请填写订票预留的姓名', '林晓航');
  await type('请填写订票预留的证件号码', filed.idNumber);
  await type('请填写订票预留的手机号码', filed.phone);
  await press('下一步');
}

async function declareNothing() {
  await expectScreen('ForbiddenBandSelect');
  // The confirmation and the last question.
  for (const name of ['是', '否']) {
    // The confirmation comes after all the questions and offers only a yes, so the last yes on the
    // page belongs to it. findAllByRole already fails if there is no match, and the condition
    // below merely satisfies the types.
    const [radio] = (await screen.findAllByRole('radio', { name })).slice(-1);
    if (radio) fireEvent.press(radio);
  }
  // The bag is opened without the traveller by default, so no warning comes between this press and
  // the filing.
  await press('完 成');
}

// The notice is in place before the app is opened, and the pass appears without any form being
// filled in. Its button then leads to the form, not back to the pass.
test('in a mini program only users with a filed notice go straight to the pass', async () => {
  hostOf('Lin');
  await renderApp({ prepare: world => void world.filedNotices.push(filed) });
  await open('ForbiddenBand');
  await expectScreen('ForbiddenBandResult');
  await screen.findByText('见面开包');
  await press('重新选择');
  await expectScreen('ForbiddenBand');
});

// The existing notice belongs to someone else in both cases. The code "Zhou" must yield the id
// "oZhou", and a login without a code an empty one.
test.each([
  ['a stranger', 'Zhou'],
  ['a login without a code', undefined],
])('%s leads to the form, and the notice is filed under the user’s id', async (_, code) => {
  hostOf(code);
  const world = await renderApp({ prepare: ({ filedNotices }) => void filedNotices.push(filed) });
  await lookForFlight();
  await declareNothing();
  await expectScreen('ForbiddenBandResult');
  // The last entry is the new one, since the list already held a notice.
  expect(world.filedNotices.at(-1)).toMatchObject({ openId: code ? `o${code}` : '', idType: '' });
});

// The reply reports success but carries no flight. The button is enabled before the press too, so
// the test first waits for the request and only then for the button. Otherwise the final check
// could run before the reply arrives.
test('a bag can’t be declared if no flight was found', async () => {
  await renderApp();
  const asked = watch('/xljxd/verify', { change: () => Response.json({ resultCode: 200, msg: '成功' }) });
  await lookForFlight();
  await waitFor(() => expect(asked).toHaveLength(1));
  await waitFor(() => expect(screen.getByRole('button', { name: '下一步' })).toBeEnabled());
  await expectScreen('ForbiddenBand');
});

test('there is no pass if the back end doesn’t say when it filed the notice', async () => {
  await renderApp();
  await lookForFlight();
  // Set up only after the flight has been found, and answers with success but no time.
  const sent = watch('xljxd/import', { change: () => Response.json({ success: true }) });
  await declareNothing();
  await waitFor(() => expect(sent).toHaveLength(1));
  // Waits until the page accepts the next press.
  await press('完 成');
  await expectScreen('ForbiddenBandSelect');
});

// Goes through the warnings in the order in which finish checks them: confirmation, missing
// answers, forbidden items, and the wait for an opening in person. Each is resolved before the
// next can appear.
test('a passenger with a permit answers all questions, and watches the bag being opened', async () => {
  const { accounts, filedNotices } = await renderApp();
  // The expected flight number is taken from the second passenger's first ticket, so the test
  // doesn't repeat the number.
  const order = accounts[0]?.ticketOrders.find(({ orderNo }) => orderNo === 'KV7009');
  await open('ForbiddenBand');
  await type('请填写订票预留的姓名', 'VENKATESHWARAN');
  await press(/^证件类型/);
  const wheel = await screen.findByRole('adjustable');
  // Four steps bring the wheel to the permit, and the text looked for after closing the picker
  // proves it.
  for (let turns = 0; turns < 4; turns++)
    fireEvent(wheel, 'accessibilityAction', { nativeEvent: { actionName: 'increment' } });
  await press('确定');
  await screen.findByText('港澳台通行证');
  await type('请填写订票预留的证件号码', 'T4418207');
  await type('请填写订票预留的手机号码', '13900001003');
  await press('下一步');

  // Every question has radios with the same names, so the search is limited to the group labelled
  // with the question.
  const answer = async (question: string, name: string) =>
    fireEvent.press(within(await screen.findByLabelText(question)).getByRole('radio', { name }));
  await press('完 成');
  await screen.findByText('请确认托运行李内无上述禁限带物品且所有设备电源已关闭');
  await press('确定');
  await pressNth('是', -1, 'radio');
  await pressUntil('完 成', () => screen.getByText('请完成选择是否带有以上禁限带物品'));
  await answer('行李中是否含有锂电池等电子物品:', '是');
  // A no in one category must not hide the yes in another.
  await answer('行李中是否含有火种:', '否');
  await pressUntil('完 成', () => screen.getByText('您携带有禁限物品，请联系工作人员进行处理!'));
  await press('确定');
  await answer('行李中是否含有锂电池等电子物品:', '否');

  await press('见面开包');
  await pressUntil('完 成', () => screen.getByText('选择不见面开包'));
  // Takes the way out that the dialog offers. This changes the checkbox and files nothing.
  await press('选择不见面开包');
  await screen.findByRole('checkbox', { name: '不见面开包', checked: true });
  await press('见面开包');
  // The first attempt is refused, and accept() lifts the refusal before the second.
  const accept = refuseRequests('xljxd/import');
  await pressUntil('完 成', () => screen.getByText('已知晓，继续选择见面开包'));
  await press('已知晓，继续选择见面开包');
  await screen.findByText(REFUSAL);
  accept();
  await wait(500); // Right after a request, the next one would be ignored as a double tap.
  await pressUntil('完 成', () => screen.getByText('已知晓，继续选择见面开包'));
  // Neither the changed choice nor the refused request may have left a notice behind.
  expect(filedNotices).toEqual([]);
  await press('已知晓，继续选择见面开包');
  await expectScreen('ForbiddenBandResult');
  screen.getByText('VENKATESHWARAN');
  screen.getByText('见面开包');
  // Comparing the whole list also proves that the notice was filed exactly once. The openId is
  // empty because this test has no mini program host.
  expect(filedNotices).toEqual([
    {
      openId: '',
      name: 'VENKATESHWARAN',
      idType: 'PP',
      idNumber: 'T4418207',
      phone: '13900001003',
      flightnumber: order?.passengers[1]?.tickets[0]?.flightNo,
      openLuggageType: true,
      createdAt: expect.any(String),
    },
  ]);
  await press('重新选择');
  await expectScreen('ForbiddenBand');
});
