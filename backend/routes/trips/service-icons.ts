import type { Backend } from '../../answers';

export function serviceIconRoutes(_: Backend) {}
