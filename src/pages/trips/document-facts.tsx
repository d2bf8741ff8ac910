import type { ComponentProps, ReactNode } from 'react';
import { Fact, Section } from '@/components/page/section';
import { type StateInfo, StateText } from '@/components/page/state';
import { translate, useIntl } from '@/i18n/intl';
import { BuyerType, type InvoiceInfo, type InvoiceStatus } from '@/services/types/flight/documents';

interface FactsProps extends Pick<ComponentProps<typeof Section>, 'title' | 'style'> {
  rows: [label: string, value?: ReactNode][];
  /** Shown below the rows. */
  children?: ReactNode;
}

/** A card of labels and values. */
export const Facts = ({ rows, children, ...section }: FactsProps) => (
  <Section {...section}>
    {rows.map(([label, value]) => (
      <Fact key={label} label={label}>
        {value}
      </Fact>
    ))}
    {children}
  </Section>
);

const DOCUMENT_STATES: Record<InvoiceStatus, StateInfo> = {
  '0': { name: () => translate('trips.receipt.issued', '已开具'), tone: 'done' },
  '1': { name: () => translate('trips.receipt.voided', '已作废'), tone: 'over' },
  '2': { name: () => translate('trips.receipt.issuing', '开具中'), tone: 'waiting' },
  '3': { name: () => translate('trips.receipt.failed', '开具失败'), tone: 'undone' },
};

interface DocumentFactsProps extends Pick<FactsProps, 'style' | 'children'> {
  document: InvoiceInfo;
}

/** The details and the status of an itinerary document. */
export function DocumentFacts({ document, ...facts }: DocumentFactsProps) {
  const { formatMessage } = useIntl();
  const { status, buyerType, buyerId, buyerName } = document;
  const buyer: FactsProps['rows'] =
    buyerType === undefined || buyerType === BuyerType.person
      ? []
      : [
          [formatMessage({ id: 'trips.receipt.taxNumber', defaultMessage: '税号' }), buyerId],
          [formatMessage({ id: 'trips.receipt.company', defaultMessage: '企业名称' }), buyerName],
        ];
  return (
    <Facts
      {...facts}
      rows={[
        [formatMessage({ id: 'trips.receipt.ticket', defaultMessage: '票号' }), document.ticketNo],
        [formatMessage({ id: 'trips.receipt.passenger', defaultMessage: '乘机人' }), document.passengerName],
        [formatMessage({ id: 'trips.receipt.document', defaultMessage: '证件号' }), document.passengerIdno],
        [formatMessage({ id: 'trips.receipt.total', defaultMessage: '合计金额' }), document.totalPrice],
        // Institutions may have no tax number.
        ...buyer.filter(([, value]) => value),
        [
          formatMessage({ id: 'trips.receipt.result', defaultMessage: '开具结果' }),
          <StateText key={status} state={DOCUMENT_STATES[status]} />,
        ],
        [formatMessage({ id: 'trips.receipt.email', defaultMessage: '邮箱' }), document.receiveEmail],
      ]}
    />
  );
}
