import { View } from 'react-native';
import { useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { Checkbox } from '@/kit/checkbox/checkbox';
import { createStyle, themes } from '@/utils/theme';

interface SelectFooterProps {
  /** Whether all rows are selected. */
  checked: boolean;
  /** Number of selected rows. */
  dataLength: number;
  handleCheckAll: (checked: boolean) => void;
  handleDeleteChecked: () => void;
}

/** Bottom bar to select and delete rows. */
export function SelectFooter({
  checked,
  dataLength,
  handleCheckAll,
  handleDeleteChecked,
}: SelectFooterProps) {
  const { formatMessage } = useIntl();
  return (
    <View style={styles.bar}>
      <Checkbox checked={checked} unCheckedColor={themes.$colorTextPlaceholder} onChange={handleCheckAll}>
        {formatMessage({ id: 'common.selectFooter.selectAll', defaultMessage: '全选' })}
      </Checkbox>
      <Button
        type="primary"
        disabled={dataLength <= 0}
        onPress={handleDeleteChecked}
        style={styles.button}
        textStyle={styles.label}
      >
        {formatMessage(
          { id: 'common.selectFooter.delete', defaultMessage: '删除({dataLength})' },
          { dataLength },
        )}
      </Button>
    </View>
  );
}

const styles = createStyle({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 52,
    paddingHorizontal: 12,
    borderTopWidth: 1,
    borderTopColor: '$colorBorder',
    backgroundColor: '$white',
  },
  button: { width: 92, height: 36, borderRadius: 18 },
  label: { size: 'body' },
});
