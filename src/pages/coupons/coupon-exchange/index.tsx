/*
 * Lets a logged-in member type a code and trade it for a coupon. The button opens a confirmation,
 * its OK runs the exchange, and a success dialog then offers the coupon list or another round. The
 * typed text is the shared state: the dialogs and the request read it, and it is cleared just when
 * the member chooses to go on exchanging.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { PageContainer } from '@/app/shell/page-container';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { exchangeCoupon } from '@/components/gift-card/exchange-input';
import { Icon } from '@/components/icon/icon';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { InputItem } from '@/kit/input-item/input-item';
import { Loading } from '@/kit/loading/loading';
import { NavigationService, useLeave } from '@/platform/navigation';
import { showConfirmDialog } from '@/utils/dialogs';
import { useSubmit } from '@/utils/hooks/use-submit';
import { createStyle, themes } from '@/utils/theme';

/** Exchanges a code that was bought elsewhere for a coupon. */
export default function CouponExchange() {
  useLoginOnly();
  const { formatMessage } = useIntl();
  const leave = useLeave();
  // Holds the text as typed. Trimming just decides whether the button is enabled: a few spaces
  // leave it disabled, while " TRIP2026 " reaches `exchangeCoupon` with its spaces.
  const [typed, setTyped] = useState('');

  // Runs after the confirmation in `ask`, not directly on the press of the button. `isExchanging`
  // drives the loading overlay at the end of the page.
  const [exchange, isExchanging] = useSubmit(async () => {
    // Has to come first: if it rejects, the success dialog below is skipped and the typed code
    // stays in the field, ready to be corrected.
    await exchangeCoupon(typed);
    leave(() =>
      showConfirmDialog(
        formatMessage({ id: 'member.coupon.exchangeSuccess', defaultMessage: '兑换成功' }),
        formatMessage({
          id: 'member.coupon.showList.question',
          defaultMessage: '是否前往优惠券列表查看',
        }),
        () => NavigationService.returnTo('MyCoupon'),
        {
          okText: formatMessage({ id: 'member.coupon.showList', defaultMessage: '查看列表' }),
          cancelText: formatMessage({ id: 'member.coupon.exchangeMore', defaultMessage: '继续兑换' }),
          // Empties the field for the next code, which also disables the button again. The other
          // choice goes to the list and needs no reset.
          onCancel: () => setTyped(''),
          activeOk: true,
        },
      ),
    );
  });
  // Asks before anything is sent, because an exchanged code can't be moved to another member.
  // `exchange` is handed over as the OK handler, so closing the dialog through the mask sends
  // nothing.
  const ask = () =>
    showConfirmDialog(
      formatMessage({ id: 'member.coupon.exchangeTip', defaultMessage: '友情提示' }),
      formatMessage({
        id: 'member.coupon.exchangeNotice',
        defaultMessage: '1. 兑换码一经兑换，不可更换会员。\n2. 兑换码售后规则详见产品详情。',
      }),
      exchange,
      { activeOk: true, maskClosable: true, remarkAlign: 'left' },
    );

  return (
    <PageContainer
      title={formatMessage({ id: 'member.coupon.exchangeCoupon', defaultMessage: '兑换优惠券' })}
    >
      <View style={styles.page}>
        <View style={styles.field}>
          <InputItem
            value={typed}
            onChange={setTyped}
            placeholder={formatMessage({
              id: 'common.exchangeInput.couponPlaceholder',
              defaultMessage: '请输入优惠券兑换码',
            })}
            alignment="left"
            autoCapitalize="none"
          />
        </View>
        <Button type="primary" size="large" capsule disabled={!typed.trim()} onPress={ask}>
          {formatMessage({ id: 'member.coupon.exchange', defaultMessage: '兑换' })}
        </Button>
        <View style={styles.rules}>
          <Icon type="icon-tixingshixin" size={16} color={themes.$tagYellowColor} />
          <View style={styles.words}>
            <FormattedMessage
              id="member.coupon.exchangeRules"
              defaultMessage="兑换规则说明"
              style={styles.rule}
            />
            <FormattedMessage
              id="member.coupon.exchangeRules.get"
              defaultMessage="兑换码获取：如您在第三方渠道购买过优惠券，如需使用，请在上方输入兑换码。"
              style={styles.rule}
            />
            <FormattedMessage
              id="member.coupon.exchangeRules.use"
              defaultMessage="兑换码的使用：在当前页面输入兑换码即可兑换相应优惠券。一个兑换码只能兑换一张优惠券，不可重复使用。"
              style={styles.rule}
            />
          </View>
        </View>
      </View>
      <Loading toast visible={isExchanging} />
    </PageContainer>
  );
}

const styles = createStyle({
  page: { gap: 16, padding: 12 },
  field: { borderRadius: '$radius_common', backgroundColor: '$white', overflow: 'hidden' },
  rules: { flexDirection: 'row', gap: 6 },
  words: { flex: 1, gap: 4 },
  rule: { text: 'hint' },
});
