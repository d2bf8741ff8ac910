/*
 * Checks that overlapping requests can't overwrite the latest one. The search leaves its promises
 * open and files a responder under each word, so a test chooses the order in which responses
 * arrive. It then compares the hook's state with what the promises from `ask` resolve to.
 */
import { act, renderHook } from '@testing-library/react-native';
import { RequestError } from '@/services/request-error';
import { useLatestAnswer } from './use-latest-answer';

/** Renders a search whose responses the test controls. */
function startSearch(wait?: number) {
  const respond: Record<string, (answer?: string) => Promise<void>> = {};
  const search = (word: string) =>
    new Promise<string>((resolve, reject) => {
      // Without an answer the request fails. `act` lets the resulting state render before the test
      // goes on.
      respond[word] = answer =>
        act(async () => (answer ? resolve(answer) : reject(new RequestError('', '', '系统繁忙'))));
    });
  const { result, unmount } = renderHook(() => useLatestAnswer(search, wait));
  const ask = (word: string) => {
    let answer: Promise<string | undefined> = Promise.resolve(undefined);
    act(() => {
      // The braces keep the promise from being returned to `act`, which would otherwise wait for a
      // response that the test hasn't given yet.
      answer = result.current.ask(word);
    });
    return answer;
  };
  return { respond, ask, unmount, state: () => result.current };
}

test('ignores responses to earlier requests, in any order', async () => {
  const { respond, ask, state } = startSearch();
  const first = ask('北');
  const second = ask('北京');
  await respond.北京?.('北京首都');
  await respond.北?.('北海');
  expect(state()).toMatchObject({ answer: '北京首都', loading: false });
  expect(await Promise.all([first, second])).toEqual([undefined, '北京首都']);

  ask('上');
  ask('上海');
  // The failure of an outdated request must neither show an error nor end the loading of the newer
  // one.
  await respond.上?.();
  expect(state()).toMatchObject({ answer: '北京首都', loading: true });
  await respond.上海?.();
  expect(state()).toMatchObject({ answer: '北京首都', loading: false, error: expect.any(RequestError) });
});

test('ignores a response after the screen has closed', async () => {
  const { respond, ask, unmount } = startSearch();
  const answer = ask('北京');
  // Unmounting raises the request number, so the pending request counts as outdated and resolves
  // with undefined.
  unmount();
  await respond.北京?.('北京首都');
  expect(await answer).toBeUndefined();
});

test('debounces typing', async () => {
  jest.useFakeTimers();
  const { respond, ask } = startSearch(300);
  for (const text of ['s', 'sa', 'san']) {
    ask(text);
    await act(() => jest.advanceTimersByTimeAsync(200));
  }
  // The last key came at 400 ms, so its wait ends at 700 ms. The waits for "s" and "sa" ended at
  // 300 and 500 ms, when a newer key had already outdated them.
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(Object.keys(respond)).toEqual(['san']);
});
