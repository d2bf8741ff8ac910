const methodMap = (names: string) => Object.fromEntries(names.split(' ').map(name => [name, true]));

/** Methods that pages can expect. If the app doesn't implement one, it replies with an error. */
const ulvoMap = {
  ui: methodMap(
    'setTitle hideTitle showTitle setHeaderLeft setHeaderRight closeWindow nativePay changeToCn wxPay getUserInfo navToLogin crashEventTracking eventTracking pageStartEventTracking pageEndEventTracking share openSharePanel openWebview previewFile goBack navigateTo',
  ),
  media: methodMap('takePhoto choosePhoto downloadFile requestMicrophonePermission'),
  device: methodMap(
    'callPhone mapNavigationFromCurrent getLocation openBluetoothAdapter startBluetoothDevicesDiscovery onBluetoothAdapterStateChange onBLEConnectionStateChange onBluetoothDeviceFound createBLEConnection setBLEMTU getBLEDeviceServices getBLEDeviceCharacteristics notifyBLECharacteristicValueChange writeBLECharacteristicValue onBLECharacteristicValueChange closeBLEConnection closeBluetoothAdapter stopBluetoothDevicesDiscovery storeData getData',
  ),
};

/** Message of a page that has changed its history. */
export const HISTORY_CHANGED = 'navigationStateChange';

/** Prefix of the message with the title of a loaded page. */
export const PAGE_TITLE = 'pageTitle:';

/** Returns the script that runs in each loaded page. */
export const startScript = (grayMode = false) => `(() => {
  window.ulvoMap = ${JSON.stringify(ulvoMap)};
  if (window.delayInit) window.delayInit();
  const changed = () => window.ReactNativeWebView.postMessage('${HISTORY_CHANGED}');
  for (const name of ['pushState', 'replaceState']) {
    const change = history[name];
    history[name] = function () {
      const result = change.apply(this, arguments);
      changed();
      return result;
    };
  }
  window.addEventListener('popstate', changed);
  window.ReactNativeWebView.postMessage('${PAGE_TITLE}' + document.title);
  ${grayMode ? "document.documentElement.style.filter = 'grayscale(100%)';" : ''}
})();`;
