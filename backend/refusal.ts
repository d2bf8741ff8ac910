import type { Context } from 'hono';
import type { ContentfulStatusCode } from 'hono/utils/http-status';

export const speaksEnglish = (c: Context) => !!c.req.header('accept-language')?.startsWith('en');

/** An error response with the text for the user. Can be thrown anywhere in a request. */
export class Refusal extends Error {
  constructor(
    readonly code: string,
    readonly chinese: string,
    readonly english: string,
    readonly status: ContentfulStatusCode = 200,
  ) {
    super(english);
  }

  answer(c: Context) {
    const { code, status } = this;
    const message = speaksEnglish(c) ? this.english : this.chinese;
    return c.req.path.startsWith('/api/tkt/')
      ? c.json({ resultCode: Number(code) || 500, msg: message }, status)
      : c.json({ success: false, code, errorCode: code, message }, status);
  }
}
