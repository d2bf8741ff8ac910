import { post } from './endpoint';
import type { ServiceIcon } from './types/service-icon';

export const getServiceConfig = post('/api/random/item/icon', 'readOnly').none<ServiceIcon[]>({ data: {} });
