/*
 * Runs findSaleFault over a table of parties and sale rules. Each row holds a title, the
 * passengers, the rules and the expected kind of fault, where undefined means that the party may
 * buy. Small helpers build the passengers and rules, so that a row shows only the numbers that
 * matter.
 */
import type { SaleAgeRule, SaleRule } from '@/services/types/flight/search';
import { findSaleFault } from './sale-rules';

const party = (...ages: number[]) => ages.map(age => ({ age }));
/**
 * The maximum is fixed at 9, so in these small parties a rule can fail only by too few people.
 */
const include = (minAge: number, maxAge: number, minPeople: number, ageRule: 'AND' | 'OR' = 'AND') =>
  ({ agePeopleRule: 'INCLUDE', minAge, maxAge, minPeople, maxPeople: 9, ageRule }) satisfies SaleAgeRule;

test.each<[string, { age: number }[], SaleRule, string | undefined]>([
  ['two passengers where two or three may fly', party(30, 31), { saleUserRule: limit(2, 3) }, undefined],
  ['one passenger where two must fly', party(30), { saleUserRule: limit(2, 2) }, 'exactCount'],
  [
    'one passenger where the limit isn’t active',
    party(30),
    { saleUserRule: { ...limit(2, 2), peopleLimit: 'N' } },
    undefined,
  ],
  ['passengers without the member', party(30), { saleUserRule: { isIncludeSelf: 'Y' } }, 'self'],
  ['adults where a senior must fly', party(30), { saleAgeRuleList: [include(60, 99, 1)] }, 'ages'],
  [
    'a child where a senior or a child must fly',
    party(30, 8),
    { saleAgeRuleList: [include(60, 99, 1), include(2, 11, 1, 'OR')] },
    undefined,
  ],
  [
    'a senior where a child must fly, too',
    party(65),
    { saleAgeRuleList: [include(60, 99, 1), include(2, 11, 1)] },
    'ages',
  ],
  [
    'a student and a pensioner with a student fare',
    party(20, 70),
    { saleAgeRuleList: [{ agePeopleRule: 'ALL', minAge: 16, maxAge: 25 }] },
    'allAges',
  ],
  ['a passenger with an unknown rule', party(20), { saleAgeRuleList: [{}] }, 'other'],
])('applies the sale rules to %s', (_, passengers, rules, kind) => {
  expect(findSaleFault(passengers, rules)?.kind).toBe(kind);
});

/**
 * A function declaration is hoisted, so the table above can call it while the module loads.
 */
function limit(minPeople: number, maxPeople: number) {
  return { peopleLimit: 'Y' as const, minPeople, maxPeople };
}
