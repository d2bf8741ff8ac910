/*
 * Builds an address in the previous sales system and opens it in the in-app web page. The path is
 * appended to the configured domain without a separator, then passed through `login`, and
 * navigation waits for that result.
 */
import { useAppConfig, useEnv } from '@/app/shell/contexts';
import { translate } from '@/i18n/intl';
import { Toast } from '@/kit/toast/toast';
import { NavigationService } from '@/platform/navigation';
import { useOneTap } from '@/utils/hooks/use-one-tap';

/**
 * Encoding keeps characters such as `&` from ending the parameter: `A&1` becomes `A%261`.
 */
export const blindBoxPage = (orderNo: string) =>
  `/h5/user/orderControl.html#/blindDetail?orderNo=${encodeURIComponent(orderNo)}&isDraw=false`;

/** Opens web pages of the previous sales system. `login` adds the user's login to an address. */
export function useOldSystemPage(login: (page: string, backend: string) => string | Promise<string>) {
  const { url: backend = '' } = useEnv();
  const { oldSystemDomain } = useAppConfig();
  return useOneTap(async (page: string) => {
    // Without a configured domain there is no address to build, so `login` isn't called.
    if (!oldSystemDomain) {
      Toast.info(translate('tickets.order.noPage', '暂时无法查看该订单，请稍后再试'));
      return;
    }
    NavigationService.navigate('WebPage', {
      url: await login(oldSystemDomain + page, backend),
      title: translate('trade.order.orderDetails', '订单详情'),
    });
  });
}
