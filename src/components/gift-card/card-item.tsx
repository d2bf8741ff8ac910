import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Checkbox } from '@/kit/checkbox/checkbox';
import { PressArea } from '@/kit/press-area';
import { NavigationService } from '@/platform/navigation';
import type { GiftCard } from '@/services/types/trade/checkout';
import { formatDate } from '@/utils/dates';
import { createStyle } from '@/utils/theme';
import { Icon } from '../icon/icon';
import { CommonImageBackground } from '../image/common-image-background';

interface CardItemProps {
  item: GiftCard;
  /** "invalid" is grey. */
  type?: 'valid' | 'invalid';
  /** Shows a checkbox. Its state is `item.activity.checked`. */
  hasCheck?: boolean;
  handleCheck?: (checked: boolean, item: GiftCard) => void;
  /** Shows a link to the payments with the card. */
  hasViewDetail?: boolean;
  wrapStyle?: StyleProp<ViewStyle>;
}

/** Gift card with its balance and validity. */
export function CardItem({
  item,
  type = 'valid',
  hasCheck,
  handleCheck,
  hasViewDetail,
  wrapStyle,
}: CardItemProps) {
  const { formatMessage, formatPriceNumber } = useIntl();
  const { id, resourceId, display, available, currentUse = 0, activity } = item;
  const { checked = false, startAt, expiredAt, extra } = activity ?? {};
  const value = display?.details?.discount;
  const check = () => handleCheck?.(!checked, item);
  const number = `${formatMessage({ id: 'common.cardItem.cardNum', defaultMessage: '卡号' })} ${resourceId ?? ''}`;

  const card = (
    <CommonImageBackground
      source={
        type === 'invalid'
          ? require('@/images/card/card-can-not-use.png')
          : require('@/images/card/shopping-card-bg.png')
      }
      style={[styles.card, type === 'invalid' && styles.gone]}
    >
      <View style={styles.line}>
        <Text style={styles.text}>{number}</Text>
        {value === undefined ? null : (
          <Text style={styles.text}>
            {formatMessage({ id: 'common.cardItem.faceValue', defaultMessage: '面值' })}{' '}
            <Text style={styles.value}>{formatPriceNumber({ price: value })}</Text>
          </Text>
        )}
      </View>
      <View style={styles.strip}>
        {available === undefined ? null : (
          <Text style={styles.text}>
            {formatMessage({ id: 'common.cardItem.balance', defaultMessage: '余额' })}{' '}
            <Text style={styles.balance}>{formatPriceNumber({ price: available })}</Text>
          </Text>
        )}
        {hasViewDetail ? (
          <PressArea
            hitSlop={8}
            onPress={() => NavigationService.navigate('ShoppingCardRecord', { id })}
            style={styles.detail}
          >
            <FormattedMessage
              id="common.cardItem.viewUsageDetails"
              defaultMessage="查看使用详情"
              style={styles.text}
            />
            <Icon type="icon-right" size={10} color="#fff" />
          </PressArea>
        ) : null}
        {checked ? (
          <Text style={styles.text}>
            {formatMessage({ id: 'common.cardItem.thisUse', defaultMessage: '本次使用：' })}
            {formatPriceNumber({ price: currentUse })}
          </Text>
        ) : null}
      </View>
      <View style={styles.notes}>
        {startAt || expiredAt ? (
          <Text style={styles.text}>
            {formatMessage({ id: 'common.cardItem.validityPeriod', defaultMessage: '有效期：' })}
            {`${formatDate(startAt, 'day')} - ${formatDate(expiredAt, 'day')}`}
          </Text>
        ) : null}
        {extra?.useRemark ? (
          <Text style={styles.text}>
            {formatMessage({ id: 'common.cardItem.beApplicable', defaultMessage: '适用：' })}
            {extra.useRemark}
          </Text>
        ) : null}
      </View>
    </CommonImageBackground>
  );

  if (!hasCheck) return <View style={[styles.row, wrapStyle]}>{card}</View>;
  return (
    <PressArea onPress={check} accessible={false} style={[styles.row, wrapStyle]}>
      <Checkbox checked={checked} onChange={check} accessibilityLabel={number} />
      {card}
    </PressArea>
  );
}

const styles = createStyle({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  // The white text needs a dark background until the picture has loaded.
  card: { flex: 1, borderRadius: 8, backgroundColor: '#1F3A93', overflow: 'hidden' },
  gone: { backgroundColor: '#8A909C' },
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    padding: 12,
  },
  text: { text: 'small', color: '$white' },
  value: { size: 'large' },
  strip: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 36,
    paddingHorizontal: 12,
    backgroundColor: 'rgba(0, 0, 0, 0.28)',
  },
  balance: { size: 'display' },
  detail: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 6,
    borderWidth: 1,
    borderColor: '$white',
    borderRadius: 4,
  },
  notes: { gap: 2, padding: 12 },
});
