/*
 * Builds the list of service icons from compact rows, one set per group. The rows are flattened
 * into a single list in the order written, and each entry keeps its group as the type. The origin
 * is needed only for links that hold a full address.
 */
import type { ServiceIcon } from '@/services/types/service-icon';
import { bilingual } from '../../bilingual';

/**
 * The picture is a bare file name, so "seat" becomes /pictures/icons/seat.svg. The link is a path
 * within the app, a full address, or a target that starts with "login:" or "certificate:".
 */
type Row = [name: string, english: string, picture: string, redirectUrl: string];

/** Services by group, with all types of links. */
const servicesOf = (origin: string): Record<string, Row[]> => ({
  BOOK: [
    ['机票预订', 'Book a flight', 'flight', '/flight-search'],
    ['特惠机票', 'Special flights', 'offer', '/fly/home'],
    ['军警残购票', 'Military fares', 'medal', '/flight-search?ticketType=POLICE'],
    ['机上餐食', 'Meals', 'meal', '/canshi/canshigoumaixin'],
  ],
  BEFORE_DEPARTURE: [
    ['值机选座', 'Check in', 'seat', '/check-seat-selection'],
    ['航班动态', 'Flight status', 'clock', '/flight-status-search'],
    ['行李购买', 'Baggage', 'baggage', '/buy-other-product-home?type=XL'],
    ['升舱', 'Upgrades', 'upgrade', '/shengcang'],
    ['违禁品须知', 'Restricted items', 'forbidden', '/forbidden-band'],
  ],
  STROKE_VARIATION: [
    ['机票退改', 'Refunds, changes', 'refund', '/ticket-refunds-home'],
    ['航变自助', 'Delays', 'change', `login:${origin}/h5/selfService/irregularflight/toGetTicketPage.html`],
    ['客票验真', 'Verify a ticket', 'verified', '/ticket-verify'],
  ],
  ARRIVE: [
    ['电子行程单', 'Itinerary receipts', 'receipt', '/xcdoc'],
    ['我的分享', 'My posts', 'map', '/ugc-center'],
    ['意见反馈', 'Feedback', 'community', `${origin}/pages/feedback`],
    ['贵宾休息室', 'Lounges', 'lounge', '/article?articleId=11507'],
  ],
  MEMBER_SERVICE: [
    ['PLUS会员', 'PLUS', 'member', '/member-center/plus-member-center'],
    ['实名认证', 'Identity check', 'identity', 'certificate:UserCertification'],
    ['积分密码', 'Points password', 'lock', 'certificate:PointsUpdatePassword'],
    ['专属客服', 'Your own service', 'headset', '/exclusive-customer-service'],
  ],
});

/**
 * The link also serves as the id, so two rows with the same link would share an id.
 */
export const listServices = (origin: string): ServiceIcon[] =>
  Object.entries(servicesOf(origin)).flatMap(([type, rows]) =>
    rows.map(([name, english, picture, redirectUrl]) =>
      bilingual<ServiceIcon>(
        { id: redirectUrl, type, name, url: `/pictures/icons/${picture}.svg`, redirectUrl },
        { name: english },
      ),
    ),
  );
