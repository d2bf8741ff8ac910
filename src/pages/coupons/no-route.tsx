import { useRouteParams } from '@/app/shell/route-params';
import { StartOver } from '@/app/shell/start-over';
import { NavigationService } from '@/platform/navigation';
import { regionParams } from './region';

/** In place of a page about the chosen route, when none is chosen: leads back. */
export function NoRoute() {
  const campaign = useRouteParams(regionParams);
  const showCampaign = () => NavigationService.returnTo('RAactivity', campaign);
  return <StartOver onPress={campaign.playInstanceId ? showCampaign : undefined} />;
}
