import { useIntl } from '@/i18n/intl';
import { useRecord } from './use-record';

interface CachedRequest<Answer> {
  responses: Map<string, Answer>;
  send(locale: string): Promise<Answer | undefined>;
}

/** Caches a response per language until the app restarts. An empty response isn't cached. */
export function createCachedRequest<Answer>(load: () => Promise<Answer | undefined>): CachedRequest<Answer> {
  const responses = new Map<string, Answer>();
  return {
    responses,
    async send(locale) {
      const answer = responses.get(locale) ?? (await load());
      if (answer) responses.set(locale, answer);
      return answer;
    },
  };
}

/** Returns a record for `RecordView`, immediately if it is cached. */
export function useCachedRequest<Answer>({ responses, send }: CachedRequest<Answer>, isNeeded = true) {
  const { locale } = useIntl();
  const cached = responses.get(locale);
  const record = useRecord(send, isNeeded && !cached ? locale : undefined);
  return { ...record, answer: cached ?? record.answer };
}
