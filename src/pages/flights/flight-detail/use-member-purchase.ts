/*
 * Takes a pressed fare through the checks and on to the next page. buy first handles offers that
 * can't be booked, then fares that need a verified member, then the reminder for member prices.
 * What passes goes to take, which asks for the seat map, and goOn saves the fare and opens either
 * the seat selection or the usual next step. The sheet belongs to the card, so the hook closes it
 * through closeSheet and checks after a wait whether it is still open.
 */
import { certificationIntercept } from '@/app/shell/certification-intercept';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { useFlightBooking } from '@/components/flight/flight-context';
import { useIntl } from '@/i18n/intl';
import { NavigationService, useFrontCheck, useLeave } from '@/platform/navigation';
import { usePersistFn } from '@/platform/use-persist-fn';
import { fetchFlightSeatMap } from '@/services/flight/flight';
import type { CabinClass, FareJourney, FlightBrand } from '@/services/types/flight/search';
import { PLUS_PROMO_CODES, PLUS_PROMO_CODES_PL01 } from '@/utils/constants/fares';
import { errorModal, showConfirmDialog } from '@/utils/dialogs';
import { useOneTap } from '@/utils/hooks/use-one-tap';
import { useSubmit } from '@/utils/hooks/use-submit';
import { promoRules } from '../promo-rules';
import { useNextStep } from '../use-chosen-flight';
import { useDetailParams } from './detail-params';

/** Offer for newly verified members. Members who are verified already can't qualify for it. */
const FOR_NEW_MEMBERS = 'ZXRZHYJ';

interface PurchaseOptions {
  offer: FareJourney;
  isInter: boolean;
  isTransfer: boolean;
  /**
   * Used for offers sold by seat. A purchased fare sends its own cabinClass instead.
   */
  cabinClass: CabinClass;
  /** Whether the sheet with the fares is open. */
  isOpen: boolean;
  closeSheet: () => void;
}

