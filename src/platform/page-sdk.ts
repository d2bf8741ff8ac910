type Call = (
  args?: Record<string, unknown> & {
    success?: (result: unknown) => void;
    error?: (message: unknown) => void;
    complete?: (outcome: unknown) => void;
  },
) => void;
export type UlvoSdk = Record<'ui' | 'media' | 'device', Record<string, Call | undefined>>;

/** By this a web page calls the app that shows it. There is none in the app itself. */
export const getUlvoSdk = async (): Promise<UlvoSdk | undefined> => undefined;
