import { text } from '@/app/shell/route-params';
import { translate } from '@/i18n/intl';
import { Toast } from '@/kit/toast/toast';
import { emptyToUndefined } from '@/services/empty-to-undefined';
import { isUnauthorized, RequestError } from '@/services/request-error';
import { fetchCampaignInfo } from '@/services/sign-up';
import type { RecruitPageDesign, SignUpCampaign } from '@/services/types/sign-up';
import { useRecord } from '@/utils/hooks/use-record';
import { readJson } from '@/utils/read-json';
import { offerCertification } from '../use-certification-check';

/** Parameters of all pages of the campaign. */
export const recruitParams = { campaignId: text, playInstanceId: text, executeType: text, inviteCode: text };

/** Returns an empty record for a campaign without a design. */
const getCampaign = async (play: { id: string }): Promise<SignUpCampaign> =>
  emptyToUndefined(await fetchCampaignInfo(play)) ?? {};

/** Returns the design and the texts of the campaign's pages. */
export function useCampaign(playInstanceId?: string) {
  const campaign = useRecord(getCampaign, playInstanceId ? { id: playInstanceId } : undefined, {
    showsCached: true,
  });
  const { pageConfig } = readJson<{ pageConfig: string }>(campaign.answer?.playConfig);
  return { ...campaign, answer: campaign.answer && readJson<RecruitPageDesign>(pageConfig) };
}

const NOT_CERTIFIED = 'JoinMarketingPlay.Lottery.OwnerNotVerifyMember';

/** Shows why the user can't take part. Uncertified users can open the certification. */
export function showParticipationError({ errorCode, message }: RequestError) {
  if (errorCode !== NOT_CERTIFIED) {
    Toast.info(message);
    return;
  }
  offerCertification(
    translate('coupons.recruit.certifyFirst', '当前活动只能认证会员才能参与，请进行会员认证后再进行参与吧~'),
  );
}

/** Returns whether to show an error. A missing login doesn't count, because it opens the login screen. */
export const isRefusal = (error: unknown): error is RequestError =>
  error instanceof RequestError && !isUnauthorized(error);
