import { useState } from 'react';
import { View } from 'react-native';
import { CommonModal } from '@/app/shell/common-modal';
import { useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { PressArea } from '@/kit/press-area';
import type { FlightOrderCoupon } from '@/services/types/flight/payments';
import { createStyle } from '@/utils/theme';
import { NoCoupons } from '../../coupon/no-coupons';
import { RowBox } from '../../form/row-box';
import { CommonFlatList } from '../../list/common-flat-list';
import { CouponItem } from './coupon-item';

interface Offer extends FlightOrderCoupon {
  /** Distinguishes offers of the same coupon for several tickets. */
  uid?: string;
}

const keyOf = ({ uid, id }: Offer) => uid ?? String(id);

interface CouponSelectModalProps<Coupon extends Offer> {
  visible: boolean;
  couponList?: Coupon[];
  selectedCouponList: Coupon[];
  /** Receives the selected coupon, or an empty list. */
  handleOk: (coupons: Coupon[]) => void;
  handleClose: () => void;
  /** The coupons reduce the fee of a refund. */
  isRefund?: boolean;
}

/** Sheet to select one coupon or none. */
export function CouponSelectModal<Coupon extends Offer>({
  visible,
  handleClose,
  ...choice
}: CouponSelectModalProps<Coupon>) {
  const { formatMessage } = useIntl();
  return (
    <CommonModal
      visible={visible}
      title={formatMessage({ id: 'trade.preorder.couponSelectModal.title', defaultMessage: '选择优惠券' })}
      onClose={handleClose}
      useScrollView={false}
    >
      <Choice {...choice} handleClose={handleClose} />
    </CommonModal>
  );
}

/** A separate component, so that its state resets whenever the sheet opens. */
function Choice<Coupon extends Offer>({
  couponList = [],
  selectedCouponList,
  handleOk,
  handleClose,
  isRefund,
}: Omit<CouponSelectModalProps<Coupon>, 'visible'>) {
  const { formatMessage } = useIntl();
  const [ticked, setTicked] = useState(selectedCouponList.map(keyOf)[0]);
  const isTicked = (coupon: Coupon) => keyOf(coupon) === ticked;
  const toggle = (coupon: Coupon) => setTicked(isTicked(coupon) ? undefined : keyOf(coupon));
  const chosen = couponList.filter(isTicked);

  function apply(coupons: Coupon[]) {
    handleOk(coupons);
    handleClose();
  }

  return (
    <>
      <CommonFlatList
        data={couponList}
        extraData={ticked}
        keyExtractor={keyOf}
        style={styles.list}
        contentContainerStyle={styles.coupons}
        renderItem={({ item }) => (
          <PressArea onPress={() => toggle(item)} accessible={false} style={styles.coupon}>
            <CouponItem data={item} isRefund={isRefund}>
              <RowBox
                checked={isTicked(item)}
                onChange={() => toggle(item)}
                accessibilityLabel={item.couponName}
              />
            </CouponItem>
          </PressArea>
        )}
        ListEmptyComponent={<NoCoupons />}
      />
      <View style={styles.buttons}>
        <Button capsule onPress={() => apply([])} style={styles.button}>
          {formatMessage({ id: 'flights.coupon.none', defaultMessage: '不使用' })}
        </Button>
        <Button
          type="primary"
          capsule
          disabled={chosen.length === 0}
          onPress={() => apply(chosen)}
          style={styles.button}
        >
          {formatMessage({ id: 'order.pointPickModal.ok', defaultMessage: '确定' })}
        </Button>
      </View>
    </>
  );
}

const styles = createStyle({
  list: { flex: 1 },
  coupons: { flexGrow: 1, paddingHorizontal: 16, paddingTop: 8 },
  coupon: { marginBottom: 12 },
  buttons: { flexDirection: 'row', gap: 12, paddingHorizontal: 16, paddingVertical: 12 },
  button: { flex: 1, height: 40 },
});
