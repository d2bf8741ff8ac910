import type { BuyerInfo, InvoiceInfo, InvoiceStatus } from '@/services/types/flight/documents';
import { identityNumber } from '../flights/travellers';
import { createTrips } from '../flights/trips';

export interface ItineraryDocument extends Omit<InvoiceInfo, 'canReSend' | 'canRedPush'> {
  /** Number of times it was voided. */
  voids: number;
}

const COMPANY: BuyerInfo = {
  buyerType: 0,
  buyerName: '云南远山设计有限公司',
  buyerId: '91530100MA6QX4T82N',
};

/** Has no tax number. */
const INSTITUTE: BuyerInfo = { buyerType: 1, buyerName: '云南省高原湖泊生态保护与可持续发展研究中心' };

/** States of the documents for the latest flights. Older flights have valid documents. */
const STATES: [status?: InvoiceStatus, buyer?: BuyerInfo][] = [
  [],
  [],
  [],
  ['2'],
  ['3'],
  ['1', COMPANY],
  ['0', INSTITUTE],
];

/** Returns a document number with twenty digits. */
export const documentNumber = (serial: number) => `2653${String(serial).padStart(16, '0')}`;

/** Creates Lin's documents, some for her company and some in progress. */
export function createDocuments(): ItineraryDocument[] {
  const flown = createTrips('林晓航').past.filter(({ status }) => status === 'F');
  return flown.flatMap((trip, index) => {
    const [status, buyer = { buyerType: 2 as const }] = STATES[index] ?? [
      '0',
      index % 3 ? COMPANY : undefined,
    ];
    if (!status) return [];
    return {
      ...buyer,
      ticketNo: trip.ticketNo.replace(/^(\d{3})/, '$1-'),
      invoiceNo: documentNumber(Number(trip.ticketNo.slice(3))),
      passengerName: trip.travellerName,
      passengerIdno: identityNumber(new Date(1992, 4, 18), 24),
      totalPrice: trip.fare + trip.tax,
      status,
      receiveEmail: 'lin.xiaohang@example.com',
      voids: Number(status === '1'),
    };
  });
}
