import { NavigationService, type Routes } from '@/platform/navigation';
import { keepReturnRoute } from './login-intercept';

/**
 * Sends a member who isn't certified yet to the certification, which comes back to the screen in front:
 * `if (memberInfo?.verifyStatus !== 'SUCCESS') certificationIntercept()`. Its form begins with what is known of the person.
 */
export async function certificationIntercept(person?: Routes['CreateCertification']['person']) {
  const { name, params } = NavigationService.getCurrentNav() ?? {};
  if (!name || name === 'CreateCertification') return;
  // The certification reads the route, and clears the key when it closes: it must not open before this is done.
  await keepReturnRoute({ routeName: name, params }, 'certification_from');
  NavigationService.replace('CreateCertification', { person });
}
