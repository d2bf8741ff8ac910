import { originOf } from '@/app/env/web-sites';
import type { PageMessage } from '@/platform/web-view';

export const ResultCode = { Success: 0, AccessDenied: 1, NotFound: 2, Error: 3 } as const;

/** How an app method ended, as the page learns it. */
export interface BridgeReply {
  errorCode: (typeof ResultCode)[keyof typeof ResultCode];
  errorMsg?: string;
  result?: unknown;
}

/** What a page posts to call an app method. The ids are the page's own. */
interface BridgeMessage {
  func: string;
  data?: Record<string, unknown>;
  /** Takes the one reply to this call. */
  callback?: string;
  /** Takes what happens later because of this call, any number of times. */
  actionHandler?: string;
}

export interface MethodArgs extends Record<string, unknown> {
  /** Sends an event to the page; there is none when the page doesn't listen. */
  appendHandler?: (result?: unknown) => void;
}
/** The methods that pages may call, by name. */
export type MethodPool = Record<string, (args: MethodArgs) => unknown>;

const asRecord = (value: unknown): object => (typeof value === 'object' && value !== null ? value : {});

function parseMessage(text: string): Partial<BridgeMessage> | undefined {
  try {
    const message: unknown = JSON.parse(text);
    return typeof message === 'object' && message !== null ? message : undefined;
  } catch {
    return undefined;
  }
}

export async function invokeMethod(
  methods: MethodPool,
  name: string,
  args: MethodArgs,
): Promise<BridgeReply> {
  const method = Object.hasOwn(methods, name) ? methods[name] : undefined;
  if (!method) return { errorCode: ResultCode.NotFound, errorMsg: `method ${name} not found` };
  try {
    return { errorCode: ResultCode.Success, errorMsg: 'ok', result: await method(args) };
  } catch (failure) {
    return { errorCode: ResultCode.Error, errorMsg: (failure as Error | undefined)?.message };
  }
}

interface Connection {
  methods: MethodPool;
  /** The origins whose pages may call the methods. */
  hostList: string[];
  /** Runs a script in the page that shows. */
  run: (script: string) => void;
}

/** Answers what a page posted. */
export async function receiveMessage(
  { text, sender, shown }: PageMessage,
  { methods, hostList, run }: Connection,
) {
  const message = parseMessage(text);
  const origin = originOf(sender);
  if (!message || !origin) return;

  // By the time of the answer another page may show, which must not read it.
  const emit = (id: unknown, reply: BridgeReply) => {
    if (typeof id !== 'string' || !id) return;
    const call = `window.ULVO_SDK.cbHandler.emit(${JSON.stringify(id)}, ${JSON.stringify(reply)})`;
    run(`if (location.origin === ${JSON.stringify(origin)}) ${call}`);
  };

  const { func, data, callback, actionHandler } = message;
  // Another site may frame a trusted page and lead the user's taps there.
  const isTrusted = [sender, shown].every(address => hostList.includes(originOf(address) ?? ''));
  if (!isTrusted) return emit(callback, { errorCode: ResultCode.AccessDenied });
  const appendHandler = actionHandler
    ? (result: unknown = {}) => emit(actionHandler, { errorCode: ResultCode.Success, errorMsg: '', result })
    : undefined;
  emit(callback, await invokeMethod(methods, String(func), { ...asRecord(data), appendHandler }));
}
