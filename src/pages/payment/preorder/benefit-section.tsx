/*
 * Shows the coupon discount of a purchase as a row and opens a sheet for changing it. A press
 * first passes the checks in `open`: an obstacle is only explained, and points must be given up
 * before the sheet appears. The list in the sheet reports the chosen entries through
 * `handleCouponChange`. The amount and the checked coupons then come back as props, and a changed
 * selection remounts the list so that its ticks start from the new data.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { CommonModal } from '@/app/shell/common-modal';
import { CouponItem } from '@/components/coupon/coupon-item';
import { NoCoupons } from '@/components/coupon/no-coupons';
import { RowBox } from '@/components/form/row-box';
import { CommonFlatList } from '@/components/list/common-flat-list';
import { Fact, Row } from '@/components/page/section';
import { useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { PressArea } from '@/kit/press-area';
import { Toast } from '@/kit/toast/toast';
import type { Id } from '@/services/types/query';
import type { CouponEntry, PreOrderRender } from '@/services/types/trade/checkout';
import { errorModal, showConfirmDialog } from '@/utils/dialogs';
import { createStyle } from '@/utils/theme';
import { contractOf } from './rendered';

export interface PreOrderBenefitSectionProps {
  preOrderData: PreOrderRender;
  /** The discount of the chosen coupons, in yuan. */
  discountValue?: number;
  availableList?: CouponEntry[];
  /** Coupons of the whole mall, not of one shop. */
  isPlatform?: boolean;
  /** If set, either this number of coupons must be chosen or none. By default one can be chosen. */
  selectCount?: number;
  /** Only coupons of the same kind and value can be combined. */
  isOneKind?: boolean;
  /** Shown instead of an amount when there is no discount. */
  placeholder?: string;
  /** Why no coupon can be chosen yet. */
  obstacle?: string;
  handleCouponChange: (chosen: CouponEntry[]) => void;
  /** Removes the points, which exclude these coupons. Resolves to a truthy value on success. */
  handleClearPromotion?: () => Promise<unknown>;
}

/** The row for choosing coupons, with its sheet. */
export function PreOrderBenefitSection({
  preOrderData,
  discountValue = 0,
  availableList = [],
  isPlatform,
  selectCount,
  isOneKind,
  placeholder,
  obstacle,
  handleCouponChange,
  handleClearPromotion,
}: PreOrderBenefitSectionProps) {
  const { formatMessage, formatPriceNumber } = useIntl();
  const [isOpen, setIsOpen] = useState(false);
  // Has to stay below the hooks, since React needs the same hooks on every render, even when the
  // row is hidden.
  if (!preOrderData.visibleTO?.couponInfoIsVisible) return null;
  // Points matter here only if they give a discount now and the caller can remove them. Without
  // `handleClearPromotion` the sheet opens with no question.
  const usesPoints = !!handleClearPromotion && !!contractOf(preOrderData).pointDiscountTotalAmt;

  function open() {
    if (obstacle) {
      return errorModal(
        formatMessage({ id: 'common.modal.tipTitle', defaultMessage: '提示' }),
        obstacle,
        undefined,
        {
          okText: formatMessage({ id: 'trade.itemDetail.promotionDesc.btn', defaultMessage: '知道了' }),
        },
      );
    }
    if (!usesPoints || !handleClearPromotion) return setIsOpen(true);
    // The sheet opens only after the points were removed. If `handleClearPromotion` resolves to a
    // falsy value, it stays closed.
    showConfirmDialog(
      formatMessage({ id: 'payment.coupon.instead', defaultMessage: '是否要使用优惠券进行抵扣' }),
      formatMessage({
        id: 'payment.coupon.insteadText',
        defaultMessage: '积分和优惠券不能叠加使用，如您选择使用优惠券进行抵扣，积分权益将无法使用',
      }),
      async () => (await handleClearPromotion()) && setIsOpen(true),
      { okText: formatMessage({ id: 'common.ask.useCoupon', defaultMessage: '确定' }), activeOk: true },
    );
  }

  const label = isPlatform
    ? formatMessage({ id: 'trade.preorder.table.platformCouponLabel', defaultMessage: '平台优惠券' })
    : formatMessage({ id: 'trade.preorder.table.shopCouponLabel', defaultMessage: '店铺优惠券' });
  // A discount wins over both texts. With 20 the row shows the price with a minus. With 0 it shows
  // the points text, else the placeholder, else the price of 0 without a minus.
  const value =
    usesPoints && !discountValue
      ? formatMessage({ id: 'payment.coupon.byPoints', defaultMessage: '已经使用积分抵扣' })
      : placeholder && !discountValue
        ? placeholder
        : `${discountValue > 0 ? '-' : ''}${formatPriceNumber({ price: discountValue })}`;
  // The row for the whole mall can't be pressed if it has a placeholder and no coupons. The row of
  // a shop always can, and its sheet may be empty.
  return (
    <>
      {isPlatform ? (
        <Row label={label} value={value} onPress={placeholder && !availableList.length ? undefined : open} />
      ) : (
        <Fact label={label} onPress={open}>
          {value}
        </Fact>
      )}
      <CommonModal
        visible={isOpen}
        title={formatMessage({ id: 'trade.preorder.couponSelectModal.title', defaultMessage: '选择优惠券' })}
        onClose={() => setIsOpen(false)}
        useScrollView={false}
      >
        <CouponList
          // Remounts when the back end has applied other coupons.
          key={selectedIds(availableList).join()}
          coupons={availableList}
          selectCount={selectCount}
          isOneKind={isOneKind}
          onLeave={() => setIsOpen(false)}
          onChoose={chosen => {
            setIsOpen(false);
            handleCouponChange(chosen);
          }}
        />
      </CommonModal>
    </>
  );
}

