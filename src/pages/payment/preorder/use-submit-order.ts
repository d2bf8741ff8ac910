import { useState } from 'react';
import { certificationIntercept } from '@/app/shell/certification-intercept';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { usePointPassword } from '@/components/points/use-point-password';
import { translate } from '@/i18n/intl';
import { Toast } from '@/kit/toast/toast';
import { justBefore } from '@/platform/china-time';
import { NavigationService, type RouteName, useLeave } from '@/platform/navigation';
import { usePersistFn } from '@/platform/use-persist-fn';
import { mayHaveSucceeded } from '@/services/request-error';
import { postApiTradeOrderCreate, postApiTradeOrderUpdatePresale } from '@/services/trade';
import type { CreateRequest, OrderCreateResult, PreOrderRender } from '@/services/types/trade/checkout';
import { MOBILE_NUMBER_REG } from '@/utils/constants/patterns';
import { ORDER_DELIVERY_METHOD } from '@/utils/constants/trade';
import { showConfirmDialog } from '@/utils/dialogs';
import { useAgreement } from '@/utils/hooks/use-agreement';
import { refetchScreen } from '@/utils/hooks/use-refetch';
import { useSubmit } from '@/utils/hooks/use-submit';
import { hasNewMallOrder } from '@/utils/new-orders';
import { inOrders, sendOnce } from '@/utils/send-once';
import { trackEvent } from '@/utils/tracking/track';
import { type Choices, type Details, type Subject, toChosen, toOrder } from './choices';
import { contractOf } from './rendered';

export interface Submission {
  /** Screens that are closed after the order. */
  flow?: RouteName[];
  /** Returns whether the means of payment are valid. If not, shows why. */
  isPayable?: () => boolean;
  /** Tracks the new order. */
  report?: (order: OrderRecord) => void;
}

interface Order extends Submission {
  subject: Subject;
  render: PreOrderRender;
  choices: Choices;
  details: Details;
  /** False while the purchase can't be ordered, or its price may be outdated. */
  isReady: boolean;
  /** Shows notices to read, then calls `order`. */
  confirm?: (order: () => void) => void;
  onPasswordKnown: (digest?: string) => void;
}

/** Returns whether a number is valid. If not, shows why. */
export function checkMobile(mobile = '') {
  if (!mobile) Toast.fail(translate('trade.preorder.error.mobileRequired', '请输入手机号'));
  else if (!MOBILE_NUMBER_REG.test(mobile)) {
    Toast.fail(translate('trade.preorder.error.mobileInvalid', '请输入正确的手机号'));
  } else return true;
  return false;
}

