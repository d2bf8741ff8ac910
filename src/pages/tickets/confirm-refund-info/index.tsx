/*
 * Shows the refund to be expected for the choices handed over by the route, lets the user pick a
 * coupon, and sends the application after a final question. The choices become the query for the
 * amount. Its reply feeds both the displayed sums and the list of offered coupons, and the same
 * reply and coupon later go into the application. Submitting needs a fixed order: an amount has to
 * be loaded, the agreement starts before the dialog opens, and the submit handler checks that it
 * still holds before anything is sent.
 */
import { useState } from 'react';
import { Text } from 'react-native';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { handedOver, needed, oneOf, useRouteParams } from '@/app/shell/route-params';
import { StartOver } from '@/app/shell/start-over';
import { ScrollView } from '@/components/layout/scroll-view';
import { FootBar } from '@/components/page/foot-bar';
import { NoticeBox } from '@/components/page/notice-box';
import { Section } from '@/components/page/section';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { Loading } from '@/kit/loading/loading';
import { NavigationService, useLeave } from '@/platform/navigation';
import { fetchRefundAmount, fetchRefundApply } from '@/services/flight/flight';
import type { RefundQuery } from '@/services/types/flight/refunds';
import { useAgreement } from '@/utils/hooks/use-agreement';
import { useRecord } from '@/utils/hooks/use-record';
import { useSubmit } from '@/utils/hooks/use-submit';
import { inOrders, sendOnce } from '@/utils/send-once';
import { createStyle } from '@/utils/theme';
import { hasNamesakes } from '../has-namesakes';
import { journeysOf } from '../journeys';
import { haveTicketsChanged } from '../load-order';
import type { RefundChoices } from '../refund-choices';
import { RefundInfoSection } from '../refund-info-section';
import { RefundContactSection, RefundReasonSection, RefundRemarkSection } from '../refund-sections';
import { BankCard } from './bank-card';
import { getExpectedRefund } from './expected-refund';
import { RefundAmountSection } from './refund-amount-section';
import { askForRefund, showSuccess } from './refund-dialogs';
import { type OfferedCoupon, toApplication, toOffers, toQuery } from './refund-requests';

/**
 * Unwraps resultData, so that amount.answer is the reply itself, which toOffers, getExpectedRefund
 * and toApplication take as it is.
 */
const loadAmount = async (query: RefundQuery) => (await fetchRefundAmount(query)).resultData;

export const params = { choices: needed(handedOver<RefundChoices>()), source: oneOf('cerNo') };

/** Shows the expected refund for the chosen tickets, and requests it. */
export default function ConfirmRefundInfo() {
  // Without choices there is nothing to ask an amount for, so the page leads to TicketRefundsHome.
  // Confirmation can therefore rely on them and call its hooks unconditionally.
  const { formatMessage } = useIntl();
  const { choices } = useRouteParams(params);
  return (
    <PageContainer title={formatMessage({ id: 'tickets.confirm.title', defaultMessage: '确认退票信息' })}>
      {choices ? <Confirmation choices={choices} /> : <StartOver to="TicketRefundsHome" />}
    </PageContainer>
  );
}

