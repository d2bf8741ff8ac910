import { NavigationService } from '@/platform/navigation';
import { keepReturnRoute } from './login-intercept';

/** Holds the `ReturnRoute` of who is being certified, or the empty text. */
export const CERTIFICATION_RETURN_KEY = 'certification_from';

/**
 * Sends a member who isn't certified yet to the certification, which comes back to the screen in front:
 * `if (memberInfo?.verifyStatus !== 'SUCCESS') certificationIntercept()`. The names prefill its form.
 */
export async function certificationIntercept(prefill?: { idNumber?: string; userName?: string }) {
  const { name, params } = NavigationService.getCurrentNav() ?? {};
  if (!name || name === 'CreateCertification') return;
  // The certification reads the route, and clears the key when it closes: it must not open before this is done.
  await keepReturnRoute({ routeName: name, params }, CERTIFICATION_RETURN_KEY);
  NavigationService.replace('CreateCertification', prefill);
}
