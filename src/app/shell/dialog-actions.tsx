import { StyleSheet, Text, View } from 'react-native';
import { PressArea } from '@/kit/press-area';
import { createStyle } from '@/utils/theme';

export interface DialogAction {
  label: string;
  onPress: () => void;
}

interface DialogActionsProps {
  cancel?: DialogAction;
  confirm: DialogAction;
  minHeight: number;
  /** Background of the confirm button. */
  color: string;
}

/** The footer of a dialog: one or two buttons over its full width. */
export function DialogActions({ cancel, confirm, minHeight, color }: DialogActionsProps) {
  return (
    <View style={[styles.bar, { minHeight }]}>
      {cancel ? (
        <PressArea
          onPress={cancel.onPress}
          style={({ pressed }) => [styles.action, pressed && styles.cancelPressed]}
        >
          <Text style={[styles.label, styles.cancel, cancel.label.length > 20 && styles.twoLines]}>
            {cancel.label}
          </Text>
        </PressArea>
      ) : null}
      <PressArea
        onPress={confirm.onPress}
        style={({ pressed }) => [styles.action, { backgroundColor: color }, pressed && styles.confirmPressed]}
      >
        <Text style={[styles.label, styles.confirm]}>{confirm.label}</Text>
      </PressArea>
    </View>
  );
}

const styles = createStyle({
  bar: { flexDirection: 'row', borderTopWidth: StyleSheet.hairlineWidth, borderColor: '$colorBorder' },
  action: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 8,
    paddingVertical: 2,
  },
  cancelPressed: { backgroundColor: '$colorBackground' },
  confirmPressed: { opacity: 0.85 },
  label: { size: 'large', textAlign: 'center' },
  cancel: { color: '$gray' },
  confirm: { color: '$white' },
  twoLines: { size: 'body' },
});
