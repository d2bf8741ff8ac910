/*
 * Holds the state of a purchase form and connects its sections. What the back end needs for the
 * price is kept in `choices` and changed through `ask`, while notes, mobile numbers and the digest
 * of the password are kept here and go to `useSubmitOrder`. The sections draw from `render`, so
 * they follow the latest answer. The hooks must all run before the early return for a render
 * without a price, or their order would change between renders.
 */
import { type ReactNode, useState } from 'react';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { RetryLine } from '@/app/shell/load-failed';
import { StartOver } from '@/app/shell/start-over';
import { ScrollView } from '@/components/layout/scroll-view';
import { Loading } from '@/kit/loading/loading';
import type { DeliveryMethod } from '@/services/types/codes';
import type { DeliverySlot } from '@/services/types/trade/checkout';
import { ORDER_DELIVERY_METHOD } from '@/utils/constants/trade';
import { createStyle } from '@/utils/theme';
import { AddressSection } from './address-section';
import { chooseShopCoupon } from './change-choices';
import type { Details, Subject } from './choices';
import { Discounts, type DiscountsProps } from './discounts';
import { FooterSection } from './footer-section';
import { ItemSection } from './item-section';
import { PickupSection } from './pickup-section';
import { PreOrderTabs } from './preorder-tabs';
import { BalanceMobile, PresaleTipSection } from './presale';
import { Protocol } from './protocol';
import { isDepositPresale, methodsOf, rulesOf } from './rendered';
import { type AddressBook, useAddress } from './use-address';
import { useCanBuy } from './use-can-buy';
import type { PricedPurchase, Rendering } from './use-rendering';
import { checkMobile, type Submission, useSubmitOrder } from './use-submit-order';

export interface OrderFormProps extends PricedPurchase {
  subject: Subject;
  rendering: Rendering;
  /**
   * The address list is loaded outside the form. If that failed, opening the address section loads
   * it again.
   */
  book: AddressBook;
  addressType: 'bbc' | 'o2o';
  kind?: PurchaseKind;
}

/** What differs from a purchase of goods. */
export interface PurchaseKind {
  /** What the purchase includes, shown below the items. */
  includes?: ReactNode;
  /** The passengers and their contact. */
  people?: ReactNode;
  coupons?: DiscountsProps['coupons'];
  /** Shown below the price. */
  notes?: ReactNode;
  /** Replaces the agreement to the rules of campaigns. */
  agreement?: (isAgreed: boolean, onChange: (isAgreed: boolean) => void) => ReactNode;
  /** Why the purchase can't be ordered yet. */
  missing?: ReactNode;
  /** Shows notices to read, then calls `order`. */
  confirm?: (order: () => void) => void;
  /**
   * Spread last into `useSubmitOrder`, so its fields replace those that the form passes.
   */
  submission?: Submission;
}

