import { useRef, useState } from 'react';
import { View } from 'react-native';
import { PageContainer } from '@/app/shell/page-container';
import { needed, useRouteParams } from '@/app/shell/route-params';
import { FootBar } from '@/components/page/foot-bar';
import { useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { Loading } from '@/kit/loading/loading';
import { isWeb } from '@/platform/flags';
import { useLandscape } from '@/platform/landscape';
import { NavigationService, useLeave } from '@/platform/navigation';
import { getUlvoSdk } from '@/platform/page-sdk';
import { privateUpload } from '@/services/upload';
import { useSubmit } from '@/utils/hooks/use-submit';
import { createStyle } from '@/utils/theme';
import { SignaturePad, type SignaturePadHandle } from './pad';
import { returnPath } from './return-path';

export const params = { redirect_uri: needed(returnPath) };

/** Uploads a handwritten signature and opens `redirect_uri` with the name of the picture. */
export default function Signature() {
  const { formatMessage } = useIntl();
  const { redirect_uri = '/risk-consent?reasonType=' } = useRouteParams(params);
  const pad = useRef<SignaturePadHandle>(null);
  const [isDrawn, setIsDrawn] = useState(false);
  const leave = useLeave();
  useLandscape();

  const [save, isSaving] = useSubmit(async () => {
    const uri = pad.current?.getPNG() ?? '';
    const [name = ''] = await privateUpload([{ uri, type: 'image/png', name: 'signature.png' }]);
    const path = `${redirect_uri}&memberSignature=${encodeURIComponent(name)}`;
    // On a phone this page is in a web view, so the app must open the next screen.
    if (isWeb) (await getUlvoSdk())?.ui.navigateTo?.({ path });
    else leave(() => NavigationService.replace({ path }));
  });

  return (
    <PageContainer
      title={
        isWeb ? undefined : formatMessage({ id: 'app.riskConsent.signature', defaultMessage: '会员本人签名' })
      }
    >
      <View style={styles.page}>
        <SignaturePad ref={pad} onEnd={() => setIsDrawn(true)} />
      </View>
      <FootBar>
        <Button
          onPress={() => {
            setIsDrawn(false);
            pad.current?.clear();
          }}
        >
          {formatMessage({ id: 'app.signature.clear', defaultMessage: '清除' })}
        </Button>
        <Button type="primary" disabled={!isDrawn} onPress={save}>
          {formatMessage({ id: 'app.signature.save', defaultMessage: '保存' })}
        </Button>
      </FootBar>
      <Loading toast visible={isSaving} />
    </PageContainer>
  );
}

const styles = createStyle({
  page: { flex: 1, padding: 12 },
});
