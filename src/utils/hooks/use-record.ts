import { useEffect, useEffectEvent, useState } from 'react';
import { useReturn } from '@/platform/navigation';
import { answerOrNothing } from '@/services/answer-or-nothing';
import { ignoreRequestError } from '@/services/ignore-request-error';
import { quietly } from '@/services/quietly';
import { usePersistFn } from './use-persist-fn';

interface Held<Answer> {
  question?: string;
  turn?: number;
  answer?: Answer;
  failed?: boolean;
}

/**
 * What a screen shows of one thing: asked for at once and again whenever the question changes. Only the answer
 * to the question of the moment counts. Without a question there is nothing to show.
 *
 *     const order = useRecord(getApiTradeOrderDetail, orderId ? { orderId } : undefined);
 *
 *     <RecordView record={order}>{detail => <OrderCard order={detail} />}</RecordView>
 *
 * `isOnShow` asks again each time the screen comes back to the front.
 */
export function useRecord<Question, Answer>(
  request: (question: Question) => Promise<Answer>,
  question: NoInfer<Question> | undefined,
  { isOnShow = false } = {},
) {
  const key = question === undefined ? undefined : JSON.stringify(question);
  const [turn, setTurn] = useState(0);
  const [held, setHeld] = useState<Held<NonNullable<Answer>>>({});
  const { answer, failed = false } = held.question === key ? held : {};
  const loading = key !== undefined && !(held.question === key && held.turn === turn);

  const ask = useEffectEvent(() => {
    const send = () => request(question as Question);
    // Where nothing shows yet the view says what failed.
    return answer === undefined ? quietly(send) : send();
  });
  useEffect(() => {
    if (key === undefined) return;
    let overtaken = false;
    const settle = (next: (old: Held<NonNullable<Answer>>) => Held<NonNullable<Answer>>) => {
      if (!overtaken) setHeld(old => ({ ...next(old.question === key ? old : {}), question: key, turn }));
    };
    ask().then(
      next => settle(() => ({ answer: answerOrNothing(next) })),
      error => {
        settle(old => ({ answer: old.answer, failed: true }));
        ignoreRequestError(error);
      },
    );
    return () => {
      overtaken = true;
    };
  }, [key, turn]);

  const refresh = usePersistFn(() => setTurn(turn + 1));
  useReturn(() => {
    if (isOnShow) refresh();
  });

  return {
    /** Nothing while it loads, when it failed, and when the back end found nothing. Stays during a refresh. */
    answer,
    loading,
    /** The last request failed. */
    failed: !loading && failed,
    /** Asks again. What shows stays until the answer has come. */
    refresh,
  };
}