/** Orders what the page showed when its button was pressed, and opens the payment. */
export function useSubmitOrder({
  subject,
  render,
  choices,
  details,
  isReady,
  confirm = order => order(),
  onPasswordKnown,
  flow = ['PreOrder'],
  isPayable = () => true,
  report = args => trackEvent({ eventId: 'NORMAL_PRODUCT_CREATE_ORDER', args }),
}: Order) {
  const { refresh } = useCommonData();
  const leave = useLeave();
  const { visibleTO = {} } = render;
  const { certificateId, needPayAmt, actualNeedPayPoints = 0 } = contractOf(render);
  const cost = [needPayAmt, actualNeedPayPoints, render.priceInfo?.benefitDiscountFee];
  const agreement = useAgreement(
    isReady ? [toChosen(choices), { ...details, pointPassword: undefined }, cost] : undefined,
  );
  const isBalance = !!subject.tradeContractId;
  const [mayBeOrdered, setMayBeOrdered] = useState(false);

  const [send, isSending] = useSubmit(async (order: CreateRequest) => {
    const create = isBalance ? postApiTradeOrderUpdatePresale : postApiTradeOrderCreate;
    const since = justBefore();
    const resultScreen = {
      ...inOrders('shop', flow),
      // The order of a balance already exists.
      hasArrived: isBalance ? undefined : () => hasNewMallOrder(since),
      onMissing: () => setMayBeOrdered(false),
    };
    const result = await sendOnce(() => create(order), resultScreen, {
      getResult: answer => answer?.buyCanBuyTO,
    }).catch(error => {
      // The password may have been changed on another phone.
      onPasswordKnown(undefined);
      setMayBeOrdered(mayHaveSucceeded(error));
      throw error;
    });
    if (!isBalance) report(toRecord(render, order, result));
    const { buyCanBuyTO, isFreeTrade, payUniqueKey: tradeId = '', id: contractId = '' } = result;
    if (!buyCanBuyTO?.canBuy) return refuse(buyCanBuyTO?.reason);
    refresh(['cartCount']);
    // Opens even if the user has gone back meanwhile. Without seeing the order, they might order again.
    const payment = { tradeId, contractId };
    if (isFreeTrade) NavigationService.replaceFlow(flow, 'Checkout', { ...payment, free: result });
    else NavigationService.replaceFlow(flow, 'Cashier', payment);
  });

  /** The price or the allowed passengers may have changed. */
  const refetch = () => refetchScreen();
  const refuse = (reason?: string) =>
    showConfirmDialog(translate('common.modal.tipTitle', '提示'), reason, () => leave(), {
      okText: subject.people && translate('common.modal.backBtn', '返回'),
      cancelText: translate('common.modal.closeBtn', '关闭'),
      onCancel: refetch,
      onClose: refetch,
    });

  const password = usePointPassword(digest => {
    onPasswordKnown(digest);
    // After a wrong password, the purchase was priced again behind the sheet.
    if (agreement.holds()) send(toOrder(subject, render, choices, { ...details, pointPassword: digest }));
  });

  function isComplete() {
    const isPickedUp = choices.fulfillmentType === ORDER_DELIVERY_METHOD.pickup;
    if (isPickedUp && visibleTO.reservedPhoneNumberVisible && !checkMobile(details.pickupMobile))
      return false;
    if (isBalance || isPickedUp || !visibleTO.addressInfoIsVisible || details.selectedAddress) return true;
    Toast.info(translate('trade.preorder.error.addressRequired', '请填写收货地址信息'));
    return false;
  }

  const order = usePersistFn(() => {
    if (!agreement.holds() || !isComplete() || !isPayable()) return undefined;
    // Purchases with named passengers are open only to verified members, and need no check here.
    const needsCertificate = subject.purchase?.tradeType === 'cbe' && !subject.people;
    if (needsCertificate && !certificateId) return certificationIntercept();
    const usesPoints = !!choices.usedPointNum || actualNeedPayPoints > 0;
    if (usesPoints && !details.pointPassword) return password.ask();
    return send(toOrder(subject, render, choices, details));
  });
  function submit() {
    agreement.start();
    confirm(order);
  }
  return { submit, isSending, mayBeOrdered, passwordSheet: password.sheet };
}

type OrderRecord = ReturnType<typeof toRecord>;

/** Builds the tracking data of a new order. */
function toRecord(render: PreOrderRender, order: CreateRequest, result: OrderCreateResult) {
  const [shop] = contractOf(render).renderTradeOrderTOList ?? [];
  const lines = shop?.renderTradeOrderLineRspVOList ?? [];
  const coupons = order.chosenPlatformCoupon ?? [];
  const usedPointNum = order.usedPointNum ?? 0;
  return {
    product_id: lines[0]?.shopSkuId,
    product_ids: lines.map(({ shopSkuId }) => shopSkuId).join(','),
    product_name: lines.map(({ shopSku }) => shopSku?.skuName).join(','),
    price: lines.map(({ shopSku }) => shopSku?.salePrc).join(','),
    shop_id: shop?.shopId,
    shop_name: shop?.shopName,
    quantity: shop?.tradeQty,
    total_amount: shop?.orderTotalAmt,
    need_pay_amount: shop?.needPayAmt,
    shipping_cost: shop?.shippingAmt,
    product_type: lines[0]?.shopSku?.businessType,
    product_subtype: lines[0]?.shopSku?.itemType,
    is_use_point: usedPointNum > 0,
    points: usedPointNum,
    is_use_coupon: coupons.length > 0,
    coupon_ids: coupons.map(({ couponId }) => couponId).join(','),
    order_id: result.tradeOrderIdList?.join(','),
    payment_order_id: result.paymentOrderId,
    trade_id: result.payUniqueKey,
  };
}
