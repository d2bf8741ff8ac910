import type { MessageDescriptor } from '@/i18n/intl';

/** Reasons for deleting an account, in display order. */
export const CANCEL_REASONS: { value: string; label: MessageDescriptor }[] = [
  { value: 'PRIVACY', label: { id: 'app.cancellation.reason.privacy', defaultMessage: '安全隐私顾虑' } },
  {
    value: 'CHANGE_ACCOUNT',
    label: { id: 'app.cancellation.reason.changeAccount', defaultMessage: '想变更账户内信息' },
  },
  {
    value: 'DELETE_ALL',
    label: { id: 'app.cancellation.reason.deleteAll', defaultMessage: '想删除所有记录' },
  },
  {
    value: 'SATISFIED_SERVICE',
    label: { id: 'app.cancellation.reason.service', defaultMessage: '对服务不满意' },
  },
  { value: 'OTHER', label: { id: 'app.cancellation.reason.other', defaultMessage: '其他' } },
];
