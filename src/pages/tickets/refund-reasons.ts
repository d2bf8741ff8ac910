import type { StoredPicture } from '@/components/upload/image-picker';
import { type MessageDescriptor, translate } from '@/i18n/intl';

export interface RefundReasonOption {
  type: 'voluntary_refund' | 'flight_cancelled' | 'illness' | 'repeated_ticket' | 'other';
  title: MessageDescriptor;
  desc?: MessageDescriptor;
  /** Not the passenger's own decision. The airline reviews the request, and may refund without a fee. */
  passive: boolean;
  /** Pictures that prove an illness. */
  refundAnnexs?: StoredPicture[];
}

/** The first one is the passenger's own decision. */
export const REFUND_REASONS: RefundReasonOption[] = [
  {
    type: 'voluntary_refund',
    title: { id: 'tickets.reason.voluntary', defaultMessage: '自愿退票' },
    desc: {
      id: 'tickets.reason.voluntaryNote',
      defaultMessage: '因乘客自身原因无法成行，同意扣除退票手续费',
    },
    passive: false,
  },
  {
    type: 'flight_cancelled',
    title: { id: 'tickets.reason.cancelled', defaultMessage: '航班取消/延误' },
    desc: {
      id: 'tickets.reason.cancelledNote',
      defaultMessage: '符合非自愿标准可提交申请，审核通过后免收退票费，审核不通过将按自愿退票扣除手续费',
    },
    passive: true,
  },
  {
    type: 'illness',
    title: { id: 'tickets.reason.illness', defaultMessage: '因病（或身故）退票' },
    desc: {
      id: 'tickets.reason.illnessNote',
      defaultMessage:
        '需严格按照航司要求提供凭证文件，审核通过后免收退票费，审核不通过将按自愿退票扣除手续费',
    },
    passive: true,
    refundAnnexs: [],
  },
  {
    type: 'repeated_ticket',
    title: { id: 'tickets.reason.repeated', defaultMessage: '重复购票' },
    desc: {
      id: 'tickets.reason.repeatedNote',
      defaultMessage: '符合错购规定可提交申请，审核通过后免收退票费，审核不通过将按自愿退票扣除手续费',
    },
    passive: true,
  },
  { type: 'other', title: { id: 'tickets.reason.other', defaultMessage: '其他原因' }, passive: true },
];

const titleOf = ({ title }: RefundReasonOption) => translate(title.id, title.defaultMessage);

/** Translates a reason to Chinese for the airline's staff. Free text stays unchanged. */
export const toChineseReason = (shown?: string) =>
  REFUND_REASONS.find(reason => titleOf(reason) === shown)?.title.defaultMessage ?? shown;

/** Translates a reason back to the user's language. */
export function toLocalizedReason(sent?: string) {
  const reason = REFUND_REASONS.find(({ title }) => title.defaultMessage === sent);
  return reason ? titleOf(reason) : sent;
}
