import { useIntl } from '@/i18n/intl';
import { useRecord } from './use-record';

interface KeptAnswer<Answer> {
  /** By language. */
  answers: Map<string, Answer>;
  ask(locale: string): Promise<Answer | undefined>;
}

/** What the back end is asked for once in a run of the app, and again at the next opening while it has nothing. */
export function keepAnswer<Answer>(load: () => Promise<Answer | undefined>): KeptAnswer<Answer> {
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

/** A record for a `RecordView`, which is there at once where it was asked for before. */
export function useKept<Answer>({ answers, ask }: KeptAnswer<Answer>, isWanted = true) {
  const { locale } = useIntl();
  const kept = answers.get(locale);
  const asked = useRecord(ask, isWanted && !kept ? locale : undefined);
  return { ...asked, answer: kept ?? asked.answer };
}
