import type { MemberProfile } from '@/services/types/account';

/** Whether the paid membership is active. The back end uses both spellings. */
export const hasPaidMembership = ({ paidServiceRecord }: MemberProfile) =>
  ['ENABLED', 'ENABLE'].includes(paidServiceRecord?.paidServiceRecordStatusDict ?? '');
