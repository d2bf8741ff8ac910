import { translate } from '@/i18n/intl';
import { Toast } from '@/kit/toast/toast';
import { requestFailure } from '@/services/request-error';
import { getDeviceId } from './app-info';

/** Tells the back end's risk control which phone logs in. Without it the login fails, as if it had been refused. */
export async function getDfpToken(): Promise<string> {
  try {
    return await getDeviceId();
  } catch {
    const message = translate('app.login.failed', '登录失败，请稍后重试');
    Toast.info(message);
    throw requestFailure(message);
  }
}
