/*
 * Draws one row for a coupon code: the input, an optional button to remove it and a line of
 * feedback. It holds no state of its own. Typed text goes up through `onChange`, and the lookup's
 * progress and result come back in `row`, together with a `problem` worked out by the parent. The
 * feedback line shows one thing at a time: loading, the problem or the places of departure.
 */
import { Text, View } from 'react-native';
import { Icon } from '@/components/icon/icon';
import { Spinner } from '@/components/spinner/spinner';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { InputItem } from '@/kit/input-item/input-item';
import { PressArea } from '@/kit/press-area';
import { createStyle, themes } from '@/utils/theme';
import { type CodeRow, canLookUpAgain, isLoading } from './codes';

interface CodeFieldProps {
  /**
   * Contains the typed text and, after a lookup, its result in `found`.
   */
  row: CodeRow;
  /** Position of the row, from 1. */
  number: number;
  /**
   * Also identifies the kind of code to the user, since the label says only that it is a code and
   * its number.
   */
  placeholder: string;
  /** Text before the places of departure. */
  from?: string;
  /**
   * Replaces the places when set. It is compared with `??`, so only a missing problem lets them
   * show.
   */
  problem?: string;
  /**
   * Also called with the unchanged text by the retry button, so the parent must not ignore a text
   * that equals the old one.
   */
  onChange: (text: string) => void;
  /** Missing if the page accepts a single code. */
  onRemove?: () => void;
  /** The only row can't be removed. */
  isOnly?: boolean;
}

/**
 * Two properties control removal: without `onRemove` there is no button at all, and with `isOnly`
 * it stays visible but disabled, so the inputs keep their width.
 */
export function CodeField({
  row,
  number,
  placeholder,
  from = '',
  problem,
  onChange,
  onRemove,
  isOnly,
}: CodeFieldProps) {
  const { formatMessage } = useIntl();
  const label = formatMessage({ id: 'member.code.label', defaultMessage: '券码{number}' }, { number });
  // Undefined until a lookup has found products. Two named A and B give "A,B", and the line then
  // reads `from` followed by "A,B".
  const places = row.found?.scope?.skus?.map(({ skuName }) => skuName).join(',');
  // While the row is loading, neither a problem nor the retry button is shown, so a result of the
  // previous lookup can't be mistaken for the current one.
  return (
    <View>
      <View style={styles.row}>
        <View style={styles.box}>
          <InputItem
            value={row.text}
            onChange={onChange}
            placeholder={placeholder}
            alignment="left"
            autoCapitalize="characters"
            autoCorrect={false}
            aria-label={label}
            style={styles.input}
          >
            {label}
          </InputItem>
        </View>
        {onRemove ? (
          <PressArea
            hitSlop={8}
            disabled={isOnly}
            aria-label={formatMessage({ id: 'member.code.remove', defaultMessage: '移除券码' })}
            onPress={onRemove}
            style={styles.remove}
          >
            <Icon type="icon-jianshao" size={20} color={themes.$colorTextNote} />
          </PressArea>
        ) : null}
      </View>
      <View style={styles.line}>
        {isLoading(row) ? (
          <>
            <Spinner size={16} color={themes.$colorTextNote} />
            <FormattedMessage id="flights.confirm.loading" defaultMessage="加载中..." style={styles.note} />
          </>
        ) : (
          <>
            <Text style={problem ? styles.problem : styles.note}>{problem ?? `${from}${places ?? ''}`}</Text>
            {canLookUpAgain(row) ? (
              <PressArea hitSlop={12} onPress={() => onChange(row.text)}>
                <FormattedMessage id="app.retry" defaultMessage="重试" style={styles.again} />
              </PressArea>
            ) : null}
          </>
        )}
      </View>
    </View>
  );
}

/**
 * `minHeight` reserves the feedback line even when it is empty, so that the rows below don't move
 * when a result arrives.
 */
const styles = createStyle({
  row: { flexDirection: 'row', alignItems: 'center' },
  box: { flex: 1, borderRadius: 22, backgroundColor: '$panelBackground', overflow: 'hidden' },
  input: { backgroundColor: 'transparent' },
  remove: { alignItems: 'flex-end', width: 32 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 26, paddingHorizontal: 12 },
  note: { text: 'hint', flexShrink: 1 },
  again: { text: 'link', size: 'small' },
  problem: { text: 'note', flexShrink: 1, color: '$red' },
});
