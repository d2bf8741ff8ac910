import { postApiMemberWebLevelBenefitQuery } from '@/services/member';
import type { Benefit, BenefitQuery } from '@/services/types/member';
import type { BenefitDesc } from '@/services/types/member-cards';

/** What a level, a card or the paid membership gives. */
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

/** What a level or the paid membership gives. */
export const getRights = async (question: BenefitQuery) =>
  (await postApiMemberWebLevelBenefitQuery(question)).map(toRight);

/** The same for tiles, on which rights have their short names. */
export const getRightTiles = async (question: BenefitQuery) =>
  (await postApiMemberWebLevelBenefitQuery(question)).map(benefit => ({
    ...toRight(benefit),
    name: benefit.benefitName || benefit.benefitDisplayName,
  }));

/** How a card of the package shows a right at a glance. */
export const toCardTile = ({ title, benefitName, icon, benefitIcon }: BenefitDesc): RightItem => ({
  name: benefitName || title,
  logo: benefitIcon || icon,
});

/** Cards name their rights in two ways. */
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
