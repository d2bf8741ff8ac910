/*
 * Opens the two alerts around a refund request: the question before it and the confirmation after
 * it. They are plain functions that can be called from event handlers, so they take their texts
 * from translate instead of the useIntl hook. The outcome reaches the caller only through the
 * callback, which runs after the dialog has been closed.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { SERVICE_ADDRESS, SERVICE_PHONE } from '@/app/shell/contact-sheet';
import { Icon } from '@/components/icon/icon';
import { translate } from '@/i18n/intl';
import { Modal } from '@/kit/modal/modal';
import { createStyle, themes } from '@/utils/theme';

/** Return address for printed itineraries. */
const ITINERARY_ADDRESS = process.env.EXPO_PUBLIC_ITINERARY_ADDRESS || SERVICE_ADDRESS;
/**
 * Like the address above, this falls back for an empty setting too, which ?? would keep. Expo puts
 * such variables into the bundle, so a new value needs a new build.
 */
const ITINERARY_PHONE = process.env.EXPO_PUBLIC_ITINERARY_PHONE || SERVICE_PHONE;

/** Shows the final question before a refund. */
export function askForRefund(hasUnusedCoupon: boolean, onOk: () => void) {
  // Only the first line depends on the coupon. The other two appear for any refund reason. Each
  // text also serves as a React key, so no two may be equal.
  const lines = [
    hasUnusedCoupon
      ? translate(
          'tickets.confirm.unusedCoupon',
          '您有可用退票优惠券未使用！提交退票后客票状态将不可使用，无法恢复，是否确认退票？',
        )
      : translate('tickets.confirm.final', '提交退票后客票状态将不可使用，无法恢复，是否确认退票？'),
    translate(
      'tickets.confirm.involuntary',
      '温馨提示：提交非自愿退票，如不符合非自愿全退标准，将按照自愿退票审核，收取相关退票手续费。',
    ),
    translate(
      'tickets.confirm.insurance',
      '您使用退票券提交退票时，我们将自动提退订单中的退票险且退票险不会生效。',
    ),
  ];
  Modal.alert({
    title: translate('tickets.confirm.question', '确定退票？'),
    remark: null,
    children: lines.map(line => <Paragraph key={line}>{line}</Paragraph>),
    actions: [
      { text: translate('common.helper.cancel', '取消'), cancel: true, onPress: close => close() },
      {
        text: translate('tickets.ask.refund', '确定'),
        confirm: true,
        // Closes first, so the question is gone before the request starts. Cancelling closes
        // without calling onOk.
        onPress(close) {
          close();
          onOk();
        },
      },
    ],
  });
}

/** Confirms that the refund was requested. Only its button closes the dialog. */
export function showSuccess(hasItinerary: boolean, onClose: () => void) {
  Modal.alert({
    title: translate('tickets.confirm.tips', '温馨提示'),
    remark: null,
    children: (
      <>
        <View style={styles.success}>
          <Icon type="icon-finish" size={20} color={themes.$statusFinish} />
          <Text style={styles.successText}>{translate('tickets.confirm.done', '您的退票已提交成功!')}</Text>
        </View>
        {hasItinerary ? (
          <Paragraph>
            {translate(
              'tickets.confirm.itinerary',
              '若您已打印《航空运输电子客票行程单》,请邮寄至：{address} ，客户中心行程单回邮。联系电话：{phone}。邮费请自理，不接受到付件，如不回邮，将会影响您的退款进度，如有疑问请联系在线客服，感谢您的配合',
              { address: ITINERARY_ADDRESS, phone: ITINERARY_PHONE },
            )}
          </Paragraph>
        ) : null}
      </>
    ),
    actions: [
      {
        text: translate('tickets.confirm.ok', '我已了解'),
        confirm: true,
        // The only action, so onClose runs only after the user has pressed it.
        onPress(close) {
          close();
          onClose();
        },
      },
    ],
  });
}

const Paragraph = ({ children }: { children: ReactNode }) => <Text style={styles.text}>{children}</Text>;

const styles = createStyle({
  text: { text: 'small', marginTop: 8 },
  success: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, marginTop: 8 },
  successText: { text: 'body', flexShrink: 1 },
});
