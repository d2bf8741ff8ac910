import type { Backend } from '../../answers';

export function flightStatusRoutes({ answer }: Backend) {
  answer(['POST /api/tkt/xbe/flight/status', 'POST /api/tkt/xbe/flight/status.third'], () => []);
}
