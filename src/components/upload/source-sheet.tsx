import { Text } from 'react-native';
import { CommonModal } from '@/app/shell/common-modal';
import { useComponentLocale } from '@/kit/locale/use-component-locale';
import { PressArea } from '@/kit/press-area';
import { createStyle } from '@/utils/theme';
import { Icon } from '../icon/icon';

export type Source = 'album' | 'camera';

interface SourceSheetProps {
  visible: boolean;
  onChoose: (source: Source) => void;
  onClose: () => void;
}

/** Sheet to select the camera or the album. */
export function SourceSheet({ visible, onChoose, onClose }: SourceSheetProps) {
  const { choose, photograph, photoalbum, cancel } = useComponentLocale('Upload');
  const sources = [
    { source: 'camera', icon: 'photo-taking', label: photograph },
    { source: 'album', icon: 'picture', label: photoalbum },
  ] as const;
  return (
    <CommonModal
      visible={visible}
      title={choose}
      onClose={onClose}
      closable={false}
      useScrollView={false}
      footerProps={{ type: 'default', btnText: cancel, onPress: onClose }}
      style={styles.sheet}
    >
      {sources.map(({ source, icon, label }) => (
        <PressArea
          key={source}
          onPress={() => onChoose(source)}
          style={({ pressed }) => [styles.source, pressed && styles.pressed]}
        >
          <Icon type={icon} size={24} style={styles.icon} />
          <Text style={styles.label}>{label}</Text>
        </PressArea>
      ))}
    </CommonModal>
  );
}

const styles = createStyle({
  sheet: { height: 'auto' },
  source: { flexDirection: 'row', alignItems: 'center', gap: 16, height: 56, paddingHorizontal: 24 },
  pressed: { backgroundColor: '$colorBackground' },
  icon: { color: '$primaryColor' },
  label: { text: 'large' },
});
