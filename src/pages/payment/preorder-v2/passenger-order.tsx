import { useState } from 'react';
import { Text } from 'react-native';
import { RecordView } from '@/app/shell/record-view';
import { PassengerAdd } from '@/components/travellers/passenger-add';
import { useSavedPeople } from '@/components/travellers/use-saved-people';
import { translate, useIntl } from '@/i18n/intl';
import { getPassengerRule } from '@/services/flight/flight';
import type { ProductRule } from '@/services/types/exchange';
import type { CouponChoices, RenderedLine } from '@/services/types/trade/checkout';
import type { MemberPassenger } from '@/services/types/traveller';
import { ITEM_BUSINESS_TYPE_DICT } from '@/utils/constants/items';
import { SHOW_PLUS_TYPE } from '@/utils/constants/special-products';
import { errorModal, showConfirmDialog } from '@/utils/dialogs';
import { useRecord } from '@/utils/hooks/use-record';
import { createStyle } from '@/utils/theme';
import { trackEvent } from '@/utils/tracking/track';
import { noPlatformCoupon } from '../preorder/change-choices';
import { couponIdsOf, type Subject } from '../preorder/choices';
import { OrderForm, type OrderFormProps, type PurchaseKind } from '../preorder/order-form';
import { PricedOrder } from '../preorder/priced-order';
import { Protocol } from '../preorder/protocol';
import { contractOf, firstLineOf } from '../preorder/rendered';
import type { Rendering } from '../preorder/use-rendering';
import { FlightInfoSection } from './flight-info-section';
import { NoteSection } from './note-section';
import { usePartnerCode } from './partner-code';
import { PartyCount } from './party-count';
import {
  coversFullSeat,
  findMissing,
  hasCouponForEach,
  hasRule,
  isFlight,
  isSameParty,
  isUnchanged,
  toPassengerRules,
} from './passenger-rules';
import { RandomProtocol } from './random-protocol';
import { RuleNotice } from './rule-notice';

interface PassengerOrderProps {
  subject: Subject;
  /** "COUPON_EXCHANGE" can be paid only with coupons. */
  saleType?: string;
  coupons?: CouponChoices;
}

const PLUS = 'PLUS_MEMBER';
const { random, luckyBag, flyFreely } = ITEM_BUSINESS_TYPE_DICT;

interface PassengerFormProps extends OrderFormProps, Pick<PassengerOrderProps, 'saleType'> {
  /** Only for passes and new mystery boxes. */
  rule?: ProductRule;
}

/** A purchase for named passengers, with its sale rule. */
export function PassengerOrder({ subject, coupons, saleType }: PassengerOrderProps) {
  const [line] = subject.purchase?.orderLineList ?? [];
  const isRuled = hasRule(line?.businessType);
  const rule = useRecord(getPassengerRule, isRuled ? line?.shopSkuId : undefined);
  const first = { selectedPassengers: [], selectedContact: {}, ...coupons };
  return (
    <PricedOrder subject={subject} first={first}>
      {props =>
        isRuled ? (
          <RecordView record={rule} empty={<PassengerForm {...props} saleType={saleType} />}>
            {saleRule => <PassengerForm {...props} saleType={saleType} rule={saleRule} />}
          </RecordView>
        ) : (
          <PassengerForm {...props} saleType={saleType} />
        )
      }
    </PricedOrder>
  );
}

