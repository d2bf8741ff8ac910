import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { takeReturnRoute } from '@/app/shell/login-intercept';
import { NavigationService, type RouteName, type Routes, useLeave } from '@/platform/navigation';

/** Gives what leads a certified member back to the screen that asked for the certification. */
export function useWayBack(from = '') {
  const navigation = useNavigation();
  const leave = useLeave();
  // The way back is that of this certification alone.
  useEffect(() => () => void takeReturnRoute('certification_from'), []);

  return async () => {
    // Links name routes, too, and not always one that exists.
    const isRoute = navigation.getState()?.routeNames.includes(from);
    const { routeName = 'UserCertification', params } = isRoute
      ? { routeName: from as RouteName }
      : await takeReturnRoute('certification_from');
    leave(() => NavigationService.replace(routeName, params as Routes[RouteName]));
  };
}
