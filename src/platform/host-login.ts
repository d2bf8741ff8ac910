interface LoginResult {
  code?: string;
  errMsg?: string;
}

/** A mini program's host, as it shows itself to scripts. */
interface Host {
  login?(callbacks: { success(result: LoginResult): void; fail(result?: LoginResult): void }): void;
}

/** The code by which the host of a mini program names its user. Phones and browsers have none: it fails at once. */
export const _getLoginCode = () =>
  new Promise<string>((resolve, reject) => {
    const { wx } = globalThis as { wx?: Host };
    const fail = ({ errMsg }: LoginResult = {}) => reject(new Error(errMsg ?? 'no login of a host'));
    if (!wx?.login) return fail();
    wx.login({ success: result => (result.code ? resolve(result.code) : fail(result)), fail });
  });
