import { useState } from 'react';
import { useIntl } from '@/i18n/intl';
import { usePersistFn } from '@/platform/use-persist-fn';
import { answerOrNothing } from '@/services/answer-or-nothing';
import { quietly } from '@/services/quietly';
import type { RequestError } from '@/services/request-error';
import { getLastAnswer, keepLastAnswer } from './last-answers';
import { useQuestion } from './use-question';
import { keepSame, type RenewalOptions, useRenewal } from './use-renewal';

interface Held<Answer> {
  question?: string;
  turn?: object;
  answer?: Answer;
  error?: RequestError;
}

/**
 * What a screen shows of one thing: asked for at once, whenever the question changes, and again when it may have
 * changed. Only the answer to the question of the moment counts. Without a question there is nothing to show.
 *
 *     const order = useRecord(getApiTradeOrderDetail, orderId ? { orderId } : undefined);
 *
 *     <RecordView record={order}>{detail => <OrderCard order={detail} />}</RecordView>
 */
export function useRecord<Question, Answer>(
  request: (question: Question) => Promise<Answer>,
  question: NoInfer<Question> | undefined,
  { isOnShow, showsLast = false }: RenewalOptions = {},
) {
  const { locale } = useIntl();
  const key = question === undefined ? undefined : JSON.stringify(question);
  const [turn, setTurn] = useState({ isTold: false });
  const [held, setHeld] = useState<Held<NonNullable<Answer>>>({});
  const isHeld = held.question === key;
  const lastKey = showsLast && key !== undefined ? locale + key : undefined;
  const { answer, error } = isHeld ? held : { answer: getLastAnswer(request, lastKey), error: undefined };
  const isAsking = key !== undefined && !(isHeld && held.turn === turn);
  /** True also when the answer was that there is nothing. */
  const isShown = answer !== undefined || (isHeld && !error);

  const { asked, failed } = useRenewal({
    renew: () => setTurn({ isTold: false }),
    forget: () => setHeld({}),
    isOnShow,
  });
  useQuestion(
    [key, turn],
    async isWanted => {
      if (key === undefined) return;
      asked();
      const send = () => request(question as Question);
      // Without a toast: an empty page shows in its place what failed, and a renewal in the background fails unseen.
      const next = await (turn.isTold && isShown ? send() : quietly(send));
      if (!isWanted()) return;
      const found = keepSame(answer, answerOrNothing(next));
      setHeld({ question: key, turn, answer: found });
      keepLastAnswer(request, lastKey, found);
    },
    error => {
      failed();
      // After a final refusal the old record is no longer true.
      setHeld({ question: key, turn, answer: error.refusal === 'final' ? undefined : answer, error });
    },
  );

  return {
    /** Nothing until it has come, when it couldn't, and when the back end found nothing. Stays while it is renewed. */
    answer,
    /** The first answer is on its way. */
    loading: isAsking && !isShown,
    /** Another answer is on its way, in place of the one that shows. What costs money waits for it. */
    renewing: isAsking && isShown,
    /** Why the last request brought no answer. */
    error: isAsking ? undefined : error,
    /** Asks again, and says so when it fails. */
    refresh: usePersistFn(() => setTurn({ isTold: true })),
  };
}
