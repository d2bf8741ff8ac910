import { translate } from '@/i18n/intl';
import { Toast } from '@/kit/toast/toast';
import { requestFailure } from '@/services/request-error';
import { getDeviceId } from './app-info';

/** Returns the device token that the login needs. Without one, it shows the message of a failed login and throws. */
export async function getDfpToken(): Promise<string> {
  try {
    return await getDeviceId();
  } catch {
    const message = translate('app.login.failed', '登录失败，请稍后重试');
    Toast.info(message);
    throw requestFailure(message);
  }
}
