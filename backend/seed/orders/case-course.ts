/*
 * Works out how far a return, exchange or cancellation has come, and the tracking entries of the
 * parcel sent back. Nothing is stored as a status: timesOf gives each step a completion time, and
 * courseOf compares these with the present or with the time when the case ended. The first step of
 * the type that isn't complete then decides the status and the operations on offer. traceReturn
 * uses the same idea for the parcel.
 */
import { format } from 'date-fns/format';
import type { ApplyType, ReverseStatus, ReverseStep } from '@/services/types/trade/after-sales';
import type { LogisticsTraceEntry } from '@/services/types/trade/orders';
import { bilingual } from '../../bilingual';
import { endOf, inspectedAt, refundedAt, reviewedAt } from './cases';
import { trackParcels } from './course';
import type { ReverseCase } from './records';

/** Steps of a return, with the status and possible operations until they are done. */
const STEPS = {
  APPLY: { chinese: '提交申请', english: 'Requested', status: 'AS_APPLIED' },
  AUDIT: {
    chinese: '商家审核',
    english: 'Review',
    status: 'WAITING_FOR_AUDIT_BY_SELLER',
    operations: ['cancelAfterSales'],
  },
  RETURN: {
    chinese: '寄回商品',
    english: 'Send back',
    status: 'WAITING_FOR_BUYER_RETURN',
    operations: ['cancelAfterSales', 'returnItems'],
  },
  QC: {
    chinese: '商家验货',
    english: 'Inspection',
    status: 'WAITING_FOR_QC_DONE',
    operations: ['checkLogistics'],
  },
  SHIP: { chinese: '商家换货', english: 'Replacement', status: 'WAITING_FOR_SELLER_SHIP' },
  RECEIVE: {
    chinese: '确认收货',
    english: 'Received',
    status: 'WAITING_FOR_BUYER_CONFIRMED',
    operations: ['confirmReceiveReplacement'],
  },
  REFUND: { chinese: '退款', english: 'Refund', status: 'REFUND_PENDING' },
} satisfies Record<
  string,
  { chinese: string; english: string; status: ReverseStatus; operations?: string[] }
>;
type StepKey = keyof typeof STEPS;

/**
 * The order matters, because courseOf takes the first incomplete step as the current one.
 */
const STEPS_BY_TYPE: Record<ApplyType, StepKey[]> = {
  SALE_REFUND: ['APPLY', 'AUDIT', 'REFUND'],
  SALE_CANCEL_BEFORE_SHIP: ['APPLY', 'AUDIT', 'REFUND'],
  SALE_RETURN: ['APPLY', 'AUDIT', 'RETURN', 'QC', 'REFUND'],
  SALE_EXCHANGE: ['APPLY', 'AUDIT', 'RETURN', 'QC', 'SHIP', 'RECEIVE'],
};

/**
 * Later than any real time, so a step with this value stays incomplete.
 */
const NEVER = Number.POSITIVE_INFINITY;

/** Returns when each step is completed. */
function timesOf(each: ReverseCase): Record<StepKey, number> {
  const sent = each.replacement ? trackParcels(each.replacement, []) : [];
  // A step for several parcels is complete when the last one is. One parcel without a time keeps
  // it open, and so does an empty list, for which Math.max alone would give minus infinity and
  // count as complete.
  const last = (times: (number | undefined)[]) =>
    Math.max(...(times.length ? times.map(time => time ?? NEVER) : [NEVER]));
  // A case refused at the inspection doesn't complete that step, so it gets no time.
  return {
    APPLY: each.appliedAt,
    AUDIT: reviewedAt(each),
    RETURN: each.parcel?.bookedAt ?? NEVER,
    QC: each.refusal?.at === 'QC' ? NEVER : inspectedAt(each),
    SHIP: last(sent.map(({ left }) => left)),
    RECEIVE: last(sent.map(({ signed }) => signed)),
    REFUND: refundedAt(each),
  };
}

interface CaseCourse {
  status: ReverseStatus;
  operations: string[];
  key: StepKey;
  state: 'process' | 'finish' | 'error';
  steps: ReverseStep[];
  updatedAt: number;
  /** Time when it ended without a result. */
  endedAt?: number;
}

