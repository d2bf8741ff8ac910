import type { SaleAgeRule, SaleRule } from '@/services/types/flight/search';
import { findSaleFault } from './sale-rules';

const party = (...ages: number[]) => ages.map(age => ({ age }));
const include = (minAge: number, maxAge: number, minPeople: number, ageRule: 'AND' | 'OR' = 'AND') =>
  ({ agePeopleRule: 'INCLUDE', minAge, maxAge, minPeople, maxPeople: 9, ageRule }) satisfies SaleAgeRule;

test.each<[string, { age: number }[], SaleRule, string | undefined]>([
  ['two where two to three may fly', party(30, 31), { saleUserRule: limit(2, 3) }, undefined],
  ['one where two have to fly', party(30), { saleUserRule: limit(2, 2) }, 'exactCount'],
  [
    'one without a limit in force',
    party(30),
    { saleUserRule: { ...limit(2, 2), peopleLimit: 'N' } },
    undefined,
  ],
  ['without the member', party(30), { saleUserRule: { isIncludeSelf: 'Y' } }, 'self'],
  ['no senior where one has to fly', party(30), { saleAgeRuleList: [include(60, 99, 1)] }, 'ages'],
  [
    'a child in place of the senior',
    party(30, 8),
    { saleAgeRuleList: [include(60, 99, 1), include(2, 11, 1, 'OR')] },
    undefined,
  ],
  [
    'a senior without a child',
    party(65),
    { saleAgeRuleList: [include(60, 99, 1), include(2, 11, 1)] },
    'ages',
  ],
  [
    'a student fare for a pensioner',
    party(20, 70),
    { saleAgeRuleList: [{ agePeopleRule: 'ALL', minAge: 16, maxAge: 25 }] },
    'allAges',
  ],
  ['an unknown rule', party(20), { saleAgeRuleList: [{}] }, 'other'],
])('%s: %#', (_, passengers, rules, kind) => {
  expect(findSaleFault(passengers, rules)?.kind).toBe(kind);
});

function limit(minPeople: number, maxPeople: number) {
  return { peopleLimit: 'Y' as const, minPeople, maxPeople };
}
