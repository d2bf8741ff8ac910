/*
 * Shows a strip with a link to the drafts as long as the user has some and hasn't closed it. The
 * drafts are queried just for their total, and a press on the link goes to `onOpen`, so the parent
 * can deal with unsaved input before it leaves the page.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { IconButton } from '@/components/icon/icon-button';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { getApiItemContentArticlePagePersonalArticle } from '@/services/item';
import { ARTICLE_STATUS } from '@/utils/constants/content';
import { useRecord } from '@/utils/hooks/use-record';
import { createStyle } from '@/utils/theme';

/** Reminds the user of existing drafts above a new post. */
export function DraftNotice({ onOpen }: { onOpen: () => void }) {
  const { formatMessage } = useIntl();
  const drafts = useRecord(
    getApiItemContentArticlePagePersonalArticle,
    { status: ARTICLE_STATUS.editing },
    { hasToast: true },
  );
  // Closing is remembered in this component alone, so the strip can return when it is mounted
  // again.
  const [isClosed, setIsClosed] = useState(false);
  // Covers a missing answer, for instance during loading, as well as a total of 0. It comes after
  // the hooks because React needs them to run in the same order at each render.
  if (isClosed || !drafts.answer?.total) return null;
  return (
    <View style={styles.strip}>
      <FormattedMessage
        id="contentArea.postArticle.tips"
        defaultMessage="当前有草稿未发布哦"
        style={styles.text}
      />
      <PressArea hitSlop={8} onPress={onOpen}>
        <FormattedMessage
          id="contentArea.postArticle.clickToGo"
          defaultMessage="前往我的草稿"
          style={styles.link}
        />
      </PressArea>
      <IconButton
        icon="cross"
        size={12}
        label={formatMessage({ id: 'app.notice.close', defaultMessage: '关闭提醒' })}
        onPress={() => setIsClosed(true)}
        iconStyle={styles.cross}
      />
    </View>
  );
}

const styles = createStyle({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 40,
    paddingLeft: 12,
    backgroundColor: '$noticeBackground',
  },
  text: { text: 'small', flex: 1, color: '$noticeText' },
  link: { text: 'link', size: 'small' },
  cross: { color: '$noticeText' },
});
