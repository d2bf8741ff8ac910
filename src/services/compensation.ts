import { get, post } from './endpoint';
import type { CompensationClaim, CompensationOffer, CompensationQuery } from './types/compensation';

export const getVerifyMess = get('/zjdf/zjdf-server/zjdf/wec/p/get-comp-data-receive').query<
  CompensationQuery,
  CompensationOffer | undefined
>();
export const getCompensateMess = post('/zjdf/zjdf-server/zjdf/wec/p/receive-comp').body<CompensationClaim>();
