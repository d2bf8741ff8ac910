import type { StoredPicture } from '@/components/upload/image-picker';
import { translate } from '@/i18n/intl';

export interface RefundReasonOption {
  type: 'voluntary_refund' | 'flight_cancelled' | 'illness' | 'repeated_ticket' | 'other';
  /** Shown, and sent. */
  title: string;
  desc?: string;
  /** The passenger isn't the reason: the airline looks into it, and may keep no fee. */
  passive: boolean;
  /** Pictures that prove an illness. */
  refundAnnexs?: StoredPicture[];
}

/** The first one is the passenger's own wish. */
export const getRefundReasons = (): RefundReasonOption[] => [
  {
    type: 'voluntary_refund',
    title: translate('tickets.reason.voluntary', '自愿退票'),
    desc: translate('tickets.reason.voluntaryNote', '因乘客自身原因无法成行，同意扣除退票手续费'),
    passive: false,
  },
  {
    type: 'flight_cancelled',
    title: translate('tickets.reason.cancelled', '航班取消/延误'),
    desc: translate(
      'tickets.reason.cancelledNote',
      '符合非自愿标准可提交申请，审核通过后免收退票费，审核不通过将按自愿退票扣除手续费',
    ),
    passive: true,
  },
  {
    type: 'illness',
    title: translate('tickets.reason.illness', '因病（或身故）退票'),
    desc: translate(
      'tickets.reason.illnessNote',
      '需严格按照航司要求提供凭证文件，审核通过后免收退票费，审核不通过将按自愿退票扣除手续费',
    ),
    passive: true,
    refundAnnexs: [],
  },
  {
    type: 'repeated_ticket',
    title: translate('tickets.reason.repeated', '重复购票'),
    desc: translate(
      'tickets.reason.repeatedNote',
      '符合错购规定可提交申请，审核通过后免收退票费，审核不通过将按自愿退票扣除手续费',
    ),
    passive: true,
  },
  { type: 'other', title: translate('tickets.reason.other', '其他原因'), passive: true },
];
