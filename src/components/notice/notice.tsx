import { memo, useState } from 'react';
import { Text, View } from 'react-native';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { prefersReducedMotion } from '@/kit/reduced-motion';
import { toPlainText } from '@/utils/rich-text';
import { createStyle, themes } from '@/utils/theme';
import { PelsaCommonModal } from '../flight/pelsa-common-modal';
import { Icon } from '../icon/icon';
import { NoticeBar } from './notice-bar';

/** Longer texts don't scroll. */
const MAX_SCROLLING_LENGTH = 100;
/** Blanks that aren't between Latin words. */
const EXTRA_BLANKS = /(?<![\x21-\x7e]) +| +(?![\x21-\x7e])/g;

interface NoticeProps {
  /** May contain HTML. Renders nothing without content. */
  content?: string | null;
  closable?: boolean;
  animated?: boolean;
  /** Title of the sheet with the whole text. */
  modalTitle?: string;
}

/** Notice at the top of a screen. A long text doesn't scroll but opens in a sheet. */
export const Notice = memo(function Notice({
  content,
  closable = true,
  animated = true,
  modalTitle,
}: NoticeProps) {
  const { formatMessage } = useIntl();
  const [closed, setClosed] = useState<string>();
  // Shows the notice again when its text changes.
  if (closed && closed !== content) setClosed(undefined);
  const [isOpen, setIsOpen] = useState(false);
  const text = toPlainText(content).replace(EXTRA_BLANKS, '').trim();
  const isRunning = animated && !prefersReducedMotion() && text.length <= MAX_SCROLLING_LENGTH;
  const close = () => setIsOpen(false);
  return (
    <>
      {text && closed !== content ? (
        <View style={styles.strip}>
          <NoticeBar
            // On phones, the text of a single line ends at the first line break.
            text={text.replace(/\s*\n\s*/g, ' ')}
            animated={isRunning}
            icon={<Icon type="zhuyix" size="xxs" color={themes.$statusBasic} />}
            style={styles.bar}
          />
          {isRunning ? null : (
            <PressArea hitSlop={12} onPress={() => setIsOpen(true)}>
              <FormattedMessage id="app.notice.details" defaultMessage="查看详情" style={styles.link} />
            </PressArea>
          )}
          {closable ? (
            <PressArea
              aria-label={formatMessage({ id: 'app.notice.close', defaultMessage: '关闭提醒' })}
              onPress={() => setClosed(content ?? undefined)}
              style={styles.cross}
            >
              <Icon type="cross" size="xs" color={themes.$statusBasic} />
            </PressArea>
          ) : null}
        </View>
      ) : null}
      <PelsaCommonModal
        visible={isOpen}
        title={modalTitle ?? formatMessage({ id: 'app.notice.title', defaultMessage: '通知提醒' })}
        closeable
        onClose={close}
        options={[
          {
            type: 'main',
            text: formatMessage({ id: 'app.notice.understood', defaultMessage: '我已了解' }),
            callback: close,
          },
        ]}
      >
        <Text style={styles.text}>{text}</Text>
      </PelsaCommonModal>
    </>
  );
});

const styles = createStyle({
  strip: { flexDirection: 'row', alignItems: 'center', backgroundColor: '$noticeBackground' },
  bar: { flex: 1 },
  link: { text: 'body', marginRight: 12, color: '$noticeText' },
  cross: { width: 40, height: 40, marginLeft: 5, alignItems: 'center', justifyContent: 'center' },
  text: { text: 'body', paddingHorizontal: 16, paddingVertical: 8 },
});