function PassengerForm({ saleType, rule, ...props }: PassengerFormProps) {
  const { formatMessage } = useIntl();
  const [afterNotice, setAfterNotice] = useState<() => void>();
  const { render, choices, rendering } = props;
  const { selectedPassengers: passengers = [], selectedContact } = choices;
  const line = firstLineOf(render);
  const type = line?.itemBusinessType;
  const { availablePlatformCouponList: usable = [] } = contractOf(render);
  const isPaidByCodes = saleType === 'COUPON_EXCHANGE';
  const coupons = isPaidByCodes && line ? usable.filter(coupon => coversFullSeat(coupon, line)) : usable;
  const isForFlight = isFlight(type);
  const people = useSavedPeople(isForFlight ? { handleDate: [] } : undefined);
  const missing = findMissing(choices, type, rule);
  // An order needs both the current price and the current passengers.
  const needed: Rendering = {
    ...rendering,
    refetching: rendering.refetching || people.refetching,
    error: rendering.error ?? people.error,
    refresh() {
      people.refresh();
      rendering.refresh();
    },
  };

  function changePassengers(next: MemberPassenger[]) {
    // After a failure, the shown passengers differ from the last requested ones.
    if (!rendering.error && isUnchanged(next, passengers)) return;
    if (type !== flyFreely && !isSameParty(next, passengers)) {
      // Coupons depend on the number of passengers. They stay if only details have changed.
      rendering.ask({ selectedPassengers: next, ...noPlatformCoupon(render) });
      return;
    }
    // A complete pass accepts no further passengers. The line above them shows the number.
    const isFull = passengers.length === rule?.passengerCount && next.length > passengers.length;
    if (!isFull) {
      rendering.ask({ selectedPassengers: next, availablePlatformCouponIdList: couponIdsOf(usable) });
    }
  }

  const { codeRow, applyCode } = usePartnerCode(rendering, choices.jdCardCode);

  function confirm(order: () => void) {
    // The button can be pressed while the field still has the focus. The new price must be shown first.
    if (applyCode()) return;
    if (type === PLUS) return confirmPlusTerms(order);
    if (rule?.noticePopupEnabled) return setAfterNotice(() => order);
    return order();
  }

  function isPayable() {
    if (!isPaidByCodes || coupons.some(({ checked }) => checked)) return true;
    errorModal(
      formatMessage({ id: 'common.modal.tipTitle', defaultMessage: '提示' }),
      formatMessage({
        id: 'payment.people.couponsOnly',
        defaultMessage: '券码兑换的商品不可使用现金购买，请选择优惠券后再提交订单',
      }),
    );
    return false;
  }

  const kind: PurchaseKind = {
    includes: isForFlight ? <FlightInfoSection rule={rule} /> : null,
    people: isForFlight ? (
      <PassengerAdd
        {...toPassengerRules(type, rule)}
        people={people}
        selectedPassengerList={passengers}
        handleChangePassenger={changePassengers}
        selectedContact={selectedContact}
        handleChangeContact={contact => rendering.ask({ selectedContact: contact })}
        availableList={coupons}
        extra={
          type === flyFreely && rule?.passengerCount ? (
            <PartyCount rule={rule} passengers={passengers} />
          ) : null
        }
      />
    ) : null,
    coupons: {
      availableList: coupons,
      selectCount: hasCouponForEach(type) ? passengers.length : undefined,
      isOneKind: true,
      placeholder: coupons.length
        ? formatMessage({ id: 'payment.people.chooseCoupon', defaultMessage: '请选择优惠券' })
        : formatMessage({ id: 'payment.people.noCoupon', defaultMessage: '暂无可用优惠券' }),
      obstacle:
        (type === random || type === luckyBag) && !passengers.length
          ? formatMessage({ id: 'payment.people.noPassenger', defaultMessage: '请添加乘机人' })
          : undefined,
    },
    notes: (
      <>
        {type === PLUS ? codeRow : null}
        {isForFlight ? <NoteSection saleType={saleType} businessType={type} rule={rule} /> : null}
      </>
    ),
    agreement: (isAgreed, onChange) =>
      isForFlight ? (
        <RandomProtocol checked={isAgreed} checkProtocol={onChange} preOrderData={render} rule={rule} />
      ) : type === PLUS ? (
        <Protocol
          campaignSubTypes={Object.values(SHOW_PLUS_TYPE)}
          checked={isAgreed}
          checkProtocol={onChange}
          text={formatMessage({ id: 'payment.people.agree', defaultMessage: '已阅读并同意' })}
        />
      ) : null,
    missing: missing && <Text style={styles.missing}>{missing}</Text>,
    confirm,
    submission: {
      flow: ['PreOrderV2'],
      isPayable,
      report: order =>
        trackEvent({
          eventId: 'INNOVATION_PRODUCT_CREATE_ORDER',
          args: { ...order, ...describe(line, render.selectedPassengers) },
        }),
    },
  };
  return (
    <>
      <OrderForm {...props} rendering={needed} kind={kind} />
      <RuleNotice
        content={rule?.noticePopupContent}
        onClose={() => setAfterNotice(undefined)}
        onRead={afterNotice}
      />
    </>
  );
}

const describe = (line: RenderedLine | undefined, people: MemberPassenger[] = []) => ({
  product_type: line?.itemBusinessType,
  product_subtype: line?.itemBusinessType === random ? line.shopSku?.businessSubType : line?.itemBusinessType,
  passenger_num: people.length,
  passenger_ids: people.map(({ id }) => id).join(','),
});

const confirmPlusTerms = (order: () => void) =>
  showConfirmDialog(
    translate('payment.plus.title', '温馨提示'),
    translate(
      'payment.plus.terms',
      '1. PLUS会员权益仅适用于在Korvana官网、手机客户端、手机网站、微信小程序及微信公众号购买的机票。\n2. 仅限会员本人为自己购票时使用。\n3. 仅适用于开通后购买或兑换的机票。\n4. PLUS会员一经开通，不可取消。',
    ),
    order,
    {
      remarkAlign: 'left',
      activeOk: true,
      cancelText: translate('payment.plus.no', '我再想想'),
      okText: translate('payment.plus.yes', '好的，继续'),
    },
  );

const styles = createStyle({ missing: { text: 'small', paddingTop: 8, color: '$undone' } });
