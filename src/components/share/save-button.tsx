import { Icon, type IconName } from '@/components/icon/icon';
import { useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { createStyle } from '@/utils/theme';

interface SaveButtonProps {
  icon: Extract<IconName, 'download' | 'download-circular'>;
  onPress: () => void;
}

/** Lies over the corner of a picture. */
export function SaveButton({ icon, onPress }: SaveButtonProps) {
  const { formatMessage } = useIntl();
  return (
    <PressArea
      aria-label={formatMessage({ id: 'app.share.savePicture', defaultMessage: '保存图片' })}
      reach={4}
      onPress={onPress}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <Icon type={icon} size={36} />
    </PressArea>
  );
}

const styles = createStyle({
  button: { position: 'absolute', top: 4, right: 4, opacity: 0.3 },
  pressed: { opacity: 0.6 },
});
