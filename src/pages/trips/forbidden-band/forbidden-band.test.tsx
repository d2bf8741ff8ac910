import { expectScreen, press, type } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { watch } from '@test/watch';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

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

afterEach(() => {
  delete (globalThis as { wx?: unknown }).wx;
});

/** A mini program whose host identifies its user by this code. */
const hostOf = (code?: string) =>
  Object.assign(globalThis, { wx: { login: ({ success }: Callbacks) => success({ code }) } });
type Callbacks = { success(result: { code?: string }): void };

async function lookForFlight() {
  await open('ForbiddenBand');
  await type('请填写订票预留的姓名', '林晓航');
  await type('请填写订票预留的证件号码', filed.idNumber);
  await type('请填写订票预留的手机号码', filed.phone);
  await press('下一步');
}

test('in a mini program only users with a filed notice go straight to the pass', async () => {
  hostOf('Lin');
  await renderApp({ prepare: world => void world.filedNotices.push(filed) });
  await open('ForbiddenBand');
  await expectScreen('ForbiddenBandResult');
  await screen.findByText('见面开包');
  await press('重新选择');
  await expectScreen('ForbiddenBand');
});

test.each([
  ['a stranger', 'Zhou'],
  ['a login without a code', undefined],
])('%s leads to the form, and the notice is filed under the user’s id', async (_, code) => {
  hostOf(code);
  const world = await renderApp({ prepare: ({ filedNotices }) => void filedNotices.push(filed) });
  await lookForFlight();
  await expectScreen('ForbiddenBandSelect');
  // The confirmation and the last question.
  for (const name of ['是', '否']) {
    const [radio] = (await screen.findAllByRole('radio', { name })).slice(-1);
    if (radio) fireEvent.press(radio);
  }
  await press('完 成');
  await expectScreen('ForbiddenBandResult');
  expect(world.filedNotices.at(-1)).toMatchObject({ openId: code ? `o${code}` : '', idType: '' });
});

test('a bag can’t be declared if no flight was found', async () => {
  await renderApp();
  const asked = watch('/xljxd/verify', { change: () => Response.json({ resultCode: 200, msg: '成功' }) });
  await lookForFlight();
  await waitFor(() => expect(asked).toHaveLength(1));
  await waitFor(() => expect(screen.getByRole('button', { name: '下一步' })).toBeEnabled());
  await expectScreen('ForbiddenBand');
});
