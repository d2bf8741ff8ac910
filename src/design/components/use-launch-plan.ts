import { useCommonData } from '@/app/shell/common-data/common-data';
import { getLaunchSchedule } from '@/services/design';
import type { Id } from '@/services/types/query';
import { useRecord } from '@/utils/hooks/use-record';
import type { UmArguments } from '@/utils/tracking/events';

/** A block that shows what the operators have planned for the time, in place of what its designer chose. */
export interface LaunchedConfig {
  /** "1" for a planned block. */
  isLaunchSchedule: string;
  launchScheduleId: Id;
}

/** The plan of a planned block, and what reports about the block say. */
export function useLaunchPlan(
  { isLaunchSchedule, launchScheduleId }: Partial<LaunchedConfig>,
  currentPageName = '',
) {
  const { user } = useCommonData();
  const isPlanned = isLaunchSchedule === '1';
  const record = useRecord(
    getLaunchSchedule,
    isPlanned && launchScheduleId ? { launchScheduleId } : undefined,
  );
  const tracking: UmArguments = {
    Um_Key_ComponentType: '投放模块',
    Um_Key_ElementInfo: '',
    Um_Key_UserID: String(user?.id ?? ''),
    Um_Key_launchPlanID: String(launchScheduleId ?? ''),
    Um_Key_PageName: currentPageName,
  };
  return { plan: record.answer, record, isPlanned, tracking };
}
