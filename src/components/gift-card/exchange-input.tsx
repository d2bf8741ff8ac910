import { useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { type MessageDescriptor, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { PlainInput } from '@/kit/text-input/plain-input';
import { Toast } from '@/kit/toast/toast';
import { postApiCouponWebCouponReceiveCoupon } from '@/services/coupon';
import { postApiPromotionUserCardExchange } from '@/services/promotion';
import { createStyle } from '@/utils/theme';

/** Adds a gift card to the member's account. */
export const exchangeCard = (resourceCode: string) => postApiPromotionUserCardExchange({ resourceCode });
/** Adds a coupon to the member's account. */
export const exchangeCoupon = (couponCode: string) => postApiCouponWebCouponReceiveCoupon({ couponCode });

interface Kind {
  exchange: (code: string) => Promise<unknown>;
  placeholder: MessageDescriptor;
  button: MessageDescriptor;
  wrongLength: MessageDescriptor;
}

const KINDS: Record<'coupon' | 'card', Kind> = {
  coupon: {
    exchange: exchangeCoupon,
    placeholder: { id: 'common.exchangeInput.couponPlaceholder', defaultMessage: '请输入优惠券兑换码' },
    button: { id: 'common.exchangeInput.exchange', defaultMessage: '兑换' },
    wrongLength: {
      id: 'common.exchangeInput.couponError',
      defaultMessage: '请输入长度为{minLength}-{maxLength}的兑换码',
    },
  },
  card: {
    exchange: exchangeCard,
    placeholder: { id: 'common.exchangeInput.cardPlaceholder', defaultMessage: '请输入卡密绑定礼品卡' },
    button: { id: 'common.exchangeInput.bind', defaultMessage: '绑定' },
    wrongLength: {
      id: 'common.exchangeInput.cardError',
      defaultMessage: '请输入长度为{maxLength}的绑定码',
    },
  },
};

interface ExchangeInputProps {
  type?: keyof typeof KINDS;
  minLength?: number;
  maxLength?: number;
  /** Called with a function that sends the code, if the code has a valid length. */
  onExchange: (exchange: () => Promise<unknown>) => void;
  style?: StyleProp<ViewStyle>;
}

/** Input for the code of a coupon or gift card: `<ExchangeInput type="card" onExchange={askToBind} />`. */
export function ExchangeInput({
  type = 'coupon',
  minLength = 8,
  maxLength = 20,
  onExchange,
  style,
}: ExchangeInputProps) {
  const { formatMessage } = useIntl();
  const [code, setCode] = useState('');
  const { exchange, placeholder, button, wrongLength } = KINDS[type];

  function submit() {
    if (!code) return Toast.info(formatMessage(placeholder), 2);
    if (code.length < minLength) {
      return Toast.info(formatMessage(wrongLength, { minLength, maxLength }), 2);
    }
    onExchange(async () => {
      await exchange(code);
      setCode('');
    });
  }

  return (
    <View style={[styles.row, style]}>
      <PlainInput
        value={code}
        onChangeText={setCode}
        maxLength={maxLength}
        placeholder={formatMessage(placeholder)}
        autoCapitalize="none"
        autoComplete="off"
        returnKeyType="done"
        onSubmitEditing={submit}
        style={styles.input}
      />
      <Button type="primary" capsule onPress={submit} style={styles.button}>
        {formatMessage(button)}
      </Button>
    </View>
  );
}

const styles = createStyle({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  input: {
    text: 'body',
    flex: 1,
    height: 36,
    paddingHorizontal: 16,
    paddingVertical: 0,
    borderWidth: 1,
    borderColor: '$colorBorder',
    borderRadius: 18,
    backgroundColor: '$white',
  },
  button: { height: 36, paddingHorizontal: 20 },
});
