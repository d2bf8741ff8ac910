/*
 * Sends an SMS code on press and locks the button while a countdown runs. The answer of
 * `onSendSms` goes to `startCountdown`, which sets the end time; `useCountDown` turns that into
 * the remaining milliseconds, and these decide both the text and the disabled state. A form that
 * sends the code by other means calls `startCountdown` through the ref.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { Toast } from '@/kit/toast/toast';
import { now } from '@/platform/china-time';
import { useCountDown } from '@/utils/hooks/use-count-down';
import { useSubmit } from '@/utils/hooks/use-submit';
import { createStyle } from '@/utils/theme';

const RESEND_SECONDS = 60;

export interface SmsCodeButtonHandle {
  /** Starts the countdown if the form sends the code later, not in `onSendSms`. */
  startCountdown(answer: unknown): void;
}

export interface SmsCodeButtonProps {
  /** Sends the code. The countdown only starts if it resolves to a value without `error`. */
  onSendSms: () => Promise<unknown>;
  /**
   * Applied after the button's own style, so it can override it.
   */
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  ref?: Ref<SmsCodeButtonHandle>;
}

/** Button that sends an SMS code and is then disabled for a minute. */
export function SmsCodeButton({ onSendSms, style, textStyle, ref }: SmsCodeButtonProps) {
  const { formatMessage } = useIntl();
  const [until, setUntil] = useState<number>();
  const { leftTime } = useCountDown({ until });

  function startCountdown(answer: unknown) {
    // `Object()` allows any kind of answer: `true` has no `error` and starts the countdown, while
    // undefined or `{ error: '…' }` leaves the button ready.
    if (!answer || Object(answer).error) return;
    // The extra second keeps the first number at 60: 61000 ms would read 61 and is capped, and
    // 59500 ms reads 59.
    setUntil(now() + (RESEND_SECONDS + 1) * 1000);
    Toast.info(formatMessage({ id: 'common.sms.sendSuccess', defaultMessage: '验证码发送成功' }), 2);
  }
  useImperativeHandle(ref, () => ({ startCountdown }));
  // If `onSendSms` rejects, `startCountdown` isn't reached and the button stays unlocked.
  const [send, isSending] = useSubmit(async () => startCountdown(await onSendSms()));

  return (
    <Button
      type="primary"
      size="small"
      disabled={isSending || leftTime > 0}
      onPress={send}
      style={[styles.button, style]}
      textStyle={[styles.text, textStyle]}
    >
      {leftTime > 0
        ? formatMessage(
            { id: 'common.sms.countDown', defaultMessage: '{count}s后重新发送' },
            { count: Math.min(RESEND_SECONDS, Math.floor(leftTime / 1000)) },
          )
        : formatMessage({ id: 'common.sms.sendCode', defaultMessage: '获取验证码' })}
    </Button>
  );
}

const styles = createStyle({
  button: { minWidth: 96, height: 32, paddingHorizontal: 10, borderRadius: 20 },
  text: { text: 'small', color: '$white' },
});
