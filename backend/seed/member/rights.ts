/*
 * Collects a member's benefits from level, paid membership and cards, and answers whether one of
 * them is present.
 */
import { runningCards, veteranCard } from './cards';
import { benefitsOf, levelFor, PAID_BENEFITS } from './levels';
import type { MemberAccount } from './records';

/** Returns the member's benefits, with one array for each source: level, paid membership and cards. */
export function rightsOf(account: MemberAccount): { benefitCode?: string }[][] {
  // Sources without benefits give an empty array. The level comes first and the veteran card last,
  // with a varying number of cards between.
  const { member, experience } = account;
  return [
    benefitsOf(levelFor(experience)),
    member.isPaid ? PAID_BENEFITS : [],
    ...runningCards(member).map(({ plusMemberCardWebVO }) => plusMemberCardWebVO?.benefitDescList ?? []),
    ...(member.jointMemberRecordList ?? []).map(
      ({ jointMemberCardProductWebVO }) => jointMemberCardProductWebVO?.benefitDescList ?? [],
    ),
    veteranCard(account)?.soldierIdentityConfig?.benefitDescList ?? [],
  ];
}

/**
 * Looks through all sources by code, so a benefit that comes from two of them makes no difference.
 */
export const hasRight = (account: MemberAccount, code: string) =>
  rightsOf(account)
    .flat()
    .some(({ benefitCode }) => benefitCode === code);
