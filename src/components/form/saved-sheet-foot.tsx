import { View } from 'react-native';
import { FormattedMessage, type MessageDescriptor } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { NavigationService, type PlainRouteName } from '@/platform/navigation';
import { createStyle } from '@/utils/theme';

interface LinkedScreen {
  screen: PlainRouteName;
  text: MessageDescriptor;
}

interface SavedSheetFootProps {
  /** Screens to manage the saved records and to add one. */
  screens: [manage: LinkedScreen, add: LinkedScreen];
  /** Must close the sheet, because it would cover the next screen. */
  onLeave: () => void;
}

/** Footer of a sheet that selects a saved record. */
export const SavedSheetFoot = ({ screens, onLeave }: SavedSheetFootProps) => (
  <View style={styles.buttons}>
    {screens.map(({ screen, text }, index) => (
      <Button
        key={screen}
        capsule
        type={index === 0 ? 'secondary' : 'primary'}
        size="large"
        onPress={() => {
          onLeave();
          NavigationService.navigate(screen);
        }}
        style={styles.button}
      >
        <FormattedMessage {...text} />
      </Button>
    ))}
  </View>
);

const styles = createStyle({
  buttons: { flexDirection: 'row', gap: 10 },
  button: { flex: 1 },
});
