/** One right of a card. */
export interface BenefitDesc {
  title?: string;
  icon?: string;
  introduce?: string;
  /** Some cards of the package name and draw their rights by these. */
  benefitName?: string;
  benefitIcon?: string;
  /** What extras ask for that are cheaper with it. */
  benefitCode?: string;
}

/** A kind of PLUS membership on sale. */
export interface PlusMemberCard {
  id: number;
  cardDisplayName?: string;
  /** "YEAR" or "MONTH". */
  cardType?: string;
  cardImage?: string;
  /** In yuan. */
  channelSaleRule?: { salePrice?: number; originPrice?: number };
  benefitDescList?: BenefitDesc[];
  /** With markup. */
  detail?: string;
  /** Where the mall sells it. */
  shopId?: number;
  shopItemId?: number;
  shopSkuId?: number;
}

/** A PLUS membership that a member has. */
export interface PlusMemberRecord {
  id: number;
  plusMemberCardId?: number;
  cardCode?: string;
  cardType?: string;
  /** A moment, or a text that names it, as all ends here. */
  expireDate?: number | string;
  plusMemberCardWebVO?: PlusMemberCard;
}

/** A card that the airline issues together with a partner. */
export interface JointMemberRecord {
  id: number;
  memberId?: number;
  status?: string;
  expireDate?: number | string;
  jointMemberCardProductWebVO?: {
    jointProductName?: string;
    /** Beside the member's name. */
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

/** A card that one of the airline's partners offers. */
export interface JointMemberCard {
  cardName?: string;
  icon?: string;
  /** Where it is applied for: in the app, and in a browser. */
  appJumpUrl?: string;
  h5JumpUrl?: string;
}
