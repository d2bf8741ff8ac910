/*
 * Asks the traveller to confirm that devices are switched off and that the bag holds no forbidden
 * items. The parent owns the answer, while the flashing is local state. An interval flips the
 * colour of both lines until the answer is yes, and pressing the radio again withdraws the answer
 * and starts the flashing anew.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Section } from '@/components/page/section';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Radio } from '@/kit/radio/radio';
import { useInterval } from '@/utils/hooks/use-interval';
import { createStyle } from '@/utils/theme';

interface ConfirmationProps {
  isConfirmed: boolean;
  onChange: (isConfirmed: boolean) => void;
}

/** The traveller's confirmation. It flashes until it is given. */
export function Confirmation({ isConfirmed, onChange }: ConfirmationProps) {
  const { formatMessage } = useIntl();
  const [isHidden, setIsHidden] = useState(false);
  // The text turns white after 400 ms and red again after 800. The callback flips the value from
  // its own render, so the interval must run the latest callback.
  useInterval(() => setIsHidden(!isHidden), isConfirmed ? null : 400);
  // Checking isConfirmed as well keeps the lines visible if the answer is given during a white
  // phase. Only the colour changes, so the layout doesn't jump.
  const look = [styles.line, isHidden && !isConfirmed && styles.hidden];
  return (
    <Section>
      <View style={styles.row}>
        <View style={styles.lines}>
          <FormattedMessage
            id="trips.bag.confirm.power"
            defaultMessage="为确保航班安全，已关闭设备电源。"
            style={look}
          />
          <FormattedMessage
            id="trips.bag.confirm.articles"
            defaultMessage="并已确认托运行李内无上述禁限带物品。"
            style={look}
          />
        </View>
        <Radio position="left" checked={isConfirmed} onChange={() => onChange(!isConfirmed)}>
          {formatMessage({ id: 'trips.bag.yes', defaultMessage: '是' })}
        </Radio>
      </View>
    </Section>
  );
}

const styles = createStyle({
  row: { flexDirection: 'row', alignItems: 'center' },
  lines: { flex: 1 },
  line: { text: 'large', color: '$red' },
  hidden: { color: '$white' },
});
