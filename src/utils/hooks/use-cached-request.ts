import { useIntl } from '@/i18n/intl';
import { useRecord } from './use-record';

interface KeptAnswer<Answer> {
  answers: Map<string, Answer>;
  ask(locale: string): Promise<Answer | undefined>;
}

/** Caches a response per language until the app restarts. An empty response isn't cached. */
export function createCachedRequest<Answer>(load: () => Promise<Answer | undefined>): KeptAnswer<Answer> {
  const answers = new Map<string, Answer>();
  return {
    answers,
    async ask(locale) {
      const answer = answers.get(locale) ?? (await load());
      if (answer) answers.set(locale, answer);
      return answer;
    },
  };
}

/** Returns a record for `RecordView`, immediately if it is cached. */
export function useCachedRequest<Answer>({ answers, ask }: KeptAnswer<Answer>, isWanted = true) {
  const { locale } = useIntl();
  const kept = answers.get(locale);
  const asked = useRecord(ask, isWanted && !kept ? locale : undefined);
  return { ...asked, answer: kept ?? asked.answer };
}
