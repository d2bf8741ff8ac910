import type { Id } from './query';

/** A level of a region: 1 province, 2 city, 3 district, 4 street. */
export interface DistrictEntry {
  id: Id;
  code?: string;
  level: number;
  name: string;
}

export interface District extends DistrictEntry {
  /** Name in pinyin. */
  alias?: string;
}

export interface SavedAddress {
  id: number;
  /** "bbc" addresses have a region, "o2o" addresses also coordinates. */
  type?: string;
  isDefault?: boolean;
  receiverName?: string;
  receiverPhone?: string;
  districtList?: DistrictEntry[];
  detail?: string;
  detailAddress?: string;
  /** Name of the place at the coordinates. */
  poi?: string;
  addressLatitude?: number;
  addressLongitude?: number;
}

/** An address in the address book. "o2o" addresses may use other field names. */
export interface ListedAddress extends SavedAddress {
  personName?: string;
  personPhone?: string;
  poiName?: string;
  districtList?: (DistrictEntry & { districtName?: string })[];
}

/** A new address or, with an `id`, changes to an existing one. */
export interface AddressDraft {
  id?: Id;
  type?: string;
  isDefault?: boolean;
  receiverName?: string;
  receiverPhone?: string;
  districtList?: DistrictEntry[];
  detail?: string;
  poi?: string;
  location?: { lat: number; lon: number };
}

export interface InvoiceTitle {
  /** Missing until the title is saved. */
  id?: number;
  isDefault?: boolean;
  invoiceType?: string;
  /** "PERSONAL" uses `title`, "COMPANY" the fields below it. */
  titleType?: string;
  title?: string;
  company?: string;
  taxpayerCode?: string;
  regAddress?: string;
  regPhone?: string;
  regBankName?: string;
  regBankAccount?: string;
}

/** A message in the message centre. */
export interface StationLetter {
  id: number;
  title?: string;
  isRead?: boolean;
  image?: string;
  /** Timestamp. */
  updatedAt?: number;
  /** JSON with the template and its values. */
  content?: string;
}

export interface StationLetterGroup {
  id: number;
  icon?: string;
  name?: string;
  unReadCount?: number;
  latest?: StationLetter;
}

export interface StationLetterQuery {
  /** Group id. */
  typeId?: Id;
  businessType?: string;
  /** Page number, starting at 1. */
  no: number;
  size: number;
}
