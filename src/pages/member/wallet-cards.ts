import { translate } from '@/i18n/intl';
import { momentOf } from '@/platform/china-time';
import type {
  BenefitDesc,
  JointMemberRecord,
  PlusMemberRecord,
  SoldierIdentityRecord,
} from '@/services/types/member-cards';

/** Membership card of any kind. */
export interface WalletCard {
  kind: CardKind;
  /** The veteran card has none, because there is only one. */
  id?: number;
  name?: string;
  image?: string;
  /** Expiry date, in milliseconds. */
  until?: number;
  rights: BenefitDesc[];
  /** Description as HTML. */
  about?: string;
}

export type CardKind = 'memberSoldierIdentity' | 'plusMemberRecord' | 'jointMemberRecord';

export const CARD_KINDS: Record<CardKind, () => string> = {
  memberSoldierIdentity: () => translate('member.card.veteran', '优待证'),
  plusMemberRecord: () => translate('member.plus.title', 'PLUS会员'),
  jointMemberRecord: () => translate('member.card.joint', '联名会员卡'),
};

export const fromVeteranRecord = ({
  endTime,
  soldierIdentityConfig: card = {},
}: SoldierIdentityRecord): WalletCard => ({
  kind: 'memberSoldierIdentity',
  name: card.name,
  image: card.cardImage,
  until: momentOf(endTime),
  rights: card.benefitDescList ?? [],
  about: card.content,
});

export const fromPlusRecord = (record: Partial<PlusMemberRecord>): WalletCard => {
  const { id, cardCode, expireDate, plusMemberCardWebVO: card } = record;
  return {
    kind: 'plusMemberRecord',
    id,
    until: momentOf(expireDate),
    name: card?.cardDisplayName || cardCode,
    image: card?.cardImage,
    rights: card?.benefitDescList ?? [],
    about: card?.detail,
  };
};

export const fromPartnerRecord = (record: Partial<JointMemberRecord>): WalletCard => {
  const { id, expireDate, jointMemberCardProductWebVO: card } = record;
  return {
    kind: 'jointMemberRecord',
    id,
    until: momentOf(expireDate),
    name: card?.jointProductName,
    image: card?.background,
    rights: card?.benefitDescList ?? [],
    about: card?.detail,
  };
};
