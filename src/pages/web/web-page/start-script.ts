const named = (names: string) => Object.fromEntries(names.split(' ').map(name => [name, true]));

/** What pages take the app to be capable of. A call of a method that it lacks is answered so. */
const ulvoMap = {
  ui: named(
    'setTitle hideTitle showTitle setHeaderLeft setHeaderRight closeWindow nativePay changeToCn wxPay getUserInfo navToLogin crashEventTracking eventTracking pageStartEventTracking pageEndEventTracking share openSharePanel openWebview previewFile goBack navigateTo',
  ),
  media: named('takePhoto choosePhoto downloadFile requestMicrophonePermission'),
  device: named(
    'callPhone mapNavigationFromCurrent getLocation openBluetoothAdapter startBluetoothDevicesDiscovery onBluetoothAdapterStateChange onBLEConnectionStateChange onBluetoothDeviceFound createBLEConnection setBLEMTU getBLEDeviceServices getBLEDeviceCharacteristics notifyBLECharacteristicValueChange writeBLECharacteristicValue onBLECharacteristicValueChange closeBLEConnection closeBluetoothAdapter stopBluetoothDevicesDiscovery storeData getData',
  ),
};

/** Posted whenever a page changes its own history. */
export const HISTORY_CHANGED = 'navigationStateChange';

/** Stands before the title of a page that has loaded. */
export const PAGE_TITLE = 'pageTitle:';

/** Runs in each page once it has loaded. */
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