/** Checks whether a fare of the offer may be bought, saves it and opens the next step. */
export function useMemberPurchase({
  offer,
  isInter,
  isTransfer,
  cabinClass,
  isOpen,
  closeSheet,
}: PurchaseOptions) {
  const { formatMessage, locale } = useIntl();
  const { getOrFetch } = useCommonData();
  const { flightStore, updateBrands, getBooking } = useFlightBooking();
  const leave = useLeave();
  const isInFront = useFrontCheck();
  const { tripType, voyageType, shoppingKey, ticketType, promoCode } = useDetailParams();
  const trip = { tripType, voyageType, shoppingKey, ticketType };
  const isOutbound = tripType === 'RT' && voyageType === 'go';
  // On the way out of a round trip, the code of the offer stands in if the page has none, so that
  // it reaches the next step. On a one-way trip or the way back, the code of the page counts
  // alone.
  const code = isOutbound ? promoCode || offer.promoCode : promoCode;
  const openNextStep = useNextStep({ ...trip, promoCode: code });
  const { flightInfoKey, flightNo } =
    (voyageType === 'go' ? flightStore.goFlightDetail : flightStore.backFlightDetail) ?? {};
  const notice = formatMessage({ id: 'common.modal.tipTitle', defaultMessage: '提示' });

  // Gives the present state after an await. The plain isOpen inside a running request is still the
  // value from the time of the press.
  const isSheetOpen = usePersistFn(() => isOpen);
  // A purchase straight from the card starts with isOpen false, so the check for a closed sheet
  // doesn't stop it. Without an airModel in the answer, goOn gets no seats and opens the next step
  // directly.
  const [take, isBuying] = useSubmit(async (fare: FlightBrand) => {
    const { pricePointUUID } = fare;
    const seats = { cabinClass: fare.cabinClass, pricePointUUID };
    const { resultData } = await fetchFlightSeatMap({ shoppingKey, flightInfoKey, flightNo, ...seats });
    const { airModel } = resultData ?? {};
    // The user has closed the fares meanwhile.
    if (isOpen && !isSheetOpen()) return;
    leave(() => goOn(fare, airModel && { ...seats, cabins: airModel.cabinModels }));
  });

  /** Saves the fare and opens the next step. */
  function goOn(fare: FlightBrand, seats?: object) {
    // Has to come before the navigation, because getBooking is read for the seat page further
    // down.
    updateBrands({ ...fare, isInter }, voyageType);
    closeSheet();
    if (!seats) return openNextStep();
    const next = { ...trip, promoCode: code, isTransfer, ...seats };
    NavigationService.push('FlightSeatSelect', { ...next, booking: getBooking() });
  }

  function askForCertification() {
    const remark = formatMessage({
      id: 'flights.purchase.certifiedOnly',
      defaultMessage: '抱歉，该优惠价仅限认证会员购买',
    });
    const certify = () => {
      closeSheet();
      certificationIntercept();
    };
    showConfirmDialog(notice, remark, certify, {
      okText: formatMessage({ id: 'flights.purchase.certify', defaultMessage: '去认证' }),
    });
  }

  /** Explains why the offer can't be booked, and leads to where the user can qualify. */
  const [explain, isExplaining] = useSubmit(async (code: string, isCertified: boolean) => {
    // A failed request for the rules isn't fatal: rules is undefined, and the general text is
    // shown instead.
    const rules = await promoRules.send(locale).catch(() => undefined);
    // The user may have gone back or closed the fares meanwhile.
    if (!isInFront() || !isSheetOpen()) return;
    // A substring test, so one rule can cover several codes: 'A1,B2' matches B2. The first
    // matching rule wins.
    const rule = rules?.find(({ promoCode: codes = '' }) => codes.includes(code));
    const remark =
      rule?.desc || formatMessage({ id: 'flights.purchase.notBookable', defaultMessage: '该航班不能预订' });
    if (code === FOR_NEW_MEMBERS && isCertified) {
      errorModal(notice, remark, closeSheet);
      return;
    }
    // PLUS codes lead to the membership page, which is pushed, so this page stays beneath it. For
    // other codes the page of the rule replaces this one. Without a url, confirming just closes
    // the sheet.
    const qualify = () => {
      closeSheet();
      const plusCode = code.toUpperCase();
      if (PLUS_PROMO_CODES.includes(plusCode)) {
        const memberType = PLUS_PROMO_CODES_PL01.includes(plusCode) ? 'month' : 'year';
        NavigationService.push('PlusMemberBuy', { memberType });
      } else if (rule?.url) NavigationService.replace({ path: rule.url });
    };
    // An empty label becomes undefined, so that no blank text is passed on for the button.
    showConfirmDialog(notice, remark, qualify, { okText: rule?.button || undefined });
  });

  // The member is fetched just when a check needs it, and without one the purchase ends here. For
  // a bookable offer with a LEVEL:1 fare, an unverified member is asked to certify, while a
  // verified one goes on to the check of the member price.
  const buy = useOneTap(async (fare: FlightBrand) => {
    const refused = offer.canBook ? undefined : offer.promoCode;
    if (refused || fare.userLevel?.includes('LEVEL:1')) {
      const member = await getOrFetch('memberInfo');
      if (!member) return;
      const isCertified = member.verifyStatus === 'SUCCESS';
      if (refused) return explain(refused, isCertified);
      if (!isCertified) return askForCertification();
    }
    // Without a memberName the purchase starts at once. Otherwise it waits for the user to confirm
    // that the fare is for themselves.
    if (!fare.privilege?.memberName) return take(fare);
    const remark = formatMessage({
      id: 'flights.purchase.memberPrice',
      defaultMessage: '专享价仅限本人购买，若需替他人购票，请选择普通价格。感谢您的理解与支持！',
    });
    showConfirmDialog(
      formatMessage({ id: 'flights.detail.kindReminder', defaultMessage: '温馨提示' }),
      remark,
      () => take(fare),
      {
        cancelText: formatMessage({ id: 'flights.detail.chooseAgain', defaultMessage: '重新选择' }),
        okText: formatMessage({ id: 'flights.detail.buyAnyway', defaultMessage: '继续购买' }),
      },
    );
  }, 500);

  /** For offers sold by seat, replaces this page with the seat map. */
  const chooseSeat = useOneTap(() =>
    NavigationService.replace('PriceSeat', {
      booking: getBooking(),
      ...trip,
      flightInfoKey,
      flightNo,
      cabinClass,
    }),
  );

  // isBuying covers the request for the rules as well, so the card shows its loading toast during
  // both waits.
  return { buy, isBuying: isBuying || isExplaining, chooseSeat };
}