function Confirmation({ choices }: { choices: RefundChoices }) {
  const { formatMessage } = useIntl();
  const { source } = useRouteParams(params);
  const leave = useLeave();
  const { orderDetail, itemId, refundList, refundServiceList, refundReason, refundRemark } = choices;
  // Missing lists become empty ones, so that the sections and the product check below need no
  // cases of their own.
  const { goJourneys = [], backJourneys = [], itemInfo, orderAnclProducts = [] } = orderDetail;
  // True for the code '0' alone. A missing itemInfo counts as not international.
  const isInter = itemInfo?.isCn === '0';
  // The same fallback as in toApplication, so the contact on display is the one that is sent.
  const contact = orderDetail.orderContact ?? orderDetail.contact;

  const amount = useRecord(loadAmount, toQuery(choices));
  // Holds what CouponSection reports, but only the uid of the first entry is read. The discount
  // comes from the current offers.
  const [coupons, setCoupons] = useState<OfferedCoupon[]>([]);
  // Without a reply the list is empty, so no coupon can be selected either.
  const offers = toOffers(amount.answer ?? {});
  // Finds the chosen coupon again, because its discount may change with the amount.
  const coupon = offers.find(({ uid }) => uid === coupons[0]?.uid);

  // The user agrees to the pair of reply and coupon, since both decide the requested sum. During a
  // refetch undefined stands in for the pair, because the amount on display may be about to
  // change.
  const agreement = useAgreement(amount.refetching ? undefined : [amount.answer, coupon]);
  const [submit, isSubmitting] = useSubmit(async () => {
    // The fee rises as the departure approaches, even behind the question.
    if (!agreement.holds() || !amount.answer) return;
    // Uses the reply and coupon that are on display: a refundMoney of 100 with a coupon of 20
    // requests 120.
    const application = toApplication(choices, amount.answer, coupon);
    const resultScreen = {
      ...inOrders('flight', ['RequestRefund', 'ConfirmRefundInfo']),
      // Judges by the tickets of the order whether the request got through, compared with the
      // passengers as they were when chosen.
      hasArrived: () => haveTicketsChanged({ orderNo: application.orderNo, itemId }, refundList),
    };
    // If this rejects, the lines below don't run: the request page stays in the stack and no
    // success is shown.
    await sendOnce(() => fetchRefundApply(application), resultScreen, {
      getResult: ({ resultCode }) => resultCode,
    });
    // A refunded ticket can't be requested again.
    NavigationService.dropFromStack(['RequestRefund']);
    // The note about returning printed itineraries appears if the order has at least one product
    // of the type XCDJS. Leaving is left to the dialog's button.
    showSuccess(
      orderAnclProducts.some(({ productType }) => productType === 'XCDJS'),
      leave,
    );
  });

  return (
    <>
      <ScrollView contentContainerStyle={styles.content}>
        <RefundInfoSection
          namesDocuments={hasNamesakes(orderDetail)}
          passengers={refundList}
          goJourneys={goJourneys}
          backJourneys={backJourneys}
        />
        {refundServiceList.length ? (
          <Section title={formatMessage({ id: 'tickets.request.services', defaultMessage: '退订服务' })}>
            {refundServiceList.map(({ subOrderId, productName }) => (
              <Text key={subOrderId} style={styles.text}>
                {productName}
              </Text>
            ))}
          </Section>
        ) : null}
        <RefundReasonSection
          reason={refundReason ? formatMessage(refundReason.title) : undefined}
          annexs={refundReason?.refundAnnexs}
        />
        <RefundRemarkSection remark={refundRemark} />
        {contact ? <RefundContactSection name={contact.name} telephone={contact.telephone} /> : null}
        <RecordView record={amount} style={styles.amount}>
          {reply => (
            <RefundAmountSection
              amounts={getExpectedRefund(reply, {
                passengers: refundList,
                journeys: journeysOf(orderDetail),
                isInter,
                coupon,
              })}
              deductionDetails={reply.deductionDetails}
              deductionPoints={reply.deductionPoints}
              orderType={itemInfo?.orderType}
              isInter={isInter}
              returnsCoupons={!!reply.coupons?.length}
              couponList={offers}
              selectedCouponList={coupon ? [coupon] : []}
              handleCouponChange={setCoupons}
            />
          )}
        </RecordView>
        {source === 'cerNo' ? <BankCard /> : null}
      </ScrollView>
      <NoticeBox>
        {refundReason?.passive
          ? formatMessage({
              id: 'tickets.confirm.passive',
              defaultMessage:
                '提交的非自愿退票，将在提交退票申请次日起7个工作日内完成审核退款。如不符合非自愿全退标准，将按自愿退票审核，收取相关退票手续费。自愿退票手续费优先从已支付现金部分扣除，不足时使用积分抵扣。退票后您购买的行李、餐食服务将自动退订。',
            })
          : formatMessage({
              id: 'tickets.confirm.voluntary',
              defaultMessage:
                '提交的自愿退票，将在提交退票申请次日起7个工作日内完成审核退款。自愿退票手续费优先从已支付现金部分扣除，不足时使用积分抵扣。退票后您购买的行李、餐食服务将自动退订。',
            })}
      </NoticeBox>
      <FootBar>
        <Button
          type="primary"
          disabled={amount.loading || amount.refetching}
          onPress={() => {
            // With no amount, or after an error, the button acts as a retry and asks nothing. It
            // stays enabled in that case, because only loading and refetching disable it.
            if (!amount.answer || amount.error) return amount.refresh();
            // Has to come before the question, so that the agreement covers the amount that the
            // user sees while answering.
            agreement.start();
            // Mentions an unused coupon only if some are offered and none is chosen. With two
            // offers and one selected, the plain question appears.
            askForRefund(offers.length > 0 && !coupon, submit);
          }}
        >
          <FormattedMessage id="tickets.confirm.submit" defaultMessage="提交确认申请" />
        </Button>
      </FootBar>
      <Loading toast visible={isSubmitting} allowGoBack={false} />
    </>
  );
}

const styles = createStyle({
  content: { gap: 8, paddingHorizontal: 12, paddingTop: 8, paddingBottom: 24 },
  text: { text: 'quiet' },
  amount: { flex: 0, minHeight: 300, borderRadius: '$radius_common', backgroundColor: '$white' },
});
