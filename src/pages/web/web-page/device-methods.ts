import { webAddress } from '@/app/env/web-sites';
import { text } from '@/app/shell/route-params';
import { ImagePickerManager, type PickedFile, type PickOptions } from '@/platform/image-picker';
import { requestMicrophonePermission } from '@/platform/microphone-permission';
import { NavigationService } from '@/platform/navigation';
import { PayChannel, PayMent } from '@/platform/payment';
import { photoAlbum } from '@/platform/photo-album';
import { appStorage } from '@/platform/storage';
import { openAddress } from '@/platform/system';
import { PAY_CHANNEL_ENUM, PAYMENT_RESULT_STATUS } from '@/utils/constants/payment';
import type { MethodArgs, MethodPool } from './bridge';
import { getData, storeData } from './json-storage';

const openPage = ({ url, title }: MethodArgs, debug = false) =>
  NavigationService.push('WebPage', { url: text(url), title: text(title) ?? '', debug });

/** Pays through the channel that the back end has chosen. Afterwards the page requests the order's status. */
async function nativePay({ paychannel, result }: MethodArgs) {
  const { payData, payOrderNo } = result as { payData: string; payOrderNo?: string };
  switch (paychannel) {
    case PAY_CHANNEL_ENUM.MOCK_PAY:
      return { status: PAYMENT_RESULT_STATUS.PENDING, payOrderNo };
    case PAY_CHANNEL_ENUM.ALI_APP:
    case PAY_CHANNEL_ENUM.ALI_HB_APP:
      return PayMent.pay(PayChannel.AliPay, { sign: payData });
    case PAY_CHANNEL_ENUM.WX_APP:
      return PayMent.pay(PayChannel.WechatPay, JSON.parse(payData));
  }
}

/** Pages can't open files of the phone, so they get the picture's content. */
const PICK_OPTIONS: PickOptions = { mediaType: 'photo', withContent: true };

/** Converts a selected picture to the format that pages expect. */
const asPickerResponse = ([file]: PickedFile[]) => ({
  result: file
    ? { uri: file.uri, type: file.type, fileName: file.name, fileSize: file.size, data: file.content }
    : { didCancel: true },
});

/** File types that the photo album accepts. */
const ALBUM_TYPES = ['jpg', 'jpeg', 'png', 'gif', 'mp3', 'mp4'];

async function downloadFile({ type, url }: MethodArgs) {
  if (!ALBUM_TYPES.includes(String(type))) return false;
  // Other apps can read the album, so the app's own files must not get there.
  const address = webAddress(text(url));
  if (!address) throw new Error('Only web addresses can be downloaded');
  await photoAlbum.save(address, String(type));
  return { result: true };
}

/** Methods that pages can call. `WebContainer` adds those for its header and navigation. */
export const deviceMethods: MethodPool = {
  callPhone: ({ phone }) => openAddress(`tel:${phone}`),
  changeToCn() {
    const showApp = () => NavigationService.replace({ path: '/index' });
    appStorage.remove('lang').then(showApp, showApp);
  },
  choosePhoto: async () => asPickerResponse(await ImagePickerManager.launchImageLibrary(PICK_OPTIONS)),
  downloadFile,
  getData: ({ type }) => getData(String(type)),
  nativePay,
  openWebview: args => openPage(args, true),
  previewFile: args => openPage(args),
  requestMicrophonePermission,
  storeData: ({ type, value }) => storeData(String(type), value),
  takePhoto: async () => asPickerResponse(await ImagePickerManager.launchCamera(PICK_OPTIONS)),
  wxPay: ({ appendHandler, ...order }) => PayMent.pay(PayChannel.WechatPay, order),
};
