/*
 * Puts a share icon in place and opens a sheet with the sharing channels when it is pressed. The
 * panel reports a result code for an attempt, which becomes a toast, while only the sheet's own
 * `onClose` hides it.
 */
import { useState } from 'react';
import { CommonModal } from '@/app/shell/common-modal';
import { IconButton } from '@/components/icon/icon-button';
import { SharePanel } from '@/components/share/share-panel';
import { useIntl } from '@/i18n/intl';
import { Toast } from '@/kit/toast/toast';
import { type ShareContent, SocialResultCode } from '@/platform/social-sharing';
import { createStyle } from '@/utils/theme';

/**
 * Messages by result code. `showResult` looks them up without a fallback, so a code added to
 * `SocialResultCode` needs an entry here as well.
 */
const RESULTS = {
  [SocialResultCode.SUCCESS]: { id: 'trade.itemDetail.shareSuccess', defaultMessage: '分享成功' },
  [SocialResultCode.APP_NOT_INSTALL]: {
    id: 'trade.itemDetail.pleaseInstallApp',
    defaultMessage: '请先安装应用',
  },
  [SocialResultCode.FAILED]: { id: 'trade.itemDetail.sharingFailure', defaultMessage: '分享失败' },
} as const;

/** Shares a link. The sheet stays open, so that the user can share it on several channels. */
export function ArticleShareButton({
  shareData,
}: {
  /**
   * Callers leave out `shareType`, because the sheet adds 'webpage' itself.
   */
  shareData: Pick<ShareContent, 'title' | 'image' | 'url'>;
}) {
  const { formatMessage } = useIntl();
  const [isOpen, setIsOpen] = useState(false);
  // Serves twice, as the icon's accessible label and as the heading of the sheet.
  const title = formatMessage({ id: 'member.articleCenter.share', defaultMessage: '分享至' });

  // Only SUCCESS gets the neutral toast. A missing app and a failed attempt both use the failure
  // style and differ in their text.
  function showResult(code: SocialResultCode) {
    const show = code === SocialResultCode.SUCCESS ? Toast.info : Toast.fail;
    show(formatMessage(RESULTS[code]));
  }

  return (
    <>
      <IconButton icon="share" label={title} onPress={() => setIsOpen(true)} iconStyle={styles.icon} />
      <CommonModal
        visible={isOpen}
        title={title}
        onClose={() => setIsOpen(false)}
        useScrollView={false}
        style={styles.sheet}
      >
        <SharePanel
          shareContent={{ ...shareData, shareType: 'webpage' }}
          onShareResult={(_, code) => showResult(code)}
        />
      </CommonModal>
    </>
  );
}

const styles = createStyle({
  icon: { color: '$primaryColor' },
  sheet: { height: 240 },
});
