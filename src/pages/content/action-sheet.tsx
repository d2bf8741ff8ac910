/*
 * Renders a list of actions and a cancel row in a modal as high as its content. It holds no state:
 * the parent owns `visible` and must turn it off in `onClose`, which the actions and the cancel
 * row both call.
 */
import { Text, View } from 'react-native';
import { CommonModal } from '@/app/shell/common-modal';
import { FormattedMessage } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { createStyle } from '@/utils/theme';

interface ActionSheetProps {
  visible: boolean;
  /**
   * Labels must differ within a sheet, because each is also the React key of its row.
   */
  actions: { label: string; onPress: () => void }[];
  onClose: () => void;
}

/** Bottom sheet with actions for the user's own content. */
export const ActionSheet = ({ visible, actions, onClose }: ActionSheetProps) => (
  <CommonModal
    visible={visible}
    closable={false}
    useScrollView={false}
    onClose={onClose}
    style={styles.sheet}
  >
    {actions.map(({ label, onPress }) => (
      <PressArea
        key={label}
        onPress={() => {
          // Closes first, so that an action which opens a dialog or a screen starts after the
          // parent was told to hide the sheet.
          onClose();
          onPress();
        }}
        style={styles.action}
      >
        <Text style={styles.label}>{label}</Text>
      </PressArea>
    ))}
    <View style={styles.gap} />
    <PressArea onPress={onClose} style={styles.action}>
      <FormattedMessage id="common.helper.cancel" defaultMessage="取消" style={styles.label} />
    </PressArea>
  </CommonModal>
);

const styles = createStyle({
  sheet: { height: 'auto' },
  action: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 52,
    borderTopWidth: 0.5,
    borderColor: '$colorBorder',
  },
  label: { text: 'large' },
  gap: { height: 8, backgroundColor: '$colorBackground' },
});
