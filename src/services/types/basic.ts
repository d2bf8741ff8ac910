import type { Id } from './query';

/** One level of a region: 1 is the province, 2 the city, 3 the county or district, 4 the street. */
export interface DistrictEntry {
  id: Id;
  code?: string;
  level: number;
  name: string;
}

export interface District extends DistrictEntry {
  /** The romanised name. */
  alias?: string;
}

export interface SavedAddress {
  id: number;
  /** "bbc" is placed by its region, "o2o" by a point on the map. */
  type?: string;
  isDefault?: boolean;
  receiverName?: string;
  receiverPhone?: string;
  districtList?: DistrictEntry[];
  detail?: string;
  detailAddress?: string;
  /** Name of the place at the point on the map. */
  poi?: string;
  addressLatitude?: number;
  addressLongitude?: number;
}

/** As the address book lists it. What belongs to shops nearby may have other names. */
export interface ListedAddress extends SavedAddress {
  personName?: string;
  personPhone?: string;
  poiName?: string;
  districtList?: (DistrictEntry & { districtName?: string })[];
}

/** A new address, or with an `id` what changes in one. */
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
  /** Absent until the title is saved. */
  id?: number;
  isDefault?: boolean;
  invoiceType?: string;
  /** "PERSONAL" has a `title`, "COMPANY" the fields below it. */
  titleType?: string;
  title?: string;
  company?: string;
  taxpayerCode?: string;
  regAddress?: string;
  regPhone?: string;
  regBankName?: string;
  regBankAccount?: string;
}

/** A message of the in-app message centre. */
export interface StationLetter {
  id: number;
  title?: string;
  isRead?: boolean;
  image?: string;
  /** Milliseconds. */
  updatedAt?: number;
  /** A JSON text with the template and its values. */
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
  /** A group's id. */
  typeId?: Id;
  businessType?: string;
  /** The page, from 1. */
  no: number;
  size: number;
}
