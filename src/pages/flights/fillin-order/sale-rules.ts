/*
 * Decides whether a party may buy a fare, and returns the first obstacle or undefined. The head
 * count is checked first, then whether the member travels along, and last the age rules, which
 * checkAgeRule evaluates one by one.
 */
import type { SaleAgeRule, SaleRule } from '@/services/types/flight/search';
import type { MemberPassenger } from '@/services/types/traveller';

/** What is wrong, with the numbers for its message. */
export interface SaleFault {
  kind: 'count' | 'exactCount' | 'self' | 'ages' | 'exactAges' | 'allAges' | 'other';
  values?: Record<string, number>;
}

/** Returns the rule that keeps these passengers from buying the fare. */
export function findSaleFault(
  passengers: MemberPassenger[],
  { saleAgeRuleList, saleUserRule }: SaleRule,
): SaleFault | undefined {
  const { peopleLimit, minPeople = 0, maxPeople = 0, isIncludeSelf } = saleUserRule ?? {};
  const count = passengers.length;
  if (peopleLimit === 'Y' && (count > maxPeople || count < minPeople)) {
    const values = { min: minPeople, max: maxPeople };
    return { kind: minPeople === maxPeople ? 'exactCount' : 'count', values };
  }
  if (isIncludeSelf === 'Y' && !passengers.some(({ isBeneficiary }) => isBeneficiary === 'ONESELF')) {
    return { kind: 'self' };
  }
  if (!saleAgeRuleList?.length) return undefined;

  // An unknown age becomes NaN, which lies in no range.
  const ages = passengers.map(({ age = Number.NaN }) => age);
  const results = saleAgeRuleList.map(rule => ({ joins: rule.ageRule, ...checkAgeRule(rule, ages) }));
  // Joins strictly from left to right, so A OR B AND C means (A OR B) AND C. The first rule's own
  // joiner is ignored, and a rule with an unknown joiner changes nothing.
  const holds = results.reduce((before, { joins, isMet }, index) => {
    if (index === 0) return isMet;
    if (joins === 'OR') return before || isMet;
    return joins === 'AND' ? before && isMet : before;
  }, true);
  return holds ? undefined : (results.find(({ fault }) => fault)?.fault ?? { kind: 'other' });
}

function checkAgeRule(rule: SaleAgeRule, ages: number[]): { isMet: boolean; fault?: SaleFault } {
  const { minAge: from = 0, maxAge: to = 0, minPeople: min = 0, maxPeople: max = 0 } = rule;
  const values = { from, to, min, max };
  const count = ages.filter(age => age >= from && age <= to).length;
  switch (rule.agePeopleRule) {
    case 'INCLUDE':
      return count >= min && count <= max
        ? { isMet: true }
        : { isMet: false, fault: { kind: min === max ? 'exactAges' : 'ages', values } };
    case 'ALL':
      return count === ages.length ? { isMet: true } : { isMet: false, fault: { kind: 'allAges', values } };
    default:
      // Unmet but without a fault, which findSaleFault reports as 'other'.
      return { isMet: false };
  }
}