/** Returns the current status of a case. */
export function courseOf(each: ReverseCase, now = Date.now()): CaseCourse {
  const end = endOf(each, now);
  const times = timesOf(each);
  const way = STEPS_BY_TYPE[each.type];
  // An ended case is judged at its end, so steps that would have been completed later stay open.
  const until = end?.at ?? now;
  const waiting = way.find(key => times[key] > until);
  const steps = way.map((key): ReverseStep => {
    const { chinese, english } = STEPS[key];
    const time = times[key] <= until ? times[key] : undefined;
    return bilingual({ key, desc: chinese, time }, { desc: english });
  });
  // The last update is the latest completed step or the end of the case, whichever is later.
  const common = { steps, updatedAt: Math.max(...steps.map(({ time = 0 }) => time), end?.at ?? 0) };
  if (end) {
    // A refusal points to the step where it happened, unless the member withdrew the case. A
    // withdrawn case stops at the step it was waiting for.
    const key = each.refusal && !each.withdrawnAt ? each.refusal.at : (waiting ?? 'APPLY');
    const operations = end.status === 'REVERSE_REFUSE' ? ['checkSellerRejectReason'] : [];
    return { ...common, status: end.status, operations, key, state: 'error', endedAt: end.at };
  }
  // All steps are complete. An exchange ends with the received replacement, the other types with
  // the refund.
  if (!waiting) {
    const [key, status] =
      each.type === 'SALE_EXCHANGE'
        ? (['RECEIVE', 'REVERSE_DONE'] as const)
        : (['REFUND', 'REFUND_DONE'] as const);
    return { ...common, status, operations: [], key, state: 'finish' };
  }
  const { status, ...step } = STEPS[waiting];
  // Only some steps define operations, so the others offer none.
  const operations = 'operations' in step ? step.operations : [];
  return { ...common, status, operations, key: waiting, state: 'process' };
}

type TrackingText = [chinese: string, english: string, status?: string, inEnglish?: string];

/**
 * Has no status texts, unlike the entries of RETURN_EVENTS.
 */
const BOOKED: TrackingText = [
  '已预约上门取件，请保持电话畅通',
  'A courier is booked. Please keep your phone at hand.',
];

/** Tracking entries of a returned parcel, by its progress. */
const RETURN_EVENTS: [part: number, text: TrackingText][] = [
  [0, ['快件已由揽收员取走', 'The courier has picked up your parcel', '已揽收', 'Picked up']],
  [0.2, ['快件已发往【昆明转运中心】', 'On its way to the Kunming sorting centre', '运输中', 'On its way']],
  [0.6, ['快件已送达商家，等待验货', 'Delivered to the shop, which will inspect it', '已送达', 'Delivered']],
];

export function traceReturn({ parcel, pace }: ReverseCase, now = Date.now()): LogisticsTraceEntry[] {
  if (!parcel) return [];
  const { mode, bookedAt, leavesAt } = parcel;
  // The booking is listed only for a pick-up. The other entries are spread over the journey by
  // twice the pace: with a pace of one hour, part 0.2 falls 24 minutes after the parcel leaves and
  // part 0.6 falls 72 minutes after.
  const events: [at: number, text: TrackingText][] = [
    ...(mode === 'SF_PICK_UP' ? [[bookedAt, BOOKED] as [number, TrackingText]] : []),
    ...RETURN_EVENTS.map(([part, text]): [number, TrackingText] => [leavesAt + part * 2 * pace, text]),
  ];
  // Entries in the future are hidden until their time comes. The list is built from early to late,
  // so reversing it puts the latest first.
  return events
    .filter(([at]) => at <= now)
    .map(([at, [chinese, english, status, inEnglish]]) =>
      bilingual<LogisticsTraceEntry>(
        { context: chinese, signForStatus: status, ftime: format(at, 'yyyy-MM-dd HH:mm:ss') },
        { context: english, signForStatus: inEnglish },
      ),
    )
    .reverse();
}
