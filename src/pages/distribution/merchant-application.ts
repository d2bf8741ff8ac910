/*
 * Translates a merchant application between the backend's shape and the form's. The backend keeps
 * the merchant and its authentication apart, while the form has one flat set of values: toValues
 * merges the two, and formatSubmitInfo splits them again. The remaining functions fetch the
 * application and the categories, and read from the configuration which agreements and fields the
 * form needs.
 */
import type { StoredPicture } from '@/components/upload/image-picker';
import { getApiItemCategoryPage, getApiItemMerchantMerchantQueryCurrent } from '@/services/item';
import { parseBackendJson } from '@/services/parse-backend-json';
import type { DistrictEntry } from '@/services/types/basic';
import type { BackCategory } from '@/services/types/item';
import type {
  ApplyConfig,
  ApplyDetail,
  ApplyPayload,
  Authentication,
  SettledCondition,
} from '@/services/types/merchant';
import {
  MERCHANT_APPLY_CONDITION_FIELD,
  MERCHANT_APPLY_CONDITION_NAME,
  MERCHANT_APPLY_CONDITION_VALUE,
} from '@/utils/constants/merchant';
import { getReceiveAddress, getReceiveLocation, type ReceiveAddress } from '@/utils/delivery-region';
import { formatImgOssPath } from '@/utils/image-address';

/**
 * Fields of the authentication lie beside those of the merchant. Its id is left out because
 * formatSubmitInfo takes it from the existing application, and the attachment is replaced by a
 * plain list of pictures.
 */
export interface MerchantValues extends Omit<Authentication, 'id' | 'companyAttachment'> {
  name: string;
  lego: string;
  legoMobile: string;
  socialCreditCode: string;
  taxpayersType?: string;
  categoryList: BackCategory[];
  address?: ReceiveAddress;
  detailAddress?: string;
  companyAttachment?: StoredPicture[];
}

/** Returns the user's application, or undefined if there is none. */
export async function getApplication() {
  const detail = await getApiItemMerchantMerchantQueryCurrent();
  return detail?.id ? detail : undefined;
}

/** Returns all categories, or those whose name contains the text. They fit on one page. */
export const searchCategoryList = async (query: { name?: string }) =>
  (await getApiItemCategoryPage({ pageNo: 1, pageSize: 1000, ...query })).data ?? [];
export const getCategoryList = () => searchCategoryList({});

/**
 * Divides the conditions in two: agreementsOf takes those that match, and configuredFields takes
 * the others.
 */
const isAgreement = ({ settledName }: SettledCondition) =>
  settledName === MERCHANT_APPLY_CONDITION_NAME.agreement;

/**
 * A condition without an article adds nothing, so the result can be shorter than the number of
 * agreements configured.
 */
export const agreementsOf = ({ settledConditions = [] }: ApplyConfig) =>
  settledConditions.filter(isAgreement).flatMap(({ cmsMiscArticleBO }) => cmsMiscArticleBO ?? []);

/** Maps the fields that the platform asks for to whether they are required. */
export const configuredFields = ({ settledConditions = [] }: ApplyConfig) =>
  new Map(
    settledConditions
      .filter(condition => !isAgreement(condition))
      .map(({ settledName = '', condition }) => [
        MERCHANT_APPLY_CONDITION_FIELD[settledName],
        condition !== MERCHANT_APPLY_CONDITION_VALUE.optional,
      ]),
  );

/**
 * The address is stored as JSON text. Text that can't be parsed and an empty list of districts
 * both give undefined, so a damaged address costs the user this one field and not the whole form.
 */
function readRegion(json = ''): ReceiveAddress | undefined {
  try {
    const districts: DistrictEntry[] = parseBackendJson(json);
    return districts.length ? getReceiveAddress(districts) : undefined;
  } catch {
    return undefined;
  }
}

/** Sorts the selected categories in the order of the list. */
export function sortCategories(chosen: BackCategory[], categories: BackCategory[]) {
  // Returns -1 for a category that isn't in the list, which puts it first. With the list 5, 8, 9,
  // the choice 9, 7, 5 has the places 2, -1, 0 and becomes 7, 5, 9.
  const placeOf = ({ id }: BackCategory) => categories.findIndex(category => category.id === id);
  // Sorts a copy, because sort would otherwise reorder the caller's array.
  return [...chosen].sort((one, other) => placeOf(one) - placeOf(other));
}

/** Converts an application to the form's values. Categories that aren't in the list have no name. */
export function toValues(detail: ApplyDetail, categories: BackCategory[] = []): Partial<MerchantValues> {
  const { name, address, detailAddress, managerCategoryList = [], taxpayersType, taxpayersNum } = detail;
  // id, auditStatus and rejectReason are named only to keep them out of company. Otherwise they
  // would become form values and be sent back with the authentication.
  const { id, auditStatus, rejectReason, companyAttachment, ...company } = detail.authentication ?? {};
  // Later keys win, so the merchant's own name and taxpayersNum replace any of the same name in
  // company.
  return {
    ...company,
    name,
    detailAddress,
    taxpayersType,
    taxpayersNum,
    address: readRegion(address),
    categoryList: sortCategories(
      managerCategoryList.map(id => categories.find(category => category.id === id) ?? { id }),
      categories,
    ),
    companyAttachment: companyAttachment?.files?.flatMap(({ url }) =>
      url ? { url: formatImgOssPath(url) } : [],
    ),
  };
}

/** Converts the form's values for the request. `existing` is the application to update. */
export function formatSubmitInfo(values: MerchantValues, existing: ApplyDetail = {}): ApplyPayload {
  // Whatever isn't named here stays in company and is sent with the authentication, taxpayersNum
  // included. A new form field that belongs to the merchant must therefore be taken out here and
  // added below.
  const { name, address, detailAddress, taxpayersType, categoryList, companyAttachment, ...company } = values;
  // With an existing id both parts carry their ids, and without one neither has the key. A missing
  // address is left out, whereas missing pictures are sent as an empty list.
  return {
    merchant: {
      ...(existing.id && { id: existing.id }),
      name,
      detailAddress,
      taxpayersType,
      ...(address && { address: JSON.stringify(getReceiveLocation(address, 4).districtList) }),
      managerCategoryList: categoryList.map(({ id }) => id),
      controlModel: 'MANUAL',
      businessType: 'NOT_SELF_SUPPORT',
    },
    authentication: {
      ...(existing.id && { id: existing.authentication?.id }),
      ...company,
      companyAttachment: { files: companyAttachment ?? [] },
      createType: 'APPLY',
    },
  };
}
