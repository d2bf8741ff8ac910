import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { takeReturnRoute } from '@/app/shell/login-intercept';
import { NavigationService, type RouteName, type Routes, useLeave } from '@/platform/navigation';

/** Returns a callback that goes back to the screen which asked for the identity check. */
export function useWayBack(from = '') {
  const navigation = useNavigation();
  const leave = useLeave();
  // The stored route is only valid for this identity check.
  useEffect(() => () => void takeReturnRoute('certification_from'), []);

  return async () => {
    // A link may contain `from`, too, and name an unknown route.
    const isRoute = navigation.getState()?.routeNames.includes(from);
    const { routeName = 'UserCertification', params } = isRoute
      ? { routeName: from as RouteName }
      : await takeReturnRoute('certification_from');
    leave(() => NavigationService.replace(routeName, params as Routes[RouteName]));
  };
}
