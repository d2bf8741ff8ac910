type Call = (
  args?: Record<string, unknown> & {
    success?: (result: unknown) => void;
    error?: (message: unknown) => void;
    complete?: (outcome: unknown) => void;
  },
) => void;
export type UlvoSdk = Record<'ui' | 'media' | 'device', Record<string, Call | undefined>>;

/** Web pages use this SDK to call the app that shows them. On phones the app isn't a web page, so there is none. */
export const getUlvoSdk = async (): Promise<UlvoSdk | undefined> => undefined;
