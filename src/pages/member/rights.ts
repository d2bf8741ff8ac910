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
