import { PageContainer } from '@/app/shell/page-container';
import { useRouteParams } from '@/app/shell/route-params';
import { StartOver } from '@/app/shell/start-over';
import { NavigationService } from '@/platform/navigation';
import { regionParams } from './region';

/** In place of a page about a route that nobody has chosen. */
export function NoRoute({ title }: { title: string }) {
  const campaign = useRouteParams(regionParams);
  const showCampaign = () => NavigationService.returnTo('RAactivity', campaign);
  return (
    <PageContainer title={title}>
      <StartOver onPress={campaign.playInstanceId ? showCampaign : undefined} />
    </PageContainer>
  );
}
