/*
 * Lets the buyer pay a part of the price with points. A press on the row passes up to two gates
 * before the sheet opens: a confirmation that gives up the coupon, and the point password if its
 * digest is not known yet. The sheet edits a draft of its own, and only its submit button reports
 * a number to the parent. The number in use then comes back through preOrderData, which also
 * supplies the maximum. The balance in the hint comes from the common data that is refreshed at
 * each opening.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { CommonModal } from '@/app/shell/common-modal';
import { RadioRow } from '@/components/form/radio-row';
import { Row } from '@/components/page/section';
import { usePointGuide } from '@/components/points/use-point-guide';
import { usePointPassword } from '@/components/points/use-point-password';
import { Stepper } from '@/components/stepper/stepper';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import type { PreOrderRender } from '@/services/types/trade/checkout';
import { showConfirmDialog } from '@/utils/dialogs';
import { createStyle } from '@/utils/theme';
import { contractOf } from './rendered';

interface PointSectionProps {
  preOrderData: PreOrderRender;
  /** The digest, once the password was entered. */
  pointPassword?: string;
  handleSetPointPassword: (digest: string) => void;
  /** Called with 0 for no points. */
  handlePointChange: (points: number) => void;
  /** Removes the coupon, which excludes points. Resolves to a truthy value on success. */
  handleClearPromotion?: () => Promise<unknown>;
}

/** The row for paying with points, with its sheet. */
export function PointSection({
  preOrderData,
  pointPassword,
  handleSetPointPassword,
  handlePointChange,
  handleClearPromotion,
}: PointSectionProps) {
  const { formatMessage, formatPriceNumber } = useIntl();
  const { refresh } = useCommonData();
  const [isOpen, setIsOpen] = useState(false);
  // Counts the openings only to form a part of the picker's key. A new count mounts a new picker,
  // which drops a draft that was closed without submitting.
  const [openings, setOpenings] = useState(0);
  // Kept here and not in the picker, because the picker loses its state at each opening. With 300
  // points in use, opening the sheet stores 300. If the buyer then submits no points, the next
  // opening still offers 300.
  const [last, setLast] = useState(MIN_POINTS);
  function show() {
    // Other orders may have used points since the profile was loaded.
    refresh(['memberInfo']);
    if (usedPointNum) setLast(usedPointNum);
    setIsOpen(true);
    setOpenings(openings + 1);
  }
  // Calls show directly, not choose: the pointPassword prop may not have been updated yet at this
  // moment, and choose would then ask for the password again.
  const password = usePointPassword((digest, isNew) => {
    handleSetPointPassword(digest);
    // A new password only shows a message. The next press opens the points.
    if (!isNew) show();
  });
  const contract = contractOf(preOrderData);
  // Only the first entry of canUsePoints counts, as the maximum. If the list is missing or empty,
  // most is 0 and the row can't be pressed.
  const { canUsePoints: [most = 0] = [], usedPointNum = 0, platformCouponDiscountAmt } = contract;

  // The order of the checks decides the text. Points in use come first, with their number and
  // discount. A maximum of 0 comes before the coupon, so a purchase that takes no points is shown
  // as unavailable even if it has a coupon.
  function state() {
    if (usedPointNum) {
      const use = formatMessage(
        { id: 'trade.preorder.table.pointUseText', defaultMessage: '使用{point}积分' },
        { point: usedPointNum },
      );
      return `${use} -${formatPriceNumber({ price: contract.pointDiscountTotalAmt ?? 0 })}`;
    }
    if (!most) return formatMessage({ id: 'payment.points.none', defaultMessage: '暂不可用' });
    if (platformCouponDiscountAmt) {
      return formatMessage({ id: 'payment.points.byCoupon', defaultMessage: '已使用优惠券' });
    }
    return formatMessage({ id: 'payment.points.unused', defaultMessage: '未使用积分' });
  }

  // If the digest is missing, the sheet is not opened here but by the callback of
  // usePointPassword, once the password was entered.
  const choose = () => (pointPassword ? show() : password.ask());
  // Without a coupon discount, or if the parent gave no way to remove the coupon, the confirmation
  // is skipped. Otherwise choose runs only after handleClearPromotion resolved to a truthy value,
  // so a failed removal opens neither the password nor the points.
  function open() {
    if (!platformCouponDiscountAmt || !handleClearPromotion) return choose();
    showConfirmDialog(
      formatMessage({ id: 'payment.points.instead', defaultMessage: '是否要使用积分进行抵扣' }),
      formatMessage({
        id: 'payment.points.insteadText',
        defaultMessage: '积分和优惠券不能叠加使用，如您选择使用积分进行抵扣，优惠券权益将无法使用',
      }),
      async () => (await handleClearPromotion()) && choose(),
      { okText: formatMessage({ id: 'common.ask.usePoints', defaultMessage: '确定' }), activeOk: true },
    );
  }

  return (
    <>
      <Row
        label={formatMessage({ id: 'trade.preorder.table.pointLabel', defaultMessage: '积分抵扣' })}
        value={state()}
        onPress={most ? open : undefined}
      />
      {password.sheet}
      <PointPicker
        // Resets the picker whenever it opens, and when the number of points in use changes.
        key={`${openings}/${usedPointNum}`}
        visible={isOpen}
        most={most}
        used={usedPointNum}
        last={last}
        onWant={setLast}
        onClose={() => setIsOpen(false)}
        onChoose={handlePointChange}
      />
    </>
  );
}

