import { useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { createStyle } from '@/utils/theme';
import { Icon } from '../icon/icon';

/** Download button in the corner of a picture. */
export function SaveButton({ onPress }: { onPress: () => void }) {
  const { formatMessage } = useIntl();
  return (
    <PressArea
      aria-label={formatMessage({ id: 'app.share.savePicture', defaultMessage: '保存图片' })}
      hitSlop={4}
      onPress={onPress}
      style={styles.button}
    >
      <Icon type="download-circular" size={36} />
    </PressArea>
  );
}

const styles = createStyle({
  button: { position: 'absolute', top: 4, right: 4, opacity: 0.3 },
});
