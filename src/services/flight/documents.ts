// biome-ignore-all format: a table reads best with a line for each address
import type { IdTypeDictEntry, InvoiceInfo, IssueRequest, PendingTicket, ReissueRequest, ResendRequest, TicketHolder, TicketInfoVO, VoidRequest } from '../types/flight/documents';
import type { PageQuery } from '../types/query';
import { flight } from './envelope';

export const getPersonType = flight('/api/tkt/oneorder/order/id.type.dict', 'readOnly').reply<void, IdTypeDictEntry[]>();

/** Returns a page of the documents, or the one with this number. `reqData` contains the page. */
export const getTicketsListPage = flight('/api/tkt/oneorder/order/get.invoice.info.list', 'readOnly').reply<PageQuery & { invoiceNo?: string }, { invoiceInfos: InvoiceInfo[] }>({ keepsNull: ['canReSend', 'canRedPush'] });
export const getTicketsList = getTicketsListPage;

export const pendingTickets = flight('/api/tkt/oneorder/order/get.ticket.list', 'readOnly').rows<{ status: 0 }, PendingTicket>();
export const getWaitTicketsListPage = (page: PageQuery) => pendingTickets({ ...page, reqData: { status: 0 } });

/** Returns the open document of a ticket, if there is one. */
export const getCheckTicketsPage = flight('/api/tkt/oneorder/order/check.invoice.info.open', 'readOnly').reply<{ ticketNo: string }, { invoiceNo: string } | null>({ pageQuery: { pageNo: 1, pageSize: 10 } });
export const getTicketsByMember = flight('/api/tkt/oneorder/order/get.tickets.by.ticketno', 'readOnly').reply<TicketHolder, { ticketInfoVO?: TicketInfoVO }>();

export const getsubmit = flight('/api/tkt/oneorder/electronicItinerary/submit').reply<IssueRequest, boolean>();
export const getRedistribute = flight('/api/tkt/oneorder/electronicItinerary/redistribute').reply<ResendRequest, boolean>();
export const getRedSubmit = flight('/api/tkt/oneorder/electronicItinerary/void').reply<VoidRequest, boolean>();
export const getChange = flight('/api/tkt/oneorder/electronicItinerary/change').reply<ReissueRequest, boolean>();
