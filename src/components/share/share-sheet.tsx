/*
 * Shows a card with a row of actions below it: share to a channel, copy the link, save the poster.
 * The poster's address is requested on mount from the service that belongs to `type`, and saving
 * and sharing both depend on it. If it isn't there yet, they only show a message and, after a
 * failure, request it again. Sharing closes the sheet first and reports its result in a toast
 * afterwards.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { Toast } from '@/kit/toast/toast';
import { useLatestAnswer } from '@/utils/hooks/use-latest-answer';
import { useSubmit } from '@/utils/hooks/use-submit';
import { createStyle } from '@/utils/theme';
import { PelsaClipboard } from '../clipboard/pelsa-clipboard';
import { ScrollView } from '../layout/scroll-view';
import { appOf, ChannelButton, type PanelChannel, shareTo, useChannels } from './channels';
import { ItemCard } from './item-card';
import { savePicture } from './save-picture';
import { ShareCard, type ShareMode } from './share-card';
import { ShareIcon } from './share-icon';
import { SERVICE_MAP, type ShareRequest } from './share-request';

/**
 * Expo puts the values of `EXPO_PUBLIC_` variables into the bundle at build time, which requires
 * the full `process.env.NAME` notation. Reading it through a computed key or by destructuring
 * would give undefined.
 */
const MINI_PROGRAM_ID = process.env.EXPO_PUBLIC_MINI_PROGRAM_ID;
/**
 * Declared outside the component so that `useChannels` gets the same array on every render.
 */
const SHEET_CHANNELS: PanelChannel[] = ['wechat', 'wechat_circle'];

interface ShareSheetProps extends ShareRequest {
  onClose: () => void;
}

/**
 * The link to copy defaults to `qrUrl`. If both are missing or empty, the copy button is left out.
 */
export function ShareSheet({
  type = 'origin',
  shareInfo,
  options,
  shareBrowserUrl = shareInfo.qrUrl,
  onClose,
}: ShareSheetProps) {
  const { formatMessage } = useIntl();
  const { bottom } = useSafeAreaInsets();
  const channels = useChannels(SHEET_CHANNELS);
  const [mode, setMode] = useState<ShareMode>('poster');
  const { answer, loading, error, ask } = useLatestAnswer(SERVICE_MAP[type]);
  const loadPoster = () => ask(shareInfo);
  const poster = answer?.url;
  // Covers a request that failed and an answer without a `url`. For example, an answer of `{ url:
  // undefined }` counts as failed once loading has ended. Before the first request, `error` and
  // `answer` are both undefined, so nothing has failed yet.
  const hasFailed = !poster && !loading && !!(error ?? answer);
  // Requests the poster on mount and again whenever `shareInfo` is another object, even one with
  // equal contents. Callers should therefore pass a stable object. `void` keeps the promise from
  // being returned, as React would take it for a cleanup function.
  useEffect(() => void ask(shareInfo), [ask, shareInfo]);

  /** Says that the poster is still loading. Retries if it has failed. */
  function showPosterPending(text: string, seconds: number) {
    Toast.info(text, seconds);
    if (hasFailed) loadPoster();
  }

  // Saves the poster in either mode, even while the mini program card is selected. The promise
  // lasts until the picture is stored, which keeps `isSaving` in step with it.
  const [save, isSaving] = useSubmit(async () => {
    if (!poster) {
      return showPosterPending(
        formatMessage({ id: 'app.share.drawing', defaultMessage: '图片正在生成中，请稍后...' }),
        2,
      );
    }
    await savePicture(poster);
  });

  async function share(channel: PanelChannel) {
    // Only the poster mode has to wait. A mini program card uses the image of `shareInfo`, so it
    // can be shared even if the poster failed.
    if (mode === 'poster' && !poster) {
      return showPosterPending(
        formatMessage({ id: 'app.share.loading', defaultMessage: '图片正在加载，请稍后再试' }),
        1,
      );
    }
    // The sheet closes before the other app is called. What follows uses only values captured by
    // this call and sets no state, so it can finish after the sheet is gone.
    onClose();
    const { title, content = '', jumpUrl, qrUrl, path, image } = shareInfo;
    // `||` also skips an empty `jumpUrl`, which `??` would keep.
    const card = { title, content, url: jumpUrl || qrUrl, path };
    const code = await shareTo(
      channel,
      mode === 'poster'
        ? { ...card, shareType: 'image', image: poster }
        : { ...card, shareType: 'miniProgram', image, userName: MINI_PROGRAM_ID },
    );
    // The keys are the codes that `shareTo` returns, so a new code there needs a text here.
    const texts = {
      SUCCESS: formatMessage({ id: 'trade.itemDetail.shareSuccess', defaultMessage: '分享成功' }),
      FAILED: formatMessage({ id: 'trade.itemDetail.sharingFailure', defaultMessage: '分享失败' }),
      APP_NOT_INSTALL: formatMessage(
        { id: 'app.share.notInstalled', defaultMessage: '{app}未安装' },
        { app: formatMessage(appOf(channel)) },
      ),
    };
    Toast.info(texts[code]);
  }

  // Only `ShareCard` can change the mode. With the type `origin` it stays `poster`, so sharing
  // sends the picture. The bottom padding is the safe area's inset, or 6 on phones without one: an
  // inset of 34 gives 34, and 0 gives 6.
  return (
    <View style={[styles.sheet, { paddingBottom: bottom || 6 }]}>
      {type === 'origin' ? (
        <ItemCard shareInfo={shareInfo} onSave={save} />
      ) : (
        <ShareCard
          type={type}
          shareInfo={shareInfo}
          options={options}
          mode={mode}
          onChange={setMode}
          poster={{ url: poster, hasFailed, onRetry: loadPoster }}
          onSave={save}
        />
      )}
      <View style={styles.panel}>
        <ScrollView horizontal contentContainerStyle={styles.row}>
          {channels?.map(channel => (
            <ChannelButton key={channel} channel={channel} onPress={share} />
          ))}
          {shareBrowserUrl ? (
            <PelsaClipboard text={shareBrowserUrl}>
              <ShareIcon
                icon="fuzhi"
                title={formatMessage({ id: 'app.share.copyLink', defaultMessage: '复制链接' })}
              />
            </PelsaClipboard>
          ) : null}
          <PressArea onPress={save}>
            <ShareIcon
              icon="download"
              title={formatMessage({ id: 'app.share.save', defaultMessage: '保存' })}
              isBusy={isSaving}
            />
          </PressArea>
        </ScrollView>
      </View>
      <PressArea onPress={onClose} style={({ pressed }) => [styles.cancel, pressed && styles.cancelPressed]}>
        <FormattedMessage id="common.helper.cancel" defaultMessage="取消" style={styles.cancelText} />
      </PressArea>
    </View>
  );
}

/**
 * `sheet` fills the available height and pushes its content to the lower edge. `flexGrow` in `row`
 * lets a few icons spread over the full width, while more of them can still scroll.
 */
const styles = createStyle({
  sheet: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 8,
    paddingHorizontal: 12,
  },
  panel: { width: '100%', borderRadius: 12, backgroundColor: '$white' },
  row: { flexGrow: 1, justifyContent: 'space-around', paddingHorizontal: 4, paddingVertical: 16 },
  cancel: {
    width: '100%',
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: '$white',
  },
  cancelPressed: { backgroundColor: '$lightGrayBg' },
  cancelText: { text: 'large' },
});
