import { useRouteParams } from '@/app/shell/route-params';
import { StartOver } from '@/app/shell/start-over';
import { NavigationService } from '@/platform/navigation';
import { regionParams } from './region';

/** Replaces a page if no route is selected, and leads back to the campaign. */
export function NoRoute() {
  const campaign = useRouteParams(regionParams);
  const showCampaign = () => NavigationService.returnTo('RAactivity', campaign);
  return <StartOver onPress={campaign.playInstanceId ? showCampaign : undefined} />;
}
