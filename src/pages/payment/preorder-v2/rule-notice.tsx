/*
 * Shows a notice in a sheet whose button stays locked during a countdown. The caller's `onRead`
 * drives it: setting it opens the sheet and starts the count, and clearing it hides the sheet and
 * gives the timer no duration.
 */
import { CommonModal } from '@/app/shell/common-modal';
import { RichTextBlock } from '@/components/rich-text/html-content-view';
import { useIntl } from '@/i18n/intl';
import { useCountDown } from '@/utils/hooks/use-count-down';
import { createStyle } from '@/utils/theme';

/** Seconds until the notice can be confirmed. */
const READING_TIME = 5;

interface RuleNoticeProps {
  /** HTML. */
  content?: string;
  /** Called after reading. The notice is open while this is set. */
  onRead?: () => void;
  onClose: () => void;
}

/** The notice shown before ordering a pass. */
export function RuleNotice({ content, onRead, onClose }: RuleNoticeProps) {
  const { formatMessage } = useIntl();
  const { leftTime } = useCountDown(onRead ? READING_TIME : undefined, { unit: 's' });
  // Rounding up keeps the button locked through the last fraction of a second: 4200 ms shows 5s,
  // 300 ms still shows 1s, and 0 gives the plain label.
  const seconds = Math.ceil(leftTime / 1000);
  const read = formatMessage({ id: 'payment.notes.read', defaultMessage: '我已阅读' });
  return (
    <CommonModal
      visible={!!onRead}
      title={formatMessage({ id: 'payment.notes.title', defaultMessage: '注意事项' })}
      onClose={onClose}
      style={styles.sheet}
      bodyStyle={styles.body}
      footerProps={{
        btnText: seconds ? `${read}(${seconds}s)` : read,
        disabled: seconds > 0,
        onPress() {
          // `onRead` comes from this render's props, so it can still be called after `onClose`
          // makes the caller clear it.
          onClose();
          onRead?.();
        },
      }}
    >
      <RichTextBlock content={content} />
    </CommonModal>
  );
}

const styles = createStyle({ sheet: { height: '60%' }, body: { paddingHorizontal: 16 } });
