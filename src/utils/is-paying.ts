import type { MemberProfile } from '@/services/types/account';

/** Whether somebody's paid membership is in force. The back end writes it in both ways. */
export const isPaying = ({ paidServiceRecord }: MemberProfile) =>
  ['ENABLED', 'ENABLE'].includes(paidServiceRecord?.paidServiceRecordStatusDict ?? '');
