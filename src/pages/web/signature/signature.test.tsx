import { expectScreen, press, pressUntil } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { REFUSAL, refuseRequests, watch } from '@test/watch';
import { act, screen, waitFor } from '@testing-library/react-native';
import * as flags from '@/platform/flags';
import * as pageSdk from '@/platform/page-sdk';
import type { SignaturePad } from './pad';

// The phone shows the browser's signature page in a web view.
jest.mock('./index', () => jest.requireActual('./index.web'));

/** Replaces the canvas, which only browsers have. */
let mockDraw = () => {};
jest.mock('./pad', () => ({
  SignaturePad({ ref, onEnd }: Parameters<typeof SignaturePad>[0]) {
    mockDraw = onEnd;
    jest
      .requireActual('react')
      .useImperativeHandle(ref, () => ({ clear() {}, getPNG: () => 'data:image/png;base64,AA==' }));
    return null;
  },
}));

const save = () => screen.findByRole('button', { name: '保存' });

test('the signature is uploaded, and the account is closed with it', async () => {
  await renderApp({ loggedIn: true });
  const applied = watch('/cancel/apply');
  await open({ path: '/risk-consent?cancelReason=A%26B&reasonType=PRIVACY,OTHER' });
  await press('请签名');
  expect(await save()).toBeDisabled();
  act(() => mockDraw());
  await press('清除');
  expect(await save()).toBeDisabled();
  act(() => mockDraw());

  const accept = refuseRequests('upload-private');
  await press('保存');
  await screen.findByText(REFUSAL);
  await expectScreen('Signature');
  accept();
  watch('upload-private', { change: () => Response.json({ a: 'my signature&1.png' }) });
  await pressUntil('保存', () => expectScreen('RiskConsent', { memberSignature: 'my signature&1.png' }));
  await press('我已阅读同意');
  await waitFor(() =>
    expect(applied).toEqual([
      { cancelReason: 'A&B', reasonType: ['PRIVACY', 'OTHER'], memberSignature: 'my signature&1.png' },
    ]),
  );
});

test('in the web view of a phone, the page asks the app to open the next screen', async () => {
  await renderApp({ loggedIn: true });
  const navigateTo = jest.fn();
  jest.spyOn(pageSdk, 'getUlvoSdk').mockResolvedValue({ ui: { navigateTo }, media: {}, device: {} });
  watch('upload-private', { change: () => Response.json({ a: 'me.png' }) });
  await open('Signature', { redirect_uri: '/risk-consent?reasonType=OTHER&signing=1' });
  await save();
  act(() => mockDraw());
  const inPage = jest.replaceProperty(flags, 'isWeb', true);
  await press('保存');
  await waitFor(() => expect(navigateTo).toHaveBeenCalled());
  inPage.restore();
  expect(navigateTo.mock.calls).toEqual([
    [{ path: '/risk-consent?reasonType=OTHER&signing=1&memberSignature=me.png' }],
  ]);
  await expectScreen('Signature');
});
