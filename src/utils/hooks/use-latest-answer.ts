import { useEffect, useRef, useState } from 'react';
import { pause } from '@/platform/pause';
import { usePersistFn } from '@/platform/use-persist-fn';
import { ignoreRequestError } from '@/services/ignore-request-error';
import type { RequestError } from '@/services/request-error';

interface State<Answer> {
  /** Stays until the next one has come. */
  answer?: Answer;
  loading: boolean;
  /** Why the last question got no answer. */
  error?: RequestError;
}

/**
 * Asks whenever the user changes something, and only the latest question counts: for searches, choosers and
 * price previews. `wait` holds a question back for so many milliseconds, in which the next may replace it.
 *
 *     const places = useLatestAnswer(searchPlaces, 300);
 *
 *     <SearchBar onChange={places.ask} />
 *     {places.answer?.map(place => <PlaceRow key={place.id} place={place} />)}
 *
 * `ask` resolves with the answer, too, or with nothing when that isn't wanted any more or never came.
 */
export function useLatestAnswer<Question extends unknown[], Answer>(
  request: (...question: Question) => Promise<Answer>,
  wait = 0,
) {
  const [state, setState] = useState<State<Answer>>({ loading: false });
  const asked = useRef(0);
  useEffect(
    () => () => {
      asked.current++;
    },
    [],
  );

  const ask = usePersistFn(async (...question: Question): Promise<Answer | undefined> => {
    const turn = ++asked.current;
    const isOvertaken = () => turn !== asked.current;
    setState(old => ({ ...old, loading: true }));
    if (wait) await pause(wait);
    if (isOvertaken()) return undefined;
    try {
      const answer = await request(...question);
      if (isOvertaken()) return undefined;
      setState({ answer, loading: false });
      return answer;
    } catch (error) {
      if (!isOvertaken()) setState(old => ({ ...old, loading: false, error: error as RequestError }));
      ignoreRequestError(error);
      return undefined;
    }
  });
  return { ...state, ask };
}
