import { initRequestConfig } from '@/services/request';

interface Sent {
  method: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  body: unknown;
}

/** Records all requests. Each gets the next of `answers` as response, or an empty record. */
export function recordRequests() {
  const sent: Sent[] = [];
  const answers: unknown[] = [];
  initRequestConfig({
    beforeSend: (path, options) => ({ url: `https://app.korvana.test${path}`, options }),
    onReceive() {},
    convertData: body => body,
    onError() {},
    isUnauthorized: () => false,
    onUnauthorized: async () => {},
  });
  global.fetch = async (input, init = {}) => {
    const url = new URL(String(input));
    sent.push({
      method: init.method ?? 'GET',
      path: url.pathname,
      query: Object.fromEntries(url.searchParams),
      headers: init.headers as Record<string, string>,
      body: typeof init.body === 'string' ? JSON.parse(init.body) : init.body,
    });
    return new Response(JSON.stringify(answers.shift() ?? {}));
  };
  return { sent, answers };
}
