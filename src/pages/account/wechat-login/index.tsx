/*
 * Trades the code and state from the link for a login. The effect starts `logIn`, which first asks
 * the back end who is logged in, uses the code only for a visitor and then hands over to
 * `loginOk`. A failure leads to the screen for linking a number if one is needed, otherwise to a
 * message and the home page.
 */
import { useEffect, useState } from 'react';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { PageContainer } from '@/app/shell/page-container';
import { text, useRouteParams } from '@/app/shell/route-params';
import { useSession } from '@/app/shell/session';
import { useIntl } from '@/i18n/intl';
import { Loading } from '@/kit/loading/loading';
import { Toast } from '@/kit/toast/toast';
import { isWechat } from '@/platform/flags';
import { NavigationService, useLeave } from '@/platform/navigation';
import { usePersistFn } from '@/platform/use-persist-fn';
import { NEEDS_MOBILE, webWechatLogin } from '@/services/login';
import { RequestError, requestFailure } from '@/services/request-error';
import { createStyle } from '@/utils/theme';

export const params = { code: text, state: text };

/** Completes a login in WeChat's browser, after the user has allowed it. */
export default function WechatLogin() {
  const { formatMessage } = useIntl();
  const { code, state } = useRouteParams(params);
  const { forceRefresh } = useCommonData();
  const { loginOk } = useSession();
  const leave = useLeave();
  const [isFailed, setIsFailed] = useState(false);

  const logIn = usePersistFn(async (authorisation: Parameters<typeof webWechatLogin>[0]) => {
    try {
      // The link may contain another user's code, so it never replaces an existing login.
      const { user } = await forceRefresh(['user']);
      // No user means that the question wasn't answered, which differs from a visitor, who is a
      // user without an `id`. Going on would risk replacing a login that does exist.
      if (!user) throw requestFailure('');
      if (!user.id) await webWechatLogin(authorisation);
      await loginOk();
    } catch (error) {
      // Set before both ways out, so the spinner doesn't go on turning behind the message.
      setIsFailed(true);
      if (error instanceof RequestError && error.code === NEEDS_MOBILE) {
        // `replace` takes this screen off the stack. With `navigate`, Back would return here,
        // where the code has already been used.
        NavigationService.replace('BindAccount');
        return;
      }
      const message = formatMessage({
        id: 'app.login.wechatFailed',
        defaultMessage: '微信授权登录失败，请联系客服解决',
      });
      Toast.info(message, 2, () => leave(() => NavigationService.returnTo('Home')));
    }
  });
  useEffect(() => {
    if (isWechat) logIn({ code, state });
    // Only WeChat's browser should open this screen. In others the link may contain another user's code.
    else NavigationService.returnTo('Home');
  }, [code, state]);

  return (
    <PageContainer title={formatMessage({ id: 'user.common.login', defaultMessage: '登录' })}>
      {isFailed ? null : <Loading styles={styles.loading} />}
    </PageContainer>
  );
}

const styles = createStyle({
  loading: { marginTop: 160 },
});
