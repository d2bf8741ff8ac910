import type { Tone } from '@/components/page/state';
import { translate } from '@/i18n/intl';
import type { RefundStatus } from '@/services/types/flight/refunds';

const submitted = () => translate('tickets.refund.submitted', '提交申请');
const review = () => translate('tickets.refund.review', '后台审核');
const sent = () => translate('tickets.refund.sent', '发起退款');
const finished = () => translate('tickets.refund.finished', '退款完成');
const refused = () => translate('tickets.refund.refused', '退票审核拒绝');
const failed = () => translate('tickets.refund.failed', '退款失败');

const onTheWay = () =>
  translate('tickets.refund.onTheWay', '退款已发起，将于7个工作日内原路返回至您的账户，请注意查收。');

interface RefundStage {
  steps: (() => string)[];
  /** Index of the current step. */
  current: number;
  tone: Tone;
  title: () => string;
  text: () => string;
}

const ALL = [submitted, review, sent, finished];

const REVIEW: RefundStage = {
  steps: ALL,
  current: 1,
  tone: 'waiting',
  title: review,
  text: () => translate('tickets.refund.inReview', '客票审核中，提交申请次日起7个工作日内完成退款。'),
};
const REFUSED: RefundStage = {
  steps: [submitted, review, refused],
  current: 2,
  tone: 'undone',
  title: refused,
  text: () =>
    translate(
      'tickets.refund.whyRefused',
      '很抱歉，您的退票申请未通过审核。请联系客服并提供更多信息以进一步了解',
    ),
};
const SENT: RefundStage = { steps: ALL, current: 2, tone: 'waiting', title: sent, text: onTheWay };

const STAGES: Partial<Record<RefundStatus, RefundStage>> = {
  REQUEST: REVIEW,
  PRINTAUDIT: REVIEW,
  FIRSTAUDIT: REVIEW,
  FISTREFUSED: REFUSED,
  SENCONDREFUSED: REFUSED,
  REFUNDING: SENT,
  REFUND: SENT,
  REFUNDPAID: { steps: ALL, current: 3, tone: 'done', title: finished, text: onTheWay },
  REFUNDFAIL: {
    steps: [submitted, review, failed],
    current: 3,
    tone: 'undone',
    title: failed,
    text: () =>
      translate(
        'tickets.refund.whyFailed',
        '很抱歉，由于某些原因，您的退款未能成功完成。请联系客服以获取更多信息和支持',
      ),
  },
};
const ACCEPTED: RefundStage = {
  ...REVIEW,
  title: () => translate('tickets.refund.accepted', '退票受理中'),
  text: () => translate('tickets.refund.isAccepted', '您的退票申请已被成功接受，正在处理中...'),
};

/** Returns the progress of a refund, with its texts. */
export const getStage = (status?: RefundStatus): RefundStage => (status && STAGES[status]) || ACCEPTED;
