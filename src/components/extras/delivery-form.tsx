/*
 * Lays out a piece counter and a mobile number field in one panel, with a notice about the text
 * message below. The form keeps no state: `count` and `mobile` only seed the two inputs, and edits
 * leave through `onCount` and `onMobile`. The parent therefore has to hold the current values and
 * check them before it goes on.
 */
import { Text, View } from 'react-native';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { InputItem } from '@/kit/input-item/input-item';
import { createStyle } from '@/utils/theme';
import { NoticeBox } from '../page/notice-box';
import { Stepper } from '../stepper/stepper';

interface DeliveryFormProps {
  /** Minimum number of pieces. */
  min?: number;
  /** Maximum number of pieces. */
  max?: number;
  /** Initial value, like `mobile`. */
  count?: number;
  /**
   * Read as the field's `defaultValue`, so this is a starting text and not a controlled value.
   */
  mobile?: string;
  onCount?: (count: number) => void;
  /**
   * Receives what the input reports, without a check of the format here.
   */
  onMobile?: (mobile: string) => void;
  /** Maximum length of the mobile number. */
  maxLength?: number;
  /** Marks the mobile number as required. */
  isRequired?: boolean;
}

/** Form for the home delivery of baggage: number of pieces and mobile number. */
export function DeliveryForm({
  min = 1,
  max,
  count = min,
  mobile,
  onCount,
  onMobile,
  maxLength,
  isRequired,
}: DeliveryFormProps) {
  const { formatMessage } = useIntl();
  // Used twice, as the visible label and as the accessible name, so that both read the same in
  // every language. The star of a required field is left out of the accessible name.
  const label = formatMessage({ id: 'flights.delivery.mobile', defaultMessage: '预留手机号' });
  // The counter starts at `count`, which falls back to `min`: with `min` 2 and no `count` it shows
  // 2. Nothing here calls `onCount` for that starting number, so the parent should begin with the
  // same one.
  return (
    <>
      <View style={styles.panel}>
        <View style={styles.field}>
          <FormattedMessage
            id="flights.delivery.count"
            defaultMessage="寄送行李件数"
            style={[styles.label, styles.grow]}
          />
          <Stepper min={min} max={max} defaultValue={count} onChange={onCount} style={styles.stepper} />
        </View>
        <InputItem
          defaultValue={mobile}
          onChange={onMobile}
          aria-label={label}
          placeholder={formatMessage({
            id: 'flights.delivery.mobileHint',
            defaultMessage: '填写接收信息的手机号',
          })}
          keyboardType="phone-pad"
          maxLength={maxLength}
          style={styles.input}
        >
          <Text style={styles.label}>
            {label}
            {isRequired ? <Text style={styles.star}> *</Text> : null}
          </Text>
        </InputItem>
      </View>
      <View style={styles.tip}>
        <NoticeBox icon="information">
          <FormattedMessage
            id="flights.delivery.tip"
            defaultMessage="请预留您的手机号，用于接收短信，填写运输信息"
          />
        </NoticeBox>
      </View>
    </>
  );
}

/**
 * The input gives up its own side padding and background so that it lines up with the counter row
 * on the panel. `overflow` on `tip` clips the notice to the rounded corners.
 */
const styles = createStyle({
  panel: {
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: '$radius_sm',
    backgroundColor: '$panelBackground',
  },
  field: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  grow: { flex: 1 },
  label: { text: 'body' },
  star: { color: '$primaryColorRed' },
  stepper: { alignSelf: 'center' },
  input: { minHeight: 44, paddingHorizontal: 0, backgroundColor: 'transparent' },
  tip: { marginVertical: 8, borderRadius: '$radius_sm', overflow: 'hidden' },
});
