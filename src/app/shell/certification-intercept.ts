import { NavigationService } from '@/platform/navigation';
import { keepReturnRoute } from './login-intercept';

/**
 * Sends a member who isn't certified yet to the certification, which comes back to the screen in front:
 * `if (memberInfo?.verifyStatus !== 'SUCCESS') certificationIntercept()`. The names prefill its form.
 */
export async function certificationIntercept(prefill?: { idNumber?: string; userName?: string }) {
  const { name, params } = NavigationService.getCurrentNav() ?? {};
  if (!name || name === 'CreateCertification') return;
  // The certification reads the route, and clears the key when it closes: it must not open before this is done.
  await keepReturnRoute({ routeName: name, params }, 'certification_from');
  NavigationService.replace('CreateCertification', prefill);
}
