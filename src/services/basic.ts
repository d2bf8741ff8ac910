// biome-ignore-all format: a table reads best with a line for each address
import { del, get, post, put } from './endpoint';
import type { AppVersionInfo, StartUpAdvertisement } from './types/app';
import type {
  AddressDraft,
  District,
  DistrictEntry,
  InvoiceTitle,
  ListedAddress,
  StationLetter,
  StationLetterGroup,
  StationLetterQuery,
} from './types/basic';
import type { ById, Id, PageQuery, Paging } from './types/query';

export const deleteApiBasicAddressDeleteById = del('/api/basic/address/delete/:id').path<ById>();
export const deleteApiBasicInvoiceDeleteById = del('/api/basic/invoice/delete/:id').path<ById>();
export const deleteApiBasicUserCertificationDeleteById = del('/api/basic/user/certification/delete/:id').path<ById>();
export const getApiBasicCacheCleanup = get('/api/basic/cache/cleanup').none();
export const getApiBasicDistrictFindWithParent = get('/api/basic/district/find-with-parent').query<{ ids?: Id[]; id?: Id }, DistrictEntry[]>();
export const getApiBasicDistrictPage = get('/api/basic/district/page').query<(PageQuery & { level?: number; parentId?: Id }) | undefined, Paging<District>>();
export const getApiBasicGetSunCode = post('/api/basic/wechat/getUnLimitQECode', 'readOnly').body<{ path: string; scene: string }, string>();
export const getApiBasicInvoiceList = get('/api/basic/invoice/list').none<InvoiceTitle[]>();
export const getApiBasicLanguageList = get('/api/basic/language/list').none();
export const getApiBasicMobileAppStartup = get('/api/basic/mobile-app/startup').query<{ type: string }, StartUpAdvertisement | undefined>({ quiet: true });
export const getApiBasicMobileAppVersion = get('/api/basic/mobile-app/version').query<{ type: string; num: string; name: string }, AppVersionInfo>();
export const getApiBasicNoticeStationLetterCount = get('/api/basic/notice/station-letter/count').none<{ unReadCount?: number }>();
export const getApiBasicNoticeStationLetterGroup = get('/api/basic/notice/station-letter/group').none<StationLetterGroup[]>();
export const getApiBasicNoticeStationLetterPage = get('/api/basic/notice/station-letter/page').query<StationLetterQuery, Paging<StationLetter>>();
export const getApiBasicRegionPage = get('/api/basic/region/page').query();
export const getApiBasicUserCertificationDefault = get('/api/basic/user/certification/default').none();
export const getApiBasicUserCertificationList = get('/api/basic/user/certification/list').query();
export const postApiBasicAddressSave = post('/api/basic/address/save').body<AddressDraft>();
export const postApiBasicInvoiceSave = post('/api/basic/invoice/save').body<InvoiceTitle>();
export const postApiBasicNoticeSend = post('/api/basic/notice/send').body();
export const postApiBasicUserCertificationSave = post('/api/basic/user/certification/save').body();
export const postApiBasicUserCheckDestroy = post('/api/basic/user/check-destroy', 'readOnly').none();
export const postApiBasicUserDestroyByEmail = post('/api/basic/user/destroy-by-email').body();
export const postApiBasicUserDestroyBySms = post('/api/basic/user/destroy-by-sms').body();
export const postApiBasicUserSendDestroyEmail = post('/api/basic/user/send-destroy-email').body();
export const postApiBasicUserSendDestroySms = post('/api/basic/user/send-destroy-sms').body<{ mobile: string; captcha: string; token: string }>();
export const postApiBasicWechatSign = post('/api/basic/wechat/sign').body<{ url: string }, Record<string, unknown>>();
export const putApiBasicNoticeStationLetterReadAll = put('/api/basic/notice/station-letter/read-all').none();
export const putApiBasicNoticeStationLetterReadById = put('/api/basic/notice/station-letter/read/:id').path<ById>();

const addressList = get('/api/basic/address/list').query<{ type?: string; id?: Id } | undefined, ListedAddress[]>();
/** Fills in the fields of addresses that use other names. Keeps the original ones, because an order needs them all. */
export const getApiBasicAddressList: typeof addressList = async query =>
  (await addressList(query)).map(address => ({
    ...address,
    receiverName: address.receiverName || address.personName,
    receiverPhone: address.receiverPhone || address.personPhone,
    poi: address.poi || address.poiName,
    detail: address.detail || address.detailAddress,
    districtList: address.districtList?.map(entry => ({ ...entry, name: entry.name || (entry.districtName ?? '') })),
  }));
