/*
 * Shows the current ranking as a button that opens a menu of the rankings on offer. It keeps no
 * choice of its own: a press reports the option through `onSelect`, and the label changes when the
 * parent passes a new `value`.
 */
import { Text, View } from 'react-native';
import { Icon } from '@/components/icon/icon';
import { type MessageDescriptor, useIntl } from '@/i18n/intl';
import { Popover } from '@/kit/popover/popover';
import { createStyle } from '@/utils/theme';
import type { Ranking } from './rankings';

/**
 * As a `Record` over `Ranking`, this fails to compile if a ranking is added without a label.
 */
const LABELS: Record<Ranking, MessageDescriptor> = {
  customers: { id: 'distribution.rankList.customerRanking', defaultMessage: '客户排行' },
  profit: { id: 'distribution.rankList.revenueRanking', defaultMessage: '收益排行' },
};

interface DropDownProps {
  options: Ranking[];
  value: Ranking;
  onSelect: (ranking: Ranking) => void;
}

/** Selects a ranking, if there is more than one. */
export function DropDown({ options, value, onSelect }: DropDownProps) {
  const { formatMessage } = useIntl();
  const isMenu = options.length > 1;
  const button = (
    <View style={styles.button}>
      <Text style={styles.label}>{formatMessage(LABELS[value])}</Text>
      {isMenu ? <Icon type="down" size={12} style={styles.label} /> : null}
    </View>
  );
  // With a single option the same button is shown without arrow or popover, so `onSelect` can't be
  // called.
  if (!isMenu) return button;
  // The menu also lists the current value, and pressing it calls `onSelect` again. A parent that
  // wants to ignore this has to compare the values.
  return (
    <Popover
      mask
      opacity={0.2}
      placement="bottom-right"
      overlay={options.map(option => (
        <Popover.Item
          key={option}
          text={formatMessage(LABELS[option])}
          hasline={false}
          onPress={() => onSelect(option)}
        />
      ))}
    >
      {button}
    </Popover>
  );
}

const styles = createStyle({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    minWidth: 88,
    minHeight: 32,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: '$primaryBackground',
  },
  label: { text: 'small', color: '$primaryColor' },
});
