import { originOf } from '@/app/env/web-sites';
import type { PageMessage } from '@/platform/web-view';

export const ResultCode = { Success: 0, AccessDenied: 1, NotFound: 2, Error: 3 } as const;

/** Result of an app method, as the page receives it. */
export interface BridgeReply {
  errorCode: (typeof ResultCode)[keyof typeof ResultCode];
  errorMsg?: string;
  result?: unknown;
}

/** A page's call of an app method. The page chooses the ids. */
interface BridgeMessage {
  func: string;
  data?: Record<string, unknown>;
  /** Id of the callback for the reply. */
  callback?: string;
  /** Id of the callback for later events. */
  actionHandler?: string;
}

export interface MethodArgs extends Record<string, unknown> {
  /** Sends an event to the page. Missing if the page doesn't listen. */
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
  /** Runs a script in the current page. */
  run: (script: string) => void;
}

/** Calls an app method for a page and replies. */
export async function receiveMessage(
  { text, sender, shown }: PageMessage,
  { methods, hostList, run }: Connection,
) {
  const message = parseMessage(text);
  const origin = originOf(sender);
  if (!message || !origin) return;

  // Another page may have opened since. It must not read the reply.
  const emit = (id: unknown, reply: BridgeReply) => {
    if (typeof id !== 'string' || !id) return;
    const call = `window.ULVO_SDK.cbHandler.emit(${JSON.stringify(id)}, ${JSON.stringify(reply)})`;
    run(`if (location.origin === ${JSON.stringify(origin)}) ${call}`);
  };

  const { func, data, callback, actionHandler } = message;
  // Another site could embed a trusted page in a frame and trick the user into pressing it.
  const isTrusted = [sender, shown].every(address => hostList.includes(originOf(address) ?? ''));
  if (!isTrusted) return emit(callback, { errorCode: ResultCode.AccessDenied });
  const appendHandler = actionHandler
    ? (result: unknown = {}) => emit(actionHandler, { errorCode: ResultCode.Success, errorMsg: '', result })
    : undefined;
  emit(callback, await invokeMethod(methods, String(func), { ...asRecord(data), appendHandler }));
}
