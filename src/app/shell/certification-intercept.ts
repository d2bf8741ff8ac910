import { NavigationService, type Routes } from '@/platform/navigation';
import { keepReturnRoute } from './login-intercept';

/**
 * Opens the certification, which returns to the current screen afterwards:
 * `if (memberInfo?.verifyStatus !== 'SUCCESS') certificationIntercept()`. `person` prefills its form.
 */
export async function certificationIntercept(person?: Routes['CreateCertification']['person']) {
  const { name, params } = NavigationService.getCurrentNav() ?? {};
  if (!name || name === 'CreateCertification') return;
  // The certification reads this key when it opens and clears it when it closes, so store it first.
  await keepReturnRoute({ routeName: name, params }, 'certification_from');
  NavigationService.replace('CreateCertification', { person });
}
