import { View } from 'react-native';
import { FormattedMessage, type MessageDescriptor } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { NavigationService, type PlainRouteName } from '@/platform/navigation';
import { createStyle } from '@/utils/theme';

interface Way {
  screen: PlainRouteName;
  text: MessageDescriptor;
}

interface SavedSheetFootProps {
  /** Where the records are kept, and where another one is made. */
  ways: [manage: Way, add: Way];
  /** Closes the sheet, which would lie over the next screen. */
  onLeave: () => void;
}

/** The foot of a sheet in which one of the user's records is chosen. */
export const SavedSheetFoot = ({ ways, onLeave }: SavedSheetFootProps) => (
  <View style={styles.buttons}>
    {ways.map(({ screen, text }, index) => (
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
