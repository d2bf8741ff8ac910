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

/** The campaign that its pages are about. */
export const recruitParams = { campaignId: text, playInstanceId: text, executeType: text, inviteCode: text };

/** A campaign without a design gets plain pages. */
const getCampaign = async (play: { id: string }): Promise<SignUpCampaign> =>
  emptyToUndefined(await fetchCampaignInfo(play)) ?? {};

/** How the pages of the campaign look, and what they say of it. */
export function useCampaign(playInstanceId?: string) {
  const campaign = useRecord(getCampaign, playInstanceId ? { id: playInstanceId } : undefined, {
    showsCached: true,
  });
  const { pageConfig } = readJson<{ pageConfig: string }>(campaign.answer?.playConfig);
  return { ...campaign, answer: campaign.answer && readJson<RecruitPageDesign>(pageConfig) };
}

const NOT_CERTIFIED = 'JoinMarketingPlay.Lottery.OwnerNotVerifyMember';

/** Says why the member can't take part. One who isn't certified is led to the certification, and from there back. */
export function tellRefusal({ errorCode, message }: RequestError) {
  if (errorCode !== NOT_CERTIFIED) {
    Toast.info(message);
    return;
  }
  offerCertification(
    translate('coupons.recruit.certifyFirst', '当前活动只能认证会员才能参与，请进行会员认证后再进行参与吧~'),
  );
}

/** The login says by itself why it opens. */
export const isRefusal = (error: unknown): error is RequestError =>
  error instanceof RequestError && !isUnauthorized(error);
