import type { EnvRecord } from '@/app/env/environments';
import { getEnvAsync } from '@/app/env/get-env';
import { unauthorized } from '@/app/shell/login-intercept';
import { translate } from '@/i18n/intl';
import { getCurrentLocale } from '@/i18n/language';
import { Toast } from '@/kit/toast/toast';
import { correctClock } from '@/platform/china-time';
import { NavigationService } from '@/platform/navigation';
import { noticeTimeZone } from '@/platform/time-zone';
import { getMessage, initRequestConfig, type RequestConfig, type RequestResponse } from '@/services/request';
import { REQUEST_FAILED, REQUEST_UNAUTHORIZED, RequestError } from '@/services/request-error';
import { setCookiesNative } from '@/utils/cookies';
import { SessionManage } from '@/utils/tracking/session';
import { formatUrl } from '@/utils/url';

/** Response body of either back end: the mall's services set `success`, the ticketing service `resultCode`. */
interface Reply {
  success?: boolean;
  code?: unknown;
  errorCode?: string;
  /** During an upgrade of the back end: a text with its duration. */
  error?: unknown;
  resultCode?: unknown;
  data?: unknown;
  result?: unknown;
  res?: unknown;
}

const UPGRADING = 'system.upgrading';
/** The gateway's HTTP status for too many requests. */
const TOO_MANY_REQUESTS = 405;

const asReply = (body: unknown): Reply => (typeof body === 'object' && body !== null ? body : {});

const isAccepted = ({ success, code, resultCode }: Reply) =>
  !!success || code === 0 || [200, 401, 100200].includes(Number(resultCode));

/** Checks whether a failure is final or worth a retry. Errors of the gateway lack `success` and `resultCode`. */
function refusalOf(reply: Reply, status: number) {
  if (status === TOO_MANY_REQUESTS) return 'busy';
  const isFromBackend = reply.success === false || reply.resultCode !== undefined;
  if (!isFromBackend || isAccepted(reply)) return undefined;
  return status >= 500 || reply.code === UPGRADING ? 'busy' : 'final';
}

function failureOf(body: unknown, { status }: RequestResponse, fallback: string) {
  const reply = asReply(body);
  const { code, errorCode, error } = reply;
  const upgradeNotice =
    code === UPGRADING &&
    ((typeof error === 'string' && error) ||
      getMessage(body, translate('app.upgrade.hotline', '客服电话：400-855-0137')));
  const tooMany =
    status === TOO_MANY_REQUESTS &&
    translate('app.request.tooMany', '当前网络访问频率较高，建议稍等片刻或切换网络后重试');
  return new RequestError(
    code ? String(code) : REQUEST_FAILED,
    errorCode || REQUEST_FAILED,
    upgradeNotice || tooMany || getMessage(body, fallback),
    refusalOf(reply, status),
  );
}

/** Handles every response: checks for success, stores login cookies, unwraps the data and shows errors. */
export const requestCommonConfig = (env: EnvRecord): Omit<RequestConfig, 'beforeSend'> => {
  const isOwnHost = ({ url }: RequestResponse) => formatUrl(url).hostname === env.host;

  return {
    onReceive(body, response, { ignoreJudgeSuccess, method = 'GET' }) {
      SessionManage.updateSessionId();
      // After a landing, the phone often gets its new time zone while the app is open.
      noticeTimeZone();
      // GET responses may be cached and have an old date.
      if (method !== 'GET' && isOwnHost(response)) correctClock(response.headers.get('date'));
      if (response.status < 200 || response.status >= 300)
        throw failureOf(body, response, translate('app.request.refused', '请求响应异常'));
      const cookies = response.headers.get('set-cookie');
      if (cookies && isOwnHost(response)) setCookiesNative(cookies);
      if (!ignoreJudgeSuccess && body && !isAccepted(asReply(body)))
        throw failureOf(body, response, translate('app.request.unsuccessful', '响应异常'));
    },

    convertData(body, _response, { ignoreConvertData }) {
      if (ignoreConvertData || Array.isArray(body) || typeof body !== 'object') return body;
      const { data, result, res } = asReply(body);
      return data ?? result ?? res ?? body;
    },

    onError(failure, response, { quiet, method = 'GET' }) {
      // Never log the content of requests: it may include passwords, SMS codes and identity numbers.
      if (__DEV__)
        console.log(
          'request failed',
          method,
          formatUrl(response?.url).pathname,
          response?.status,
          failure.code,
        );
      if (quiet === true || response?.status === 401 || failure.errorCode === REQUEST_UNAUTHORIZED) return;
      if (failure.code === UPGRADING && NavigationService.getCurrentNav()?.name !== 'Upgrade') {
        NavigationService.navigate('Upgrade', { tips: { text: failure.message } });
      } else if (!quiet || quiet === 'toast') Toast.info(failure.message);
    },

    isUnauthorized: (response, _request, body) =>
      response.status === 401 || Number(asReply(body).resultCode) === 401,
    onUnauthorized: unauthorized,
  };
};

/** Adds the host, the language and the sales channel to every request. */
export const beforeSend =
  ({ url }: EnvRecord): RequestConfig['beforeSend'] =>
  async (address, options) => {
    const locale = await getCurrentLocale();
    const headers = {
      ...options.headers,
      'design-site-locale': locale,
      'Accept-Language': locale,
      'Sale-Channel': 'APP',
      'uc-origin-key': 'default',
    };
    return { url: /^https?:\/\//.test(address) ? address : url + address, options: { ...options, headers } };
  };

/** Configures the request client for the current environment. */
export async function installRequests() {
  const env = await getEnvAsync();
  initRequestConfig({ ...requestCommonConfig(env), beforeSend: beforeSend(env) });
}
