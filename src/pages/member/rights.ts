import { postApiMemberWebLevelBenefitQuery } from '@/services/member';
import type { Benefit, BenefitQuery } from '@/services/types/member';
import type { BenefitDesc } from '@/services/types/member-cards';

/** Benefit of a level, a card or the paid membership. */
export interface RightItem {
  name?: string;
  logo?: string;
  description?: string;
}

const toRight = ({ benefitDisplayName, benefitName, benefitIcon, benefitDesc }: Benefit): RightItem => ({
  name: benefitDisplayName || benefitName,
  logo: benefitIcon,
  description: benefitDesc,
});

/** Loads the benefits of a level or of the paid membership. */
export const getRights = async (query: BenefitQuery) =>
  (await postApiMemberWebLevelBenefitQuery(query)).map(toRight);

/** Same as `getRights`, but with the short names for tiles. */
export const getRightTiles = async (query: BenefitQuery) =>
  (await postApiMemberWebLevelBenefitQuery(query)).map(benefit => ({
    ...toRight(benefit),
    name: benefit.benefitName || benefit.benefitDisplayName,
  }));

/** Converts a card's benefit for a tile. */
export const toCardTile = ({ title, benefitName, icon, benefitIcon }: BenefitDesc): RightItem => ({
  name: benefitName || title,
  logo: benefitIcon || icon,
});

/** Converts a card's benefit. Its name and icon may be in either of two fields. */
export const toCardRight = ({
  title,
  benefitName,
  icon,
  benefitIcon,
  introduce,
}: BenefitDesc): RightItem => ({
  name: title || benefitName,
  logo: icon || benefitIcon,
  description: introduce,
});
