import { post } from './endpoint';
import type { ServiceIcon } from './types/service-icon';

export const getServiceConfig = post('/api/random/item/icon', 'asks').none<ServiceIcon[]>({ data: {} });
