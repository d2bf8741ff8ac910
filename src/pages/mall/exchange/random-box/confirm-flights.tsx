/*
 * Opens a dialog with the chosen flights and runs onConfirm only when the confirm button is
 * pressed. Cancel just closes it. A missing flight is left out of the list without a message, so
 * the caller has to check beforehand that the choice is complete. The texts come from translate
 * because this is a plain function, where hooks such as useIntl can't be used.
 */
import { Text, View } from 'react-native';
import { FormattedMessage, translate } from '@/i18n/intl';
import { Modal } from '@/kit/modal/modal';
import { dayText } from '@/utils/date-texts';
import { createStyle, themes } from '@/utils/theme';
import type { BoxFlights } from '../box';
import type { ChosenFlight } from '../exchange';

/** Asks the user to confirm the flights. They can't be changed afterwards. */
export function confirmFlights({ go, back }: BoxFlights, onConfirm: () => void) {
  Modal.alert({
    title: translate('exchange.box.check', '确认航班信息'),
    remark: '',
    maskClosable: true,
    children: (
      <View style={styles.flights}>
        <FormattedMessage
          id="exchange.box.final"
          defaultMessage="请核对您的航班信息，一经确认不得修改!"
          style={styles.text}
        />
        {go ? <Line name={translate('exchange.flight.go', '去程航班：')} flight={go} /> : null}
        {back ? <Line name={translate('exchange.flight.back', '返程航班：')} flight={back} /> : null}
      </View>
    ),
    actions: [
      { text: translate('common.helper.cancel', '取消'), cancel: true, onPress: close => close() },
      {
        text: translate('exchange.box.confirm', '确认兑换'),
        confirm: true,
        // Closes first, since onConfirm may replace the screen under the dialog.
        onPress: close => {
          close();
          onConfirm();
        },
      },
    ],
  });
}

/**
 * The day shown is that of the departure; the arrival is given by its time alone.
 */
const Line = ({ name, flight }: { name: string; flight: ChosenFlight }) => (
  <View>
    <Text style={styles.text}>{name}</Text>
    <Text style={styles.flight}>
      {flight.flightNo} /{' '}
      <Text style={styles.time}>
        {dayText(flight.departDate)} {flight.departTime} - {flight.arrivalTime}
      </Text>
    </Text>
  </View>
);

const styles = createStyle({
  flights: { gap: 10 },
  text: { text: 'quiet' },
  flight: { text: 'title' },
  time: { color: themes.$primaryColorRed },
});
