import type { Benefit } from '@/services/types/member';

/** What a level, a card or the paid membership gives. */
export interface RightItem {
  name?: string;
  logo?: string;
  description?: string;
}

export const toRight = ({
  benefitDisplayName,
  benefitName,
  benefitIcon,
  benefitDesc,
}: Benefit): RightItem => ({
  name: benefitDisplayName || benefitName,
  logo: benefitIcon,
  description: benefitDesc,
});
