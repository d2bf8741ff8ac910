import { Text, View } from 'react-native';
import { Icon } from '@/components/icon/icon';
import { Stepper } from '@/components/stepper/stepper';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { ANCL_TYPE } from '@/utils/constants/ancillaries';
import { createStyle } from '@/utils/theme';
import { extrasStyles } from './extras-styles';
import { OrderExtraRow } from './order-extra-row';
import { StoredInput } from './stored-input';
import { useOrderExtra } from './use-order-extra';

/** Brings the baggage home. */
export function BaggageDeliveryItem() {
  const { formatMessage } = useIntl();
  const { product, line, add, change, remove } = useOrderExtra(ANCL_TYPE.XLJS);
  if (!product) return null;
  const mobileLabel = formatMessage({ id: 'flights.delivery.mobile', defaultMessage: '预留手机号' });
  return (
    <OrderExtraRow
      title={formatMessage({ id: 'flights.price.delivery', defaultMessage: '行李寄送' })}
      product={product}
      checked={!!line}
      onChange={isWanted => (isWanted ? add() : remove())}
    >
      <View style={[extrasStyles.panel, styles.panel]}>
        <View style={extrasStyles.field}>
          <FormattedMessage
            id="flights.delivery.count"
            defaultMessage="寄送行李件数"
            style={[extrasStyles.label, styles.grow]}
          />
          <Stepper min={1} value={line?.count} onChange={count => change({ count })} style={styles.stepper} />
        </View>
        <View style={extrasStyles.field}>
          <Text style={extrasStyles.label}>
            {mobileLabel}
            <Text style={extrasStyles.star}> *</Text>
          </Text>
          <StoredInput
            value={line?.contact?.mobile}
            onChange={mobile => change({ contact: { mobile } })}
            aria-label={mobileLabel}
            placeholder={formatMessage({
              id: 'flights.delivery.mobileHint',
              defaultMessage: '填写接收信息的手机号',
            })}
            keyboardType="phone-pad"
            maxLength={11}
          />
        </View>
      </View>
      <View style={styles.tip}>
        <Icon type="information" size={14} color="#E26B0A" />
        <FormattedMessage
          id="flights.delivery.tip"
          defaultMessage="请预留您的手机号，用于接收短信，填写运输信息"
          style={styles.tipText}
        />
      </View>
    </OrderExtraRow>
  );
}

const styles = createStyle({
  panel: { gap: 0, paddingVertical: 4 },
  grow: { flex: 1 },
  stepper: { alignSelf: 'center' },
  tip: {
    flexDirection: 'row',
    gap: 6,
    marginTop: 8,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: '$radius_sm',
    backgroundColor: '#FFF6E5',
  },
  tipText: { flex: 1, color: '#B05A10', fontSize: 12, lineHeight: 16 },
});
