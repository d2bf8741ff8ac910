/*
 * Loads the documents for the invoice number in the route and shows each with a choice between
 * voiding and reissuing it. Both actions send their request through the same dialog helper, but
 * they end differently. A reissue refreshes the list on this page, whereas a void leaves for the
 * document overview. If the number is missing or the reply has no documents, the user is offered a
 * fresh start from that overview.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { needed, text, useRouteParams } from '@/app/shell/route-params';
import { StartOver } from '@/app/shell/start-over';
import { SubmitButton } from '@/components/form/submit';
import { ScrollView } from '@/components/layout/scroll-view';
import { Section } from '@/components/page/section';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Loading } from '@/kit/loading/loading';
import { Radio } from '@/kit/radio/radio';
import { NavigationService, useLeave } from '@/platform/navigation';
import { getChange, getRedSubmit, getTicketsList } from '@/services/flight/documents';
import { BuyerType, type InvoiceInfo } from '@/services/types/flight/documents';
import { useRecord } from '@/utils/hooks/use-record';
import { useSubmit } from '@/utils/hooks/use-submit';
import { createStyle } from '@/utils/theme';
import { BuyerForm } from '../buyer-form';
import { DocumentFacts } from '../document-facts';
import { sendWithDialog } from '../send-with-dialog';

export const params = { invoiceNo: needed(text) };

/** Voids an itinerary document, or reissues it for another buyer. */
export default function RedFlushRe() {
  const { formatMessage } = useIntl();
  const { invoiceNo: number } = useRouteParams(params);
  // Keeps the digits only, so "12-345 6" becomes "123456". A missing number stays undefined.
  const invoiceNo = number?.replace(/\D/g, '');
  // A number without a single digit has become '' and is treated like a missing one: undefined is
  // passed instead of a query with a blank number.
  const documents = useRecord(getTicketsList, invoiceNo ? { invoiceNo } : undefined);
  return (
    <PageContainer title={formatMessage({ id: 'trips.detail.itinerary', defaultMessage: '电子行程单' })}>
      <RecordView record={documents} empty={<StartOver to="XCDoc" />}>
        {({ resultData: { invoiceInfos = [] } = {} }) =>
          invoiceInfos.length ? (
            <ScrollView contentContainerStyle={styles.content}>
              {invoiceInfos.map(document => (
                <Document key={document.invoiceNo} document={document} onChange={documents.refresh} />
              ))}
            </ScrollView>
          ) : (
            <StartOver to="XCDoc" />
          )
        }
      </RecordView>
    </PageContainer>
  );
}

/**
 * Decides what is below the radio buttons: 'redFlush' shows the confirmation for voiding, 'Re' the
 * form for the new buyer.
 */
type Mode = 'redFlush' | 'Re';

/**
 * One document with its own mode, so switching one entry leaves the others as they are. On a
 * reissue for a person, the buyer's name and ID number are overwritten with those of the
 * passenger, whatever the form supplied; for other buyer types the form's values are sent
 * unchanged. `onChange` is called after the success dialog and reloads the whole list, because the
 * reissue affects what the page shows.
 */
function Document({ document, onChange }: { document: InvoiceInfo; onChange: () => void }) {
  const { formatMessage } = useIntl();
  // Voiding is preselected, but nothing is sent until the user confirms.
  const [mode, setMode] = useState<Mode>('redFlush');
  const { ticketNo, invoiceNo, totalPrice, passengerName, passengerIdno } = document;
  return (
    <>
      <DocumentFacts document={document} />
      <FormattedMessage
        id="trips.receipt.threeTimes"
        defaultMessage="温馨提示：发票只能作废（红冲）三次，请慎重选择，如需开新发票，请点击重开按钮，并正确填写发票内容"
        style={styles.notice}
      />
      <Section isFull>
        <Radio.Group<Mode>
          value={mode}
          options={[
            {
              value: 'redFlush',
              label: formatMessage({ id: 'trips.receipt.void', defaultMessage: '红冲' }),
            },
            { value: 'Re', label: formatMessage({ id: 'trips.receipt.reissue', defaultMessage: '重开' }) },
          ]}
          onChange={setMode}
          style={styles.modes}
        />
        {mode === 'redFlush' ? (
          <VoidDocument document={document} />
        ) : (
          <BuyerForm
            onSubmit={(buyer, email) =>
              sendWithDialog(
                () =>
                  getChange({
                    ticketNo,
                    invoiceNo,
                    totalPrice,
                    newDistribute: { email },
                    newBuyerInfo:
                      buyer.buyerType === BuyerType.person
                        ? { ...buyer, buyerName: passengerName, buyerId: passengerIdno }
                        : buyer,
                  }),
                {
                  success: formatMessage({ id: 'trips.receipt.done', defaultMessage: '开具成功' }),
                  onSuccess: onChange,
                },
              )
            }
          />
        )}
      </Section>
    </>
  );
}

/**
 * Offers the void action according to the document's status: '0' gets the button, '1' a note that
 * it is already void, and other values nothing.
 */
function VoidDocument({ document: { status, ticketNo, invoiceNo } }: { document: InvoiceInfo }) {
  const { formatMessage } = useIntl();
  const leave = useLeave();
  // The hooks stand above the early returns because React needs the same hooks in the same order
  // on each render, also after a refresh changes the status. `isSending` drives the loading toast
  // below.
  const [send, isSending] = useSubmit(() =>
    sendWithDialog(() => getRedSubmit({ ticketNo, invoiceNo }), {
      success: formatMessage({ id: 'trips.receipt.voidDone', defaultMessage: '发票已作废' }),
      // Runs once the success dialog is closed, so the user sees the confirmation before the page
      // goes away.
      onSuccess: () => leave(() => NavigationService.returnTo('XCDoc')),
    }),
  );
  if (status === '1') {
    return (
      <FormattedMessage
        id="trips.receipt.alreadyVoid"
        defaultMessage="该发票已经作废"
        style={styles.alreadyVoid}
      />
    );
  }
  // An unfamiliar status hides the button, so a void can be requested for '0' only.
  if (status !== '0') return null;
  return (
    <>
      <SubmitButton onPress={send} style={styles.button}>
        {formatMessage({ id: 'trips.receipt.confirm', defaultMessage: '确认' })}
      </SubmitButton>
      <Loading toast visible={isSending} />
    </>
  );
}

const styles = createStyle({
  content: { gap: 12, padding: 12, paddingBottom: 32 },
  notice: { text: 'body', color: '$noticeText' },
  modes: {
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '$colorBorder',
  },
  alreadyVoid: { text: 'body', padding: 16, color: '$colorTextNote', textAlign: 'center' },
  button: { marginTop: 16, marginHorizontal: 12, marginBottom: 12 },
});
