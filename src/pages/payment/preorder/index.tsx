import { useState } from 'react';
import { useChoice } from '@/app/shell/choice';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { RetryLine } from '@/app/shell/load-failed';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { handedOver, text, useRouteParams } from '@/app/shell/route-params';
import { StartOver } from '@/app/shell/start-over';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { getAddresses } from '@/components/address/address-book';
import { ScrollView } from '@/components/layout/scroll-view';
import { useIntl } from '@/i18n/intl';
import { Loading } from '@/kit/loading/loading';
import { NavigationService } from '@/platform/navigation';
import type { SavedAddress } from '@/services/types/basic';
import type { BenefitParam } from '@/services/types/trade/checkout';
import { ADDRESS_TYPE_OPTIONS } from '@/utils/constants/addresses';
import { useRecord } from '@/utils/hooks/use-record';
import type { Purchase } from '@/utils/purchase';
import { createStyle } from '@/utils/theme';
import { AddressSection } from './address-section';
import { PreOrderBenefitSection } from './benefit-section';
import { choosePlatformCoupons, chooseShopCoupon, clearPromotions, spendPoints } from './change-choices';
import { type Details, type Subject, toQuestion } from './choices';
import { FooterSection } from './footer-section';
import { ItemSection } from './item-section';
import { PlatformPriceSection } from './platform-price-section';
import { PointSection } from './point-section';
import { contractOf } from './rendered';
import { type Rendering, type Shown, useRendering } from './use-rendering';
import { useSubmitOrder } from './use-submit-order';

export const params = {
  purchase: handedOver<Purchase>(),
  /** Of a pre-sale whose balance is to be paid. It takes the place of a purchase. */
  tradeContractId: text,
  orderSource: text,
};

/** Where a purchase from the mall is confirmed before it is ordered. */
export default function PreOrder() {
  const { formatMessage } = useIntl();
  const subject = useRouteParams(params);
  useLoginOnly();
  return (
    <PageContainer title={formatMessage({ id: 'trade.preorder.pageTitle', defaultMessage: '确认订单' })}>
      {subject.purchase || subject.tradeContractId ? <Order subject={subject} /> : <StartOver to="Cart" />}
    </PageContainer>
  );
}

function Order({ subject }: { subject: Subject }) {
  const { O2O, BBC } = ADDRESS_TYPE_OPTIONS;
  const type = subject.purchase?.tradeType === 'o2o' ? O2O : BBC;
  const book = useRecord(getAddresses, { type });
  const rendering = useRendering(subject);
  // Without the address book nobody knows whether there is an address.
  const record = book.loading ? { ...rendering, answer: undefined, loading: true } : rendering;
  return (
    <RecordView record={record}>
      {shown => (
        <Sections {...shown} subject={subject} rendering={rendering} book={book} addressType={type} />
      )}
    </RecordView>
  );
}

interface SectionsProps extends Shown {
  subject: Subject;
  rendering: Rendering;
  /** Empty for who has no address. */
  book: { answer?: SavedAddress[]; error?: unknown };
  addressType: 'bbc' | 'o2o';
}

function Sections({ subject, rendering, render, choices, book, addressType }: SectionsProps) {
  const { mobile } = useCommonData().user ?? {};
  const { ask, renewing, error, refresh } = rendering;
  const [buyerNotes, setBuyerNotes] = useState<Details['buyerNotes']>({});
  const [pointPassword, setPointPassword] = useState<string>();
  const isBalance = !!subject.tradeContractId;
  const { visibleTO = {}, buyCanBuyTO } = render;
  const contract = contractOf(render);
  // The address of an order that is half paid stands.
  const isKnown = isBalance || !!book.error || !!book.answer;
  const selectedAddress = isKnown ? (choices.selectedAddress ?? book.answer?.[0]) : undefined;

  const choice = useChoice((benefitParams: BenefitParam[]) => ask({ benefitParams }, 'card'));
  const selectCards = () =>
    NavigationService.navigate('SelectCard', {
      pricing: {
        question: toQuestion(subject, choices),
        benefitInfo: render.benefitInfo,
        selectedCards: choices.benefitParams ?? [],
      },
      choice,
    });

  const { submit, isSending, passwordSheet } = useSubmitOrder({
    ...{ subject, render, choices },
    details: { selectedAddress, buyerNotes, pickupMobile: mobile, pointPassword },
    onPasswordKnown: setPointPassword,
    onRefused: refresh,
  });

  return (
    <>
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        {visibleTO.addressInfoIsVisible ? (
          <AddressSection
            selectedAddress={selectedAddress}
            selectableAddressList={book.answer}
            addressType={addressType}
            onChange={isBalance ? undefined : address => ask({ selectedAddress: address })}
          />
        ) : null}
        <ItemSection
          preOrderData={render}
          showTax={subject.purchase?.tradeType === 'cbe'}
          buyerNotes={buyerNotes}
          onNoteChange={(shopId, note) => setBuyerNotes(notes => ({ ...notes, [shopId]: note }))}
          renderCoupons={order => (
            <PreOrderBenefitSection
              preOrderData={render}
              discountValue={order.shopCouponDiscountAmt}
              availableList={order.availableShopCouponList}
              handleCouponChange={chosen => ask(chooseShopCoupon(choices, order, chosen), 'coupon')}
            />
          )}
          renderTime={() => null}
        />
        <PlatformPriceSection
          preOrderData={render}
          gotoCardSelect={selectCards}
          coupons={
            <PreOrderBenefitSection
              isPlatform
              preOrderData={render}
              discountValue={contract.platformCouponDiscountAmt}
              availableList={contract.availablePlatformCouponList}
              handleCouponChange={chosen => ask(choosePlatformCoupons(render, chosen), 'coupon')}
              handleClearPromotion={() => ask(clearPromotions(render), 'point')}
            />
          }
          points={
            <PointSection
              preOrderData={render}
              pointPassword={pointPassword}
              handleSetPointPassword={setPointPassword}
              handlePointChange={points => ask(spendPoints(render, points), 'point')}
              handleClearPromotion={() => ask(clearPromotions(render), 'coupon')}
            />
          }
        />
      </ScrollView>
      <FooterSection
        preOrderData={render}
        isBalancePayConfirm={isBalance}
        disabled={!buyCanBuyTO?.canBuy || renewing || !!error}
        submitOrder={submit}
        top={error ? <RetryLine error={error} onRetry={refresh} /> : null}
      />
      {passwordSheet}
      <Loading toast visible={renewing || isSending} />
    </>
  );
}

const styles = createStyle({ content: { gap: 8, padding: 12, paddingBottom: 24 } });
