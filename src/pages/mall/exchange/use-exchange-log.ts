/*
 * Sends log entries tagged with the current user's id, without making the caller wait or handle a
 * failed request.
 */
import { useCommonData } from '@/app/shell/common-data/common-data';
import { usePersistFn } from '@/platform/use-persist-fn';
import { recordLog } from '@/services/flight/flight';
import { ignoreRequestError } from '@/services/ignore-request-error';

/** Returns a function that logs the steps of an exchange for customer service. */
export function useExchangeLog() {
  const { user } = useCommonData();
  return usePersistFn((bizCode: string, bizName: string, request: object | string) => {
    const bizId = `USERID:${user?.id}`;
    // A string is sent as it is, because JSON.stringify would put it in another pair of quotes.
    const text = typeof request === 'string' ? request : JSON.stringify(request);
    recordLog({ bizId, operatorName: bizId, bizCode, bizName, request: text }).catch(ignoreRequestError);
  });
}
