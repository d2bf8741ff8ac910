import { useEffect, useRef, useState } from 'react';
import { pause } from '@/platform/pause';
import { usePersistFn } from '@/platform/use-persist-fn';
import { ignoreRequestError } from '@/services/ignore-request-error';
import type { RequestError } from '@/services/request-error';

interface State<Answer> {
  /** Remains until the next response. */
  answer?: Answer;
  loading: boolean;
  /** Error of the latest request. */
  error?: RequestError;
}

/**
 * Sends a request for each change by the user and ignores all responses but the latest. For searches, pickers and price
 * previews. `wait` is the debounce in milliseconds.
 *
 *     const places = useLatestAnswer(searchPlaces, 300);
 *
 *     <SearchBar onChange={places.ask} />
 *     {places.answer?.map(place => <PlaceRow key={place.id} place={place} />)}
 *
 * `ask` also resolves with the response, or with undefined if it failed or is outdated.
 */
export function useLatestAnswer<Args extends unknown[], Answer>(
  request: (...args: Args) => Promise<Answer>,
  wait = 0,
) {
  const [state, setState] = useState<State<Answer>>({ loading: false });
  const requests = useRef(0);
  useEffect(
    () => () => {
      requests.current++;
    },
    [],
  );

  const ask = usePersistFn(async (...args: Args): Promise<Answer | undefined> => {
    const id = ++requests.current;
    const isOutdated = () => id !== requests.current;
    setState(old => ({ ...old, loading: true }));
    if (wait) await pause(wait);
    if (isOutdated()) return undefined;
    try {
      const answer = await request(...args);
      if (isOutdated()) return undefined;
      setState({ answer, loading: false });
      return answer;
    } catch (error) {
      if (!isOutdated()) setState(old => ({ ...old, loading: false, error: error as RequestError }));
      ignoreRequestError(error);
      return undefined;
    }
  });
  return { ...state, ask };
}
