/*
 * Renders the three inputs and the button of a ticket search, and builds the search value from
 * known data. The form is controlled: it holds no state, reports each edit through onChange, and
 * calls onFind without arguments, so the parent has to keep the latest value and read it from
 * there.
 */
import { Section } from '@/components/page/section';
import { useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { InputItem } from '@/kit/input-item/input-item';
import { createStyle } from '@/utils/theme';

export interface TicketLookup {
  /** Document or ticket number. */
  ceNumber: string;
  name: string;
  /**
   * Passed on as typed by the form. Only toLookup reduces it to digits, so that "QZ5579" becomes
   * "5579".
   */
  flightNo: string;
}

/** Returns the search that finds a ticket. Users type flight numbers without the airline code. */
export const toLookup = (name = '', ceNumber = '', flightNo = ''): TicketLookup => ({
  name,
  ceNumber,
  flightNo: flightNo.replace(/\D/g, ''),
});

interface LookupFormProps {
  lookup: TicketLookup;
  /**
   * Gets a full copy with one field replaced, so a state setter can be passed directly.
   */
  onChange: (lookup: TicketLookup) => void;
  onFind: () => void;
}

/** The form that finds any passenger's ticket. */
export function LookupForm({ lookup, onChange, onFind }: LookupFormProps) {
  const { formatMessage } = useIntl();
  // Checks just that the three texts are non-empty; their format is not looked at here.
  const isComplete = !!lookup.ceNumber && !!lookup.name && !!lookup.flightNo;
  return (
    <>
      <Section isFull>
        <InputItem
          alignment="left"
          value={lookup.ceNumber}
          onChange={ceNumber => onChange({ ...lookup, ceNumber })}
          style={styles.divided}
          placeholder={formatMessage({
            id: 'tickets.lookup.document',
            defaultMessage: '乘机人证件号/电子客票号',
          })}
        />
        <InputItem
          alignment="left"
          value={lookup.name}
          onChange={name => onChange({ ...lookup, name })}
          style={styles.divided}
          placeholder={formatMessage({ id: 'tickets.lookup.name', defaultMessage: '乘机人姓名' })}
        />
        <InputItem
          alignment="left"
          value={lookup.flightNo}
          onChange={flightNo => onChange({ ...lookup, flightNo })}
          placeholder={formatMessage({ id: 'tickets.lookup.flight', defaultMessage: '请输入航班号，如5579' })}
        />
      </Section>
      <Button type="primary" size="large" capsule disabled={!isComplete} onPress={onFind}>
        {formatMessage({ id: 'tickets.lookup.find', defaultMessage: '获取行程' })}
      </Button>
    </>
  );
}

const styles = createStyle({
  divided: { borderBottomWidth: 0.5, borderColor: '$colorBorder' },
});
