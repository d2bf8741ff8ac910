interface LoginResult {
  code?: string;
  errMsg?: string;
}

/** The script API of a mini program's host app. */
interface Host {
  login?(callbacks: { success(result: LoginResult): void; fail(result?: LoginResult): void }): void;
}

/** Gets a login code from the host app of a mini program. Rejects on phones and in browsers. */
export const _getLoginCode = () =>
  new Promise<string>((resolve, reject) => {
    const { wx } = globalThis as { wx?: Host };
    const fail = ({ errMsg }: LoginResult = {}) => reject(new Error(errMsg ?? 'no login of a host'));
    if (!wx?.login) return fail();
    wx.login({ success: result => (result.code ? resolve(result.code) : fail(result)), fail });
  });
