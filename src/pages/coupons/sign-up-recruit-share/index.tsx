/*
 * Shows a friend the campaign they were invited to and checks with the server whether they may
 * sign up. The route parameters select the campaign and also form the body of that check. The
 * press passes through `withLogin` first, and a successful check is what opens the form.
 */
import { useRouteParams } from '@/app/shell/route-params';
import { useWithLogin } from '@/app/shell/use-with-login';
import { FootBar } from '@/components/page/foot-bar';
import { useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { NavigationService, useLeave } from '@/platform/navigation';
import { validateCampaign } from '@/services/sign-up';
import { useSubmit } from '@/utils/hooks/use-submit';
import { isRefusal, recruitParams, showParticipationError, useCampaign } from '../recruit/campaign';
import { CampaignPage } from '../recruit/campaign-page';

export const params = recruitParams;

/** Opened by an invitation: describes the campaign and lets the user sign up. */
export default function SignUpRecruitShare() {
  const { formatMessage } = useIntl();
  const route = useRouteParams(params);
  // The check takes the invite code inside `playInfo` as JSON text, the rest as plain fields: code
  // `A1` becomes `{"inviteCode":"A1"}`.
  const { inviteCode, ...play } = route;
  const campaign = useCampaign(route.playInstanceId);
  const withLogin = useWithLogin();
  const leave = useLeave();

  const [signUp, isChecking] = useSubmit(async () => {
    try {
      await validateCampaign({ ...play, playInfo: JSON.stringify({ inviteCode }) });
    } catch (error) {
      // Refusals are explained here, but the error is rethrown either way, so `useSubmit` sees the
      // failure and the form stays closed.
      if (isRefusal(error)) showParticipationError(error);
      throw error;
    }
    // Passes the whole `route`, because the form needs the invite code that `play` lacks.
    leave(() => NavigationService.push('SignUpRecruitForm', route));
  });

  return (
    <CampaignPage
      name={formatMessage({ id: 'coupons.recruit.signUpTitle', defaultMessage: '活动报名' })}
      campaign={campaign}
      audience="friend"
      records={{
        label: formatMessage({ id: 'coupons.recruit.signUps', defaultMessage: '报名记录' }),
        onPress: withLogin(() => NavigationService.push('SignUpRecruitSignupList', route)),
      }}
      foot={
        <FootBar>
          <Button type="primary" loading={isChecking} onPress={withLogin(signUp)}>
            {formatMessage({ id: 'coupons.recruit.signUp', defaultMessage: '立即报名' })}
          </Button>
        </FootBar>
      }
    />
  );
}
