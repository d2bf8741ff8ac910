// biome-ignore-all format: a table reads best with a line for each address
import { del, get, post, put } from './endpoint';
import type { StartUpAdvertisement } from './types/app';
import type {
  AddressDraft,
  District,
  DistrictEntry,
  InvoiceTitle,
  SavedAddress,
  StationLetter,
  StationLetterGroup,
  StationLetterQuery,
} from './types/basic';
import type { ById, Id, PageQuery, Paging } from './types/query';

export const deleteApiBasicAddressDeleteById = del.path<ById>('/api/basic/address/delete/:id');
export const deleteApiBasicInvoiceDeleteById = del.path<ById>('/api/basic/invoice/delete/:id');
export const deleteApiBasicUserCertificationDeleteById = del.path<ById>('/api/basic/user/certification/delete/:id');
export const getApiBasicAddressList = get.query<{ type?: string; id?: Id } | undefined, SavedAddress[]>('/api/basic/address/list');
export const getApiBasicCacheCleanup = get.none('/api/basic/cache/cleanup');
export const getApiBasicDistrictFindWithParent = get.query<{ ids?: Id[]; id?: Id }, DistrictEntry[]>('/api/basic/district/find-with-parent');
export const getApiBasicDistrictPage = get.query<(PageQuery & { level?: number; parentId?: Id }) | undefined, Paging<District>>('/api/basic/district/page');
export const getApiBasicGetSunCode = post.body<{ path: string; scene: string }, string>('/api/basic/wechat/getUnLimitQECode');
export const getApiBasicInvoiceList = get.none<InvoiceTitle[] | undefined>('/api/basic/invoice/list');
export const getApiBasicLanguageList = get.none('/api/basic/language/list');
export const getApiBasicMobileAppStartup = get.query<{ type: string }, StartUpAdvertisement | undefined>('/api/basic/mobile-app/startup', { quiet: true });
export const getApiBasicMobileAppVersion = get.query('/api/basic/mobile-app/version');
export const getApiBasicNoticeStationLetterCount = get.none<{ unReadCount?: number }>('/api/basic/notice/station-letter/count');
export const getApiBasicNoticeStationLetterGroup = get.none<StationLetterGroup[]>('/api/basic/notice/station-letter/group');
export const getApiBasicNoticeStationLetterPage = get.query<StationLetterQuery, Paging<StationLetter>>('/api/basic/notice/station-letter/page');
export const getApiBasicRegionPage = get.query('/api/basic/region/page');
export const getApiBasicUserCertificationDefault = get.none('/api/basic/user/certification/default');
export const getApiBasicUserCertificationList = get.query('/api/basic/user/certification/list');
export const postApiBasicAddressSave = post.body<AddressDraft>('/api/basic/address/save');
export const postApiBasicInvoiceSave = post.body<InvoiceTitle>('/api/basic/invoice/save');
export const postApiBasicNoticeSend = post.body('/api/basic/notice/send');
export const postApiBasicUserCertificationSave = post.body('/api/basic/user/certification/save');
export const postApiBasicUserCheckDestroy = post.none('/api/basic/user/check-destroy');
export const postApiBasicUserDestroyByEmail = post.body('/api/basic/user/destroy-by-email');
export const postApiBasicUserDestroyBySms = post.body('/api/basic/user/destroy-by-sms');
export const postApiBasicUserSendDestroyEmail = post.body('/api/basic/user/send-destroy-email');
export const postApiBasicUserSendDestroySms = post.body<{ mobile: string; captcha: string; token: string }>('/api/basic/user/send-destroy-sms');
export const postApiBasicWechatSign = post.body<{ url: string }, Record<string, unknown>>('/api/basic/wechat/sign');
export const putApiBasicNoticeStationLetterReadAll = put.none('/api/basic/notice/station-letter/read-all');
export const putApiBasicNoticeStationLetterReadById = put.path<ById>('/api/basic/notice/station-letter/read/:id');
