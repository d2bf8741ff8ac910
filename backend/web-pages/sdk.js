// Lets web pages call the app that shows them: ULVO_SDK.ui.setTitle({ title: '行程' }).
(() => {
  const waiting = new Map();
  let lastId = 0;

  function listen(handler, isOnce) {
    const id = `ulvo-${++lastId}`;
    waiting.set(id, { handler, isOnce });
    return id;
  }

  function post(message) {
    // In a browser, the page is in a frame of the app.
    if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(message);
    else parent.postMessage(message, location.origin);
  }

  const call =
    func =>
    ({ success, error, complete, actionHandler, ...data } = {}) => {
      const answer = ({ errorCode, errorMsg, result }) => {
        if (errorCode) error?.(errorMsg ?? errorCode);
        else success?.(result);
        complete?.(errorCode ? errorMsg : result);
      };
      const later = actionHandler && listen(({ result }) => actionHandler(result));
      post(JSON.stringify({ func, data, callback: listen(answer, true), actionHandler: later }));
    };
  const group = () => new Proxy({}, { get: (_, func) => call(func) });

  window.ULVO_SDK = {
    ui: group(),
    media: group(),
    device: group(),
    cbHandler: {
      emit(id, reply) {
        const { handler, isOnce } = waiting.get(id) ?? {};
        if (isOnce) waiting.delete(id);
        handler?.(reply);
      },
    },
  };
})();
