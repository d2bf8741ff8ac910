/** A benefit of a card. */
export interface BenefitDesc {
  title?: string;
  icon?: string;
  introduce?: string;
  /** Used by some cards instead of `title` and `icon`. */
  benefitName?: string;
  benefitIcon?: string;
  /** Code that discounted extras require. */
  benefitCode?: string;
}

/** A PLUS membership for sale. */
export interface PlusMemberCard {
  id: number;
  cardDisplayName?: string;
  /** "YEAR" or "MONTH". */
  cardType?: string;
  cardImage?: string;
  /** In yuan. */
  channelSaleRule?: { salePrice?: number; originPrice?: number };
  benefitDescList?: BenefitDesc[];
  /** HTML. */
  detail?: string;
  /** The item that sells it in the mall. */
  shopId?: number;
  shopItemId?: number;
  shopSkuId?: number;
}

/** A member's PLUS membership. */
export interface PlusMemberRecord {
  id: number;
  plusMemberCardId?: number;
  cardCode?: string;
  cardType?: string;
  /** Timestamp or formatted text, like all expiry dates here. */
  expireDate?: number | string;
  plusMemberCardWebVO?: PlusMemberCard;
}

/** A card issued together with a partner. */
export interface JointMemberRecord {
  id: number;
  memberId?: number;
  status?: string;
  expireDate?: number | string;
  jointMemberCardProductWebVO?: {
    jointProductName?: string;
    /** Shown next to the member's name. */
    icon?: string;
    background?: string;
    benefitDescList?: BenefitDesc[];
    detail?: string;
  };
}

export interface SoldierIdentityRecord {
  endTime?: number | string;
  soldierIdentityConfig?: {
    name?: string;
    cardImage?: string;
    benefitDescList?: BenefitDesc[];
    content?: string;
  };
}

export interface CardPackageInfo {
  memberSoldierIdentity?: SoldierIdentityRecord;
  plusMemberRecordList?: Partial<PlusMemberRecord>[];
  jointMemberRecordList?: Partial<JointMemberRecord>[];
}

/** A card offered by a partner of the airline. */
export interface JointMemberCard {
  cardName?: string;
  icon?: string;
  /** Application page in the app, and in a browser. */
  appJumpUrl?: string;
  h5JumpUrl?: string;
}