/**
 * Lists the ids that the data marks as checked, and skips entries without an id. Joined, they form
 * the key of `CouponList`, and they are also its first ticks.
 */
const selectedIds = (coupons: CouponEntry[]) =>
  coupons.flatMap(({ checked, coupon }) => (checked ? (coupon?.id ?? []) : []));

/** Identifies the discount of a coupon. Only coupons with the same discount can be combined. */
function worthOf({ discount }: CouponEntry) {
  // Only the first discount content counts.
  const [content] = discount?.discountContents ?? [];
  // Kind and value both have to match: the same kind with 50 and with 100 gives two different
  // strings.
  return `${content?.discountToolDict} ${content?.discount?.fee?.value?.value}`;
}

interface CouponListProps extends Pick<PreOrderBenefitSectionProps, 'selectCount' | 'isOneKind'> {
  coupons: CouponEntry[];
  /** Called before the page of a coupon opens. */
  onLeave: () => void;
  onChoose: (chosen: CouponEntry[]) => void;
}

function CouponList({ coupons, selectCount, isOneKind, onLeave, onChoose }: CouponListProps) {
  const { formatMessage } = useIntl();
  // Read only on mount. Later changes of `checked` arrive through the remount. The order of the
  // ids is the order of ticking.
  const [ticked, setTicked] = useState<Id[]>(() => selectedIds(coupons));
  const idOf = ({ coupon }: CouponEntry) => coupon?.id ?? '';
  const isTicked = (entry: CouponEntry) => ticked.includes(idOf(entry));
  const isMultiple = selectCount !== undefined;
  // The earliest tick decides what can be combined. With no ticks `ticked[0]` is undefined, which
  // `idOf` never returns, so there is no `first` and every coupon is offered.
  const first = coupons.find(entry => idOf(entry) === ticked[0]);
  const isOffered = (entry: CouponEntry) => !isOneKind || !first || worthOf(entry) === worthOf(first);

  function toggle(entry: CouponEntry) {
    // Needed although the box is disabled, because the whole card around it is pressable too.
    if (!isOffered(entry)) return;
    // Without a `selectCount` a tap is already the decision. Tapping the ticked coupon reports an
    // empty list, which means no coupon, and tapping another one replaces it. `ticked` itself
    // isn't touched.
    if (!isMultiple) return onChoose(isTicked(entry) ? [] : [entry]);
    setTicked(ids => (isTicked(entry) ? ids.filter(id => id !== idOf(entry)) : [...ids, idOf(entry)]));
  }
  function confirm() {
    // With a `selectCount` of 3, ticking none or 3 goes through, while 2 shows the toast and
    // leaves the sheet open.
    if (ticked.length && ticked.length !== selectCount) {
      return Toast.info(
        formatMessage({
          id: 'payment.coupon.count',
          defaultMessage: '勾选券的数量必须与乘机人数量保持一致',
        }),
      );
    }
    // Turns the ids back into entries, in the order of ticking. An id that is no longer in the
    // list is dropped.
    onChoose(ticked.flatMap(id => coupons.find(entry => idOf(entry) === id) ?? []));
  }

  // Coupons that can't be combined with the ticked ones move to the end in grey, so the list may
  // reorder after a tick. The button appears only for multiple choice, as a single choice is
  // reported by the tap.
  return (
    <>
      <CommonFlatList
        data={[...coupons.filter(isOffered), ...coupons.filter(entry => !isOffered(entry))]}
        extraData={ticked}
        keyExtractor={({ id }) => String(id)}
        style={styles.list}
        contentContainerStyle={styles.coupons}
        renderItem={({ item }) => (
          <PressArea onPress={() => toggle(item)} accessible={false} style={styles.coupon}>
            <CouponItem
              data={item}
              bgType={isOffered(item) ? 'normal' : 'gray'}
              onViewDetail={onLeave}
              stub={
                <RowBox
                  checked={isTicked(item)}
                  disabled={!isOffered(item)}
                  onChange={() => toggle(item)}
                  accessibilityLabel={item.coupon?.couponName}
                />
              }
            />
          </PressArea>
        )}
        ListEmptyComponent={<NoCoupons />}
      />
      {isMultiple ? (
        <View style={styles.foot}>
          <Button type="primary" size="large" capsule onPress={confirm}>
            {formatMessage({ id: 'order.pointPickModal.ok', defaultMessage: '确定' })}
          </Button>
        </View>
      ) : null}
    </>
  );
}

const styles = createStyle({
  list: { flex: 1 },
  coupons: { flexGrow: 1, paddingHorizontal: 16, paddingVertical: 8 },
  coupon: { marginBottom: 12 },
  foot: { paddingHorizontal: 16, paddingBottom: 12 },
});
