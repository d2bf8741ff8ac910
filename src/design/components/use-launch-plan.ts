import { useCommonData } from '@/app/shell/common-data/common-data';
import { getLaunchSchedule } from '@/services/design';
import type { Id } from '@/services/types/query';
import { useRecord } from '@/utils/hooks/use-record';
import type { UmArguments } from '@/utils/tracking/events';

/** Settings of a block that can show a launch plan instead of its own content. */
export interface LaunchedConfig {
  /** "1" to show the launch plan. */
  isLaunchSchedule: string;
  launchScheduleId: Id;
}

/** Loads the launch plan of a block, and returns its tracking parameters. */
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
