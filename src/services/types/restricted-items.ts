export interface DocumentHolder {
  /** "NI", "PP", "UU", or '' if none is selected. */
  idType: string;
  idNumber: string;
}

/** The user who submits a declaration of restricted items. */
export interface Declarant extends DocumentHolder {
  /** Only set in a mini program. */
  openId: string;
  name: string;
  phone: string;
  /** Flight number of the next flight. */
  flightnumber: string;
}

export interface NoticeFiling extends Declarant {
  /** Whether to open the bag in front of the user. */
  openLuggageType: boolean;
}

/** A submitted declaration. */
export interface FiledNotice {
  name: string;
  openLuggageType?: boolean;
  /** Time of the submission. */
  createdAt?: string;
  createdAtStr?: string;
}
