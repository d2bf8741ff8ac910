/** Sends each request to the back end, and notes those to an address. The answers to `lost` never arrive. */
export function watch(address: string, { lost = false } = {}) {
  const send = global.fetch;
  const sent: string[] = [];
  jest.spyOn(global, 'fetch').mockImplementation(async (input, init) => {
    const answer = await send(input, init);
    const url = String(input instanceof Request ? input.url : input);
    if (!url.includes(address)) return answer;
    sent.push(url);
    if (lost) throw new TypeError('offline');
    return answer;
  });
  return sent;
}