/** The form of a purchase: all choices, and the price from the back end. */
export function OrderForm({
  subject,
  rendering,
  render,
  choices,
  book,
  addressType,
  kind = {},
}: OrderFormProps) {
  const { mobile = '' } = useCommonData().user ?? {};
  const { ask, refetching, error, refresh } = rendering;
  const [buyerNotes, setBuyerNotes] = useState<Details['buyerNotes']>({});
  const [pointPassword, setPointPassword] = useState<string>();
  // The default applies as long as the state is undefined, so the field shows the user's own
  // number until it is edited. A field that the buyer empties holds an empty text, which is not
  // undefined, and stays empty.
  const [pickupMobile = mobile, setPickupMobile] = useState<string>();
  // Until it is edited, this follows the number in the latest render.
  const [presaleMobile = render.preSale?.mobile, setPresaleMobile] = useState<string>();
  const [isAgreed, setIsAgreed] = useState(false);
  const isBalance = !!subject.tradeContractId;
  const isForPassengers = !!subject.people;
  const { visibleTO = {}, buyCanBuyTO } = render;
  // Undefined without a `purchase`, as when a balance is paid by contract id. The tax and the
  // delivery times are then left out.
  const { tradeType } = subject.purchase ?? {};
  const { selectedAddress, changeAddress, openAddresses } = useAddress({
    render,
    choices,
    ask,
    book,
    addressType,
    isBalance,
  });
  const isPickedUp = choices.fulfillmentType === ORDER_DELIVERY_METHOD.pickup;
  const hasDeposit = isDepositPresale(render);
  // No rules means no `Protocol` below, so paying the balance of a pre-sale doesn't ask for that
  // agreement.
  const rules = isBalance && hasDeposit ? [] : rulesOf(render);

  // The slots of the other shops are copied in, because `times` is passed as a whole. If shop 1
  // has slot A, choosing B for shop 2 passes both.
  const changeTime = (shopId: number, slot: DeliverySlot) =>
    ask({ times: { ...choices.times, [shopId]: slot } });
  // A slot chosen for one method is not carried over to the other. The pickup number goes back to
  // the user's own.
  function changeMethod(fulfillmentType: DeliveryMethod) {
    setPickupMobile(undefined);
    ask({ fulfillmentType, times: {} });
  }

  // While a new price is loading, or after that failed, the price on the screen may not belong to
  // the current choices, so nothing can be ordered. The agreement is not part of this: the button
  // in the footer checks it separately.
  const isReady = !!buyCanBuyTO?.canBuy && !refetching && !error && !kind.missing;
  // `setPointPassword` is passed here and to `Discounts`, so a password entered in one place is
  // known in the other.
  const { submit, isSending, mayBeOrdered, passwordSheet } = useSubmitOrder({
    subject,
    render,
    choices,
    details: { selectedAddress, buyerNotes, pickupMobile, presaleMobile, pointPassword },
    isReady,
    confirm: kind.confirm,
    onPasswordKnown: setPointPassword,
    ...kind.submission,
  });
  useCanBuy(
    // An order that is being sent may already count towards the stock and the purchase limit. After a lost answer, only the
    // list of orders shows whether it was placed.
    isSending || mayBeOrdered ? undefined : render,
    isForPassengers ? { retry: refresh } : { changeAddress: openAddresses },
  );
  // The first answer may be a refusal without a price. The form would show ¥0.00.
  if (!render.renderTradeContractRspVO) {
    const retry = { id: 'app.retry', defaultMessage: '重试' } as const;
    return (
      <>
        <StartOver text={buyCanBuyTO?.reason} action={retry} onPress={refresh} />
        <Loading toast visible={refetching} />
      </>
    );
  }
  // If the purchase has no agreement of its own, or its function returns null, the rules of the
  // campaigns are used. If those are empty too, `agreement` is null and the button ignores
  // `isAgreed`.
  const agreement =
    kind.agreement?.(isAgreed, setIsAgreed) ??
    (rules.length ? (
      <Protocol campaignSubTypes={rules} checked={isAgreed} checkProtocol={setIsAgreed} />
    ) : null);

  // For a balance the address section gets no `onChange`, so the address can't be changed from
  // there. A purchase for passengers hides its discounts while it can't be bought. In the footer,
  // an error takes the place of the agreement, since a retry has to come first. Going back is
  // blocked while the order is being sent, but not while a price is loading.
  return (
    <>
      <ScrollView contentContainerStyle={styles.content}>
        <PreOrderTabs tabs={methodsOf(render)} activeTab={choices.fulfillmentType} onChange={changeMethod} />
        {isPickedUp ? (
          <PickupSection
            preOrderData={render}
            times={choices.times}
            handleDeliveryTimeChange={changeTime}
            pickupMobile={pickupMobile}
            onMobileChange={setPickupMobile}
            validateMobile={checkMobile}
          />
        ) : visibleTO.addressInfoIsVisible ? (
          <AddressSection
            selectedAddress={selectedAddress}
            selectableAddressList={book.answer}
            addressType={addressType}
            onOpen={() => book.error && book.refresh()}
            onChange={isBalance ? undefined : changeAddress}
          />
        ) : null}
        <ItemSection
          preOrderData={render}
          isForPassengers={isForPassengers}
          isBalancePayConfirm={isBalance}
          showTax={tradeType === 'cbe'}
          showDeliveryTime={tradeType === 'o2o' && !isPickedUp}
          times={choices.times}
          handleDeliveryTimeChange={changeTime}
          buyerNotes={buyerNotes}
          handleNoteChange={(shopId, note) => setBuyerNotes(notes => ({ ...notes, [shopId]: note }))}
          handleCouponChange={(order, chosen) => ask(chooseShopCoupon(choices, order, chosen), 'coupon')}
        />
        {kind.includes}
        <PresaleTipSection preOrderData={render} />
        {kind.people}
        {hasDeposit && !isBalance && !isForPassengers ? (
          <BalanceMobile mobile={presaleMobile} onChange={setPresaleMobile} />
        ) : null}
        {isForPassengers && !buyCanBuyTO?.canBuy ? null : (
          <Discounts
            subject={subject}
            render={render}
            choices={choices}
            ask={ask}
            pointPassword={pointPassword}
            onPasswordKnown={setPointPassword}
            coupons={kind.coupons}
          />
        )}
        {kind.notes}
      </ScrollView>
      <FooterSection
        preOrderData={render}
        isBalancePayConfirm={isBalance}
        disabled={!isReady || (!!agreement && !isAgreed)}
        submitOrder={submit}
        top={
          error ? (
            <RetryLine error={error} onRetry={refresh} />
          ) : (
            <>
              {agreement}
              {kind.missing}
            </>
          )
        }
      />
      {passwordSheet}
      <Loading toast visible={refetching || isSending} allowGoBack={!isSending} />
    </>
  );
}

const styles = createStyle({ content: { gap: 8, padding: 12, paddingBottom: 24 } });
