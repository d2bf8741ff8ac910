/** Sends each request to the back end, and notes the bodies of those to an address. Answers to `lost` never arrive. */
export function watch<Body = unknown>(address: string, { lost = false } = {}) {
  const send = global.fetch;
  const sent: Body[] = [];
  jest.spyOn(global, 'fetch').mockImplementation(async (input, init) => {
    const answer = await send(input, init);
    const url = String(input instanceof Request ? input.url : input);
    if (!url.includes(address)) return answer;
    sent.push(JSON.parse(String(init?.body ?? null)));
    if (lost) throw new TypeError('offline');
    return answer;
  });
  return sent;
}
