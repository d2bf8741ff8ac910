import { CommonModal } from '@/app/shell/common-modal';
import { RichTextBlock } from '@/components/rich-text/html-content-view';
import { useIntl } from '@/i18n/intl';
import { useCountDown } from '@/utils/hooks/use-count-down';
import { createStyle } from '@/utils/theme';

/** Seconds that it takes to read. */
const READING = 5;

interface RuleNoticeProps {
  /** HTML. */
  content?: string;
  /** It is open while there is something to do afterwards. */
  onRead?: () => void;
  onClose: () => void;
}

/** What buyers of a pass read before they order it. */
export function RuleNotice({ content, onRead, onClose }: RuleNoticeProps) {
  const { formatMessage } = useIntl();
  const { leftTime } = useCountDown(onRead ? READING : undefined, { unit: 's' });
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
