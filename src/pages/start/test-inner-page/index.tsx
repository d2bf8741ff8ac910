import { useEffect } from 'react';
import { View } from 'react-native';
import { text, useRouteParams } from '@/app/shell/route-params';
import { Button } from '@/kit/button/button';
import { Toast } from '@/kit/toast/toast';
import { getUlvoSdk, type UlvoSdk } from '@/platform/page-sdk';
import { createStyle } from '@/utils/theme';

const call = (use: (sdk: UlvoSdk) => void) =>
  getUlvoSdk().then(
    sdk => sdk && use(sdk),
    () => console.warn('The page SDK could not be loaded'),
  );

const logResults = (name: string) => ({
  success: (result: unknown) => console.log(name, 'success', result),
  error: (message: unknown) => console.log(name, 'error', message),
  complete: (outcome: unknown) => console.log(name, 'complete', outcome),
});

const showToast = (words: string) => (outcome: unknown) =>
  Toast.info(words + (typeof outcome === 'object' ? JSON.stringify(outcome) : String(outcome)));

export const params = { redirect_uri: text };

/** For developers: calls the app from a web page. Open its address in `WebPage`. */
export default function TestWebViewSDK() {
  const { redirect_uri = '' } = useRouteParams(params);
  useEffect(() => {
    call(({ ui }) => ui.hideTitle?.());
  }, []);

  const actions: [string, (sdk: UlvoSdk) => void][] = [
    ['setTitle', ({ ui }) => ui.setTitle?.({ title: 'xxxxx' })],
    ['takePhoto', ({ media }) => media.takePhoto?.(logResults('takePhoto'))],
    ['choosePhoto', ({ media }) => media.choosePhoto?.(logResults('choosePhoto'))],
    ['goBack', ({ ui }) => ui.goBack?.()],
    ['跳转页面', ({ ui }) => ui.navigateTo?.({ path: decodeURIComponent(redirect_uri) })],
    [
      '请求麦克风',
      ({ media }) =>
        media.requestMicrophonePermission?.({
          success: showToast('请求成功'),
          error: showToast('请求error'),
          complete: showToast('请求完成'),
        }),
    ],
  ];
  return (
    <View style={styles.page}>
      {actions.map(([name, use]) => (
        <Button key={name} onPress={() => call(use)}>
          {name}
        </Button>
      ))}
    </View>
  );
}

const styles = createStyle({
  page: { flex: 1, gap: 12, padding: 16, backgroundColor: '$colorBackground' },
});
