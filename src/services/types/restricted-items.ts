/** Who travels, as the airline knows them from the booking. */
export interface DocumentHolder {
  /** "NI", "PP", "UU", or the empty text when nobody chose one. */
  idType: string;
  idNumber: string;
}

/** Who declares what is in a bag. */
export interface Declarant extends DocumentHolder {
  /** Empty outside of a mini program. */
  openId: string;
  name: string;
  phone: string;
  /** The next flight, as the airline names it. */
  flightnumber: string;
}

export interface NoticeFiling extends Declarant {
  /** Whether the bag is opened in front of the traveller. */
  openLuggageType: boolean;
}

/** A declaration that the airline holds. */
export interface FiledNotice {
  name: string;
  openLuggageType?: boolean;
  /** When the airline got it. */
  createdAt?: string;
  createdAtStr?: string;
}