/**
 * Both the least number and the step of the stepper. If the maximum is lower, it replaces the
 * least number: with most at 60, the stepper gets 60 as its minimum and its maximum.
 */
const MIN_POINTS = 100;

interface PointPickerProps {
  visible: boolean;
  most: number;
  used: number;
  /** The last chosen number, offered again if no points are in use. */
  last: number;
  onWant: (points: number) => void;
  onClose: () => void;
  onChoose: PointSectionProps['handlePointChange'];
}

/** Chooses the number of points, in hundreds. */
function PointPicker({ visible, most, used, last, onWant, onClose, onChoose }: PointPickerProps) {
  const { formatMessage } = useIntl();
  // The balance is only shown in the hint, as 0 while there is no member info. What can be chosen
  // is limited by most alone.
  const { pointAccount } = useCommonData().memberInfo ?? {};
  const guide = usePointGuide();
  // The initial values of this state and the next are read only on mounting. The picker therefore
  // depends on the key set by its parent to pick up new values of used and last.
  const [isUsed, setIsUsed] = useState(used > 0);
  // Holds the number as it was entered, not cut to the maximum. If 500 was entered and most drops
  // to 300, points becomes 300, and it returns to 500 once most allows it again.
  const [wanted, setWanted] = useState(used || last);
  // The maximum may change with each answer.
  const points = Math.min(wanted, most);
  return (
    <CommonModal
      visible={visible}
      title={formatMessage({ id: 'trade.preorder.table.pointLabel', defaultMessage: '积分抵扣' })}
      onClose={onClose}
      style={styles.sheet}
      footerProps={{
        btnText: formatMessage({ id: 'member.pointPassword.submit', defaultMessage: '提交' }),
        capsule: true,
        // Reports the number cut to the maximum, or 0 if the first choice is selected, even when
        // the stepper held a number before.
        onPress() {
          onClose();
          onChoose(isUsed ? points : 0);
        },
      }}
    >
      <View style={styles.content}>
        <View role="radiogroup">
          <RadioRow isChosen={!isUsed} onPress={() => setIsUsed(false)}>
            <FormattedMessage
              id="payment.points.without"
              defaultMessage="暂不使用积分"
              style={styles.choice}
            />
          </RadioRow>
          <RadioRow isChosen={isUsed} onPress={() => setIsUsed(true)}>
            <FormattedMessage
              id="payment.points.choose"
              defaultMessage="自定义使用积分数量"
              style={styles.choice}
            />
          </RadioRow>
        </View>
        {isUsed ? (
          <>
            <View style={styles.amount}>
              <FormattedMessage id="payment.points.use" defaultMessage="使用" style={styles.choice} />
              <Stepper
                canInput
                eager
                aria-label={formatMessage({ id: 'user.userCenter.points', defaultMessage: '积分' })}
                min={Math.min(MIN_POINTS, most)}
                max={most}
                step={MIN_POINTS}
                value={points}
                onChange={number => {
                  // The first call updates this opening, the second one the number that the next
                  // picker starts with. As onWant runs on each change, a number is remembered even
                  // if the sheet is closed without submitting.
                  setWanted(number);
                  onWant(number);
                }}
                inputStyle={styles.input}
              />
              <FormattedMessage id="user.userCenter.points" defaultMessage="积分" style={styles.choice} />
            </View>
            <Text style={styles.hint}>
              {formatMessage(
                {
                  id: 'payment.points.limit',
                  defaultMessage:
                    '您本单可用{least}~{most}积分，当前剩余可用积分{left}分，请输入整百积分值。',
                },
                { least: MIN_POINTS, most, left: pointAccount?.availableAmt ?? 0 },
              )}
            </Text>
          </>
        ) : null}
        <PressArea
          hitSlop={8}
          onPress={() => {
            // Leaves the sheet without calling onChoose, so reading the rules does not change the
            // points in use.
            onClose();
            guide.open();
          }}
          style={styles.rules}
        >
          <FormattedMessage id="flights.protocol.points" defaultMessage="积分使用规则" style={styles.link} />
        </PressArea>
      </View>
    </CommonModal>
  );
}

const styles = createStyle({
  sheet: { height: 'auto' },
  content: { gap: 12, paddingHorizontal: 16 },
  choice: { text: 'body' },
  amount: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  input: { width: 60 },
  hint: { text: 'hint' },
  rules: { alignSelf: 'flex-start' },
  link: { text: 'link', size: 'small' },
});
